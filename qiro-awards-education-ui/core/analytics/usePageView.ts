import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '#core/state.ts';
import { type PageRecord, viewsLoad } from './analytics.ts';

/** What all reports of pages and lists tell. */
export function usePageFacts(): PageRecord {
  const { maskedParticipantId, orgId } = useAppSelector(({ participant }) => participant);
  const dashboard = useAppSelector((state) => state.dashboard);
  return {
    dashboardId: dashboard?.id,
    dashboardLabel: dashboard?.name,
    maskedParticipantId,
    organisationID: orgId,
  };
}

/** Reports a page with what all of them tell, and how long it took since the component was made. */
export function useReportPageView(): (record: PageRecord) => void {
  const facts = usePageFacts();
  const [start] = useState(() => performance.now());
  return (record) =>
    viewsLoad({
      ...facts,
      pageLoadTime: (performance.now() - start) / 1000,
      ...record,
    });
}

/** Reports that a page shows: once, and again whenever it shows something else, which `shown` names. */
export function usePageView(record: PageRecord, shown = ''): void {
  const reportPageView = useReportPageView();
  const report = useEffectEvent((_shown: string) => reportPageView(record));
  useEffect(() => report(shown), [shown]);
}
