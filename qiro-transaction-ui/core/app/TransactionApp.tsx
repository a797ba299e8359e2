import { Analytics } from '@zek/adobe-analytics';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { Provider } from 'react-redux';
import { Navigate, Outlet, Route, Routes } from 'react-router';
import { postHostAnalytics } from '#core/analytics/analytics.ts';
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
          <Route element={<Recorded />}>
            {line.hasTransferForms && <Route path="/finish/form/*" element={<FormRoutes />} />}
            <Route path="*" element={<Home />} />
          </Route>
        </Routes>
      </HashRouter>
    </Provider>
  </>
);

/** Records taps also where they lead from the steps to a form: the listener has to outlive the step. */
const Recorded = () => (
  <Analytics analyticsHandler={postHostAnalytics}>
    <Outlet />
  </Analytics>
);
