import { createSelector } from '@reduxjs/toolkit';
import type { PortalState } from '#core/state.ts';
import type { Article, ListedArticle } from './article.ts';
import type { AwardType, Section } from './dashboard.ts';
import { newestFirst, recommendedFirst, unread } from './orderArticles.ts';

/** An award type as pages show it. */
export interface ListedAwardType extends AwardType<ListedArticle> {
  /** Section after section, each with what is recommended first, then with the newest. */
  allArticles: readonly ListedArticle[];
  /** The newest article that is not recommended, an unread one if possible; nothing where all are recommended. */
  featured: ListedArticle | undefined;
}

type Place = Pick<Article, 'awardTypeId' | 'awardType' | 'subCategoryId' | 'sectionId'>;

/**
 * Gives the function that adds to an article what the participant has done with it and, where it is listed, its place.
 */
export const selectMarking = createSelector(
  [
    ({ participant }: PortalState) => participant.lastLogin,
    ({ participant }: PortalState) => participant.interactions,
    ({ participant }: PortalState) => participant.bookmarks,
  ],
  (lastLogin, interactions, bookmarks) => {
    // Of several readings or bookmarks of an article, the first one counts: it overwrites the later ones.
    const reads = new Map(interactions.toReversed().map(({ id, interactionTimestamp: at }) => [id, at]));
    const saves = new Map(bookmarks.toReversed().map(({ id, dateSaved: at }) => [id, at]));

    return (article: Article, place?: Place): ListedArticle => {
      const readAt = reads.get(article.id) ?? null;
      const isNew = lastLogin > 0 && article.publicationDate > lastLogin;
      return {
        ...article,
        ...place,
        readAt,
        savedAt: saves.get(article.id) ?? null,
        flag: readAt !== null ? 'read' : isNew ? 'new' : '',
      };
    };
  },
);

const none: readonly AwardType[] = [];

/** The award types of the dashboard, with all that pages derive from their articles. */
export const selectAwardTypes = createSelector(
  [({ dashboard }: PortalState) => dashboard?.awardTypes ?? none, selectMarking],
  (awardTypes, mark): readonly ListedAwardType[] =>
    awardTypes.map((awardType) => {
      const { id: awardTypeId, name } = awardType;
      const list = (sections: readonly Section[], subCategoryId = ''): Section<ListedArticle>[] =>
        sections.map((section) => {
          const place = { awardTypeId, awardType: name, subCategoryId, sectionId: section.id };
          return { ...section, articles: section.articles.map((article) => mark(article, place)) };
        });
      const sections = list(awardType.sections);
      const subCategories = awardType.subCategories.map((subCategory) => ({
        ...subCategory,
        sections: list(subCategory.sections, subCategory.id),
      }));
      const shown = subCategories.length > 0 ? subCategories.flatMap((each) => each.sections) : sections;
      const allArticles = shown.flatMap(({ articles }) => recommendedFirst(articles));
      return { ...awardType, sections, subCategories, allArticles, featured: findFeatured(allArticles) };
    }),
);

function findFeatured(articles: readonly ListedArticle[]): ListedArticle | undefined {
  const plain = articles.filter(({ isRecommended }) => !isRecommended);
  return newestFirst(unread(plain))[0] ?? newestFirst(plain)[0];
}

/** All articles, award type after award type. One that belongs to two of them is listed twice. */
export const selectArticles = createSelector([selectAwardTypes], (awardTypes) =>
  awardTypes.flatMap(({ allArticles }) => allArticles),
);

const selectMarked = (mark: 'savedAt' | 'readAt') =>
  createSelector([selectArticles], (articles) =>
    articles
      .filter((article) => article[mark] !== null)
      .sort((one, other) => Number(other[mark]) - Number(one[mark])),
  );

/** The saved articles, with the one that was saved last first. */
export const selectFavourites = selectMarked('savedAt');

/** The read articles, with the one that was read last first. */
export const selectRecent = selectMarked('readAt');

/** What came since the last visit and was not read. On a first visit, that is everything. */
export const selectNewArticles = createSelector(
  [selectArticles, ({ participant }: PortalState) => participant.lastLogin],
  (articles, lastLogin) => unread(articles).filter(({ publicationDate }) => publicationDate > lastLogin),
);

/** What the dashboard may recommend, the best first: nothing that an award type features already, if possible. */
export const selectRecommended = createSelector(
  [selectAwardTypes, selectArticles],
  (awardTypes, articles) => {
    const featured = new Set(awardTypes.map((awardType) => awardType.featured?.id));
    const unreadOnes = unread(articles);
    const pool = unreadOnes.length > 0 ? unreadOnes : articles;
    const others = pool.filter(({ id }) => !featured.has(id));
    const candidates = others.length > 0 ? others : articles;
    return [
      ...candidates.filter(({ isRecommended }) => isRecommended),
      ...candidates.filter(({ isRecommended }) => !isRecommended),
    ];
  },
);
