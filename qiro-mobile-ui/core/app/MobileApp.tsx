/*
 * Puts the whole app together: style and texts outside, then the store, the router and the four
 * areas, each chosen by the first part of the path. The code of an area comes through `onDemand`,
 * apart from this module.
 */
import { Analytics } from '@zek/adobe-analytics';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { Provider } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { line } from '../../line.ts';
import { HashRouter } from '../routes/HashRouter.tsx';
import { mobileStore } from '../store/mobileStore.ts';
import { i18nInstance, TextProvider } from '../texts/index.ts';
import { handleAnalyticsEvent } from './analytics.ts';
import { GlobalStyle } from './GlobalStyle.tsx';

// Where their code cannot be loaded, nothing of the app is there yet: its error view says so.
const ActivityRoot = onDemand(
  async () => (await import('../../holdings-activity/activity/ActivityRoot.tsx')).default,
);
/**
 * `onDemand` is given the component itself, so the loader takes `default` out of the imported
 * module.
 */
const HoldingsRoot = onDemand(
  async () => (await import('../../holdings-activity/holdings/HoldingsRoot.tsx')).default,
);
const WizardRoutes = onDemand(async () => (await import('../../wizards/WizardRoutes.tsx')).default);
const FormRoutes = onDemand(async () => (await import('../../wizards/FormRoutes.tsx')).default);

/** The mobile app: everything that the phone app shows of holdings, activity, wizards and forms. */
export function MobileApp() {
  // Routed screens stand inside texts, store and router alike, whereas `Analytics` stands outside
  // the store's provider. The bare `/` leads to `/activity`, and `replace` keeps it out of the
  // history, so that Back does not run into the redirect again.
  return (
    <>
      <GlobalStyle />
      <TextProvider value={i18nInstance}>
        <Analytics analyticsHandler={handleAnalyticsEvent} />
        <Provider store={mobileStore.getStore()}>
          <HashRouter>
            <div data-version={line.version}>
              <Routes>
                <Route path="/activity/*" element={<ActivityRoot />} />
                <Route path="/holdings/*" element={<HoldingsRoot />} />
                <Route path="/wizard/*" element={<WizardRoutes />} />
                <Route path="/form/*" element={<FormRoutes />} />
                <Route path="/" element={<Navigate to="/activity" replace />} />
              </Routes>
            </div>
          </HashRouter>
        </Provider>
      </TextProvider>
    </>
  );
}
