import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '#core/app/store.ts';
import { type PageRecord, viewsLoad } from './analytics.ts';

/** Reports that a page shows: once, and again whenever it shows something else, which `shown` names. */
export function usePageView(record: PageRecord, shown = ''): void {
  const { maskedParticipantId, orgId } = useAppSelector(({ participant }) => participant);
  const dashboard = useAppSelector((state) => state.dashboard);
  const [start] = useState(() => performance.now());

  const report = useEffectEvent((_shown: string) =>
    viewsLoad({
      dashboardId: dashboard?.id,
      dashboardLabel: dashboard?.name,
      maskedParticipatId: maskedParticipantId,
      organisationID: orgId,
      pageLoadTime: (performance.now() - start) / 1000,
      ...record,
    }),
  );
  useEffect(() => report(shown), [shown]);
}
