/*
 * Checks how the wizard finds its way through an order: which step an address leads to, which
 * steps come before and after one another, and how they are numbered. Small service replies and
 * answers are turned into journeys, for new orders and for changed ones. The tables then lay
 * single fields over these journeys and compare what the functions of the steps say. No page is
 * drawn: each expectation rests on the journey alone.
 */
import { expect, test } from 'vitest';
import { order } from '#app/orderState.ts';
import { readPreferences } from '#core/offer/preferences.ts';
import type { Answers, StepName } from '#core/order/answers.ts';
import { readWorksheet } from '#core/worksheet/worksheet.ts';
import { prepareChange, prepareOrder } from '../../testing/prepareOrder.ts';
import { countSteps, type Journey, neighbourOf, numberOf, stepAt, stepInstead } from './steps.ts';

/**
 * Both modes allow both products, so the first step is answered for a sale as well as for a
 * withdrawal, and a redirect there has another cause.
 */
const preferences = readPreferences({
  userPreferencesDto: ['real', 'model'].map((transactionMode) => ({
    transactionMode,
    transactionModeEnabled: true,
    eligibleProducts: ['SELLSHARES', 'GETCASH'].map((productIdentifier) => ({
      productIdentifier,
      productEnabled: true,
    })),
  })),
});
/**
 * These amounts are the limits that later cases cross: 101 of 100 in cash, and 11 of 10 shares.
 */
const offered = {
  proceedDeliveryCostDto: [
    {
      proceedMode: 'CASH',
      proceedModeEnabled: true,
      availableCash: 100,
      deliveryMethodsDto: ['8', '9'].map((deliveryMethodCode) => ({
        deliveryMethodCode,
        deliveryMethodEnabled: true,
      })),
    },
  ],
  shareExercisableDto: [{ purchaseNumber: 'P', availableShares: 10 }],
};

/**
 * The fields after the two spreads win over what these bring. The worksheet must not be null here,
 * or the review would not count as answered and no case could reach the finish.
 */
const newOrder = (answers: Partial<Answers>): Journey => ({
  ...order(undefined, { type: 'start' }),
  ...prepareOrder(answers, offered),
  isOpenOrder: false,
  openOrder: undefined,
  preferences,
  isClosed: false,
  isExerciseTypeKnown: true,
  worksheet: readWorksheet({}, 'shares'),
});
/**
 * A null reply stands for an open order that has not come yet. Its `openOrder` has to be cleared
 * last, since `prepareChange` is given an empty object then.
 */
const change = (answers: Partial<Answers>, reply: object | null): Journey => ({
  ...newOrder({}),
  ...prepareChange(answers, reply ?? {}),
  isOpenOrder: true,
  ...(reply === null && { openOrder: undefined }),
});

const answers = {
  sale: { productIdentifier: 'SELLSHARES', deliveryMethod: '9', whenToSell: '0', quantities: { 'P##0': 5 } },
  cash: { productIdentifier: 'GETCASH', deliveryMethod: '9', moveCashAmount: '5' },
} as const;
const limit = { productIdentifier: 'SELLSHARES', deliveryMethod: '9', sharesRequired: '5', limitPrice: '20' };
const withdrawal = { productIdentifier: 'GETCASH', deliveryMethod: '9', availableCash: 100 };

const nothing = newOrder({});
const sale = newOrder(answers.sale);
const cash = newOrder(answers.cash);
/**
 * Only the delivery method differs from `cash`, and it alone brings the form step into the way.
 */
const cashByTransfer = newOrder({ ...answers.cash, deliveryMethod: '8' });
const notCome = change({}, null);
/**
 * The price moves from 20 to 60. With "20.00" the order would count as unchanged, and its details
 * would stay unanswered.
 */
const newLimit = change({ limitPrice: '60' }, limit);
const newAmount = change({ moveCashAmount: '5' }, withdrawal);
const placed = { placement: { status: 'placed', uniqueOrderReferenceId: '1', orders: [] } } as const;
/**
 * Without modes no choice is allowed, which closes the first step even after it was completed.
 */
const barred = { preferences: { ...preferences, modes: [] } };

