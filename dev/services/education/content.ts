/*
 * Answers the requests for education content: the portal texts, one dashboard, one article, a
 * search and the most popular articles. Apart from the texts, each reply starts from `openLibrary`
 * and narrows its dashboards by the query. Search and popular articles share `findArticles` and
 * differ in the rating function that they pass to it. Full bodies leave only through the article
 * endpoint; dashboards and lists are sent without them. The module keeps nothing between requests.
 */
import { endpoints } from '../endpoint.ts';
import {
  articlesOf,
  type Dashboard,
  FINANCIAL_WELLNESS,
  openLibrary,
  type PublishedArticle,
} from './library.ts';
import { PORTAL_TEXTS } from './texts.ts';

/** The content service tells of errors in a record, whatever the status of its reply is. */
const notFound = (what: string) => ({ statusCode: 404, message: `There is no ${what}` });

/**
 * A missing parameter and an empty one both give an empty list, because splitting '' yields one
 * empty string that the filter drops. `RSA,,OPT` gives two values. The callers read an empty list
 * differently: `onlyAwards` then keeps everything, `findArticles` finds nothing.
 */
const listed = (query: URLSearchParams, name: string) =>
  (query.get(name) ?? '').split(',').filter((value) => value !== '');

/**
 * Financial wellness articles are held back unless `blockFinancialWellness` is exactly `false`, so
 * leaving the parameter out blocks them. The article lookup takes the first match across all
 * dashboards, hence a repeated id would hide the later article.
 */
export const contentEndpoints = endpoints({
  'GET /education-content/:library/keyvalues': () => ({ keyValues: PORTAL_TEXTS }),

  'GET /education-content/:library/dashboard': ({ path, query }) => {
    // Without an `id` the query gives null, which equals no id, and the reply is the not-found
    // record.
    const dashboard = openLibrary(path('library')).find(({ id }) => id === query.get('id'));
    return dashboard ? withoutBodies(onlyAwards(dashboard, query)) : notFound('such dashboard');
  },

  'GET /education-content/:library/article': ({ path, query }) =>
    openLibrary(path('library'))
      .filter(({ id }) => id !== FINANCIAL_WELLNESS || query.get('blockFinancialWellness') === 'false')
      .flatMap(articlesOf)
      .find(({ id }) => id === query.get('id')) ?? notFound('such article'),

  'GET /education-content/:library/search': ({ path, query }) => {
    // The rating function is built once per request, so the query is split into words once and not
    // for each article.
    const found = findArticles(path('library'), query, relevanceTo(query));
    // 0 asks for all at once.
    const size = Number(query.get('pageSize')) || found.length;
    // Pages count from 1: page 3 with a size of 10 starts at index 20. When all are asked for at
    // once, page 1 starts at 0 and holds everything.
    const start = (Number(query.get('page') ?? 1) - 1) * size;
    // `slice` stops at the end by itself: of 23 results, page 3 with a size of 10 holds the last
    // 3. The total is counted before the cut, so a client can work out the number of pages.
    return { results: found.slice(start, start + size), totalresultscount: found.length };
  },

  'GET /education-content/:library/mostpopular': ({ path, query }) => ({
    results: findArticles(path('library'), query, popularity).slice(0, 15),
  }),
});

/**
 * Narrows a dashboard to the award types named in `awardTypeIds`, before its articles are listed
 * or shortened.
 */
function onlyAwards(dashboard: Dashboard, query: URLSearchParams): Dashboard {
  const awards = listed(query, 'awardTypeIds');
  if (awards.length === 0) return dashboard;
  // Builds a new object, so the dashboard that came from the library keeps all its award types.
  // Ids that match nothing leave an empty list and not an error.
  return { ...dashboard, awardTypes: dashboard.awardTypes.filter(({ id }) => awards.includes(id)) };
}

