import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocation } from 'react-router';
import { updateReferral } from '#core/analytics/analytics.ts';
import { reportedSearch } from '#core/analytics/dataLayer.ts';
import type { ListedArticle } from '#core/content/article.ts';
import { useReportList } from '../lists/useReportList.ts';
import { readSearch } from './search.ts';

interface SearchOutcome {
  isLoading: boolean;
  count: number;
  top: ListedArticle | undefined;
  sorting: string;
}

/**
 * Reports the first search of the page as its results arrive, and then each one for a tag. The returned function keeps
 * the search before this one out of the next report.
 */
export function useSearchReport({ isLoading, count, top, sorting }: SearchOutcome): () => void {
  const { pathname, search } = useLocation();
  const { kind, term } = readSearch(search);
  const reportList = useReportList();
  const reported = useRef('');
  const words = useRef({ term: '', address: '/', before: '/' });

  const report = useEffectEvent((query: string) => {
    const isOther = kind === 'q' && term !== words.current.term;
    if (isOther) words.current = { term, address: pathname + search, before: words.current.address };
    updateReferral(words.current.before);

    const isReported = kind === 'q' ? reported.current !== '' : reported.current === query;
    if (isReported) return;
    reported.current = query;
    const last = reportedSearch()?.attributes;
    reportList(
      {
        searchTerm: term,
        searchResults: count,
        searchTopResult: top?.title ?? '',
        searchSortType: sorting,
        searchQuery: `${kind}='${term}'`,
        type: term && (kind === 'q' ? 'regular_search' : 'tag_search'),
        lastSearchTerm: last?.term || '',
        lastSearchResults: last?.results || '',
        lastSearchTopResult: last?.topResult || '',
        lastSearchSortType: last?.sortType || '',
      },
      kind === 'q' ? 'search' : 'hashtag',
    );
  });
  useEffect(() => {
    if (!isLoading) report(search);
  }, [isLoading, search]);
  return () => {
    words.current.before = '/';
  };
}
