import { expect, test } from 'vitest';
import type { Answers } from '#core/order/answers.ts';
import { exercise, grant, prepareLots, pricedLots, sale } from '../../testing/prepareLots.ts';
import { submitOrderRequest } from './submitOrderRequest.ts';

const line = (labelCode: string, grantLevelSummaryDetails: object) => ({
  labelCode,
  grantLevelSummaryDetails,
});

const submit = (...prepared: Parameters<typeof pricedLots>) => submitOrderRequest(pricedLots(...prepared));

const bothOfG1 = { ...exercise, quantities: { 'G1#2024-3-5#0': '10', 'G1#2024-3-6#1': 30 } };

test.each([
  [
    'keys with dates',
    ['G1;03/05/2024', 'G1 ;03/06/2024'],
    [line('206', { 'G1;03/05/2024': '10', 'G1;03/06/2024': '30' }), line('2001', { 'G1;03/06/2024': '7.5' })],
    [
      [10, 0],
      [30, 7.5],
    ],
  ],
  [
    'one number for both',
    ['G1', 'G1'],
    [line('206', { G1: '40' }), line('2001', { G1: '10.01' })],
    [
      [10, 2.5],
      [30, 7.51],
    ],
  ],
  ['a figure of one grant alone', ['G1;03/05/2024'], [line('206', { 'G1;03/05/2024': '10' })], [[10, 0]]],
  ['no shares', ['G1;03/05/2024'], [line('206', { 'G1;03/05/2024': '0' })], []],
])('an exercise takes of each grant what the worksheet says: %s', (_, grantsNumberList, lines, expected) => {
  const { grantOrders } = submit(bothOfG1, [
    {
      tradeType: 'MARKET',
      uniqueOrderReferenceId: 'T1',
      grantsNumberList,
      worksheetReviewGrantsSummaryDto: lines,
    },
  ]);
  expect(grantOrders).toMatchObject([{ uniqueOrderReferenceId: 'T1', limitPrice: 0, attestInfo: null }]);
  const details = grantOrders?.[0]?.grantsTransactionDetailsDto ?? [];
  expect(details.map((detail) => [detail.sharesExercised, detail.taxComputedForGrant])).toEqual(expected);
});

test('an open order for an amount takes of each lot what its worksheet says', () => {
  const submitOpen = (answers: Partial<Answers>, trade: object) =>
    submit(answers, [trade], {
      order: { ...prepareLots(answers).order, modifyOrderEnabled: true },
      orderRefNumber: '551',
    });
  const { grantOrders } = submitOpen(exercise, {
    grantsNumberList: ['G2', 'G1;03/06/2024'],
    worksheetReviewGrantsSummaryDto: [
      line('206', { 'G2;03/07/2024': '7', 'G1;03/06/2024': '5' }),
      line('231', { 'G2;03/07/2024': '2.6' }),
    ],
  });
  expect(grantOrders).toMatchObject([
    {
      modifyUniqueOrderReferenceId: '551',
      grantsTransactionDetailsDto: [
        { grantNumber: 'G2 ', sharesExercised: 7, swapSharesForTaxes: 2 },
        { grantNumber: 'G1 ', sharesExercised: 5, swapSharesForTaxes: 0 },
      ],
    },
  ]);
  const { shareOrders } = submitOpen(sale, {
    grantsNumberList: ['P2'],
    worksheetReviewGrantsSummaryDto: [line('223', { P2: '7' })],
  });
  expect(shareOrders).toMatchObject([
    { sharePurchaseDetailsDto: [{ purchaseNumber: 'P2', sharesToSell: 7 }] },
  ]);
});

test('grants of one number and one date share their figures', () => {
  const { grantOrders } = submit(
    { ...exercise, quantities: { 'G1#2024-3-5#0': 10, 'G1#2024-3-5#1': 20 } },
    [
      {
        grantsNumberList: ['G1;03/05/2024'],
        worksheetReviewGrantsSummaryDto: [line('206', { 'G1;03/05/2024': '30' })],
      },
    ],
    { lists: { grantExercisableDto: [grant('G1', 5), grant('G1', 5)] } },
  );
  expect(grantOrders?.[0]?.grantsTransactionDetailsDto).toMatchObject([
    { sharesExercised: 10 },
    { sharesExercised: 20 },
  ]);
});

test.each([
  ['keys with dates', { 'P1;03/01/2024': '1' }, '4', [1]],
  ['plain keys', { P1: '9' }, '4', ['4']],
  ['parts of a share', { P1: '0.5' }, '50.5', [0.5]],
])('a sale takes of each purchase what was picked: %s', (_, figures, typed, expected) => {
  const { shareOrders } = submit({ ...sale, quantities: { 'P1#2024-3-1#0': typed } }, [
    {
      grantsNumberList: ['P1;03/01/2024', 'P1;03/02/2024'],
      worksheetReviewGrantsSummaryDto: [line('223', figures)],
    },
  ]);
  const details = shareOrders?.[0]?.sharePurchaseDetailsDto ?? [];
  expect(details.map(({ sharesToSell }) => sharesToSell)).toEqual(expected);
  expect(details[0]).toMatchObject({
    productIdentifier: 'ESPP',
    purchaseNumber: 'P1',
    purchaseDate: Date.UTC(2024, 2, 1),
    trusteeUserEnabled: false,
  });
});

test('a changed withdrawal names the one that it replaces', () => {
  const request = submit(
    { productIdentifier: 'GETCASH', moveCashAmount: '120.50', deliveryMethod: '8' },
    [],
    { worksheet: null, orderRefNumber: '551' },
  );
  expect(request).toMatchObject({
    productCategory: 'CD',
    currency: 'USD',
    fairMarketValue: '',
    cashDisbursement: { uniqueOrderReferenceId: '551', moveCashAmount: '120.5' },
    feeAssociatedEnabled: false,
  });
  expect(Object.keys(request)).not.toContain('shareOrders');
});

test.each([
  [sale, 'SHARES', '2', '841'],
  [{ productIdentifier: 'TRANSFERSHARES', deliveryMethod: 'X' }, 'SHARES', 'X', '841'],
  [{ ...exercise, coverCostSubOption: '4084' }, 'ESOP', '841', '4084'],
  [{ ...exercise, productIdentifier: 'CASHSETTLEDSAR' }, 'SAR', '841', '841'],
])(
  'the order %j is one of category %s, with the costs covered by %s and %s',
  (answers, category, method, option) => {
    expect(submit(answers, [])).toMatchObject({
      productCategory: category,
      productCategoryCode: category,
      exerciseCoverCostMethod: method,
      subOptionExerciseCoverCostTaxMethod: option,
    });
  },
);