/** A dashboard lists its articles; what they say comes with each article alone. */
function withoutBodies(dashboard: Dashboard) {
  // Needs nothing but `sections` and passes the other fields on, which lets it serve award types
  // and subcategories alike.
  const shorten = ({ sections, ...rest }: { sections: Dashboard['awardTypes'][number]['sections'] }) => ({
    ...rest,
    sections: sections.map((section) => ({ ...section, articles: section.articles.map(withoutBody) })),
  });
  // `subCategories` must come after the spread: `shorten` hands on the award type's own
  // subcategories with their bodies, and the later key replaces them. Both lists are mapped
  // without a check, so a published award type needs both, even if one is empty.
  return {
    ...dashboard,
    awardTypes: dashboard.awardTypes.map((awardType) => ({
      ...shorten(awardType),
      subCategories: awardType.subCategories.map(shorten),
    })),
  };
}

/**
 * Copies the article without `htmlContent`; the original keeps it, which `findArticles` relies on
 * for its rating.
 */
const withoutBody = ({ htmlContent: _, ...article }: PublishedArticle) => article;

/** The articles that `rate` gives more than 0, the highest first. */
function findArticles(library: string, query: URLSearchParams, rate: (article: PublishedArticle) => number) {
  // Dashboards must be named in `dashboardTypeIds`, or nothing is found. `rate` gets the whole
  // article, because a text search needs the body that the result leaves out. Sorting is stable,
  // so equal ratings stay in library order. By `popularity`, a recommended article rates above 100
  // and another one at most 100, so recommended ones come first, and shorter headlines lead within
  // each group.
  return openLibrary(library)
    .filter(({ id }) => listed(query, 'dashboardTypeIds').includes(id))
    .flatMap((dashboard) =>
      articlesOf(onlyAwards(dashboard, query)).map((article) => ({
        ...withoutBody(article),
        title: article.headline,
        dashboard: dashboard.name,
        dashboardId: dashboard.id,
        relevance: rate(article),
      })),
    )
    .filter(({ relevance }) => relevance > 0)
    .sort((one, other) => other.relevance - one.relevance);
}

/** A tag must be the very same; of a text, every word must stand somewhere, and weighs more in a headline. */
function relevanceTo(query: URLSearchParams) {
  // A tag that is given wins over `q`; an empty one is falsy and leaves the choice to the words.
  const tag = query.get('tags')?.toLowerCase();
  // Spaces at either end of the text would yield empty words, which every text contains, so they
  // are dropped.
  const words = (query.get('q') ?? '').toLowerCase().split(/\s+/).filter(Boolean);
  return ({ headline, leadText, tags, htmlContent }: PublishedArticle): number => {
    // The whole tag is compared, without regard to case: `taxes` matches `Taxes`, but `tax` does
    // not.
    if (tag) return tags.some((own) => own.toLowerCase() === tag) ? 1 : 0;
    // Each word counts once, at the best place where it stands. For "options taxes", an article
    // with "options" in its headline and "Taxes" among its tags gets 4 + 3 = 7.
    const weights = words.map((word) => {
      // Looks for a part of the text and not for a whole word, so `vest` is also found in
      // "vesting".
      const has = (text: string) => text.toLowerCase().includes(word);
      if (has(headline)) return 4;
      if (has(tags.join(' '))) return 3;
      if (has(leadText)) return 2;
      // Tags are cut out so that attribute values are not searched. The space put in their place
      // keeps the words of neighbouring elements apart.
      return has(htmlContent.replace(/<[^>]*>/g, ' ')) ? 1 : 0;
    });
    // A single word found nowhere drops the article, however well the others match. Without any
    // words the sum is 0 too, so an empty search returns no results.
    return weights.includes(0) ? 0 : weights.reduce<number>((sum, weight) => sum + weight, 0);
  };
}

/** Recommended articles and the first ones of a section draw most readers. */
const popularity = ({ isRecommended, headline }: PublishedArticle) =>
  (isRecommended ? 100 : 0) + 100 / headline.length;
