/*
 * Checks the body that goes to the service when an order is placed. Each test turns answers and
 * worksheet trades into sources through the shared helpers, and compares what is built from them.
 * The first tests look at how the worksheet's figures are shared out among the picked lots, the
 * large table compares whole bodies for each kind of product, and the last one covers the change
 * of a withdrawal. The constants between them are pairs: what was answered, and what must be sent
 * for it.
 */
import { expect, test } from 'vitest';
import type { Answers } from '#core/order/answers.ts';
import { exercise, prepareLots, pricedLots, sale } from '../../testing/prepareLots.ts';
import { prepareChange } from '../../testing/prepareOrder.ts';
import { submitOrderRequest } from './submitOrderRequest.ts';

/**
 * A worksheet row has one label code and a figure for each grant or purchase. The keys are a
 * number alone or a number with a date, and both forms occur below.
 */
const row = (labelCode: string, grantLevelSummaryDetails: object) => ({
  labelCode,
  grantLevelSummaryDetails,
});

/**
 * Takes the arguments of pricedLots as they are, so a test can override single sources in the
 * third one.
 */
const submit = (...prepared: Parameters<typeof pricedLots>) => submitOrderRequest(pricedLots(...prepared));

/**
 * Two lots of the same grant that differ only by date. Of the 40 shares one takes a quarter and
 * the other three quarters, which the split below relies on.
 */
const bothOfG1 = { ...exercise, quantities: { 'G1#2024-3-5#0': '10', 'G1#2024-3-6#1': 30 } };

test.each([
  [
    'keys with dates',
    ['G1;03/05/2024', 'G1 ;03/06/2024'],
    [row('206', { 'G1;03/05/2024': '10', 'G1;03/06/2024': '30' }), row('2001', { 'G1;03/06/2024': '7.5' })],
    [
      [10, 0],
      [30, 7.5],
    ],
  ],
  [
    'one number for both',
    ['G1', 'G1'],
    [row('206', { G1: '40' }), row('2001', { G1: '10.01' })],
    [
      [10, 2.5],
      [30, 7.51],
    ],
  ],
  ['a figure of one grant alone', ['G1;03/05/2024'], [row('206', { 'G1;03/05/2024': '10' })], [[10, 0]]],
  ['no shares', ['G1;03/05/2024'], [row('206', { 'G1;03/05/2024': '0' })], []],
])('an exercise takes of each grant what the worksheet says: %s', (_, grantsNumberList, rows, expected) => {
  const { grantOrders } = submit(bothOfG1, [
    {
      tradeType: 'MARKET',
      uniqueOrderReferenceId: 30600001,
      grantsNumberList,
      worksheetReviewGrantsSummaryDto: rows,
    },
  ]);
  // The reference keeps the type that the worksheet gave it, here a number. An order without a
  // limit sends 0 as its price.
  expect(grantOrders).toMatchObject([{ uniqueOrderReferenceId: 30600001, limitPrice: 0, attestInfo: null }]);
  const details = grantOrders?.[0]?.grantsTransactionDetailsDto ?? [];
  expect(details.map((detail) => [detail.sharesExercised, detail.taxComputedForGrant])).toEqual(expected);
});

