import type { DataLayer, TagManager } from './dataLayer.ts';
import { cookieSettings, deviceAndOrientation, environment, times } from './surroundings.ts';

/** What a screen tells of itself. */
export interface PageRecord {
  dashboardId?: string;
  dashboardLabel?: string;
  awardTypeId?: string;
  awardTypeName?: string;
  /** Null for an article that stands in none: only then does its report name the article. */
  subCategoryId?: string | null;
  subCategoryName?: string;
  /** The name of the sub-category that shows. */
  currentSubCat?: string;
  articleId?: string;
  articleName?: string;
  pageTitle?: string;
  pageType?: string;
  subCategory1?: string;
  subCategory2?: string;
  subCategory3?: string;
  referringURL?: string;
  maskedParticipantId?: string;
  organisationID?: string;
}

export interface SearchRecord extends PageRecord {
  searchTerm?: string;
  searchResults?: number;
  searchTopResult?: string;
  searchSortType?: string;
  /** Such as "q='taxes'", or an empty list where nothing was asked for. */
  searchQuery?: string | readonly [];
  type?: string;
  /** What was reported of the search before this one. */
  lastSearch?: DataLayer['search']['attributes'] | undefined;
}

export interface EventRecord {
  eventName?: string;
  eventAction?: string;
  type?: string;
  /** The rule that the event runs. */
  eventType?: string;
  id?: string;
  name?: string;
  href?: string;
  section?: string;
  primaryCategory?: string;
  subCategory1?: string;
  subCategory2?: string;
  subCategory3?: string;
  subCategory4?: string;
  subCategory5?: string;
  subCategory6?: string;
}

/** Does nothing until the tag manager has come, and for ever where it doesn't come. */
function report(write: (data: DataLayer, tagManager: TagManager) => void): void {
  const { digitalData, _satellite } = window;
  if (digitalData && _satellite) write(digitalData, _satellite);
}

const joinNamed = (separator: string, ...parts: (string | null | undefined)[]) =>
  parts.filter(Boolean).join(separator);

function describePage(
  data: DataLayer,
  { getVisitorId, cookie }: TagManager,
  record: PageRecord,
  kind?: 'search',
) {
  const { dashboardId = '', dashboardLabel = '', awardTypeId, subCategoryId, articleId } = record;
  const ids = kind
    ? `${dashboardId}/${kind}`
    : joinNamed('/', dashboardId, awardTypeId, subCategoryId, articleId);
  const pageName = kind
    ? `${dashboardLabel}|${kind}`
    : joinNamed('|', dashboardLabel, record.awardTypeName, record.subCategoryName, record.articleName);

  data.root = { pageInstanceID: `${environment()}/${ids}`, version: '1.0.0', ...times() };
  data.page.pageInfo = {
    pageName,
    pageTitle: kind ?? record.pageTitle,
    destinationURL: location.href,
    referringURL: record.referringURL || data.page.pageInfo.referringURL || '',
    sysEnv: deviceAndOrientation(),
    language: document.documentElement.lang || 'en-GB',
    cookieSettings: cookieSettings(),
    breadCrumbs: ids,
    staging: false,
  };
  data.page.category = {
    primaryCategory: dashboardLabel,
    subCategory1: record.subCategory1 ?? '',
    subCategory2: record.subCategory2 ?? '',
    subCategory3: record.subCategory3 ?? '',
    pageType: kind ?? record.pageType,
  };
  const visitor = getVisitorId();
  data.userInfo = {
    AMCID: visitor.getMarketingCloudVisitorID(),
    visitorID: cookie.get(visitor.cookieName),
    participantInfo: record.maskedParticipantId,
    organisationID: record.organisationID,
  };
  return pageName;
}

/** Reports that a page shows, and how many seconds it took. */
export const viewsLoad = (record: PageRecord & { pageLoadTime: number }): void =>
  report((data, tagManager) => {
    const hierarchy = describePage(data, tagManager, record);
    data.page.attributes = { hierarchy, pageLoadTime: `${record.pageLoadTime}s` };
    data.search.queryParameters = '';
    if (record.subCategoryId !== null)
      updatePageInfo({ id: record.subCategoryId, name: record.currentSubCat });
    tagManager.track('pageLoad');
  });

