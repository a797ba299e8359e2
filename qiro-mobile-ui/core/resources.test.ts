import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { mobileStore } from '#app/store.ts';
import { resources } from './resources.ts';

const { fetch } = resources;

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

/** What the app keeps of a reply. */
async function read(
  key: 'ASSET_SUMMARY_VALUE' | 'CASH_DISBURSEMENTS' | 'AWARDS_RC' | 'AWARDS_SAR' | 'SHARES_SUMMARY',
  payload: unknown,
) {
  standIn().answer('/', reply(payload));
  const { dispatch, getState } = mobileStore.getStore();
  await dispatch(fetch(key));
  return resources.select(getState(), key);
}

test('lists arrive newest first, with unknown amounts marked and states trimmed', async () => {
  const rows = [
    { entryDate: [2024, 1, 2], requestedCash: -1, status: ' Pending ' },
    { entryDate: [2024, 3, 5], requestedCash: '-1' },
    { entryDate: [2024, 1, 2], requestedCash: 0, status: 'Cancel' },
  ];
  const { data } = await read('CASH_DISBURSEMENTS', rows);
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
  expect(data).toMatchObject([
    { id: 'S1', grantDate: null, potentialValue: { stockQuote: { date: null, time: '16:05:00' } } },
    { id: 7, grantDate: null, potentialValue: undefined },
  ]);
});

test.each([{ message: 'maintenance' }, null, 'maintenance'])(
  'in place of a list, %j is a failure',
  async (payload) => {
    expect(await read('SHARES_SUMMARY', payload)).toMatchObject({ error: expect.any(String) });
  },
);

test('a participant without a total value is no failure', async () => {
  expect(await read('ASSET_SUMMARY_VALUE', [])).toMatchObject({ error: null, data: { startModel: false } });
});
