import { Analytics } from '@zek/adobe-analytics';
import { lazy, Suspense } from 'react';
import { Provider } from 'react-redux';
import { Navigate, Route, Routes } from 'react-router';
import { line } from '../../line.ts';
import { HashRouter } from '../routes/HashRouter.tsx';
import { mobileStore } from '../store/mobileStore.ts';
import { i18nInstance, TextProvider } from '../texts/index.ts';
import { handleAnalyticsEvent } from './analytics.ts';
import { GlobalStyle } from './GlobalStyle.tsx';

const ActivityRoot = lazy(() => import('../../holdings-activity/activity/ActivityRoot.tsx'));
const HoldingsRoot = lazy(() => import('../../holdings-activity/holdings/HoldingsRoot.tsx'));
const WizardRoutes = lazy(() => import('../../wizards/WizardRoutes.tsx'));
const FormRoutes = lazy(() => import('../../wizards/FormRoutes.tsx'));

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
              <Suspense>
                <Routes>
                  <Route path="/activity/*" element={<ActivityRoot />} />
                  <Route path="/holdings/*" element={<HoldingsRoot />} />
                  <Route path="/wizard/*" element={<WizardRoutes />} />
                  <Route path="/form/*" element={<FormRoutes />} />
                  <Route path="/" element={<Navigate to="/activity" replace />} />
                </Routes>
              </Suspense>
            </div>
          </HashRouter>
        </Provider>
      </TextProvider>
    </>
  );
}
