import type { TabListItem } from '#core/controls/TabList.tsx';
import { ALL } from '../lists/awardTypeTabs.ts';
import type { SearchResult } from './search.ts';

/**
 * Joins the results of all dashboards, or takes those of the dashboard that the address chooses. Where two have
 * results, there are tabs to choose between them.
 */
export function mergeResults(groups: readonly SearchResult[], chosen: string) {
  const filled = groups.filter(({ totalresultscount }) => totalresultscount > 0);
  const hasTabs = filled.length > 1;
  const group = hasTabs ? filled[Number(chosen || Number.NaN)] : undefined;
  const shown = group ? [group] : filled;
  const selected = group ? chosen : ALL;
  return {
    articles: shown.flatMap(({ results }) => results),
    count: countOf(shown),
    /** The position of the chosen dashboard, where one is chosen. */
    position: group && groups.indexOf(group),
    tabs: hasTabs
      ? [
          ...filled.map(({ results: [first], totalresultscount }, index) => ({
            id: String(index),
            label: `${first?.dashboard ?? ''} (${totalresultscount})`,
            qa: `${first?.dashboardId ?? ''}Results`,
          })),
          { id: ALL, label: `All (${countOf(filled)})`, qa: 'AllResults' },
        ].map((tab): TabListItem => ({ ...tab, isSelected: tab.id === selected }))
      : [],
  };
}

const countOf = (groups: readonly SearchResult[]) =>
  groups.reduce((sum, { totalresultscount }) => sum + totalresultscount, 0);

/** The address of the same search with another choice of dashboard. */
export function chooseDashboard(query: string, id: string): string {
  const others = query
    .replace(/^\?/, '')
    .split('&')
    .filter((item) => !item.startsWith('d='));
  return `/content/search/query?${[...others, `d=${id}`].join('&')}`;
}
