import { expect, onTestFinished, test } from 'vitest';
import { standInTagManager } from '#testing/standInTagManager.ts';
import {
  eventsTracking,
  searchLoad,
  sortUpdate,
  updatePageInfo,
  updateReferral,
  viewsLoad,
} from './analytics.ts';
import { loadTagManager } from './loadTagManager.ts';
import { cookieSettings } from './surroundings.ts';

const dashboard = { dashboardId: 'awardeducation', dashboardLabel: 'Awards Education', pageLoadTime: 0.5 };
const awardType = { ...dashboard, awardTypeId: 'OPT', awardTypeName: 'Stock Options' };
const article = { ...awardType, articleId: 'a1', articleName: 'First' };

test.each([
  ['a dashboard', dashboard, 'Awards Education', 'Test/awardeducation'],
  [
    'an award type with sub-categories',
    { ...awardType, subCategoryId: 'sub', currentSubCat: 'Exercise' },
    'Awards Education|Stock Options|Exercise',
    'Test/awardeducation/OPT/sub',
  ],
  [
    'an article without a sub-category',
    { ...article, subCategoryId: null },
    'Awards Education|Stock Options|First',
    'Test/awardeducation/OPT/a1',
  ],
  [
    'an article in a sub-category',
    { ...article, subCategoryId: 'sub', subCategoryName: 'Exercise', currentSubCat: '' },
    'Awards Education|Stock Options',
    'Test/awardeducation/OPT/sub',
  ],
])('the view of %s is reported once, with its name and place', (_, record, pageName, pageInstanceID) => {
  const reports = standInTagManager();
  viewsLoad(record);
  expect(reports).toMatchObject([
    {
      rule: 'pageLoad',
      data: {
        root: { pageInstanceID, version: '1.0.0' },
        page: { pageInfo: { pageName }, attributes: { hierarchy: pageName, pageLoadTime: '0.5s' } },
        userInfo: { AMCID: 'MCID', visitorID: 'visitor cookie' },
      },
    },
  ]);
});

test('a search tells of the one before, and keeps the page that led to it', () => {
  const reports = standInTagManager();
  updateReferral('/awardtype/OPT');
  searchLoad({ ...dashboard, searchTerm: 'tax', searchQuery: "q='tax'" });
  searchLoad(
    { ...dashboard, searchTerm: 'Sale', searchQuery: "tags='Sale'", lastSearch: { term: 'tax' } },
    'hashtag',
  );
  sortUpdate({ name: 'alphabetical', topResult: 'Z' });
  updatePageInfo({ name: 'alphabetical' }, { isReported: true, isSearch: true });
  expect(reports.map(({ rule }) => rule)).toEqual(['search', 'hashtag', 'pageLoad']);
  expect(reports[1]?.data).toMatchObject({
    page: { pageInfo: { pageName: 'Awards Education|search', referringURL: '/awardtype/OPT' } },
    search: {
      attributes: { term: 'Sale' },
      queryParameters: "tags='Sale'",
      lastSearch: { attributes: { term: 'tax' }, queryParameters: "q='tax'" },
    },
  });
  expect(reports[2]?.data).toMatchObject({
    root: { pageInstanceID: 'Test/Awards Education/search' },
    search: { attributes: { sortType: 'alphabetical', topResult: 'Z' } },
  });
});

test('an event takes the category of its page, and may wait for a later report', () => {
  const reports = standInTagManager();
  viewsLoad({ ...awardType, subCategory1: 'Stock Options' });
  eventsTracking(
    { eventName: 'hashtag', section: 's1', id: 'a1', eventType: 'hashtag' },
    { isReported: false },
  );
  expect(reports).toHaveLength(1);
  expect(window.digitalData?.event).toMatchObject({
    eventInfo: { eventName: 'hashtag', eventAction: '' },
    category: { primaryCategory: 'Awards Education', subCategory1: 'Stock Options', subCategory3: 's1' },
    attributes: { itemID: 'a1', itemName: '' },
  });
});

test('without the tag manager nothing is written', () => {
  loadTagManager();
  onTestFinished(() => {
    delete window.digitalData;
  });
  const untouched = structuredClone(window.digitalData);
  viewsLoad(article);
  eventsTracking({ eventName: 'Article link' });
  expect(window.digitalData).toEqual(untouched);
});

test.each([
  ['', ''],
  ['a=1; kol_cookie_settings_1.1=yes,no; b=2', 'yes,no'],
  ['kol_cookie_settings_1.1=yes; kol_cookie_settings_1.1=no', ''],
])('of the cookies "%s" the settings are "%s"', (cookies, settings) => {
  expect(cookieSettings(cookies)).toBe(settings);
});
