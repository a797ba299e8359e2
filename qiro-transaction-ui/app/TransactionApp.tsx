/*
 * Puts together what the wizard's screens share, the store, the hash router, the status texts and
 * the style, and picks the screen by address. Clicks pass `stopSecondTap` in the capture phase,
 * before any handler inside the routes. The landing page stands outside `Recorded`, so its taps do
 * not go to `postHostAnalytics` from here; steps and forms stand inside. In a release without
 * transfer forms, their addresses fall through to `WizardHome`.
 */
import { Analytics } from '@zek/adobe-analytics';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import { LinkSender } from '@zek/responsive-common-ui/link-sender';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { stopSecondTap } from '@zek/responsive-common-ui/second-tap';
import { StatusRegion } from '@zek/responsive-common-ui/status';
import { Provider } from 'react-redux';
import { Navigate, Outlet, Route, Routes } from 'react-router';
import { whileLoading } from '#core/controls/whileLoading.tsx';
import { postHostAnalytics } from '#core/phone/analytics.ts';
import { APP_NAME } from '#core/phone/phone.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import WizardHome from '#steps/home/WizardHome.tsx';
import Landing from '#steps/landing/Landing.tsx';
import { GlobalStyle } from './GlobalStyle.tsx';
import { transactionStore } from './store.ts';

/**
 * The `import()` sits in a function, so the forms are not loaded together with this module. The
 * result is made once, out here: made during a render, it would be a new component each time, and
 * React would discard the form's state.
 */
const FormRoutes = onDemand(async () => (await import('#steps/form/FormRoutes.tsx')).default, whileLoading);

/** The wizard in which participants exercise options, sell and transfer shares and withdraw cash. */
export const TransactionApp = () => (
  <LinkSender value={APP_NAME}>
    <GlobalStyle />
    <StatusRegion
      loading={t('status.loading')}
      loaded={t('status.loaded')}
      corrected={t('status.corrected')}
    />
    <Provider store={transactionStore.getStore()}>
      <HashRouter>
        <div style={{ display: 'contents' }} onClickCapture={stopSecondTap}>
          <Routes>
            <Route path="/start" element={<Landing />} />
            <Route path="/pref" element={<Navigate to="/" replace />} />
            <Route element={<Recorded />}>
              {line.hasTransferForms && <Route path="/finish/form/*" element={<FormRoutes />} />}
              <Route path="*" element={<WizardHome />} />
            </Route>
          </Routes>
        </div>
      </HashRouter>
    </Provider>
  </LinkSender>
);

/**
 * Listens for taps around steps and forms alike: inside a step, it would be gone before a tap that leads to a form is
 * recorded.
 */
const Recorded = () => (
  <Analytics analyticsHandler={postHostAnalytics}>
    <Outlet />
  </Analytics>
);
