import { type SearchRecord, searchLoad } from '#core/analytics/analytics.ts';
import { usePageFacts } from '#core/analytics/usePageView.ts';

/** Reports a list or the results of a search, with what all of them tell. */
export function useReportList(): (record: SearchRecord, rule: string) => void {
  const facts = usePageFacts();
  return (record, rule) =>
    searchLoad(
      {
        ...facts,
        lastSearchTerm: '',
        lastSearchResults: '',
        lastSearchTopResult: '',
        lastSearchSortType: '',
        ...record,
      },
      rule,
    );
}
