import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { mobileStore } from '#app/store.ts';
import { resources } from './resources.ts';

const { fetch } = resources;

// The id holds characters that mean something in an address. Unescaped, the slash in 'a/b+c=='
// would split it into two segments; the source GRANT_ORDER appears in the path as grant-order.
test.each([
  [
    fetch('ORDERS_VIEW_DETAILS', { source: 'GRANT_ORDER', id: 'a/b+c==' }),
    '/order/grant-order/a%2Fb%2Bc%3D%3D',
  ],
  [
    fetch('SHARES_AWARDS_DETAILS', { unitNumber: 'U1', purchaseDate: 1709596800000 }),
    '/shares/U1/award/1709596800000',
  ],
])('case %#: the path holds each value as one segment', async (ask, path) => {
  const { requests } = standIn();
  await mobileStore.getStore().dispatch(ask);
  expect(requests).toMatchObject([{ method: 'GET', path }]);
});

/**
 * Keys that `read` can fetch by the key alone, with no parameters.
 */
type KeyWithoutQuery =
  | 'ASSET_SUMMARY_VALUE'
  | 'AVAILABLE_TYPES'
  | 'AWARDS_RC'
  | 'AWARDS_SAR'
  | 'CASH_DISBURSEMENTS'
  | 'COMPANY_SETTINGS'
  | 'COMPANY_SUMMARY'
  | 'CURRENCY_SUMMARY'
  | 'ORDERS'
  | 'PARTICIPANT_SUMMARY'
  | 'SHARES_SUMMARY'
  | 'STOCK_QUOTE';

/** What the app keeps of a reply. */
async function read(key: KeyWithoutQuery, payload: unknown) {
  // The reply has to be in place before the dispatch, and the dispatch awaited before the record
  // is selected.
  standIn().answer('/', reply(payload));
  const { dispatch, getState } = mobileStore.getStore();
  await dispatch(fetch(key));
  return resources.select(getState(), key);
}

test('lists arrive newest first, with unknown amounts marked', async () => {
  const rows = [
    { entryDate: [2024, 1, 2], requestedCash: -1, status: 'Pending' },
    { entryDate: [2024, 3, 5], requestedCash: '-1' },
    { entryDate: [2024, 1, 2], requestedCash: 0, status: 'Cancel' },
  ];
  const { data } = await read('CASH_DISBURSEMENTS', rows);
  // Only a negative number becomes 'TBD': the text '-1' and the number 0 stay. The two rows of 2
  // January keep the order in which they came, Pending before Cancel.
  expect(data).toMatchObject([
    { entryDate: [2024, 3, 5], requestedCash: '-1' },
    { entryDate: [2024, 1, 2], requestedCash: 'TBD', status: 'Pending' },
    { entryDate: [2024, 1, 2], requestedCash: 0, status: 'Cancel' },
  ]);
});

test.each([
  ['AWARDS_RC', 'by their dates, newest first', ['b', 'c', 'a']],
  ['AWARDS_SAR', 'in the opposite order of the reply', ['c', 'b', 'a']],
] as const)('%s are listed %s', async (key, _, ids) => {
  // The dates run 2023, 2025, 2024, so that sorting by date (b, c, a) and reversing the reply (c,
  // b, a) give different results and neither matches the order sent.
  const { data } = await read(key, [
    { id: 'a', grantDate: [2023, 1, 5] },
    { id: 'b', grantDate: [2025, 1, 5] },
    { id: 'c', grantDate: [2024, 1, 5] },
  ]);
  expect(data).toMatchObject(ids.map((id) => ({ id })));
});

test('an odd value costs no more than its own place', async () => {
  const { data } = await read('AWARDS_SAR', [
    null,
    { id: 7, grantDate: 'soon', potentialValue: 5 },
    { id: 'S1', potentialValue: { stockQuote: { stockQuoteTime: '16:05' } } },
  ]);
  // The null row is dropped and the other two are reversed. An unreadable date becomes null, a
  // `potentialValue` that is no record becomes undefined, and the time '16:05' gains its seconds.
  expect(data).toMatchObject([
    { id: 'S1', grantDate: null, potentialValue: { stockQuote: { date: null, time: '16:05:00' } } },
    { id: 7, grantDate: null, potentialValue: undefined },
  ]);
});

test.each([
  { key: 'STOCK_QUOTE', none: { hasPrice: false, currencyCode: '' } },
  { key: 'COMPANY_SETTINGS', none: [] },
  { key: 'COMPANY_SUMMARY', none: { ticker: '', name: '' } },
  { key: 'PARTICIPANT_SUMMARY', none: { ticker: '', preferredCurrency: '' } },
  { key: 'ASSET_SUMMARY_VALUE', none: { startModel: false } },
  { key: 'CURRENCY_SUMMARY', none: [] },
  { key: 'AVAILABLE_TYPES', none: [] },
  { key: 'ORDERS', none: [] },
  { key: 'SHARES_SUMMARY', none: [] },
] as const)('$key without anything in it is no failure, but another reply is', async ({ key, none }) => {
  // `toMatchObject` compares the length of arrays, so `none: []` demands an empty list. An empty
  // record counts as nothing even where a list is due, while one with members fails, as the next
  // test shows.
  for (const payload of [null, undefined, '', [], {}])
    expect(await read(key, payload)).toMatchObject({ error: null, data: none });
  expect(await read(key, 'closed')).toMatchObject({ error: expect.any(String) });
});

test('a record in place of a list is a failure', async () => {
  expect(await read('SHARES_SUMMARY', { message: 'closed' })).toMatchObject({ error: expect.any(String) });
});

// The rows show both sides of the rule: ' esop' loses its blank, but members such as
// `referenceNumberEncrypted`, `paymentMethodCode` and the `product` of an award keep theirs
// exactly as sent.
test.each([
  {
    key: 'ORDERS',
    sent: [{ orderStatus: 'EXE ', planType: ' esop', referenceNumberEncrypted: 'a== ' }],
    kept: [{ orderStatus: 'EXE', planType: 'esop', referenceNumberEncrypted: 'a== ' }],
  },
  {
    key: 'CASH_DISBURSEMENTS',
    sent: [{ status: 'Pending ', referenceNumber: '7 ', paymentMethodCode: 'ACH ' }],
    kept: [{ status: 'Pending', referenceNumber: '7 ', paymentMethodCode: 'ACH ' }],
  },
  { key: 'AWARDS_SAR', sent: [{ product: 'GRANT_SAR ' }], kept: [{ product: 'GRANT_SAR ' }] },
  { key: 'SHARES_SUMMARY', sent: [{ type: 'SHARES_ESPP  ' }], kept: [{ type: 'SHARES_ESPP' }] },
  { key: 'CURRENCY_SUMMARY', sent: [{ code: 'EUR ' }], kept: [{ code: 'EUR' }] },
  { key: 'PARTICIPANT_SUMMARY', sent: { preferredCurrency: 'EUR ' }, kept: { preferredCurrency: 'EUR' } },
  { key: 'STOCK_QUOTE', sent: { currencyCode: 'USD ' }, kept: { currencyCode: 'USD' } },
] as const)('$key has its codes without blanks around them', async ({ key, sent, kept }) => {
  expect(await read(key, sent)).toMatchObject({ data: kept });
});
