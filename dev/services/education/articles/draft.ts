import type { Motif } from '../drawPicture.ts';

/** What an editor writes of an article; the rest follows from the place that it gets. */
export interface Draft {
  id: string;
  headline: string;
  leadText: string;
  kind?: ArticleKind;
  picture: Motif;
  tags: string[];
  daysOld: number;
  isRecommended?: true;
  /** Leads to another site: it counts as read once that is opened. */
  hasExternalLink?: true;
  /** Paragraphs; one that begins with a tag is markup already. */
  body: string[];
}

/** How an article is taken in, with the icon and the words of its link. */
export const ARTICLE_KINDS = {
  read: { actionIcon: 'document', actionLabel: 'Read article' },
  watch: { actionIcon: 'video', actionLabel: 'Watch video' },
  explore: { actionIcon: 'interactives', actionLabel: 'Explore video' },
  listen: { actionIcon: 'podcast', actionLabel: 'Listen now' },
  check: { actionIcon: 'checklist', actionLabel: 'Open checklist' },
  visit: { actionIcon: 'none', actionLabel: 'Visit website' },
} as const;

export type ArticleKind = keyof typeof ARTICLE_KINDS;

export interface DraftSection {
  id: string;
  name: string;
  articles: Draft[];
}

export interface DraftAwardType {
  id: string;
  name: string;
  picture: Motif;
  /** What the quick tour tells of it. */
  tour: string[];
  sections?: DraftSection[];
  subCategories?: { id: string; name: string; icon: Motif; sections: DraftSection[] }[];
}
