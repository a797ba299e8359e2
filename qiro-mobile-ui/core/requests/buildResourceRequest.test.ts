/*
 * Checks requests and stored replies through the real request table, with no network and no store.
 * The first cases build requests and compare their paths, the next one looks at a file request as
 * a whole, and the last two hand raw rows to `transformReply`. Expected values are written out, so
 * a changed row in the table shows up here as a changed path or record.
 */
import { expect, test } from 'vitest';
import { buildResourceRequest, transformReply } from './buildResourceRequest.ts';
import { ORDER_GRANT_ORDER } from './endpoints.ts';

const period = { planId: 'P1', offeringPeriodId: 7, purchaseDate: '2024-03-05' };

// The requests are built while this table is evaluated, so one that throws fails the whole file
// and not a single case. Slashes, plus and equals signs in an id must come out as %2F, %2B and
// %3D, and [2024, 3, 5] as UTC midnight, 1709596800000. Absent delivery choices leave empty query
// values, while a null enrollmentAmount drops its query part.
test.each([
  [
    buildResourceRequest('ORDERS_VIEW_DETAILS', { uri: ORDER_GRANT_ORDER, id: 'a/b+c==' }),
    '/QIROVA/order/v1/order/grant-order/a%2Fb%2Bc%3D%3D',
  ],
  [
    buildResourceRequest('SHARES_AWARDS_DETAILS', { unitNumber: 'U1', purchaseDate: [2024, 3, 5] }),
    '/QIROVA/shares/v1/shares/U1/award/1709596800000',
  ],
  [
    buildResourceRequest('CASH_DELIVERY_OPTIONS', { grantId: 'G1', vestDate: '2024-03-05' }),
    '/QIROVA/tax-elections/v1/tax-elections/cash-delivery-options/G1/2024-03-05?taxPaymentMethod=&shareDeliveryMethod=',
  ],
  [
    buildResourceRequest('MODELING', { ...period, electionType: 'AMOUNT', enrollmentAmount: null }),
    '/QIROVA/espp-elections/v1/espp-elections/modeling/P1/7/2024-03-05?electionType=AMOUNT',
  ],
  [
    buildResourceRequest('MODELING', {
      ...period,
      electionType: 'PERCENT_ANNUAL_BASE',
      enrollmentAmount: 5,
    }),
    '/QIROVA/espp-elections/v1/espp-elections/modeling/P1/7/2024-03-05?electionType=PERCENT_ANNUAL_BASE&enrollmentAmount=5',
  ],
])('case %#: the path holds each value as one segment', ({ url }, expected) => {
  expect(url).toBe(expected);
});

test('a file is asked for with the name that the phone app keeps it under', () => {
  expect(buildResourceRequest('GET_OGC_AGREEMENT_FILE', { grantId: 'G1' })).toEqual({
    url: '/QIROVA/agreements/v1/agreements/file/ogc/G1',
    responseType: 'arraybuffer',
    attributes: { filename: 'OGC_AGREEMENT_G1' },
  });
});

// Only a negative number turns into "TBD": the text '-1' and the number 0 stay. The two rows of
// January 2 keep the order in which they came.
test('lists arrive newest first, with unknown amounts marked and states trimmed', () => {
  const rows = [
    { entryDate: [2024, 1, 2], requestedCash: -1, status: ' Pending ' },
    { entryDate: [2024, 3, 5], requestedCash: '-1' },
    { entryDate: [2024, 1, 2], requestedCash: 0, status: 'Cancel' },
  ];
  expect(transformReply('CASH_DISBURSEMENTS', rows)).toEqual([
    { entryDate: [2024, 3, 5], requestedCash: '-1' },
    { entryDate: [2024, 1, 2], requestedCash: 'TBD', status: 'Pending' },
    { entryDate: [2024, 1, 2], requestedCash: 0, status: 'Cancel' },
  ]);
});

// `toEqual` treats a member that is undefined like one that is missing, so the first row may carry
// either.
test('dates sent as text become dates, and absent ones stay absent', () => {
  const rows = [{ entryDate: '2024-03-05' }, { entryDate: '2024-03-06', executionDate: '2024-03-07' }];
  expect(transformReply('SHARES_ESPP_TRANSACTIONS', rows)).toEqual([
    { entryDate: [2024, 3, 5] },
    { entryDate: [2024, 3, 6], executionDate: [2024, 3, 7] },
  ]);
});
