/*
 * Calls the services as functions, with a method, an address and a body, and checks what later
 * calls answer. The tests of a participant's memory write through one endpoint and read back
 * through the aggregated one, so they cover the whole way in and out. The tests of the library
 * compare search pages with each other and check links and ids on the articles themselves.
 */
import { expect, test } from 'vitest';
import { createServices, type Services } from '../index.ts';
import { articlesOf, openLibrary } from './library.ts';

const NATIVE = '/QIROVA/participant-content/v1/participant-content';
const CONTENT = '/education-content/sample';
const mine = { maskedParticipantId: 'MP-7f3a90' };

/**
 * Reads back all that is remembered in one answer, whichever endpoint or older address wrote it.
 */
const learner = (services: Services) => services({ url: `${NATIVE}/participant-info-aggregated` }).payload;
const bookmark = { ...mine, dateSaved: 5, id: 'rsa-accept' };

test('what is read, saved, hidden and earned is remembered', () => {
  const services = createServices('almostNothing');
  // The keys are the last part of the address that each record is posted to.
  const records = {
    interactions: { id: 'rsa-accept', interactionTimestamp: 4, ...mine },
    bookmarks: bookmark,
    'hidden-quicktour-elements': { ...mine, screenName: 'awardeducation' },
    trophies: { screenName: 'RSA', trophyLevel: 'LEVEL_1', receivingTimestamp: 6 },
  };
  for (const [path, body] of Object.entries(records))
    expect(services({ method: 'POST', url: `${NATIVE}/${path}`, body }).status).toBe(200);
  expect(learner(services)).toMatchObject({
    interactions: [records.interactions],
    bookmarks: [records.bookmarks],
    hiddenQuickTourElements: [records['hidden-quicktour-elements']],
    achievedTrophies: [records.trophies],
  });
});

// Three ways to remove the same bookmark: the toggle, the path of a deletion and the relayed
// address, whose inner body is JSON in a text.
test.each<[string, Parameters<Services>[0]]>([
  ['the request that saved it, sent again', { method: 'POST', url: `${NATIVE}/bookmarks`, body: bookmark }],
  ['a deletion', { method: 'DELETE', url: `${NATIVE}/bookmarks/rsa-accept?dateSaved=5` }],
  [
    'the older web application',
    {
      method: 'POST',
      url: '/api.do',
      body: {
        requestUri: '/v1/participantContent/bookmarks/deleteParticipantBookmark',
        body: JSON.stringify(bookmark),
      },
    },
  ],
])('a bookmark goes by %s', (_, request) => {
  // Each case creates its own services: if the bookmark were there already, the first POST would
  // remove it instead of saving it.
  const services = createServices('almostNothing');
  services({ method: 'POST', url: `${NATIVE}/bookmarks`, body: bookmark });
  expect(services(request).status).toBe(200);
  expect(learner(services)).toMatchObject({ bookmarks: [] });
});

test('a search answers page by page, and all at once for the page size 0', () => {
  const search = (query: string) =>
    createServices()({ url: `${CONTENT}/search?q=tax&dashboardTypeIds=awardeducation&${query}` })
      .payload as ReturnType<typeof Object>;
  const all = search('page=1&pageSize=0');
  expect(all.results.length).toBe(all.totalresultscount);
  // Joined, the two pages must equal the first 20 results, which rules out gaps, repeats and a
  // different order at the border between them.
  expect([...search('page=1&pageSize=10').results, ...search('page=2&pageSize=10').results]).toEqual(
    all.results.slice(0, 20),
  );
});

test('articles link to articles that exist, and ids are unique', () => {
  const articles = openLibrary('sample').flatMap(articlesOf);
  const addresses = articles.map(
    ({ awardTypeId, sectionId, id }) => `/awardtype/${awardTypeId}/${sectionId}/${id}`,
  );
  const links = articles.flatMap(({ htmlContent }) =>
    [...htmlContent.matchAll(/href="(\/awardtype[^"]+)"/g)].map(([, address]) => address),
  );
  // Without a link, the comparison below would pass with nothing compared.
  expect(links.length).toBeGreaterThan(0);
  expect(addresses).toEqual(expect.arrayContaining(links));
  expect(new Set(articles.map(({ id }) => id)).size).toBe(articles.length);
});

test('a library of any size can be asked for', () => {
  // At least, not exactly: the written wellness articles come on top of the 1000 generated ones.
  expect(openLibrary('1000').flatMap(articlesOf).length).toBeGreaterThanOrEqual(1000);
});
