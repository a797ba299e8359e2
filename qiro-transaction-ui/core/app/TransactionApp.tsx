import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { Provider } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { FullScreenLoader } from '#core/controls/FullScreenLoader.tsx';
import { line } from '#line';
import { GlobalStyle } from './GlobalStyle.tsx';
import { transactionStore } from './store.ts';

const Placeholder = FullScreenLoader;

const Landing = onDemand(async () => (await import('#steps/landing/Landing.tsx')).default, { Placeholder });
const FormRoutes = onDemand(async () => (await import('#steps/form/FormRoutes.tsx')).default, {
  Placeholder,
});
const Home = onDemand(async () => (await import('#steps/home/WizardHome.tsx')).default, { Placeholder });

/** The wizard in which participants exercise options, sell and transfer shares and withdraw cash. */
export const TransactionApp = () => (
  <>
    <GlobalStyle />
    <Provider store={transactionStore.getStore()}>
      <HashRouter>
        <Routes>
          <Route path="/start" element={<Landing />} />
          <Route path="/pref" element={<Navigate to="/" replace />} />
          {line.hasTransferForms && <Route path="/finish/form/*" element={<FormRoutes />} />}
          <Route path="*" element={<Home />} />
        </Routes>
      </HashRouter>
    </Provider>
  </>
);
