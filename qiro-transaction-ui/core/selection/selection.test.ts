/*
 * Checks the rules for single lots and typed quantities without building an order: rows are read
 * by readLots, judged by judgeLot against hand-made terms, and compared with what may be taken.
 * The tables override only the terms they are about, so the shared base terms decide the rest.
 * Further tests cover the bounds of a total, the order types on offer, the days of a limit order
 * and the wording for exercising. What depends on all lots together, such as picking nothing when
 * each would lose money, belongs to judgeLots and is not exercised here.
 */
import { describe, expect, test } from 'vitest';
import { type Lot, readLotDate, readLots } from '#core/offer/lots.ts';
import { readLotsReply } from '#core/offer/lotsReply.ts';
import { outOfBounds } from './bounds.ts';
import { judgeLot, type Picking, type Terms } from './lotRules.ts';
import { findQuantityFault } from './quantity.ts';
import { daysOf, offeredOrderTypes, speaksOfExercising } from './sellChoices.ts';

/**
 * Reads one row as a reply would be read, so trimming and rounding apply before a lot is judged.
 * It throws when no lot comes back, so that a dropped row fails here and not in a later
 * expectation.
 */
const lot = (row: object, kind: Lot['kind'] = 'shares'): Lot => {
  const [read] = readLots([row], kind);
  if (!read) throw new Error('No lot');
  return read;
};
/**
 * Purchases and grants carry their restrictions in the same list, so this is spread into rows of
 * both kinds.
 */
const restrictedBy = (...types: number[]) => ({
  grantRestrictionList: types.map((restrictionType) => ({ restrictionType })),
});

describe('what is read of a lot', () => {
  // Product and origin decide together: ESPP keeps its parts without an origin but loses them with
  // E1, while origin D keeps them with or without a product. Trailing blanks do not matter. Where
  // parts are not kept, 10.7 is cut to 10, not rounded up to 11.
  test.each([
    [{ shareProductId: 'ESPP ', shareOrigin: null }, 10.7],
    [{ shareProductId: 'ESPP', shareOrigin: 'E1' }, 10],
    [{ shareProductId: 'RSU', shareOrigin: 'D ' }, 10.7],
    [{ shareOrigin: 'D' }, 10.7],
    [{}, 10],
  ])('%j comes in parts of a share, or not', (row, total) => {
    expect(lot({ ...row, availableShares: 10.7 }).total).toBe(total);
  });

  // Typed quantities are stored by lot id, so two lots with the same id would share one quantity.
  // The index at the end keeps them apart.
  test('two lots of one number and date are told apart', () => {
    const row = { purchaseNumber: ' P1 ', purchaseDate: '2024-03-05 00:00:00.0' };
    expect(readLots([row, row], 'shares').map(({ id }) => id)).toEqual(['P1#2024-3-5#0', 'P1#2024-3-5#1']);
  });

  // Each row is spread into the arguments, so a date that comes as an array needs a second pair of
  // brackets. Text that holds no date gives null and does not throw.
  test.each([
    [
      [2024, 3, 5],
      [2024, 3, 5],
    ],
    ['2024-03-05', [2024, 3, 5]],
    ['2024/03/05 00:00:00.0', [2024, 3, 5]],
    ['20240305', [2024, 3, 5]],
    ['soon', null],
    [null, null],
  ])('the date %j', (value, date) => {
    expect(readLotDate(value)).toEqual(date);
  });
});

/**
 * The wizard picks everything, sold at the market price, with 50 as the highest price a grant may
 * cost. A test that spreads a change over this inherits all the other values.
 */
const terms: Terms = {
  picking: 'all',
  product: 'SELLSHARES',
  isModel: false,
  whenToSell: '0',
  highestPrice: 50,
  deliveryRestriction: undefined,
  exerciseRestriction: undefined,
  hasFractions: true,
  barsDisqualifyingOptions: false,
  barsDisqualifyingPurchases: false,
};
const espp = { shareProductId: 'ESPP', availableShares: 12.345 };

describe('what the wizard picks', () => {
  // The wizard is stricter than a pick by hand: restriction 1 stops it although it bars nothing.
  // With a limit only whole shares are taken, so 12.345 becomes 12 and 0.5 becomes 0, which leaves
  // the lot unselected. Purchases are not held against the price of 50, hence the lot at 60 is
  // still taken whole.
  test.each<[string, object, Partial<Terms>, number]>([
    ['a whole purchase, sold now', espp, {}, 12.345],
    ['its whole shares with a limit', espp, { whenToSell: '1' }, 12],
    ['whole shares where the company knows no others', espp, { hasFractions: false }, 12],
    ['nothing of less than a share with a limit', { ...espp, availableShares: 0.5 }, { whenToSell: '1' }, 0],
    ['nothing that is restricted, be it harmless', { ...espp, ...restrictedBy(1) }, {}, 0],
    ['nothing that the company has closed', { ...espp, shareProductLevelBlockEnabled: true }, {}, 0],
    ['nothing but restricted stock where the company buys back', espp, { whenToSell: '3' }, 0],
    ['restricted stock there', { shareProductId: 'RSU ', availableShares: 5 }, { whenToSell: '3' }, 5],
    ['shares above the price, too', { ...espp, purchasePrice: 60 }, {}, 12.345],
  ])('%s', (_, row, change, quantity) => {
    const judged = judgeLot(lot(row), { ...terms, ...change }, undefined);
    expect(judged).toMatchObject({ quantity, isSelected: quantity > 0, isLocked: true });
  });

  // Unlike purchases, grants are measured against the highest price, and the border belongs to the
  // allowed side: 50 is picked in full, 50.01 not at all.
  test.each([
    [50, 40],
    [50.01, 0],
  ])('of a grant that costs %d, %d', (option_price, quantity) => {
    const grant = lot({ total_column: 40, option_price }, 'grants');
    expect(judgeLot(grant, { ...terms, product: 'ESOP' }, undefined)).toMatchObject({ quantity });
  });
});

