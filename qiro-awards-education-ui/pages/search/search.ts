import { readNumber, readRecord } from '@zek/responsive-common-ui/resources';
import { type Article, readArticles } from '#core/content/article.ts';
import {
  askContentService,
  contentQuery,
  type QueryItems,
  writeItems,
} from '#core/requests/contentService.ts';
import { routes } from '#core/routes.ts';
import { line } from '#line';
import type { ListRow } from '../lists/lists.ts';

/** What a search has found in one dashboard. */
export interface SearchResult {
  results: readonly Article[];
  /** How many there are, with those that have not been asked for yet. */
  totalresultscount: number;
  /** The last page of them that has come. */
  page: number;
}

export interface Search {
  /** The query of the page's address, with `q` for words or `tags` for a tag: "?q=taxes". */
  query: string;
  /** The dashboards to look into. */
  dashboards: readonly string[];
  /** The participant's award types, which narrow the search in the first dashboard. */
  awards: readonly string[];
}

/** What can be searched for, by its item of the address: words, or a tag. */
export const searchLists = {
  q: {
    title: 'aggregated.search.title',
    sortings: ['relevance', 'publicationDate', 'alphabetical'],
    type: 'regular_search',
    rule: 'search',
  },
  tags: {
    title: 'aggregated.tags.title',
    sortings: ['publicationDate', 'alphabetical'],
    type: 'tag_search',
    rule: 'hashtag',
  },
} satisfies Record<string, ListRow>;

export function readSearch(query: string): { kind: keyof typeof searchLists; term: string } {
  const items = new URLSearchParams(query);
  const words = items.get('q');
  return words === null ? { kind: 'tags', term: items.get('tags') ?? '' } : { kind: 'q', term: words };
}

/** Asks one dashboard after another for a page of its results: the one that `pages` names for it, or the first. */
export async function searchByQuery(
  { query, dashboards, awards }: Search,
  pages: readonly number[] = [],
): Promise<SearchResult[]> {
  const found: SearchResult[] = [];
  for (const [position, dashboardTypeIds] of dashboards.entries()) {
    const page = pages[position] ?? 1;
    const awardTypeIds = position === 0 ? awards.join() : undefined;
    found.push(await ask(query, { page, pageSize: line.searchPageSize, awardTypeIds, dashboardTypeIds }));
  }
  return found;
}

/** Asks one dashboard for a page of results, narrowed as the first page was. */
export function searchDashboard(
  { query, dashboards, awards }: Search,
  position: number,
  page: number,
): Promise<SearchResult> {
  const narrowed = position === 0 ? `${query}&${writeItems({ awardTypeIds: awards.join() })}` : query;
  return ask(narrowed, { page, pageSize: 10, dashboardTypeIds: dashboards[position] });
}

async function ask(query: string, items: QueryItems & { page: number }): Promise<SearchResult> {
  const reply = readRecord(
    await askContentService(`/search${query}${contentQuery(items).replace('?', '&')}`),
  );
  return {
    results: readArticles(reply.results),
    totalresultscount: readNumber(reply.totalresultscount) ?? 0,
    page: items.page,
  };
}

/** Adds a further page of results. Some may be there already, moved on by articles that were published meanwhile. */
export function addResults(before: SearchResult, { results, page }: SearchResult): SearchResult {
  const known = new Set(before.results.map(routes.article));
  const all = [...before.results, ...results.filter((article) => !known.has(routes.article(article)))];
  // The service may count more articles than it returns: once nothing comes, these are all.
  const totalresultscount = results.length > 0 ? before.totalresultscount : all.length;
  return { results: all, totalresultscount, page };
}
