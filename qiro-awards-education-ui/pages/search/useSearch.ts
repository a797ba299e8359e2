import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { newError } from '#core/errors/portalError.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { addResults, readSearch, type SearchResult, searchByQuery, searchDashboard } from './search.ts';

interface Found {
  /** What was searched for. */
  wanted: string;
  /** What was found in each dashboard, in the order in which they are searched. */
  groups: readonly SearchResult[];
}

/** Searches for what the query of the address says, such as "?q=taxes", and anew for other words or another tag. */
export function useSearch(query: string) {
  const dispatch = useAppDispatch();
  const awards = useAppSelector(({ participant }) => participant.awards);
  const dashboards = useDashboards();
  const { kind, term } = readSearch(query);
  const wanted = term && `${kind}=${term}`;
  const [found, setFound] = useState<Found>({ wanted: '', groups: [] });
  const [isBusy, setBusy] = useState(false);
  /** The newest request. Replies to others are dropped. */
  const latest = useRef<Promise<readonly SearchResult[]>>(null);

  async function receive(asked: string, request: Promise<readonly SearchResult[]>) {
    latest.current = request;
    setBusy(true);
    const results = await request.catch(() => null);
    if (latest.current !== request) return;
    latest.current = null;
    setBusy(false);
    if (!results) dispatch(newError('error.searchfailed'));
    // What had come before a further page failed stays.
    setFound((before) =>
      results || before.wanted !== asked ? { wanted: asked, groups: results ?? [] } : before,
    );
  }

  const start = useEffectEvent((asked: string) =>
    receive(asked, searchByQuery({ query, dashboards, awards })),
  );
  useEffect(() => {
    if (wanted) start(wanted);
    return () => {
      latest.current = null;
    };
  }, [wanted]);

  const groups = found.wanted === wanted ? found.groups : [];

  /** Adds the next page of one dashboard's results, or of each; one request at a time, so that none comes twice. */
  function askForMore(position?: number) {
    if (latest.current) return;
    const search = { query, dashboards, awards };
    const next = groups.map(({ page }) => page + 1);
    const only = dashboards.length === 1 ? 0 : position;
    const more =
      only === undefined
        ? searchByQuery(search, next)
        : searchDashboard(search, only, next[only] ?? 1).then((result) => ({ [only]: result }));
    receive(
      wanted,
      more.then((results: Readonly<Record<number, SearchResult>>) =>
        groups.map((group, index) => {
          const result = results[index];
          return result ? addResults(group, result) : group;
        }),
      ),
    );
  }

  return {
    groups,
    /** The first results are still to come. */
    isLoading: wanted !== '' && found.wanted !== wanted,
    isLoadingMore: isBusy && groups.length > 0,
    askForMore,
  };
}

/** The dashboards that the company has not left out of the search. */
function useDashboards(): string[] {
  const t = useTexts();
  const { blockAwardEducation, blockFinancialWellness } = useAppSelector((state) => state.companySettings);
  return [
    ...(blockAwardEducation ? [] : [t('config.dashboard.id.awardseducation')]),
    ...(blockFinancialWellness && !blockAwardEducation ? [] : [t('config.dashboard.id.financialwellness')]),
  ];
}
