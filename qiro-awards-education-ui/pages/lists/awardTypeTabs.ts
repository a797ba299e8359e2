import type { Article } from '#core/content/article.ts';
import type { AwardType } from '#core/content/dashboard.ts';
import type { TabListItem } from '#core/controls/TabList.tsx';

/** Chooses the articles of every award type. */
export const ALL = 'all';

/** What a list shows while an award type is chosen, or all of them. */
export const articlesOf = <Item extends Article>(
  articles: readonly Item[],
  chosen: string,
): readonly Item[] =>
  chosen === ALL ? articles : articles.filter(({ awardTypeId }) => awardTypeId === chosen);

/** The tabs that narrow a list to one award type. There are none where they would not change anything. */
export function awardTypeTabs(
  awardTypes: readonly Pick<AwardType, 'id' | 'name'>[],
  articles: readonly Article[],
  chosen: string,
): TabListItem[] {
  if (awardTypes.length === 1 || articles.length === 0) return [];
  return [...awardTypes, { id: ALL, name: 'All' }].map(({ id, name }) => ({
    id,
    label: `${name} (${articlesOf(articles, id).length})`,
    isSelected: id === chosen,
    qa: `${id}Tab`,
  }));
}
