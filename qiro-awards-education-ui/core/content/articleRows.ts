import { routes } from '#core/routes.ts';
import type { Article } from './article.ts';

/** The rows of a list, each with a key of its own also where an article stands in it twice. */
export function articleRows<Listed extends Article>(articles: readonly Listed[]) {
  const counts = new Map<string, number>();
  return articles.map((article) => {
    const address = routes.article(article);
    const count = (counts.get(address) ?? 0) + 1;
    counts.set(address, count);
    return { key: `${address} ${count}`, article };
  });
}
