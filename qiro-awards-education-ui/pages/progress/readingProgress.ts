import type { ListedArticle } from '#core/content/article.ts';
import type { Dashboard } from '#core/content/dashboard.ts';
import { TROPHY_LEVELS, type Trophy, type TrophyLevel } from '#core/participant/participant.ts';

export interface ReadingProgress {
  read: number;
  total: number;
  /** From 0 to 100. Who has read anything at all has at least 1. */
  percentage: number;
}

type Readings = readonly Pick<ListedArticle, 'readAt'>[];

/** How much of some articles was read. One that stands in two sections counts twice. */
export function readingProgress(articles: Readings): ReadingProgress {
  const total = articles.length;
  const read = articles.filter(({ readAt }) => readAt !== null).length;
  const percentage = total === 0 ? 0 : Math.floor((100 * read) / total);
  return { read, total, percentage: read > 0 ? Math.max(1, percentage) : 0 };
}

/** The trophies of an award type, the newest first. */
export const trophiesOf = (awardTypeId: string, trophies: readonly Trophy[]): Trophy[] =>
  trophies
    .filter(({ screenName }) => screenName === awardTypeId)
    .sort((one, other) => other.receivingTimestamp - one.receivingTimestamp);

/** The next trophy of an award type, where enough was read for it: one after the other, up to gold. */
export function trophyToEarn(
  { id, allArticles }: { id: string; allArticles: Readings },
  trophies: readonly Trophy[],
  percentages: Dashboard['trophyPercentages'],
): TrophyLevel | undefined {
  const earned = trophiesOf(id, trophies);
  const latest = earned[0]?.trophyLevel;
  const next = TROPHY_LEVELS[latest ? TROPHY_LEVELS.indexOf(latest) + 1 : 0];
  const isEarned = earned.some(({ trophyLevel }) => trophyLevel === next);
  const isReached = next !== undefined && readingProgress(allArticles).percentage >= percentages[next];
  return isReached && !isEarned ? next : undefined;
}
