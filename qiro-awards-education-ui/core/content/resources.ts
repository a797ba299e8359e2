/*
 * Pairs each kind of request with the address it is sent to and the reader that makes articles of
 * its reply. Callers name the kind, ARTICLE or MOST_POPULAR, and both go through
 * `askContentService`, whose answer is handed on as status 200.
 */
import { createResources, readRecord } from '@zek/responsive-common-ui/resources';
import { askContentService, contentQuery } from '#core/requests/contentService.ts';
import { readArticle, readArticles } from './article.ts';

/** What single pages ask the content service for. Everything else is there since the portal's start. */
export const resources = createResources(
  async ({ url }) => ({ status: 200, data: await askContentService(url) }),
  {
    ARTICLE: {
      request: (query: { id: string; blockFinancialWellness: boolean }) => ({
        url: `/article${contentQuery(query)}`,
      }),
      read: readArticle,
      isAlwaysFresh: true,
    },
    MOST_POPULAR: {
      request: (query: { dashboardTypeIds: string; awardTypeIds: string }) => ({
        url: `/mostpopular${contentQuery(query)}`,
      }),
      // The list stands under `results` in the reply, so the record around it is read first.
      read: (reply: unknown) => readArticles(readRecord(reply).results),
      isAlwaysFresh: true,
    },
  },
);
