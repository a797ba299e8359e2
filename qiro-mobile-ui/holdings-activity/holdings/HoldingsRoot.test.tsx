/*
 * Runs the app in a browser against simulated services and checks the holdings tab by what is on
 * screen, by the address and by the requests made. Every test sets up the services before it opens
 * the app, because requests start with the opening. The request lists below are put together in
 * two different orders, one for the first load and one for a refresh.
 */
import { reply, standIn } from '@zek/dev/testing';
import { describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';

/**
 * The app routes by the hash, so that part is the address the tests compare and set.
 */
const address = () => window.location.hash;
const nothing = reply([]);

const frame = [
  'GET /market/stock-quote',
  'GET /platform-services/platform-currency-summary',
  'GET /participants/participant-summary',
];
const awards = [
  'POST /grants/options',
  'POST /grants/restricted',
  'POST /grants/SAR',
  'POST /grants/restricted-cash',
  'POST /grants/performance',
  'POST /grants/performance-cash',
];
const settings = 'POST /company/company-cct-settings';
const shares = 'POST /shares/summary';
const others = 'POST /other-holdings/summary';
const total = 'GET /asset-summary/asset-value';
/**
 * The order counts here: the first test compares this list position by position.
 */
const startUp = [...frame, others, shares, settings, ...awards, total];

test('asks once for all that it shows, in a fixed order, with placeholders until it is there', async () => {
  const { requests, hold } = standIn();
  // Holding back the total keeps the placeholders on screen while the requests are compared.
  const release = hold('asset-value');
  await openApp('/holdings/awards');
  await expect.element(page.getByTestId('loading-holdings-tabs')).toBeVisible();
  // Cut to the 13 expected requests, so that whatever follows them doesn't upset the comparison.
  const asked = () => requests.slice(0, startUp.length).map(({ method, path }) => `${method} ${path}`);
  await expect.poll(asked).toEqual(startUp);
  // Index 5 is the settings request: the three of the frame, the other holdings and the shares
  // come before it.
  expect(requests[5]?.body).toEqual([
    { sofCode: 4822, shortDescription: 'ESPP FRACTIONAL SHARE FLAG' },
    { sofCode: 4831 },
  ]);

  release();
  await expect.element(page.getByText('Stock Options')).toBeVisible();
  // Only requests from here on matter: leaving for the activity tab and coming back must not load
  // the holdings again. What the activity tab asks for itself is filtered out.
  const count = requests.length;
  window.location.hash = '/activity';
  await expect.element(page.getByTestId('activity-wrapper')).toBeVisible();
  window.location.hash = '/holdings';
  await expect.element(page.getByText('Stock Options')).toBeVisible();
  const paths = requests.slice(count).map(({ path }) => path);
  expect(paths.filter((path) => !path.startsWith('/activities/'))).toEqual([]);
});

test('the actions of all holdings are asked for with their types, and the settings with the shares', async () => {
  const { requestsTo } = standIn();
  await openApp('/activity');
  await expect.element(page.getByTestId('activity-wrapper')).toBeVisible();
  window.location.hash = '/holdings';
  await expect.element(page.getByText('Stock Options')).toBeVisible();
  // Counts from the opening of the app, so it includes what was asked for before the holdings were
  // shown.
  expect(requestsTo('company-cct-settings')).toHaveLength(2);
  // The actions are asked for in batches; flattening them lets the check ignore how the holdings
  // are spread over the requests.
  const asked = requestsTo('/actions/').flatMap(({ body }) => Object(body).actionsRequests);
  expect(asked).toEqual(
    expect.arrayContaining([
      { holdingId: 'OP-7710', productType: 'GRANT_OPTIONS' },
      { holdingId: '880012', productType: 'SHARES_ESPP' },
      { holdingId: 'O1', productType: 'OTHER_HOLDINGS_SUMMARY' },
    ]),
  );
});

describe('the address', () => {
  // The columns are the address opened, the address it ends at, the selected tab and a text on the
  // page. The last three rows are addresses that lead nowhere: a listing of the other family, a
  // name that every object inherits, and an unknown tab.
  test.each([
    ['/holdings', '/holdings/awards', 'awards', 'Stock Options'],
    ['/holdings/shares', '/holdings/shares', 'shares', 'Employee Stock Purchase Plan'],
    ['/holdings/other', '/holdings/other', 'other', 'KOL Bank Fund'],
    ['/holdings/shares/SHARES_AWARDS', '/holdings/shares/SHARES_AWARDS', 'shares', 'Filter'],
    ['/holdings/awards/AWARDS_PC/filter', '/holdings/awards/AWARDS_PC/filter', 'awards', 'Clear all'],
    [
      '/holdings/shares/BONDS/filter',
      '/holdings/shares/BONDS/filter',
      'shares',
      'There are no filters configured for this view',
    ],
    ['/holdings/awards/AWARDS_RSA/RA-20311', '/holdings/awards/AWARDS_RSA/RA-20311', 'awards', 'RA-20311'],
    ['/holdings/awards/SHARES_ESPP', '/holdings/awards', 'awards', 'Stock Options'],
    ['/holdings/shares/constructor/1', '/holdings/shares', 'shares', 'Employee Stock Purchase Plan'],
    ['/holdings/bonds', '/holdings/awards', 'awards', 'Stock Options'],
  ])('%s leads to %s', async (route, target, tab, text) => {
    standIn();
    await openApp(route);
    await expect.element(page.getByText(text).first()).toBeVisible();
    // Polled, because a redirect may change the address after the first rendering.
    await expect.poll(address).toBe(`#${target}`);
    await expect.element(page.getByTestId(`tab-${tab}`)).toHaveAttribute('aria-selected', 'true');
  });
});

test('only tabs with records are offered, and the first of them opens', async () => {
  const { answer } = standIn();
  // This part of the path is common to the six award requests, so one answer empties them all.
  answer('/grants/', nothing);
  answer('/shares/summary', nothing);
  await openApp('/holdings/awards');
  await expect.element(page.getByTestId('tab-other')).toBeVisible();
  expect(page.getByRole('tab').elements()).toHaveLength(1);
  await expect.poll(address).toBe('#/holdings/other');
});

test('a participant without holdings is told so', async () => {
  const { answer } = standIn();
  for (const path of ['/grants/', '/shares/summary', '/other-holdings/summary']) answer(path, nothing);
  await openApp('/holdings/awards');
  // The text has a non-breaking space before its last word; a plain one is not the same character.
  await expect.element(page.getByText('You currently do not have any\u00a0Holdings')).toBeVisible();
  expect(page.getByRole('tab').elements()).toHaveLength(0);
});

// One failure from each group: the frame, the awards, the shares and the total.
test.each(['stock-quote', 'performance-cash', 'shares/summary', 'asset-value'])(
  'where %s fails, Refresh asks for everything again, the settings before what they tell how to count',
  async (path) => {
    const { answer, requests } = standIn();
    // The failure lasts beyond the refresh, which is why the button is expected again after the
    // click.
    answer(path, reply('down', 500));
    await openApp('/holdings');
    const refresh = page.getByRole('button', { name: 'Refresh' });
    await expect.element(refresh).toBeVisible();

    const before = requests.length;
    await refresh.click();
    await expect.element(refresh).toBeVisible();
    const again = requests.slice(before).map((request) => `${request.method} ${request.path}`);
    // Unlike at the start, the settings come before the awards and shares, and the other holdings
    // after them. The comparison is exact, so a repeated request would fail it as well.
    const expected = [...frame, settings, ...awards, shares, others, total];
    expect(again.filter((request) => expected.includes(request))).toEqual(expected);
  },
);

test('company settings that fail to load hold nothing up, and are asked for again by a listing', async () => {
  const { answer, requestsTo } = standIn();
  answer('company-cct-settings', reply('down', 500));
  await openApp('/holdings');
  await page.getByText('Stock Options').click();
  // One request from the start and one from opening the listing.
  await expect.poll(() => requestsTo('company-cct-settings')).toHaveLength(2);
});
