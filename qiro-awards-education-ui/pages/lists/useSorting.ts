import { useState } from 'react';
import type { ListedArticle } from '#core/content/article.ts';
import { type SortChoice, type Sorting, type SortKey, sortArticles, sortChoices } from './sorting.ts';

export interface SortedList {
  articles: readonly ListedArticle[];
  choices: readonly SortChoice[];
  selected: SortKey | undefined;
  isSearch: boolean;
  /** Sorts the list anew, and returns its new first article. */
  sortBy: (key: SortKey) => ListedArticle | undefined;
}

/** Keeps a list in the order that the participant has chosen; at first, in the first one that it offers. */
export function useSorting(
  articles: readonly ListedArticle[],
  offered: readonly Sorting[],
  { isSearch = false } = {},
): SortedList {
  const [chosen, setChosen] = useState<readonly SortKey[]>([]);
  const choices = sortChoices(offered);
  const keys = choices.map(({ key }) => key);
  // A search by text offers relevance, one by tag does not: what this list doesn't offer is skipped.
  const order = [...keys.slice(0, 1), ...chosen.filter((key) => keys.includes(key))];
  return {
    articles: sortArticles(articles, order, { isSearch }),
    choices,
    selected: order.at(-1),
    isSearch,
    sortBy: (key) => {
      setChosen([...chosen.filter((each) => each !== key), key]);
      return sortArticles(articles, [...order, key], { isSearch })[0];
    },
  };
}
