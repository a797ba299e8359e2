/*
 * Sets up the page and maps its addresses to three steps: menu, form and finish. The form step is
 * loaded on demand, while the others come with the page. A failed save that the participant has
 * walked away from is kept here, above the routes, because a step's own state is lost when another
 * step replaces it. Unknown addresses lead to the menu.
 */
import './page.css';
import { QueryClientProvider } from '@tanstack/react-query';
import { Analytics } from '@zek/adobe-analytics';
import { HashRouter } from '@zek/responsive-common-ui/hash-router';
import { kitLine } from '@zek/responsive-common-ui/line';
import { useLoadAhead } from '@zek/responsive-common-ui/load-ahead';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { StatusRegion } from '@zek/responsive-common-ui/status';
import { Typeface } from '@zek/responsive-common-ui/typeface';
import { useState } from 'react';
import { Navigate, Route, Routes } from 'react-router';
import { FailurePanel } from '../engine/FailurePanel.tsx';
import { FullScreenLoader } from '../engine/FullScreenLoader.tsx';
import { queryClient } from '../menu/menuQueries.ts';
import { handleAnalyticsEvent } from '../open-form/analytics.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import { t } from '../texts/index.ts';
import { FinishRoute } from './FinishRoute.tsx';
import { MenuRoute } from './MenuRoute.tsx';

/**
 * The dynamic import keeps the form's code out of what the menu needs; a static import of
 * FormRoute in this module would undo that.
 */
const FormRoute = onDemand(async () => (await import('./FormRoute.tsx')).FormRoute, {
  Placeholder: FullScreenLoader,
  // The panel's refresh button tries the loading again.
  Failure: ({ retry }) => <FailurePanel onRefresh={retry} />,
});
// They load while the participant reads the menu.
const laterParts = [FormRoute];

/** The page in which participants see, fill in and submit their forms. */
export function FormsApp() {
  // A form whose save has failed after the participant left it. The menu leads back to it.
  const [unsaved, setUnsaved] = useState<FormsState | null>(null);
  useLoadAhead(laterParts);
  // While `unsaved` is set, "/" redirects to that form instead of showing the menu. FormStep takes
  // the state over and resets it to null on mount; without that, the participant could not get
  // back to the menu.
  return (
    <div className="forms-app" data-kit={kitLine.release} data-version="6.1.1-20250327">
      <Typeface />
      <StatusRegion
        loading={t('status.loading')}
        loaded={t('status.loaded')}
        corrected={t('status.corrected')}
      />
      <Analytics analyticsHandler={handleAnalyticsEvent} />
      <QueryClientProvider client={queryClient}>
        <HashRouter>
          <Routes>
            <Route
              path="/"
              element={
                unsaved ? (
                  <Navigate to={`/form/${unsaved.sessionVariable.formType}`} replace />
                ) : (
                  <MenuRoute />
                )
              }
            />
            <Route
              path="/form/:formType"
              element={<FormRoute unsaved={unsaved} onUnsavedChange={setUnsaved} />}
            />
            <Route path="/form/:formType/finish" element={<FinishRoute />} />
            <Route path="*" element={<Navigate to="/" replace />} />
          </Routes>
        </HashRouter>
      </QueryClientProvider>
    </div>
  );
}