// Each row holds a name, an address, a journey, the fields laid over it, and the step to go to
// instead; null means that the address is right. A sale at "/review" with `detailsOne` completed
// goes to `detailsTwo`, the first step on its way that is not complete.
test.each<[string, string, Journey, Partial<Journey>, StepName | null]>([
  ['nothing', '/', nothing, {}, null],
  ['nothing', '/unknown', nothing, {}, null],
  // After a reload there is nothing to go on with.
  ['nothing', '/details', nothing, {}, 'preferences'],
  ['nothing', '/review', nothing, {}, 'preferences'],
  ['nothing', '/finish', nothing, {}, 'preferences'],
  ['a sale', '/details', sale, {}, 'preferences'],
  ['a sale', '/details', sale, { completed: 'preferences' }, null],
  ['a sale', '/review', sale, { completed: 'detailsOne' }, 'detailsTwo'],
  ['a sale', '/review', sale, { completed: 'detailsTwo' }, null],
  ['a sale', '/finish', sale, { completed: 'detailsTwo' }, 'review'],
  ['a sale', '/finish', sale, { completed: 'review' }, null],
  ['a withdrawal', '/review', cash, { completed: 'detailsOne' }, null],
  ['a transfer of cash', '/review', cashByTransfer, { completed: 'detailsOne' }, 'form'],
  ['a transfer of cash', '/review', cashByTransfer, { completed: 'form' }, null],
  ['a placed sale', '/finish', sale, placed, null],
  ['a placed sale', '/review', sale, placed, 'finish'],
  ['a placed sale', '/', sale, placed, 'finish'],
  ['an open order', '/', notCome, {}, 'detailsTwo'],
  ['an open order', '/modify', notCome, {}, null],
  ['an open order', '/review', notCome, { completed: 'detailsTwo' }, 'detailsTwo'],
  ['a new limit', '/review', newLimit, {}, 'detailsTwo'],
  ['a new limit', '/review', newLimit, { completed: 'detailsTwo' }, null],
  ['another amount', '/modify', newAmount, {}, null],
  ['another amount', '/review', newAmount, { completed: 'detailsOne' }, null],

  // Nobody goes past a step whose button is closed by now.
  ['a sale that is barred', '/details', sale, { completed: 'preferences', ...barred }, 'preferences'],
  [
    'a sale by somebody without a tax form',
    '/review',
    sale,
    { completed: 'review', isClosed: true },
    'preferences',
  ],
  [
    'a withdrawal of more than there is',
    '/review',
    newOrder({ ...answers.cash, moveCashAmount: '101' }),
    { completed: 'review' },
    'detailsOne',
  ],
  [
    'a sale of more than there is',
    '/review',
    newOrder({ ...answers.sale, quantities: { 'P##0': 11 } }),
    { completed: 'review' },
    'detailsTwo',
  ],
  [
    'a sale of another kind',
    '/review',
    sale,
    { completed: 'review', isExerciseTypeKnown: false },
    'detailsTwo',
  ],
  ['a sale without a price', '/finish', sale, { completed: 'review', worksheet: null }, 'review'],
  [
    'the same limit',
    '/review',
    change({ limitPrice: '20.00' }, limit),
    { completed: 'review' },
    'detailsTwo',
  ],
  ['the same amount', '/review', change({}, withdrawal), { completed: 'review' }, 'detailsOne'],
  [
    'an order that was executed',
    '/review',
    change({ limitPrice: '60' }, { ...limit, orderStatusIdentifier: 'EXE' }),
    { completed: 'review' },
    'detailsTwo',
  ],
])('%s at %s goes on where it belongs', (_, path, way, more, instead) => {
  const journey = { ...way, ...more };
  // The last argument is the details step that was shown last. It matters only at "/details" or
  // "/modify", and only where an order takes both of the two.
  expect(stepInstead(stepAt(path, journey, 'detailsOne'), journey)).toBe(instead);
});

// The text holds the number of each step, then the count. Form and finish have no number of their
// own and show the count. Another amount ends in "3 of 3", as the count of an open withdrawal is
// fixed at 3.
test.each<[string, Journey, StepName[], string]>([
  ['a sale', sale, ['preferences', 'detailsOne', 'detailsTwo', 'review', 'finish'], '1 2 3 4 4 of 4'],
  ['a withdrawal', cash, ['preferences', 'detailsOne', 'review', 'finish'], '1 2 3 3 of 3'],
  [
    'a transfer of cash',
    cashByTransfer,
    ['preferences', 'detailsOne', 'form', 'review', 'finish'],
    '1 2 3 3 3 of 3',
  ],
  ['a new limit', newLimit, ['detailsTwo', 'review', 'finish'], '1 2 2 of 2'],
  ['another amount', newAmount, ['detailsOne', 'review', 'finish'], '1 2 3 of 3'],
])('%s leads through its steps', (_, way, steps, numbers) => {
  for (const [index, name] of steps.entries()) {
    // Past either end the index gives undefined, so the first step must have none before it and
    // the last none after it.
    expect(neighbourOf(name, 'next', way)).toBe(steps[index + 1]);
    expect(neighbourOf(name, 'previous', way)).toBe(steps[index - 1]);
  }
  const counted = steps.map((name) => countSteps(name, way));
  expect(`${counted.map(({ step }) => step).join(' ')} of ${counted[0]?.count}`).toBe(numbers);
});

// `numberOf` takes no journey: the review is 4 here even for a withdrawal, where the participant
// sees it as 3.
test('analytics know a step by the same number in every order', () => {
  const steps = ['preferences', 'detailsOne', 'detailsTwo', 'review'] as const;
  expect(steps.map(numberOf)).toEqual([1, 2, 3, 4]);
});
