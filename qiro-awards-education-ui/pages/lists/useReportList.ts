import { type SearchRecord, searchLoad } from '#core/analytics/analytics.ts';
import { useAppSelector } from '#core/app/store.ts';

/** Reports a list or the results of a search, with what all of them tell. */
export function useReportList(): (record: SearchRecord, rule: string) => void {
  const { maskedParticipantId, orgId } = useAppSelector(({ participant }) => participant);
  const dashboard = useAppSelector((state) => state.dashboard);
  return (record, rule) =>
    searchLoad(
      {
        dashboardId: dashboard?.id ?? '',
        dashboardLabel: dashboard?.name ?? '',
        maskedParticipatId: maskedParticipantId,
        organisationID: orgId,
        lastSearchTerm: '',
        lastSearchResults: '',
        lastSearchTopResult: '',
        lastSearchSortType: '',
        ...record,
      },
      rule,
    );
}
