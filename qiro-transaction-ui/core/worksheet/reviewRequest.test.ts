/*
 * Checks the request that asks for the price of an order, from prepared answers through the order
 * and its selection to the body that is sent. New orders come from `prepareLots`, changes of an
 * open order from `prepareChange`. Both releases are covered: `startLine` sets the one whose way
 * of writing numbers and lots applies, so it has to run before an order is prepared, and the
 * current one is put back afterwards.
 */
import { expect, onTestFinished, test } from 'vitest';
import { canReview } from '#core/selection/canReview.ts';
import { current, earlier, startLine } from '#line';
import { exercise, prepareLots, sale } from '../../testing/prepareLots.ts';
import { prepareChange } from '../../testing/prepareOrder.ts';
import { reviewRequest } from './reviewRequest.ts';

// The whole body is compared, so a member added to the request with a value has to be added here
// too. Grants that are not picked are left out of a new order.
test('the price of an exercise is asked for with the picked grants alone, cut down to what the service reads', () => {
  const { order, selection } = prepareLots({ ...exercise, quantities: { 'G2#2024-3-7#2': '12' } });
  expect(reviewRequest(order, selection, '')).toEqual({
    productIdentifier: 'ESOP',
    productCategory: null,
    productCategoryCode: null,
    moveCashAmount: '0',
    exerciseType: 'TYPE',
    modelEnabled: false,
    phase3CompanyEnabled: false,
    crdbEnabled: false,
    proceedMode: 'CASH',
    deliveryMethod: '',
    subOptionDeliveryMethod: '',
    exerciseCoverCostMethod: '56',
    subOptionExerciseCoverCostTaxMethod: '',
    accountNumber: null,
    limitPrice: '',
    grantExercisableDto: [
      {
        grantSelectedEnabled: true,
        grantExerciseQuantity: '12',
        currency: 'CAD',
        grantNumber: 'G2',
        option_date: [2024, 3, 7],
        option_price: 10,
        total_column: 100,
      },
    ],
    shareExercisableDto: null,
    capitalRequired: '',
    sharesRequired: '',
    currencyType: '',
    nonusdCurrency: '',
    federalTaxRate: null,
    stateTaxRate: null,
    phoneNumber: '',
    calculateExerciseAmountEnabled: false,
    grantsSelectionMode: 'SELECTGRANTSMYSELF',
    selectedGrantOrderTypeMode: null,
    modifyOrderEnabled: false,
    whatToSell: '12',
    whenToSell: null,
  });
});

// Shares go back with the unpicked rows as well, at quantity 0 and marked false, unlike the grants
// of a new order. The typed limit '60.50' is sent as the number 60.5, but the tax rate stays the
// text '30.00'.
test('the price of a modelled sale is asked for with all purchases, each with its mark', () => {
  const answers = {
    ...sale,
    transactionType: 'model',
    whenToSell: '1',
    limitPrice: '60.50',
    federalTaxRate: '30.00',
    quantities: { 'P1#2024-3-2#1': 20 },
  } as const;
  const { order, selection } = prepareLots(answers);
  const request = reviewRequest(order, selection, '555');
  expect(request).toMatchObject({
    modelEnabled: true,
    limitPrice: 60.5,
    federalTaxRate: '30.00',
    phoneNumber: '555',
    whenToSell: '1',
  });
  expect(
    request.shareExercisableDto?.map((row) => [row.shareSelectedEnabled, row.shareExerciseQuantity]),
  ).toEqual([
    [false, 0],
    [true, 20],
    [false, 0],
  ]);
  // Once it is to be placed after all, it is no model.
  const forReal = prepareLots({ ...answers, isForReal: true });
  expect(reviewRequest(forReal.order, forReal.selection, '555').modelEnabled).toBe(false);
});

test('the earlier release asks with numbers of lots as they came, and with quantities as numbers', () => {
  startLine(earlier);
  // The release is shared state that outlasts a test. The hook runs even when an expectation
  // fails, so later tests still start with the current release.
  onTestFinished(() => startLine(current));
  const { order, selection } = prepareLots({ ...exercise, quantities: { 'G2#2024-3-7#2': '12' } });
  expect(reviewRequest(order, selection, '')).toMatchObject({
    moveCashAmount: 0,
    grantExercisableDto: [{ grantNumber: 'G2 ', grantExerciseQuantity: 12, total_column: 100.7 }],
    whatToSell: '12',
  });
  // Only where the service picks all lots itself is the total a number in this release; for picked
  // lots it is the text '12', as above.
  const all = prepareLots({ ...exercise, grantsSelectionMode: 'SELECTALL' });
  expect(reviewRequest(all.order, all.selection, '').whatToSell).toBe(300);
});

/**
 * An open order as the service sends it. `attributeName` alone tells what the order was entered
 * for, since an amount (5000) and a number of shares (40) are both present. Its one grant has
 * quantity 0 and is therefore not selected.
 */
