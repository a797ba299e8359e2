import '@zek/responsive-common-ui/tokens.css';
import './page.css';
import { QueryClientProvider } from '@tanstack/react-query';
import { Analytics } from '@zek/adobe-analytics';
import { fontFaces } from '@zek/responsive-common-ui/font-faces';
import { HashRouter, Navigate, Route, Routes } from 'react-router';
import { handleAnalyticsEvent } from '../engine/analytics.ts';
import { queryClient } from '../menu/menuQueries.ts';
import { FinishRoute } from './FinishRoute.tsx';
import { FormRoute } from './FormRoute.tsx';
import { MenuRoute } from './MenuRoute.tsx';

const typeface = fontFaces(import.meta.url);

/** The page in which participants see, fill in and submit their forms. */
export function FormsApp() {
  return (
    <div className="forms-app" data-version="6.1.1-20250327">
      <style>{typeface}</style>
      <Analytics analyticsHandler={handleAnalyticsEvent} />
      <QueryClientProvider client={queryClient}>
        <HashRouter>
          <Routes>
            <Route path="/" element={<MenuRoute />} />
            <Route path="/form/:formType" element={<FormRoute />} />
            <Route path="/form/:formType/finish" element={<FinishRoute />} />
            <Route path="*" element={<Navigate to="/" replace />} />
          </Routes>
        </HashRouter>
      </QueryClientProvider>
    </div>
  );
}
