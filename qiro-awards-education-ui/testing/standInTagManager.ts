import { onTestFinished } from 'vitest';
import { createDataLayer, type DataLayer } from '#core/analytics/dataLayer.ts';

interface Report {
  rule: string;
  /** The data layer as it was when the rule ran. */
  data: DataLayer;
}

/** Stands in for the tag manager until the test ends, and keeps what is reported to it. */
export function standInTagManager(): Report[] {
  const reports: Report[] = [];
  window.digitalData = createDataLayer();
  window._satellite = {
    track: (rule) => {
      if (window.digitalData) reports.push({ rule, data: structuredClone(window.digitalData) });
    },
    getVisitorId: () => ({ getMarketingCloudVisitorID: () => 'MCID', cookieName: 'visitor' }),
    cookie: { get: (name) => `${name} cookie` },
  };
  onTestFinished(() => {
    delete window.digitalData;
    delete window._satellite;
  });
  return reports;
}
