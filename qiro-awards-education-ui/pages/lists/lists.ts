import type { ListedArticle } from '#core/content/article.ts';
import { selectFavourites, selectNewArticles, selectRecent } from '#core/content/listedArticles.ts';
import type { PortalState } from '#core/state.ts';
import type { TextKey } from '#core/texts/textKey.ts';
import type { Sorting } from './sorting.ts';

export interface ListRow {
  title: TextKey;
  /** The first one holds until the participant chooses another. */
  sortings: readonly [Sorting, ...Sorting[]];
  /** What reports call the list, and the rule that they run. */
  type: string;
  rule: 'pageLoad' | 'search' | 'hashtag';
}

/** The lists of what the participant has done, and of what is new, by their part of the address. */
export const ownLists = {
  new: {
    title: 'aggregated.newarticles.title',
    sortings: ['publicationDate', 'alphabetical'],
    type: 'new_articles',
    rule: 'pageLoad',
    select: selectNewArticles,
  },
  favorites: {
    title: 'aggregated.favorites.title',
    sortings: ['mostRecentFavorites', 'alphabetical'],
    type: 'all_favorites',
    rule: 'pageLoad',
    select: selectFavourites,
  },
  recents: {
    title: 'aggregated.recentlyviewed.title',
    sortings: ['mostRecentViewed', 'alphabetical'],
    type: 'all_recently_viewed',
    rule: 'pageLoad',
    select: selectRecent,
  },
} satisfies Record<string, ListRow & { select: (state: PortalState) => readonly ListedArticle[] }>;

export const mostPopular: ListRow = {
  title: 'aggregated.mostpopular.title',
  sortings: ['relevance', 'publicationDate', 'alphabetical'],
  type: 'most_popular',
  rule: 'search',
};
