import type { ListedArticle } from '#core/content/article.ts';
import type { Section } from '#core/content/dashboard.ts';
import type { ListedAwardType } from '#core/content/listedArticles.ts';
import { recommendedFirst, unread, unreadFirst } from '#core/content/orderArticles.ts';

export interface ShownSections {
  /** What the page is about: the award type, or one of its sub-categories. */
  heading: string;
  sections: readonly Section<ListedArticle>[];
  /** What to read next: all, once everything was read. */
  upNext: readonly ListedArticle[];
}

/** What the page of an award type shows, or nothing for a sub-category that it does not have. */
export function shownSections(awardType: ListedAwardType, subCategoryId?: string): ShownSections | undefined {
  const shown = subCategoryId ? awardType.subCategories.find(({ id }) => id === subCategoryId) : awardType;
  if (!shown) return undefined;
  const sections = shown.sections.map((section) => ({
    ...section,
    articles: unreadFirst(recommendedFirst(section.articles)),
  }));
  const articles = sections.flatMap((section) => section.articles);
  const unreadOnes = unread(articles);
  return { heading: shown.name, sections, upNext: unreadOnes.length > 0 ? unreadOnes : articles };
}