/** Reports the results of a search, or a list of articles. */
export const searchLoad = (record: SearchRecord, rule = 'search'): void =>
  report((data, tagManager) => {
    const { lastSearch } = record;
    describePage(data, tagManager, record, 'search');
    data.search = {
      attributes: {
        term: record.searchTerm,
        results: record.searchResults,
        topResult: record.searchTopResult,
        sortType: record.searchSortType,
        type: record.type,
      },
      queryParameters: record.searchQuery ?? '',
      lastSearch: {
        attributes: {
          term: lastSearch?.term || '',
          results: lastSearch?.results || '',
          topResult: lastSearch?.topResult || '',
          sortType: lastSearch?.sortType || '',
        },
        queryParameters: data.search.queryParameters,
      },
    };
    tagManager.track(rule);
  });

/** Keeps the first parts of a path, and puts another end behind them, or none. */
function replaceEnd(path: unknown, separator: string, kept: number, end: string | undefined): string {
  const parts = String(path ?? '').split(separator);
  return [...parts.slice(0, kept), ...(end ? [end] : [])].join(separator);
}

/** Says what part of its page shows now: a sub-category, or the order of a list. */
export const updatePageInfo = (
  { id, name }: { id?: string | undefined; name?: string | undefined },
  { isReported = false, isSearch = false } = {},
): void =>
  report(({ root, page }, tagManager) => {
    if (!root) return;
    const pageName = replaceEnd(page.pageInfo.pageName, '|', 2, name);
    const ids = replaceEnd(root.pageInstanceID, '/', 3, id);
    Object.assign(root, times(), {
      pageInstanceID: isSearch ? `${environment()}/${page.category.primaryCategory}/search` : ids,
    });
    Object.assign(page.pageInfo, { pageName, breadCrumbs: ids });
    page.attributes.hierarchy = pageName;
    page.category.subCategory2 = isSearch ? '' : (name ?? '');
    if (isReported) tagManager.track('pageLoad');
  });

/** Reports what the participant did. Without `isReported`, a later report takes it along. */
export const eventsTracking = (record: EventRecord, { isReported = true } = {}): void =>
  report((data, tagManager) => {
    const { primaryCategory, subCategory1 } = data.page.category;
    data.event = {
      eventInfo: {
        eventName: record.eventName ?? '',
        eventAction: record.eventAction ?? '',
        type: record.type ?? '',
        timeStamp: times().dateTimeUTC,
      },
      category: {
        primaryCategory: record.primaryCategory || primaryCategory || '',
        subCategory1: record.subCategory1 || subCategory1 || '',
        subCategory2: record.subCategory2 ?? '',
        subCategory3: record.subCategory3 || record.section || '',
        subCategory4: record.subCategory4 ?? '',
        subCategory5: record.subCategory5 ?? '',
        subCategory6: record.subCategory6 ?? '',
        subCategory7: '',
      },
      attributes: {
        itemID: record.id ?? '',
        itemName: record.name ?? '',
        itemUrl: record.href ?? '',
      },
    };
    if (isReported) tagManager.track(record.eventType ?? '');
  });

/** Reports a press on a link, or on whatever else `type` names. */
export const reportClick = (record: EventRecord): void =>
  eventsTracking({ eventAction: 'click', type: 'link', eventType: 'event', ...record });

/** Notes in which order a list stands now. */
export const sortUpdate = ({ name, topResult }: { name: string; topResult: string }): void =>
  report(({ search }) => {
    search.attributes.sortType = name;
    search.attributes.topResult = topResult;
  });

/** Notes the page before. */
export const updateReferral = (address: string): void =>
  report(({ page }) => {
    page.pageInfo.referringURL = address;
  });

/** What a video player tells of itself; what it has not told yet is an empty text. */
export interface MediaRecord {
  /** The rule that the report runs. */
  trigger: string;
  hasPlayed: boolean;
  pause: boolean;
  timestamp: unknown;
  info: Record<'duration' | 'id' | 'name' | 'type', unknown>;
  /** Further measures, under the names that the tag manager's rules expect. */
  measures: Readonly<Record<string, unknown>>;
}

/** Reports what happens in a video. */
export const media = ({ trigger, hasPlayed, pause, timestamp, info, measures }: MediaRecord): void =>
  report((data, tagManager) => {
    data.media = {
      attributes: {
        ...measures,
        playWhen: hasPlayed ? timestamp : '',
        play: hasPlayed || '',
        pause,
      },
      mediaInfo: info,
    };
    tagManager.track(trigger);
  });
