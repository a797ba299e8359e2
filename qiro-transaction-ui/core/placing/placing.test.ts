/*
 * Pins the decisions that surround the placing of an order: whether a finished model may become a
 * real one, which number each trade and its instructions go by, and which form a delivery method
 * needs. The first table builds an order and its lots, then lays one obstacle at a time over
 * replies that would otherwise allow it. The second looks up the same placement by trade and by
 * order, for a new order and for a changed one.
 */
import { expect, test } from 'vitest';
import { readPreferences } from '#core/offer/preferences.ts';
import { readProceedsOptions } from '#core/offer/proceedsOptions.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { readWorksheet } from '#core/worksheet/worksheet.ts';
import { prepareOrder } from '../../testing/prepareOrder.ts';
import { canPlaceModel } from './canPlaceModel.ts';
import { instructionsForm } from './instructions.ts';
import { instructedOrder, orderNumbersOf } from './orderNumbers.ts';
import type { Placement } from './placement.ts';

/**
 * One transaction mode with a single open product. What is passed as "more" is spread last, so it
 * can close the product or give it attributes.
 */
const mode = (transactionMode: string, productIdentifier: string, more: object = {}) => ({
  transactionMode,
  transactionModeEnabled: true,
  eligibleProducts: [{ productIdentifier, productEnabled: true, productAttributes: [], ...more }],
});

// The columns are the name, the expected answer, the reply with the preferences, the proceeds, the
// marks on the lots and the product. A row that brings its own userPreferencesDto replaces both
// default modes, so it has to name REAL and MODEL itself.
test.each<[string, boolean, object, object?, Partial<JudgedLot>?, string?]>([
  ['nothing against it', true, {}],
  ['a blackout that does not touch it', true, { blackoutEnabled: true }],
  ['a blackout that closes its proceeds', false, { blackoutEnabled: true }, { proceedModeAttributes: [{}] }],
  ['a blackout that closes all sales', false, { blackoutEnabled: true }, {}, {}, 'SELLSHARES'],
  ['an insider', false, { insiderEnabled: true }],
  ['no real transaction at all', false, { crdbEnabled: true }],
  ['another product', false, { userPreferencesDto: [mode('REAL', 'TRANSFERSHARES'), mode('MODEL', 'ESOP')] }],
  [
    'its product closed to real transactions',
    false,
    {
      userPreferencesDto: [
        mode('REAL', 'TRANSFERSHARES', { productEnabled: false }),
        mode('MODEL', 'TRANSFERSHARES'),
      ],
    },
  ],
  [
    'its product blocked',
    false,
    {
      userPreferencesDto: [
        mode('REAL', 'TRANSFERSHARES'),
        mode('MODEL', 'TRANSFERSHARES', {
          productAttributes: [{ attributeName: 'grantBlockFlag', attributeEnabled: true }],
        }),
      ],
    },
  ],
  ['shares barred from their delivery', false, {}, {}, { isDeliveryRestricted: true }],
  ['shares that the company has closed', false, {}, {}, { isProductBlocked: true }],
])(
  'a model with %s can be placed: %s',
  (_, isAllowed, reply, proceeds = {}, marks = {}, productIdentifier = 'TRANSFERSHARES') => {
    const offered = {
      shareExercisableDto: [{ purchaseNumber: 'P', availableShares: 9, shareProductId: 'RSA' }],
    };
    // Takes 5 of the 9 shares on offer. The row has no date, so the middle part of the lot's key
    // stays empty.
    const { order, selection } = prepareOrder(
      { productIdentifier, quantities: { 'P##0': 5 }, transactionType: 'model' },
      offered,
    );
    // The marks go on after the lots were picked, so that the check meets a barred lot within the
    // selection.
    expect(
      canPlaceModel({
        order,
        selection: { ...selection, lots: selection.lots.map((lot) => ({ ...lot, ...marks })) },
        preferences: readPreferences({
          userPreferencesDto: [mode('REAL', productIdentifier), mode('MODEL', productIdentifier)],
          ...reply,
        }),
        proceedsOptions: readProceedsOptions({
          proceedDeliveryCostDto: [{ proceedMode: 'Shares', ...proceeds }],
        }),
      }),
    ).toBe(isAllowed);
  },
);

/**
 * The space after T1 and the number 2 are deliberate: the placed orders below name these trades as
 * "T1" and "2", and must still be matched.
 */
const partOfShare = { tradeType: 'FSS', uniqueOrderReferenceId: 'T1 ' };
const wholeShares = { tradeType: 'GTC', uniqueOrderReferenceId: 2 };
const worksheet = readWorksheet({ shareOrders: [partOfShare, wholeShares] }, 'shares');
const onlyPart = readWorksheet({ shareOrders: [partOfShare] }, 'shares');
/**
 * Each pair holds the new reference first and then the one that the worksheet had.
 */
const placed = (...orders: [string, string][]): Placement => ({
  status: 'placed',
  uniqueOrderReferenceId: 'first',
  orders: orders.map(([uniqueOrderReferenceId, prevUniqueOrderReferenceId]) => ({
    uniqueOrderReferenceId,
    prevUniqueOrderReferenceId,
  })),
});

// In the first row the FSS trade finds A through T1, while the instructions go to B, the order of
// the other trade. Without a worksheet the reference of the whole placement counts, and where that
// is empty, the order's own.
test.each([
  [placed(['A', 'T1'], ['B', '2']), worksheet, 'FSS', 'A', 'B'],
  [{ ...placed(['A', 'T1']), uniqueOrderReferenceId: '' }, onlyPart, 'FSS', 'A', 'A'],
  // The later of two orders for one trade stands.
  [placed(['A', '2'], ['B', '2']), worksheet, 'GTC', 'B', 'B'],
  // Who knows no trade belongs to the market; the instructions still find the order.
  [placed(['A', '']), worksheet, 'GTC', '', 'first'],
  [placed(['A', '']), null, undefined, 'first', 'first'],
  [{ ...placed(['A', '']), uniqueOrderReferenceId: '' }, null, undefined, 'A', 'A'],
  [{ status: 'unsent' } as const, worksheet, 'GTC', '', ''],
])('%#: each trade has its order number', (placement, priced, tradeType, number, instructed) => {
  const trades = priced?.trades.filter((trade) => trade.tradeType === tradeType) ?? [];
  expect(orderNumbersOf(placement, priced, trades)).toBe(number);
  const kept = { placement, worksheet: priced, orderRefNumber: 'changed' };
  expect(instructedOrder({ ...kept, isOpenOrder: false })).toBe(instructed);
  // Only an open order falls back on the reference of the order being changed, and only where the
  // placement yields none, as in the unsent row.
  expect(instructedOrder({ ...kept, isOpenOrder: true })).toBe(instructed || 'changed');
});

// The code of the method does not settle the form alone: 6 needs one for a transfer of shares but
// none for a withdrawal, and 8 needs one for the cash of a sale but none for shares.
test.each([
  ['SELLSHARES', 'cash', '8', 'ach'],
  ['GETCASH', 'cash', '6', null],
  ['TRANSFERSHARES', 'shares', '6', 'electronicShare'],
  // Shares that are registered with the transfer agent have the code of a transfer of cash.
  ['ESOP', 'shares', '8', null],
] as const)('%s for %s by method %s needs the form %s', (orderedAs, proceedsType, deliveryMethod, form) => {
  const delivered = { orderedAs, proceedsType, deliveryMethod, delivery: undefined };
  expect(instructionsForm(delivered)).toBe(form);
});
