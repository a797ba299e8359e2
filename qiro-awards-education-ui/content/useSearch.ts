import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { newError } from '#core/errors/portalError.ts';
import { useTexts } from '#core/texts/useTexts.ts';
import { type SearchResult, searchByQuery, searchDashboard } from './search.ts';

type Groups = readonly SearchResult[];

/** Searches for what the query of the address says, such as "?q=taxes", and anew for each other one. */
export function useSearch(query: string) {
  const dispatch = useAppDispatch();
  const awards = useAppSelector(({ participant }) => participant.awards);
  const { dashboards, forEverybody } = useDashboards();
  const [groups, setGroups] = useState<Groups>([]);
  const [isLoading, setLoading] = useState(true);
  /** The search whose replies count. */
  const latest = useRef(0);

  async function receive(request: Promise<(groups: Groups) => Groups>) {
    const search = latest.current;
    try {
      const merge = await request;
      if (search === latest.current) setGroups(merge);
    } catch {
      if (search === latest.current) dispatch(newError('error.searchfailed'));
    }
    if (search === latest.current) setLoading(false);
  }

  const start = useEffectEvent((asked: string) => {
    latest.current += 1;
    setLoading(true);
    receive(searchByQuery({ query: asked, dashboards, awards }).then((found) => () => found));
  });
  useEffect(() => {
    start(query);
    return () => {
      latest.current += 1;
    };
  }, [query]);

  return {
    /** What was found in each dashboard, in the order in which they are searched. */
    groups,
    isLoading,
    /** Adds a page of results of every dashboard. */
    askForMore(page: number) {
      setLoading(true);
      return receive(
        searchByQuery({ query, dashboards, awards }, page).then(
          (found) => (before) => found.map((group, position) => join(before[position], group)),
        ),
      );
    },
    /** Adds a page of results of one dashboard, by its position. */
    askDashboardForMore(position: number, page: number) {
      const dashboard = dashboards[position] ?? '';
      const narrowed = dashboard === forEverybody ? { query } : { query, awards };
      return receive(
        searchDashboard(narrowed, dashboard, page).then(
          (found) => (before) =>
            before.map((group, index) =>
              index === position ? { ...group, results: [...group.results, ...found.results] } : group,
            ),
        ),
      );
    },
  };
}

const join = (before: SearchResult | undefined, found: SearchResult): SearchResult => ({
  ...found,
  results: [...(before?.results ?? []), ...found.results],
});

/** The dashboards that the company has not left out of the search. */
function useDashboards() {
  const t = useTexts();
  const { blockAwardEducation, blockFinancialWellness } = useAppSelector((state) => state.companySettings);
  const awardEducation = t('config.dashboard.id.awardseducation');
  const forEverybody = t('config.dashboard.id.financialwellness');
  const dashboards = [
    ...(blockAwardEducation ? [] : [awardEducation]),
    ...(blockFinancialWellness && !blockAwardEducation ? [] : [forEverybody]),
  ];
  return { dashboards, forEverybody };
}
