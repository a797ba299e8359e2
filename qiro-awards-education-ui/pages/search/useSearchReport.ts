import { useEffect, useEffectEvent, useRef } from 'react';
import { useLocation } from 'react-router';
import { searchLoad, updateReferral } from '#core/analytics/analytics.ts';
import { usePageFacts } from '#core/analytics/usePageView.ts';
import type { ListedArticle } from '#core/content/article.ts';
import { readSearch, searchLists } from './search.ts';

interface SearchOutcome {
  isLoading: boolean;
  count: number;
  top: ListedArticle | undefined;
  sorting: string;
}

/**
 * Reports the first search of the page as its results arrive, and then each one for a tag. Reports name the search for
 * other words before this one as the page that led here; the returned function has them forget it.
 */
export function useSearchReport({ isLoading, count, top, sorting }: SearchOutcome): () => void {
  const { pathname, search } = useLocation();
  const facts = usePageFacts();
  /** The search whose results were shown last. */
  const shown = useRef('');
  const words = useRef({ term: '', address: '/', previousAddress: '/' });

  const report = useEffectEvent((query: string) => {
    const { kind, term } = readSearch(query);
    if (kind === 'q' && term !== words.current.term)
      words.current = { term, address: pathname + search, previousAddress: words.current.address };
    updateReferral(words.current.previousAddress);

    const searchQuery = `${kind}='${term}'`;
    const isReported = kind === 'q' ? shown.current !== '' : shown.current === searchQuery;
    shown.current = searchQuery;
    if (isReported) return;
    const { type, rule } = searchLists[kind];
    searchLoad(
      {
        ...facts,
        searchTerm: term,
        searchResults: count,
        searchTopResult: top?.title ?? '',
        searchSortType: sorting,
        searchQuery,
        type: term && type,
        lastSearch: window.digitalData?.search.attributes,
      },
      rule,
    );
  });
  useEffect(() => {
    if (!isLoading) report(search);
  }, [isLoading, search]);
  return () => {
    words.current.previousAddress = '/';
  };
}