const orderFor = (attributeName: string) => ({
  productIdentifier: 'ESOP',
  productCategoryCode: 'ESOP',
  proceedMode: 'CASH',
  deliveryMethod: '1',
  accountNumber: 'AB1 ',
  exerciseCoverCostMethod: '56',
  grantsSelectedMode: 'ENTERTARGETAMOUNT',
  grantsSharesDto: [
    {
      grantsSelectionMode: 'ENTERTARGETAMOUNT',
      selectedGrantOrderTypeMode: [{ orderTypesCode: '1' }],
    },
  ],
  limitPrice: 55,
  capitalRequired: 5000,
  sharesRequired: 40,
  modifyOrderEnabled: 'true',
  grantView2Attributes: [{ attributeName }],
  grantExercisableDto: [{ grantNumber: 'G1', grantExerciseQuantity: 0, total_column: 100 }],
});

// 'STRC' takes the 5000 and leaves the shares empty, 'STRS' takes the 40 and leaves the amount
// empty. With 'orderDetails' the 40 is only what to sell, and both targets stay empty. The current
// release writes these figures as texts, the earlier one as numbers.
test.each([
  ['an amount', 'STRC', current, { whatToSell: '5000', capitalRequired: '5000', sharesRequired: '' }],
  ['a number of shares', 'STRS', current, { whatToSell: '40', capitalRequired: '', sharesRequired: '40' }],
  ['picked grants', 'orderDetails', current, { whatToSell: '40', capitalRequired: '', sharesRequired: '' }],
  ['an amount', 'STRC', earlier, { whatToSell: 5000, capitalRequired: 5000, sharesRequired: '' }],
  ['a number of shares', 'STRS', earlier, { whatToSell: 40, capitalRequired: '', sharesRequired: 40 }],
])('a changed order for %s (%s) is priced as such', (_, attributeName, release, target) => {
  startLine(release);
  onTestFinished(() => startLine(current));
  const { order, selection } = prepareChange({ limitPrice: '60' }, orderFor(attributeName));
  // The unselected grant is still sent, because a changed order returns its lots whether they are
  // picked or not. Without cash to move, the current release sends an empty text and the earlier
  // one 0.
  expect(reviewRequest(order, selection, '')).toEqual({
    productIdentifier: 'ESOP',
    productCategory: null,
    productCategoryCode: null,
    moveCashAmount: release === current ? '' : 0,
    exerciseType: null,
    modelEnabled: false,
    phase3CompanyEnabled: false,
    crdbEnabled: false,
    proceedMode: 'CASH',
    deliveryMethod: '1',
    subOptionDeliveryMethod: 'AB1',
    exerciseCoverCostMethod: '56',
    subOptionExerciseCoverCostTaxMethod: '',
    accountNumber: null,
    limitPrice: release === current ? 60 : '60',
    grantExercisableDto: [
      { grantNumber: 'G1', grantExerciseQuantity: 0, grantSelectedEnabled: false, total_column: 100 },
    ],
    shareExercisableDto: null,
    currencyType: '',
    nonusdCurrency: '',
    federalTaxRate: null,
    stateTaxRate: null,
    phoneNumber: '',
    calculateExerciseAmountEnabled: false,
    grantsSelectionMode: 'ENTERTARGETAMOUNT',
    selectedGrantOrderTypeMode: '1',
    modifyOrderEnabled: true,
    whenToSell: '1',
    ...target,
  });
});

// An order without a count of shares falls back to the 5 taken of its grant. The text '0' needs
// care: it is truthy, so it has to be emptied before `whatToSell || sentTotal(...)` can fall back.
// '1,040' loses its comma.
test.each([
  [0, '5'],
  ['0', '5'],
  [null, '5'],
  ['1,040', '1040'],
])('an open order of %j shares takes another limit, and is priced for %s', (sharesRequired, whatToSell) => {
  const { openOrder, order, selection } = prepareChange(
    { limitPrice: '1046' },
    {
      ...orderFor('orderDetails'),
      sharesRequired,
      limitPrice: '1,045.00',
      grantExercisableDto: [{ grantNumber: 'G1', grantExerciseQuantity: 5, total_column: 2000 }],
    },
  );
  // A field takes no comma, and would refuse every key.
  expect(openOrder.limitPrice).toBe('1045.00');
  // The new limit, 1046 instead of 1045, is change enough for a review.
  expect(canReview(order, selection, openOrder)).toBe(true);
  expect(reviewRequest(order, selection, '')).toMatchObject({ whatToSell, limitPrice: 1046 });
});

test('an open order that came without a way to pick lots, such as a transfer, goes back without one', () => {
  const { order, selection } = prepareChange({}, { ...orderFor('orderDetails'), grantsSelectedMode: null });
  // No default may take the place of the missing mode: null goes back as null.
  expect(reviewRequest(order, selection, '').grantsSelectionMode).toBeNull();
});
