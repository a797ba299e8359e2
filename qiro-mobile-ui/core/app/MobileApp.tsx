import { Analytics } from '@zek/adobe-analytics';
import { Provider } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { line } from '../../line.ts';
import { HashRouter } from '../routes/HashRouter.tsx';
import { loadScreen } from '../screens/loadScreen.tsx';
import { mobileStore } from '../store/mobileStore.ts';
import { i18nInstance, TextProvider } from '../texts/index.ts';
import { handleAnalyticsEvent } from './analytics.ts';
import { GlobalStyle } from './GlobalStyle.tsx';

const ActivityRoot = loadScreen(
  async () => (await import('../../holdings-activity/activity/ActivityRoot.tsx')).default,
);
const HoldingsRoot = loadScreen(
  async () => (await import('../../holdings-activity/holdings/HoldingsRoot.tsx')).default,
);
const WizardRoutes = loadScreen(async () => (await import('../../wizards/WizardRoutes.tsx')).default);
const FormRoutes = loadScreen(async () => (await import('../../wizards/FormRoutes.tsx')).default);

/** The mobile app: everything that the phone app shows of holdings, activity, wizards and forms. */
export function MobileApp() {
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
