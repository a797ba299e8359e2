import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import {
  type Row,
  readNumber,
  readPart,
  readRecord,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import type { TrophyLevel } from '#core/participant/participant.ts';
import { type Article, readArticles } from './article.ts';

/** Everything that the content service has for one kind of education: by award type, sub-category and section. */
export interface Dashboard {
  id: string;
  name: string;
  /** Stands before the main navigation. */
  navLabel: string;
  /** The quick tour of the whole dashboard, in HTML. */
  htmlContent: string;
  disableQuicktour: boolean;
  enableMostPopular: boolean;
  /** How many articles the lists of saved and of read ones show at first. */
  favoritesLimit: number;
  /** The percentage of articles to read for each trophy; infinite for one that cannot be earned. */
  trophyPercentages: Readonly<Record<TrophyLevel, number>>;
  topCta: CallToAction;
  rightCta: CallToAction;
  awardTypes: readonly AwardType[];
}

/** A picture that leads to an offer of the firm. It shows only where it has both picture and target. */
export interface CallToAction {
  imageUrl: string;
  hiddenText: string;
  targetUrl: string;
  tooltip: string;
}

export interface AwardType<Item = Article> {
  id: string;
  name: string;
  /** Its own quick tour, in HTML. */
  htmlContent: string;
  disabledQuicktour: boolean;
  quicktourThumbnailUrl: string;
  /** Empty where the articles stand in sub-categories. */
  sections: readonly Section<Item>[];
  subCategories: readonly SubCategory<Item>[];
}

export interface SubCategory<Item = Article> {
  id: string;
  name: string;
  icon: string;
  sections: readonly Section<Item>[];
}

export interface Section<Item = Article> {
  id: string;
  name: string;
  articles: readonly Item[];
}

export function readDashboard(reply: unknown): Dashboard {
  const row = readRecord(reply);
  if (!Array.isArray(row.awardTypes)) throw new TypeError('The dashboard has no award types');
  return {
    id: readText(row.id),
    name: readText(row.name),
    navLabel: readText(row.navLabel),
    htmlContent: readText(row.htmlContent),
    disableQuicktour: row.disableQuicktour === true,
    enableMostPopular: row.enableMostPopular === true,
    favoritesLimit: readNumber(row.favoritesLimit) ?? Number.POSITIVE_INFINITY,
    trophyPercentages: {
      LEVEL_1: readNumber(row.trophyPercentLevel1) ?? Number.POSITIVE_INFINITY,
      LEVEL_2: readNumber(row.trophyPercentLevel2) ?? Number.POSITIVE_INFINITY,
      LEVEL_3: readNumber(row.trophyPercentLevel3) ?? Number.POSITIVE_INFINITY,
    },
    topCta: readCallToAction(row.topCta),
    rightCta: readCallToAction(row.rightCta),
    awardTypes: readRows(row.awardTypes).map(readAwardType),
  };
}

function readCallToAction(value: unknown): CallToAction {
  const row = readPart(value);
  return {
    imageUrl: readText(row.imageUrl),
    hiddenText: readText(row.hiddenText),
    targetUrl: readText(row.targetUrl),
    tooltip: readText(row.tooltip),
  };
}

const readAwardType = (row: Row): AwardType => ({
  id: readText(row.id),
  name: readText(row.name),
  htmlContent: readText(row.htmlContent),
  disabledQuicktour: row.disabledQuicktour === true,
  quicktourThumbnailUrl: readText(row.quicktourThumbnailUrl),
  sections: readSections(row.sections),
  subCategories: readRows(row.subCategories).map((subCategory) => ({
    id: readText(subCategory.id),
    name: readText(subCategory.name),
    icon: readText(subCategory.icon),
    sections: readSections(subCategory.sections),
  })),
});

const readSections = (value: unknown): Section[] =>
  readRows(value).map(({ id, name, articles }) => ({
    id: readText(id),
    name: readText(name),
    articles: readArticles(articles),
  }));

export const fetchDataSuccess = createAction<Dashboard>('FETCH_DATA_SUCCESS');

/** The dashboard of this visit; null until it has come. */
export function dashboard(state: Dashboard | null = null, action: UnknownAction): Dashboard | null {
  return fetchDataSuccess.match(action) ? action.payload : state;
}