// The shares must come from the rows of the worksheet here. The figure 2.6 of row 231 is cut to 2,
// not rounded to 3. G1 is missing from that row and gets 0, whereas a worksheet without the row
// gives null, as in sentGrant below.
test('an open order for an amount takes of each lot what its worksheet says', () => {
  // The order is built from the same answers and then marked as a change of order 551.
  const submitOpen = (answers: Partial<Answers>, trade: object) =>
    submit(answers, [trade], {
      order: { ...prepareLots(answers).order, modifyOrderEnabled: true },
      orderRefNumber: '551',
    });
  const { grantOrders } = submitOpen(exercise, {
    grantsNumberList: ['G2', 'G1;03/06/2024'],
    worksheetReviewGrantsSummaryDto: [
      row('206', { 'G2;03/07/2024': '7', 'G1;03/06/2024': '5' }),
      row('231', { 'G2;03/07/2024': '2.6' }),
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
    worksheetReviewGrantsSummaryDto: [row('223', { P2: '7' })],
  });
  expect(shareOrders).toMatchObject([
    { sharePurchaseDetailsDto: [{ purchaseNumber: 'P2', sharesToSell: 7 }] },
  ]);
});

/**
 * What the bodies share unless a case overrides it. The outer feeAssociatedEnabled is not here,
 * because exercises do not send it and toEqual would report it as missing.
 */
const common = {
  proceedMode: 'cash',
  grantsSelectionMode: 'SELECTGRANTSMYSELF',
  modifyOrderEnabled: false,
  previousDeliveryMethod: null,
  accountNumber: '',
  fairMarketValue: 50,
  currency: 'USD',
  fxRate: null,
  phoneNumber: '555',
  cashDisbursement: { uniqueOrderReferenceId: '', moveCashAmount: '0', feeAssociatedEnabled: '' },
};
/**
 * The answer and the request name the second part of the delivery method differently, so each has
 * its own constant.
 */
const toAccount = { deliveryMethod: '1', deliveryMethodSubOption: 'ab1' };
const sentToAccount = { deliveryMethod: '1', subOptionDeliveryMethod: 'ab1' };
/**
 * A trade with a single key that takes 4 shares under the given label code. Further amounts become
 * rows of their own; one with the same code would replace the 4.
 */
const tradeOfAll = (key: string, labelCode: string, amounts: Record<string, string> = {}) => ({
  tradeType: 'DAY',
  uniqueOrderReferenceId: 'T1',
  grantsNumberList: [key],
  worksheetReviewGrantsSummaryDto: Object.entries({ [labelCode]: '4', ...amounts }).map(([code, figure]) =>
    row(code, { [key]: figure }),
  ),
});
/**
 * The limit is typed as "60.50" and goes out as the number 60.5.
 */
const sentTrade = {
  uniqueOrderReferenceId: 'T1',
  modifyUniqueOrderReferenceId: null,
  tradeType: 'DAY',
  limitPrice: 60.5,
};
/**
 * Date.UTC counts months from 0, so this is 3 March, the date within the lot's key
 * "P2#2024-3-3#2".
 */
const sentPurchase = {
  productIdentifier: 'ESPP',
  purchaseNumber: 'P2',
  purchaseDate: Date.UTC(2024, 2, 3),
  trusteeUserEnabled: false,
};
const limit = { whenToSell: '1', limitPrice: '60.50' };
const somePurchases = { ...limit, quantities: { 'P2#2024-3-3#2': '4' } };
const someGrants = { ...limit, quantities: { 'G2#2024-3-7#2': '4' } };
/**
 * The grant number goes out with the space that its row has, although the keys of the worksheet
 * come without it.
 */
const sentGrant = {
  grantNumber: 'G2 ',
  sharesExercised: 4,
  sharesRetained: 0,
  disqualifiedDispositionEnabled: true,
  swapSharesForTaxes: null,
  taxComputedForGrant: 0,
  taxableCompensationShares: 0,
};
const attestInfo = {
  attestedTotalShares: 4,
  attestedBy: 'Maya',
  attestAccountType: '1',
  certificatePurchaseDate: null,
};

// The value 841 is the exercise type of the prepared sources, which a new order sends wherever no
// cover cost option was chosen. Exercises take CAD from the row of their first lot, while sales
// and withdrawals stay with USD. For appreciation rights, 2.9 and 3.9 are cut to 2 and 3, but the
// retained 1.5 keeps its fraction.
test.each<{ name: string; answers: Partial<Answers>; trade?: object; body: object }>([
  {
    name: 'a sale',
    answers: { productIdentifier: 'SELLSHARES', ...toAccount, ...somePurchases },
    trade: tradeOfAll('P2;03/03/2024', '223'),
    body: {
      ...common,
      ...sentToAccount,
      productIdentifier: 'SELLSHARES',
      productCategory: 'SHARES',
      productCategoryCode: 'SHARES',
      exerciseCoverCostMethod: '2',
      subOptionExerciseCoverCostTaxMethod: '841',
      shareOrders: [{ ...sentTrade, sharePurchaseDetailsDto: [{ ...sentPurchase, sharesToSell: 4 }] }],
      feeAssociatedEnabled: false,
    },
  },
  {
    name: 'a transfer',
    answers: { productIdentifier: 'TRANSFERSHARES', deliveryMethod: 'X', ...somePurchases },
    trade: tradeOfAll('P2', '404'),
    body: {
      ...common,
      productIdentifier: 'TRANSFERSHARES',
      productCategory: 'SHARES',
      productCategoryCode: 'SHARES',
      proceedMode: 'shares',
      deliveryMethod: 'X',
      subOptionDeliveryMethod: '',
      exerciseCoverCostMethod: 'X',
      subOptionExerciseCoverCostTaxMethod: '841',
      // Where the worksheet has no dates, as it was typed.
      shareOrders: [{ ...sentTrade, sharePurchaseDetailsDto: [{ ...sentPurchase, sharesToSell: '4' }] }],
      feeAssociatedEnabled: false,
    },
  },
  {
    name: 'an exercise',
    answers: { ...exercise, ...toAccount, coverCost: 'NSEC', coverCostSubOption: '4084', ...someGrants },
    trade: tradeOfAll('G2;03/07/2024', '206'),
    body: {
      ...common,
      ...sentToAccount,
      productIdentifier: 'ESOP',
      productCategory: 'ESOP',
      productCategoryCode: 'ESOP',
      exerciseCoverCostMethod: '841',
      subOptionExerciseCoverCostTaxMethod: '4084',
      currency: 'CAD',
      grantOrders: [{ ...sentTrade, attestInfo: null, grantsTransactionDetailsDto: [sentGrant] }],
    },
  },
  {
    name: 'an exercise that shares pay for',
    answers: { ...exercise, proceedsType: 'shares', ...toAccount, coverCost: '1', ...someGrants },
    trade: tradeOfAll('G2', '206'),
    body: {
      ...common,
      ...sentToAccount,
      productIdentifier: 'ESOP',
      productCategory: 'ESOP',
      productCategoryCode: 'ESOP',
      proceedMode: 'shares',
      exerciseCoverCostMethod: '841',
      subOptionExerciseCoverCostTaxMethod: '841',
      currency: 'CAD',
      grantOrders: [{ ...sentTrade, attestInfo, grantsTransactionDetailsDto: [sentGrant] }],
    },
  },
  {
    name: 'an exercise of stock appreciation rights',
    answers: { ...exercise, productIdentifier: 'CASHSETTLEDSAR', ...toAccount, ...someGrants },
    trade: tradeOfAll('G2', '206', { 224: '1.5', 231: '2.9', 233: '3.9', 2001: '7.25' }),
    body: {
      ...common,
      ...sentToAccount,
      productIdentifier: 'CASHSETTLEDSAR',
      productCategory: 'SAR',
      productCategoryCode: 'SAR',
      exerciseCoverCostMethod: '841',
      subOptionExerciseCoverCostTaxMethod: '841',
      currency: 'CAD',
      grantOrders: [
        {
          ...sentTrade,
          attestInfo: null,
          grantsTransactionDetailsDto: [
            {
              ...sentGrant,
              sharesRetained: 1.5,
              swapSharesForTaxes: 2,
              taxableCompensationShares: 3,
              taxComputedForGrant: 7.25,
            },
          ],
        },
      ],
    },
  },
  {
    name: 'a withdrawal',
    answers: { productIdentifier: 'GETCASH', moveCashAmount: '120.50', deliveryMethod: '8' },
    body: {
      ...common,
      productIdentifier: 'GETCASH',
      productCategory: 'CD',
      productCategoryCode: 'CD',
      deliveryMethod: '8',
      subOptionDeliveryMethod: '',
      exerciseCoverCostMethod: '841',
      subOptionExerciseCoverCostTaxMethod: '841',
      cashDisbursement: { uniqueOrderReferenceId: '', moveCashAmount: '120.5', feeAssociatedEnabled: '' },
      feeAssociatedEnabled: false,
    },
  },
])('$name goes out with all that was chosen', ({ answers, trade, body }) => {
  // The attestation is handed to every case, so the equality also proves that only the exercise
  // paid for with shares passes it on.
  expect(submit(answers, trade ? [trade] : [], { attestInfo })).toEqual(body);
});

// A withdrawal has no worksheet, so its fair market value is empty and its reference falls back on
// that of the replaced order. The old delivery method is sent beside the new one.
test('a changed withdrawal names the one that it replaces', () => {
  const change = prepareChange(
    { deliveryMethod: '3' },
    { productIdentifier: 'GETCASH', deliveryMethod: '8', accountNumber: 'AB1' },
  );
  expect(submit({}, [], { ...change, worksheet: null, orderRefNumber: '551' })).toMatchObject({
    deliveryMethod: '3',
    previousDeliveryMethod: '8',
    accountNumber: 'AB1',
    fairMarketValue: '',
    cashDisbursement: { uniqueOrderReferenceId: '551' },
  });
});
