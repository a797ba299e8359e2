import { readNumber, readRecord, readRows, readText } from '@zek/responsive-common-ui/resources';

/** An article or video, as the content service sends it. */
export interface Article {
  id: string;
  name: string;
  headline: string;
  /** What a search result calls its headline. */
  title: string;
  leadText: string;
  /** Only the article itself has its text, not its teasers. */
  htmlContent: string;
  /** Milliseconds since 1970. */
  publicationDate: number;
  isRecommended: boolean;
  /** How well it fits a search, or how much it is read; 0 where the service does not say. */
  relevance: number;
  tags: readonly string[];
  actionIcon: string;
  actionLabel: string;
  thumbnailUrl: string;
  hasExternalLink: boolean;
  videoId: string;
  /** Who plays the video: "wirewax", or another vendor. */
  videoType: string;
  awardTypeId: string;
  /** The name of the award type, as `section` and `subcategory` are names. */
  awardType: string;
  sectionId: string;
  section: string;
  subCategoryId: string;
  subcategory: string;
  /** The dashboard that a search result comes from, by name. */
  dashboard: string;
  dashboardId: string;
}

/** An article with what the participant has done with it. */
export interface ListedArticle extends Article {
  /** When it was read, and when it was saved, in milliseconds; null where it was not. */
  readAt: number | null;
  savedAt: number | null;
  flag: 'read' | 'new' | '';
}

/** Reads an article. What it lacks is empty. */
export function readArticle(reply: unknown): Article {
  const row = readRecord(reply);
  return {
    id: readText(row.id),
    name: readText(row.name),
    headline: readText(row.headline),
    title: readText(row.title),
    leadText: readText(row.leadText),
    htmlContent: readText(row.htmlContent),
    actionIcon: readText(row.actionIcon),
    actionLabel: readText(row.actionLabel),
    thumbnailUrl: readText(row.thumbnailUrl),
    videoId: readText(row.videoId),
    videoType: readText(row.videoType),
    awardTypeId: readText(row.awardTypeId),
    awardType: readText(row.awardType),
    sectionId: readText(row.sectionId),
    section: readText(row.section),
    subCategoryId: readText(row.subCategoryId),
    subcategory: readText(row.subcategory),
    dashboard: readText(row.dashboard),
    dashboardId: readText(row.dashboardId),
    publicationDate: readNumber(row.publicationDate) ?? 0,
    isRecommended: row.isRecommended === true,
    relevance: readNumber(row.relevance) ?? 0,
    hasExternalLink: row.hasExternalLink === true,
    tags: Array.isArray(row.tags) ? row.tags.map(readText).filter(Boolean) : [],
  };
}

export const readArticles = (value: unknown): Article[] => readRows(value).map(readArticle);