describe('what the participant may pick', () => {
  // The participant has typed "3" in each case. A closed lot drops that and shows the number 0,
  // while an open one keeps the text as it was typed.
  const byHand = (row: object, change: Partial<Terms> = {}, kind: Lot['kind'] = 'shares') => {
    const judged = judgeLot(lot(row, kind), { ...terms, picking: 'byHand', ...change }, '3');
    return { isLocked: judged.isLocked, quantity: judged.quantity, written: judged.written };
  };
  const open = { isLocked: false, quantity: 3, written: '3' };
  const closed = { isLocked: true, quantity: 0, written: 0 };

  // A model lifts the company's block on a product, but not its bar on disqualifying dispositions.
  // Code 2795 counts for sales and is ignored in a transfer. The last row is locked yet keeps the
  // typed 3, so being locked does not by itself clear a quantity.
  test.each<[string, object, Partial<Terms>, object]>([
    ['a free lot', espp, {}, open],
    ['one with a restriction that concerns others', { ...espp, ...restrictedBy(26452) }, {}, open],
    [
      'one that is barred from the delivery',
      { ...espp, ...restrictedBy(2710) },
      { deliveryRestriction: 2710 },
      closed,
    ],
    ['one that is barred from sales', { ...espp, ...restrictedBy(2795) }, {}, closed],
    ['the same in a transfer', { ...espp, ...restrictedBy(2795) }, { product: 'TRANSFERSHARES' }, open],
    ['one that the company has closed', { ...espp, shareProductLevelBlockEnabled: true }, {}, closed],
    ['the same in a model', { ...espp, shareProductLevelBlockEnabled: true }, { isModel: true }, open],
    [
      'a disqualifying disposition that the company bars, even in a model',
      { ...espp, disqualifiedDispositionFlag: 'common.status.disqualifying' },
      { isModel: true, barsDisqualifyingPurchases: true },
      closed,
    ],
    [
      'less than a share with a limit',
      { ...espp, availableShares: 0.5 },
      { whenToSell: '1' },
      { ...open, isLocked: true },
    ],
  ])('%s', (_, row, change, expected) => {
    expect(byHand(row, change)).toEqual(expected);
  });

  // A restriction need not equal the code of the exercise to close a grant: 4075 closes it under
  // 4082, but leaves it open under 840.
  test.each<[string, number, Partial<Terms>, object]>([
    ['barred from the way of exercising', 840, { exerciseRestriction: 840 }, closed],
    ['of incentive stock options that would be net settled', 4075, { exerciseRestriction: 4082 }, closed],
    ['of the same options that are paid in cash', 4075, { exerciseRestriction: 840 }, open],
  ])('a grant %s', (_, type, change, expected) => {
    expect(
      byHand({ total_column: 9, ...restrictedBy(type) }, { product: 'ESOP', ...change }, 'grants'),
    ).toEqual(expected);
  });

  // The typed "3" counts in neither case: "none" takes 0, and "asOrdered" takes the 7 that the row
  // itself carries.
  test.each<[Picking, object]>([
    ['none', { isSelected: false, quantity: 0 }],
    ['asOrdered', { isSelected: true, quantity: 7 }],
  ])('nothing where picking is "%s"', (picking, expected) => {
    const judged = judgeLot(lot({ ...espp, shareExerciseQuantity: '7' }), { ...terms, picking }, '3');
    expect(judged).toMatchObject({ ...expected, isLocked: true });
  });
});

