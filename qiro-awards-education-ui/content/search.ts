import { readNumber, readRecord } from '@zek/responsive-common-ui/resources';
import { askContentService, contentQuery } from '#core/requests/contentService.ts';
import { line } from '#line';
import { type Article, readArticles } from './article.ts';

/** What a search has found in one dashboard. */
export interface SearchResult {
  results: readonly Article[];
  /** How many there are, with those that have not been asked for yet. */
  totalresultscount: number;
}

export interface Search {
  /** The query of the page's address, with `q` for words or `tags` for a tag: "?q=taxes". */
  query: string;
  /** The dashboards to look into. */
  dashboards: readonly string[];
  /** The participant's award types, which narrow the search in the first dashboard. */
  awards: readonly string[];
}

/** Asks every dashboard for a page of results, one after another. */
export async function searchByQuery(
  { query, dashboards, awards }: Search,
  page = 1,
): Promise<SearchResult[]> {
  const found: SearchResult[] = [];
  for (const [position, dashboardTypeIds] of dashboards.entries()) {
    const awardTypeIds = position === 0 ? awards.join() : undefined;
    found.push(await ask(query, { page, pageSize: line.searchPageSize, awardTypeIds, dashboardTypeIds }));
  }
  return found;
}

/** Asks one dashboard for a page of results. Only what is for everybody is looked up whatever awards there are. */
export function searchDashboard(
  { query, awards }: Pick<Search, 'query'> & { awards?: readonly string[] },
  dashboardTypeIds: string,
  page: number,
): Promise<SearchResult> {
  const narrowed = awards ? `${query}&awardTypeIds=${awards.join()}` : query;
  return ask(narrowed, { page, pageSize: 10, dashboardTypeIds });
}

async function ask(query: string, items: Parameters<typeof contentQuery>[0]): Promise<SearchResult> {
  const reply = readRecord(
    await askContentService(`/search${query}${contentQuery(items).replace('?', '&')}`),
  );
  return {
    results: readArticles(reply.results),
    totalresultscount: readNumber(reply.totalresultscount) ?? 0,
  };
}
