/*
 * Checks when an order may go on to the review: new orders by their limit and by the sales on
 * offer, open orders by what was changed. The last test compares both releases, which differ in
 * what they ask of a change.
 */
import { expect, onTestFinished, test } from 'vitest';
import { current, earlier, startLine } from '#line';
import { prepareChange, prepareOrder } from '../../testing/prepareOrder.ts';
import { canReview } from './canReview.ts';

/**
 * The key is the purchase's number, an empty date and its position, as `purchase` has no date.
 */
const limitOrder = { productIdentifier: 'SELLSHARES', whenToSell: '1', quantities: { 'P##0': 5 } };
const purchase = { purchaseNumber: 'P', availableShares: 10, shareProductId: 'RSA' };

// The limit may equal the market price but not lie below it, and has two decimals at most.
test.each([
  ['50', true],
  ['49.99', false],
  ['50.123', false],
  ['0', false],
  ['', false],
])('a new order with the limit "%s" can be reviewed at the price of 50: %s', (limitPrice, isComplete) => {
  const { order, selection } = prepareOrder(
    { ...limitOrder, limitPrice },
    { shareExercisableDto: [purchase] },
  );
  expect(canReview(order, selection, undefined)).toBe(isComplete);
});

test.each([
  ['SELECTGRANTSMYSELF', '0', true],
  ['SELECTGRANTSMYSELF', '4', false],
  ['SELECTALL', '0', false],
])(
  'a sale of lots picked by %s, of type "%s", is among those that are offered: %s',
  (mode, type, isOffered) => {
    const { order, selection } = prepareOrder(
      { ...limitOrder, grantsSelectionMode: mode, whenToSell: type },
      {
        shareExercisableDto: [purchase],
        grantsSharesDto: [
          {
            grantsSelectionMode: 'SELECTGRANTSMYSELF',
            selectedGrantOrderTypeMode: [{ orderTypesCode: '0' }],
          },
        ],
      },
    );
    // Makes sure that lots are picked, so that a refusal comes from the offer and not from an
    // empty order.
    expect(selection.total).toBeGreaterThan(0);
    expect(canReview(order, selection, undefined)).toBe(isOffered);
  },
);

/** It waits for a price that the market has passed since. */
const openOrder = {
  productIdentifier: 'SELLSHARES',
  grantsSharesDto: [{ selectedGrantOrderTypeMode: [{ orderTypesCode: '1' }] }],
  shareExercisableDto: [{ ...purchase, shareExerciseQuantity: 5 }],
  stockPrice: 60,
  limitPrice: 55,
  sharesRequired: 5,
};

// The current release wants a delivery method and a new limit, the earlier one either of them. A
// new limit of 59 is below the market price of 60 and fails in both, while the old 55 is no fault.
test.each([
  ['X', {}, { current: false, earlier: true }],
  ['X', { limitPrice: '65' }, { current: true, earlier: true }],
  ['X', { limitPrice: '59' }, { current: false, earlier: false }],
  ['', {}, { current: false, earlier: false }],
  ['', { limitPrice: '65' }, { current: false, earlier: true }],
])('an open order by delivery "%s" with %j can be reviewed: %j', (deliveryMethod, answers, expected) => {
  onTestFinished(() => startLine(current));
  const canReviewIn = (release: typeof current) => {
    // Set before the change is prepared, so that all of it runs under one release.
    startLine(release);
    const change = prepareChange(answers, { ...openOrder, deliveryMethod });
    return canReview(change.order, change.selection, change.openOrder);
  };
  expect({ current: canReviewIn(current), earlier: canReviewIn(earlier) }).toEqual(expected);
});