// Leading zeros pass for whole shares ("007") but not for parts ("01.5"). A lot below one share
// goes entirely or not at all, so even 0 of 0.375 is a fault. From one share on, whole numbers or
// the full total are taken: 4 or 10.125 of 10.125, but not 4.5.
test.each([
  // Whole shares
  ['007', 150, false, '0', null],
  ['151', 150, false, '0', 'detailsViewGrid.exceeds.max.grants'],
  ['1.5', 150, false, '0', 'detailsViewGrid.invalid.grants'],
  ['-1', 150, false, '0', 'detailsViewGrid.invalid.grants'],
  ['', 150, false, '0', null],
  // Parts of a share, sold now
  ['10.125', 10.125, true, '0', null],
  ['4', 10.125, true, '0', null],
  ['4.5', 10.125, true, '0', 'detailsViewGrid.fractionalShares.invalidQuantity'],
  ['1.05', 1.5, true, '0', 'detailsViewGrid.fractionalShares.invalidQuantity'],
  ['0.375', 0.375, true, '0', null],
  ['0.2', 0.375, true, '0', 'detailsViewGrid.fractionalShares.invalidQuantity'],
  ['0', 0.375, true, '0', 'detailsViewGrid.fractionalShares.invalidQuantity'],
  ['0.0001', 10.125, true, '0', 'detailsViewGrid.invalid.grants'],
  ['01.5', 10.125, true, '0', 'detailsViewGrid.invalid.grants'],
  ['.', 10.125, true, '0', 'detailsViewGrid.invalid.grants'],
  // With a limit
  ['4.5', 10.125, true, '1', 'detailsViewGrid.fractionalShares.wholeNumber'],
  ['4', 10.125, true, '1', null],
] as const)(
  '"%s" of %d, in parts of a share: %s, order type %s',
  (typed, total, hasFractions, whenToSell, fault) => {
    // The form of the text is tested before the amount, so "." is reported as invalid although its
    // quantity has become 0 here.
    expect(
      findQuantityFault(
        { written: typed, quantity: Number(typed) || 0, total },
        { hasFractions, whenToSell },
      ),
    ).toBe(fault);
  },
);

// Nothing picked is not below the minimum. The minimum of 10 and the maximum of 100 are themselves
// allowed, whereas 80 already makes a block trade, and above 100 the maximum takes precedence.
test.each([
  [0, null],
  [5, 'belowMinimum'],
  [10, null],
  [80, 'blockTrade'],
  [100, 'blockTrade'],
  [101, 'aboveMaximum'],
])('a quantity of %d is %s', (quantity, expected) => {
  expect(outOfBounds(quantity, { minShares: 10, maxShares: 100, blockTradeMaxShares: 80 })).toBe(expected);
});

test('stock-settled SARs whose taxes come from the cash are sold at once', () => {
  const selectionModes = [
    {
      code: 'SELECTALL',
      orderTypes: [
        { code: '1', days: '' },
        { code: '0', days: '' },
      ],
    },
  ];
  const codes = (coverCost: string) =>
    offeredOrderTypes({ selectionModes }, 'SELECTALL', {
      productIdentifier: 'STOCKSETTLEDSAR',
      proceedsType: 'cash',
      coverCost,
    }).map(({ code }) => code);
  // Only the costs differ between the two calls: 3462 removes the limit order, and 56 leaves both
  // types in the order in which they were offered.
  expect([codes('3462'), codes('56')]).toEqual([['0'], ['1', '0']]);
});

// A mode's own days come first. SELECTGRANTSMYSELF lists no order types and ENTERTARGETAMOUNT is
// not listed at all, so both fall back to the 30 days of NUMBERSHARESTOSELL.
test.each([
  ['SELECTALL', '60'],
  ['SELECTGRANTSMYSELF', '30'],
  ['ENTERTARGETAMOUNT', '30'],
])('a limit order of lots that were picked by %s stands for %s days', (grantsSelectionMode, days) => {
  const selectionModes = [
    { code: 'NUMBERSHARESTOSELL', orderTypes: [{ code: '2', days: '30' }] },
    { code: 'SELECTALL', orderTypes: [{ code: '2', days: '60' }] },
    { code: 'SELECTGRANTSMYSELF', orderTypes: [] },
  ];
  expect(daysOf({ selectionModes }, { grantsSelectionMode, whenToSell: '2' })).toBe(days);
});

// The product alone does not settle it: ESOP for shares counts as exercising at the costs "NSEC",
// but not at "56".
test.each([
  ['TRANSFERSHARES', 'shares', '', true],
  ['ESOP', 'shares', 'NSEC', true],
  ['ESOP', 'shares', '56', false],
  ['ESOP', 'cash', '0', false],
  ['STOCKSETTLEDSAR', 'shares', '', true],
  ['SELLSHARES', 'cash', '', false],
])(
  '%s for %s at the costs "%s" is exercising: %s',
  (productIdentifier, proceedsType, coverCost, expected) => {
    expect(speaksOfExercising({ productIdentifier, proceedsType, coverCost })).toBe(expected);
  },
);

// The result matters to judgeLots, which treats a sale without a chosen time as settled when the
// reply offers no order types.
test.each([
  [[{ orderTypesCode: '0' }], true],
  [null, false],
  [undefined, false],
])(
  'with the order types %j there is a choice of when to sell: %s',
  (selectedGrantOrderTypeMode, expected) => {
    const grantsSharesDto = [{ grantsSelectionMode: 'SELECTALL', selectedGrantOrderTypeMode }];
    const reply = { grantsSharesDto, shareExercisableDto: [] };
    expect(readLotsReply(reply).hasOrderTypes).toBe(expected);
  },
);
