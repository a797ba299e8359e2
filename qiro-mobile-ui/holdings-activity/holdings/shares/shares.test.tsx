import { reply, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';
import { standInWithEuros } from '#testing/standInWithEuros.ts';

/**
 * Label and value run together in these texts, as in 'Plan IDP1'.
 */
const cells = () => textsOf('dl > div');

/**
 * The euro figures expected below follow from this lot at a rate of 1.25: 625 becomes 781.25, -100
 * becomes -125.00, and the price of 50 a share (625 / 12.5) becomes 62.50. `sharesUnavailable` is
 * left out so that a missing count is tested as well.
 */
const share = {
  id: 'S1',
  unitNumber: '9001',
  purchaseDate: '3/5/2024',
  acquisitionDate: [2024, 3, 6],
  hasRestrictions: false,
  sharesAvailable: 12.5,
  costOtherBasis: 40,
  availableValue: 625,
  unrealizedGainLoss: -100,
  source: 'Restricted Stock Award',
};

/** A participant who prefers euros and holds one lot of shares. */
function standInWith(type: string, settings: readonly number[] = [4822]) {
  const services = standInWithEuros();
  services.answer('/company-cct-settings', reply(settings.map((sofCode) => ({ sofCode }))));
  services.answer('/actions/', reply([]));
  // The type is set here, as the summary selectors and the listing choose shares by it.
  services.answer('POST /shares/summary', reply([{ ...share, type }]));
  return services;
}

/**
 * The cost basis stays in USD while the values are in euros, and only purchased shares list a gain
 * or loss.
 */
const rowOf = {
  SHARES_ESPP: (available: string, unavailable: string) => [
    `Shares Available: ${available}`,
    `Shares Unavailable: ${unavailable}`,
    'Cost/Other Basis (USD): 40.00',
    'Available Value @62.50 (EUR): 781.25',
    'Unrealized Gain/Loss @62.50 (EUR): -125.00',
  ],
  SHARES_AWARDS: (available: string, unavailable: string) => [
    'Source: Restricted Stock Award',
    `Shares Available: ${available}`,
    `Shares Unavailable: ${unavailable}`,
    'Cost/Other Basis (USD): 40.00',
    'Available Value @62.50 (EUR): 781.25',
  ],
};

// The settings decide how purchased shares are counted: with 4822 among them 12.5 reads 12.500,
// without it 13.
test.each([
  { type: 'SHARES_ESPP', settings: [4822], available: '12.500', unavailable: '0.000' },
  { type: 'SHARES_ESPP', settings: [], available: '13', unavailable: '0' },
  { type: 'SHARES_AWARDS', settings: [4822], available: '12.500', unavailable: '0.000' },
] as const)(
  'a row of $type reads $available and $unavailable shares',
  async ({ type, settings, available, unavailable }) => {
    standInWith(type, settings);
    await openApp(`/holdings/shares/${type}`);
    await expect.element(page.getByTestId('kebab-menu-record')).toBeVisible();
    // The first child of the listing's container is skipped; the rest are the row's fields, in
    // order.
    expect(textsOf('[data-testid$=-listing-renderer-container] > :not(:first-child)')).toEqual(
      rowOf[type](available, unavailable),
    );
  },
);

test('purchased shares show their purchase, offering period and transactions', async () => {
  const { answer, requests } = standInWith('SHARES_ESPP');
  // Only the purchase fails at first, so the test can show that the other two requests are made
  // all the same.
  answer('/9001/espp', reply(null, 500));
  answer('/offering-period/', reply([{ purchaseDate: [2024, 3, 5], totalContributions: 400 }]));
  answer('/9001/transactions', reply([{ entryDate: '2024-03-07', quantity: 2.5, orderType: 'ESPP' }]));
  await openApp('/holdings/shares/SHARES_ESPP/S1');
  await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
  expect(requests.map(({ path }) => path).filter((path) => path.includes('9001'))).toEqual([
    '/shares/9001/espp',
    '/shares/offering-period/9001/1709596800000',
    '/shares/espp/9001/transactions',
  ]);

  // The new answer has to be in place before Refresh is pressed, as the button fetches at once.
  answer('/9001/espp', reply({ planID: 'P1', shareType: 'LOT', sharesSold: 2.5, unrealizedGainLoss: -100 }));
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(page.getByText('P1')).toBeVisible();
  // The type LOT counts whole shares, so 2.5 sold reads 3. Columns absent from the reply read 0
  // for counts and N/A for prices and dates.
  expect(cells()).toEqual([
    'Plan NumberP1',
    'Purchase Price (USD)N/A',
    'Share TypeLOT',
    'Shares Purchased0',
    'Shares Sold3',
    'Shares Withdrawn0',
    'Shares Unavailable0',
    'Pending Sale0',
    'Shares Available0',
    'Date Shares AvailableN/A',
    'Unrealized Gain/Loss @62.50(EUR)-125.00',
  ]);

  await page.getByRole('button', { name: 'Offering Period Detail' }).click();
  await expect.element(page.getByText('Total Contributions (EUR)')).toBeVisible();
  expect(cells()).toContain('Total Contributions (EUR)500.00');
  await page.getByRole('button', { name: 'Share Transaction History' }).click();
  await expect.element(page.getByText('3/7/2024')).toBeVisible();
  // The order type ESPP keeps three decimals, unlike the LOT purchase above.
  expect(cells()).toEqual(expect.arrayContaining(['Quantity2.500', 'Execution DateN/A']));
});

test('a purchase of shares that come in parts shows them, however their type is padded', async () => {
  // The two spaces after the type are the point: without trimming, 2.5 would not be recognised as
  // a count in parts.
  standInWith('SHARES_ESPP').answer('/9001/espp', reply({ shareType: 'ESPP  ', sharesSold: 2.5 }));
  await openApp('/holdings/shares/SHARES_ESPP/S1');
  await expect.element(page.getByText('2.500')).toBeVisible();
});

/**
 * The count of 998.5 differs from the 12.5 of the listing on purpose, so that the text shown tells
 * which of the two won.
 */
const own = { unitNumber: '9001', planID: 'P1', type: 'FSS', sharesAvailable: 998.5, sharesPending: 1 };
const other = { unitNumber: '9002', planID: 'P2', type: null };

test('a lot with a number for a name goes back as one, and has its own details', async () => {
  const { answer, requestsTo } = standInWith('SHARES_AWARDS');
  answer('POST /shares/summary', reply([{ ...share, unitNumber: 9001, type: 'SHARES_AWARDS' }]));
  answer('/actions/shares', reply([{ id: '9001', actions: ['VIEW_RESTRICTIONS'] }]));
  // The lot's own row comes second and its number is numeric, so neither position nor a match
  // against the string '9001' alone would do.
  answer('/9001/award/', reply([other, { ...own, unitNumber: 9001 }]));
  await openApp('/holdings/shares/SHARES_AWARDS/S1');
  await expect.element(page.getByText('P1')).toBeVisible();
  await expect.element(page.getByRole('button', { name: 'View Restrictions' })).toBeVisible();
  // The request must carry the number 9001 as it came, although the actions reply names the lot by
  // the string '9001'.
  expect(requestsTo('/actions/shares')).toMatchObject([
    { body: { actionsRequests: [{ holdingId: 9001, productType: 'SHARES_AWARDS' }] } },
  ]);
});

// In the first case `describeShare` lays the listed share over the matching row, so 12.5 replaces
// 998.5. In the others no row has the number 9001, so the rows stay, and the missing count reads
// 0.000 whether the type is null or a blank.
test.each([
  ['say what their listing says', [other, own], ['P1'], 'Shares Available12.500'],
  ['show all rows where none is theirs', [other], ['P2'], 'Shares Available0.000'],
  ['take blanks for no type', [{ ...other, type: ' ' }], ['P2'], 'Shares Available0.000'],
])('the details of delivered shares %s', async (_, rows, plans, available) => {
  standInWith('SHARES_AWARDS').answer('/9001/award/1709596800000', reply(rows));
  await openApp('/holdings/shares/SHARES_AWARDS/S1');
  await expect.element(page.getByText('Benefit Plan').first()).toBeVisible();
  expect(cells().filter((cell) => cell.startsWith('Plan ID'))).toEqual(plans.map((plan) => `Plan ID${plan}`));
  expect(cells()).toContain(available);
});
