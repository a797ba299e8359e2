/*
 * Puts small orders through prepareOrder and checks what the participant is told: notices,
 * refusals of a tick, faults of a typed limit and the bar on a whole order. Apart from the limit
 * test, which calls its functions directly, the tables vary the answers or the reply's fields, and
 * prepareOrder turns both into an order with its judged selection. The constants are spread into
 * many rows, so changing one moves the results of several tests.
 */
import { expect, test } from 'vitest';
import { prepareOrder } from '../../testing/prepareOrder.ts';
import { findLimitFault, keptLimit } from './limitPrice.ts';
import { noticesFor } from './notices.ts';
import { refusalOfTick } from './refusals.ts';

/**
 * The half share, the disqualifying flag and the third-party flag each raise one notice in the
 * first row below.
 */
const purchase = {
  purchaseNumber: 'P',
  availableShares: 10.5,
  shareProductId: 'ESPP',
  shareThirdPartyTransferEnabled: true,
  disqualifiedDispositionFlag: 'common.status.disqualifying',
};
const grant = { grantNumber: 'G', total_column: 100, option_price: 10 };
/**
 * Quantities are looked up by lot id, which joins number, date and index: "P##0" is lot 0 of P,
 * without a date.
 */
const sale = { productIdentifier: 'SELLSHARES', whenToSell: '0', quantities: { 'P##0': 10.5 } };
const paidInCash = {
  productIdentifier: 'ESOP',
  proceedsType: 'shares',
  coverCost: '0',
  quantities: { 'G##0': 100 },
} as const;

// Being out of bounds hides the notice on parts of shares, except for a block trade: 10.5 under a
// minimum of 20 drops it, 10.5 over a block limit of 10 keeps it.
test.each([
  [sale, {}, ['partsOfShares', 'disqualifyingDisposition', 'thirdParty']],
  [{ ...sale, quantities: { 'P##0': 5 } }, {}, ['disqualifyingDisposition', 'thirdParty']],
  [sale, { minShares: 20 }, ['belowMinimum', 'disqualifyingDisposition', 'thirdParty']],
  [
    sale,
    { maxShares: 500, blockTradeMaxShares: 10, marketStatus: 'HOLIDAY' },
    ['blockTrade', 'partsOfShares', 'disqualifyingDisposition', 'thirdParty', 'exchangeClosed'],
  ],
  [paidInCash, {}, ['cashExercise']],
  [paidInCash, { marketStatus: 'CLOSED', maxShares: 50 }, ['aboveMaximum', 'cashExercise', 'exchangeClosed']],
  [{ ...paidInCash, coverCost: '56' }, {}, []],
])('%j with %j is told of %j', (answers, offered, notices) => {
  const { order, selection } = prepareOrder(answers, {
    shareExercisableDto: [purchase],
    grantExercisableDto: [grant],
    ...offered,
  });
  expect(noticesFor(order, selection)).toEqual(notices);
});

// One lot that brings a gain is enough for all to be sold: with 10 below 50, the lot at 60 goes
// too, 10.5 + 5 = 15.5. Without a price no lot counts as a loss, so both are sold.
test.each([
  [60, 70, 50, 0],
  [60, 10, 50, 15.5],
  [60, 70, null, 15.5],
])('of purchases at %j and %j, worth %j today, %j are sold', (first, second, stockPrice, total) => {
  const { selection } = prepareOrder(
    { productIdentifier: 'SELLSHARES', grantsSelectionMode: 'SELECTALL', whenToSell: '0' },
    {
      stockPrice,
      shareExercisableDto: [
        { ...purchase, purchasePrice: first },
        { ...purchase, availableShares: 5, purchasePrice: second },
      ],
    },
  );
  expect(selection.total).toBe(total);
});

