import type { Article } from '#core/content/article.ts';
import type { TextKey } from '#core/texts/textKey.ts';
import { line } from '#line';

/** What an order goes by: a field of the articles, or the time at which the participant marked them. */
export type SortKey = 'mostRecent' | 'relevance' | 'publicationDate' | 'headline' | 'title';

/** The orders that lists offer. */
const sortings = {
  mostRecentFavorites: { label: 'aggregated.sort.favorited.label', key: () => 'mostRecent' },
  mostRecentViewed: { label: 'aggregated.sort.recent.label', key: () => 'mostRecent' },
  relevance: { label: 'aggregated.sort.relevance.label', key: () => 'relevance' },
  publicationDate: { label: 'aggregated.sort.publicationdate.label', key: () => 'publicationDate' },
  alphabetical: { label: 'aggregated.sort.alphabetical.label', key: () => line.alphabeticalField },
} satisfies Record<string, { label: TextKey; key: () => SortKey }>;

export type Sorting = keyof typeof sortings;

export interface SortChoice {
  label: TextKey;
  key: SortKey;
}

export const sortChoices = (offered: readonly Sorting[]): SortChoice[] =>
  offered.map((sorting) => ({ label: sortings[sorting].label, key: sortings[sorting].key() }));

/**
 * Sorts articles by one key after the other. Those that are equal by the last one stay as the keys before have put
 * them. Capital letters come before all small ones.
 */
export const sortArticles = <Item extends Article>(
  articles: readonly Item[],
  keys: readonly SortKey[],
  { isSearch = false } = {},
): readonly Item[] =>
  keys.reduce((sorted, key) => {
    // The selectors of what was saved or read give their articles in this order.
    if (key === 'mostRecent') return articles;
    // Results of a search start with the end of the alphabet.
    const direction = key === 'headline' && !isSearch ? 1 : -1;
    return sorted.toSorted((one, other) => direction * compare(one[key], other[key]));
  }, articles);

const compare = (one: string | number, other: string | number) => (one < other ? -1 : one > other ? 1 : 0);
