/*
 * Checks how the order's reducer changes its state as answers, completed steps, attestations and a
 * placement come in. Each test builds its state by running real actions through the reducer,
 * mostly the full sale below, then applies one more action and looks at what is kept and what is
 * dropped. The order of the actions matters, because a later answer can make void what was stored
 * before it. The page's address is shared by the tests and is read when a fresh order is made.
 */
import { afterEach, expect, test } from 'vitest';
import { answered } from '#core/order/answers.ts';
import { keepOfOrder } from '#core/state.ts';
import { completeStep, isCompleted } from '#core/steps/completed.ts';
import { order } from './orderState.ts';

/**
 * Folds the actions from left to right into a fresh order. The undefined state makes the reducer
 * build its default, and "start" matches none of its cases, so that default comes back unchanged.
 * The address has to be set before this is called.
 */
const after = (...actions: Parameters<typeof order>[1][]) =>
  actions.reduce((state, action) => order(state, action), order(undefined, { type: 'start' }));

// The last test sets an address for an open order. Left in place, it would decide what kind of
// order a later test starts with.
afterEach(() => {
  window.location.hash = '';
});

/**
 * A new order with twelve answers. The tax rate comes late in this list, yet it outlives a change
 * of the delivery method in the table below, so the place in the list alone does not decide what
 * is dropped.
 */
const sale = [
  answered('transactionType', 'real'),
  answered('productIdentifier', 'ESOP'),
  answered('proceedsType', 'shares'),
  answered('deliveryMethod', '1'),
  answered('deliveryMethodSubOption', 'ab1'),
  answered('coverCost', '1'),
  answered('grantsSelectionMode', 'SELECTGRANTSMYSELF'),
  answered('whenToSell', '1'),
  answered('limitPrice', '55'),
  answered('quantities', { 'G1#0': 10 }),
  answered('federalTaxRate', '30.00'),
  answered('isForReal', true),
];

// Each row holds one change to the full sale and the names that are left after it. Another limit
// price drops the quantities and isForReal, so ten of the twelve stay. An amount of cash to move
// adds its own name and drops only isForReal, which makes twelve again. An undefined cover cost
// removes its own name along with the later ones and leaves six.
test.each([
  [answered('transactionType', 'model'), ['transactionType']],
  [answered('productIdentifier', 'GETCASH'), ['transactionType', 'productIdentifier']],
  [
    answered('deliveryMethod', '3'),
    ['transactionType', 'productIdentifier', 'proceedsType', 'federalTaxRate', 'deliveryMethod'],
  ],
  [
    answered('coverCost', undefined),
    Object.keys(after(...sale).answers).filter(
      (name) => !/^cover|^grants|^when|^limit|^quant|^isFor/.test(name),
    ),
  ],
  [
    answered('moveCashAmount', '5'),
    ['moveCashAmount', ...Object.keys(after(...sale).answers).filter((name) => name !== 'isForReal')],
  ],
  [
    answered('limitPrice', '56'),
    Object.keys(after(...sale).answers).filter((name) => !/^quant|^isFor/.test(name)),
  ],
])('%j leaves the answers %j', (change, names) => {
  // Both sides are sorted because only the set of names counts, not the order in which they were
  // stored. The values are not compared.
  expect(Object.keys(after(...sale, change).answers).toSorted()).toEqual(names.toSorted());
});

// The state holds a single step name as its mark of progress, and the steps before that one count
// as completed with it.
test('a step counts as completed until one of its answers changes', () => {
  const completed = after(
    ...sale,
    completeStep({ name: 'preferences' }),
    completeStep({ name: 'detailsTwo' }),
  );
  // The mark stands at detailsTwo here, and preferences is still completed because it comes
  // earlier.
  expect(isCompleted(completed, 'preferences')).toBe(true);
  // Going on from an earlier step completes no less than before.
  expect(order(completed, completeStep({ name: 'preferences' })).completed).toBe('detailsTwo');
  // The tax rate is asked in the review step, which is not completed yet, so the mark stays where
  // it is.
  expect(order(completed, answered('federalTaxRate', '31.00')).completed).toBe('detailsTwo');
  // The mark falls back to the step before the one that asks for the cover cost, not just by one
  // step from detailsTwo.
  expect(order(completed, answered('coverCost', '0')).completed).toBe('preferences');
  // The transaction type belongs to the first step. No step comes before it, so the mark becomes
  // null.
  expect(order(completed, answered('transactionType', 'model')).completed).toBeNull();
});

// An answer clears the attestation unless its question belongs to the review step, as the tax rate
// does.
test('who changes the order attests its shares anew, but not for another tax rate', () => {
  const attestInfo = {
    attestedTotalShares: 4,
    attestedBy: 'Maya',
    attestAccountType: '1',
    certificatePurchaseDate: null,
  };
  // The attestation has to come after the sale, because answers such as the limit price would set
  // it back to null.
  const attested = after(...sale, keepOfOrder({ attestInfo }));
  // Comparing by identity also shows that the reducer hands on the same object and makes no copy.
  expect(order(attested, answered('federalTaxRate', '31.00')).attestInfo).toBe(attestInfo);
  expect(order(attested, answered('limitPrice', '56')).attestInfo).toBeNull();
});

// Once sending has begun, the reducer returns the very state it was given, so toBe holds where an
// equal copy would fail.
test('an order that was sent stays as it was', () => {
  const sent = after(...sale, keepOfOrder({ placement: { status: 'sending' } }));
  expect(order(sent, answered('limitPrice', '56'))).toBe(sent);
});

// In a new order, another delivery method drops the limit price, as the table above shows. In an
// open order both stay.
test('in an open order, delivery and limit change apart', () => {
  // This must come before the state is built: whether the order is an open one is read from the
  // address at that moment.
  window.location.hash = '#/modify?FlowIdentifier=Modify&orderRefNumber=1';
  const { answers } = after(answered('limitPrice', '55'), answered('deliveryMethod', '3'));
  expect(answers).toEqual({ limitPrice: '55', deliveryMethod: '3' });
});
