/*
 * Sorts and splits lists of articles for the selectors and pages, each time into a new array, so
 * that lists from the store stay untouched.
 */
import type { Article, ListedArticle } from './article.ts';

/** Articles of one date keep their order. */
export const newestFirst = <Item extends Article>(articles: readonly Item[]): Item[] =>
  articles.toSorted((one, other) => other.publicationDate - one.publicationDate);

/**
 * Dates decide only where both or neither are recommended, as the first difference is then 0.
 */
export const recommendedFirst = <Item extends Article>(articles: readonly Item[]): Item[] =>
  articles.toSorted(
    (one, other) =>
      Number(other.isRecommended) - Number(one.isRecommended) || other.publicationDate - one.publicationDate,
  );

export const unread = (articles: readonly ListedArticle[]): ListedArticle[] =>
  articles.filter(({ readAt }) => readAt === null);

/**
 * Both groups keep the order they came in.
 */
export const unreadFirst = (articles: readonly ListedArticle[]): ListedArticle[] => [
  ...unread(articles),
  ...articles.filter(({ readAt }) => readAt !== null),
];