test.each([
  ['SELLSHARES', '', 'the stock', 50],
  ['ESOP', '56', 'the stock', 50],
  // Nothing is sold: the shares are worth what the company says.
  ['ESOP', '0', 'the company', 40],
  ['CASHSETTLEDSAR', '', 'the company', 40],
])('lots of %s at the costs "%s" are judged by the price of %s', (productIdentifier, coverCost, _, price) => {
  const { selection } = prepareOrder(
    { ...paidInCash, productIdentifier, coverCost },
    { fairMarketValue: 40 },
  );
  expect(selection.marketPrice).toBe(price);
});

// The ESOP check compares with today's price before any limit is looked at, and 50 against 50
// passes because only a higher cost is refused.
test.each([
  // A limit that is high enough lets nobody pick by hand what costs more than it brings today.
  ['ESOP', '0', '', 60, 'detailsView.stockPrice.All.underWaterFlow', 50],
  ['ESOP', '1', '65', 60, 'detailsView.stockPrice.All.underWaterFlow', 50],
  ['CASHSETTLEDSAR', '1', '55', 60, 'detailsView.limitPrice.All.underWaterFlow', 55],
  ['CASHSETTLEDSAR', '1', '65', 60, undefined, undefined],
  ['CASHSETTLEDSAR', '1', '45', 48, 'detailsView.limitPrice.All.underWaterFlow', 45],
  ['CASHSETTLEDSAR', '0', '', 60, 'detailsView.fairmarket.underWaterFlow', undefined],
  ['ESOP', '0', '', 50, undefined, undefined],
])(
  'a tick of %s with the order type %s and the limit "%s", where a grant costs %d: %s',
  (productIdentifier, whenToSell, limitPrice, option_price, text, price) => {
    const { selection } = prepareOrder(
      { productIdentifier, whenToSell, limitPrice },
      { grantExercisableDto: [{ ...grant, option_price }] },
    );
    // A lot without a refusal gives null, which the optional chaining below turns into the
    // undefined of the table.
    const [refusal] = selection.lots.map((lot) => refusalOfTick(lot, selection));
    expect([refusal?.text, refusal?.price]).toEqual([text, price]);
  },
);

// Being below the market price of 10 is reported before surplus decimals: 1.234 has three decimals
// as well, but only 12.345 gets the decimal error.
test.each([
  ['12,5', '12.5', null],
  ['12.', '12.', null],
  ['12.345', '12.345', 'detailsViewStep2.infoMessage.limitPriceDecimalError'],
  ['9.5', '9.5', 'detailsViewStep2.infoMessage.limitorderbelow'],
  // The second group of "1,234" reads as decimals, and its owner is told so.
  ['1,234', '1.234', 'detailsViewStep2.infoMessage.limitorderbelow'],
  ['', '', null],
  ['12a', null, null],
  ['1.2.3', null, null],
])('the typed limit "%s" is kept as "%s"', (typed, kept, fault) => {
  expect(keptLimit(typed)).toBe(kept);
  if (kept !== null)
    expect(findLimitFault({ limitPrice: kept, limit: Number(kept) }, { marketPrice: 10 })).toBe(fault);
});

// An empty list of order types still counts as a choice, null does not. Without one, only the
// transfer stays barred; the ESOP row also relies on line.barsWithoutOrderTypes being off.
test.each([
  ['ESOP', 'a choice', [], '', true],
  ['ESOP', 'a choice', [], '2795', true],
  ['ESOP', 'no choice', null, '', false],
  ['TRANSFERSHARES', 'no choice', null, '', true],
])(
  'the company bars %s with %s of when to sell',
  (productIdentifier, _, orderTypes, exerciseType, isBarred) => {
    const offered = {
      grantExercisableDto: [grant],
      grantsSharesDto: [
        { grantsSelectionMode: 'SELECTGRANTSMYSELF', selectedGrantOrderTypeMode: orderTypes },
      ],
      grantView2Attributes: [{ computedAttributesInfo: { proceedMethodRestriction: 'true' } }],
    };
    const { selection } = prepareOrder({ ...paidInCash, productIdentifier }, offered, exerciseType);
    expect(selection.isEverythingBarred).toBe(isBarred);
  },
);
