/*
 * Checks which lots, and how many shares of each, end up in a submitted order when a worksheet
 * names them by number, by number and date, or only in part. Each case turns answers and worksheet
 * trades into priced sources with `pricedLots`; `ordered` then asks `isAsShown` and, if it agrees,
 * reads the lots back from the request of `submitOrderRequest` as one line of text. The text
 * "nothing" means that the order was refused. The release is state shared between tests, so the
 * cases that set it also put it back.
 */
import { describe, expect, onTestFinished, test } from 'vitest';
import type { Answers } from '#core/order/answers.ts';
import { current, earlier, startLine } from '#line';
import { exercise, pricedLots, sale } from '../../testing/prepareLots.ts';
import { prepareChange } from '../../testing/prepareOrder.ts';
import { isAsShown } from './isAsShown.ts';
import { type SubmitSources, submitOrderRequest } from './submitOrderRequest.ts';

/** A trade that names lots, shows how many shares it takes, and has a figure for some of its lots. */
const trade = (total: unknown, figures: object, lots = Object.keys(figures), more: object = {}) => ({
  grantsNumberList: lots,
  worksheetReviewGrantsSummaryDto: [
    { labelCode: '223', display: true, total, grantLevelSummaryDetails: figures, ...more },
  ],
});
/**
 * Grants are counted in the row "206"; under the default "223", `countingRow` would find no row
 * for them. Without `lots`, the trade names the keys of `figures`.
 */
const exercised = (total: number, figures: object, lots?: string[]) =>
  trade(total, figures, lots, { labelCode: '206' });
/**
 * The expected results treat such a hidden row as no count: picks of 40 and 10 are ordered as
 * picked, but a figure of 35 against a pick of 40 refuses the order.
 */
const uncounted = (figures: object) => trade(0, figures, undefined, { display: false });
/** The trade of parts of shares. */
const parts = (total: number, figures: object, lots?: string[]) => ({
  ...trade(total, figures, lots),
  tradeType: 'FSS',
});

/**
 * `A` and `B` share the number P1 and differ by date alone, so a figure under plain "P1" belongs
 * to both.
 */
const A = 'P1;03/01/2024';
const B = 'P1;03/02/2024';
const C = 'P2;03/03/2024';

/** What is taken of three lots, of which the first two have one number. */
const pick = (ids: readonly string[], quantities: readonly (number | string)[]) => ({
  quantities: Object.fromEntries(
    ids.flatMap((id, index) => (quantities[index] ? [[id, quantities[index]]] : [])),
  ),
});
/**
 * Quantities go by position to the two lots of P1 and then to P2. A 0 leaves its lot unpicked, so
 * `sell(40, 0, 10)` picks the first and the third. Text stays as it was typed.
 */
const sell = (...quantities: (number | string)[]) => ({
  ...sale,
  ...pick(['P1#2024-3-1#0', 'P1#2024-3-2#1', 'P2#2024-3-3#2'], quantities),
});
const transfer = (...quantities: number[]) => ({
  ...sell(...quantities),
  productIdentifier: 'TRANSFERSHARES',
});
/**
 * The same pattern for grants: two of G1, then one of G2.
 */
const take = (...quantities: (number | string)[]) => ({
  ...exercise,
  ...pick(['G1#2024-3-5#0', 'G1#2024-3-6#1', 'G2#2024-3-7#2'], quantities),
});

/** The lots of an order, trade by trade. */
function ordered(sources: SubmitSources): string {
  // The check comes first, as in placing an order: a refused one never gets as far as a request.
  if (!isAsShown(sources)) return 'nothing';
  const { shareOrders, grantOrders } = submitOrderRequest(sources);
  // An order has either share orders or grant orders. With neither, the text is empty, which
  // differs from "nothing" and so fails a case that expects a refusal.
  const trades =
    shareOrders?.map(({ sharePurchaseDetailsDto }) =>
      sharePurchaseDetailsDto.map((lot) => [lot.purchaseNumber, lot.sharesToSell]),
    ) ??
    grantOrders?.map(({ grantsTransactionDetailsDto }) =>
      grantsTransactionDetailsDto.map((lot) => [lot.grantNumber.trim(), lot.sharesExercised]),
    ) ??
    [];
  return trades.map((lots) => lots.map((lot) => lot.join(': ')).join(', ')).join(' and ');
}

describe.each([
  { name: 'current', release: current },
  { name: 'earlier', release: earlier },
])('in the $name release, a worksheet that names', ({ release }) => {
  // Each row has a title, the answers, the trades and the expected text. Where one figure covers
  // two lots, it must fit what was picked: of 3.5 and 4.25, the whole parts 3 and 4 make 7, and
  // the rest, 0.5 and 0.25, makes 0.75 for the trade of parts. A 6 against 3 and 4 fits nothing.
  // Where the keys have no dates and figures are missing, a total equal to the picks is enough;
  // with dated keys, the figures themselves must add up to it.
  test.each<[string, Partial<Answers>, object[], string]>([
    ['lots by number and date', sell(40, 5), [trade(45, { [A]: '40', [B]: 5 })], 'P1: 40, P1: 5'],
    ['lots by number', sell(40, 0, '10'), [trade('50', { P1: '40', P2: 10 })], 'P1: 40, P2: 10'],
    ['padded numbers', sell(40, 0, 10), [trade(50, { 'P1 ': 40, ' P2': 10 })], 'P1: 40, P2: 10'],
    [
      'padded numbers with dates',
      sell(40, 5),
      [trade(45, { 'P1      ;03/01/2024': 40, 'P1      ; 03/02/2024 ': 5 })],
      'P1: 40, P1: 5',
    ],
    ['lots in two ways', sell(40, 0, 10), [trade(50, { P1: 40, [C]: 10 }, [A, 'P2 '])], 'P1: 40, P2: 10'],
    [
      'lots of a transfer',
      transfer(40, 0, 10),
      [trade(50, { 'P1 ': 40, 'P2 ': 10 }, undefined, { labelCode: '404' })],
      'P1: 40, P2: 10',
    ],
    ['lots that nobody knows', sell(40), [trade(40, { X: 40 })], 'nothing'],
    ['no lot at all', sell(40), [], 'nothing'],

    ['two lots as one', sell(3, 4), [trade(7, { P1: 7 })], 'P1: 3, P1: 4'],
    ['two lots as one, with too few shares', sell(3, 4), [trade(6, { P1: 6 })], 'nothing'],
    [
      'two lots as one, with parts of shares',
      sell('3.5', '4.25'),
      [trade(7, { P1: 7 }), parts(0.75, { P1: 0.75 })],
      'P1: 3, P1: 4 and P1: 0.5, P1: 0.25',
    ],
    [
      'two lots as one, with as many whole shares as parts',
      sell('0.5', '1.5'),
      [trade(1, { P1: 1 }), parts(1, { P1: 1 })],
      'P1: 0, P1: 1 and P1: 0.5, P1: 0.5',
    ],

    ['lots, but none of their counts', sell(40, 0, 10), [trade(50, {}, [A, C])], 'P1: 40, P2: 10'],
    ['lots, but not their counts or their sum', sell(40, 0, 10), [trade(45, {}, [A, C])], 'nothing'],
    ['two lots as one, with the count of one', sell(3, 4), [trade(7, { P1: 4 }, [A, B])], 'P1: 3, P1: 4'],

    ['fewer shares, and says so', sell(40, 0, 10), [trade(45, { [A]: 35, [C]: 10 })], 'P1: 35, P2: 10'],
    ['fewer shares by number', sell(40, 0, 10), [trade(45, { P1: 35, P2: 10 })], 'P1: 35, P2: 10'],
    ['one lot of two, and says so', sell(40, 0, 10), [trade(40, { [A]: 40 })], 'P1: 40'],
    ['one lot of two, and shows both', sell(40, 0, 10), [trade(50, { [A]: 40 })], 'nothing'],
    ['two lots, with a figure for one', sell(40, 0, 10), [trade(50, { [A]: 40 }, [A, C])], 'nothing'],
    ['lots, and shows another sum', sell(40, 0, 10), [trade(5000, { P1: 40, P2: 10 })], 'nothing'],
    ['lots, and shows no sum', sell(40, 0, 10), [trade('soon', { [A]: 40, [C]: 10 })], 'nothing'],
    ['more than was picked', sell(40, 0, 10), [trade(55, { [A]: 45, [C]: 10 })], 'nothing'],
    ['lots without a count', sell(40, 0, 10), [uncounted({ [A]: 40, [C]: 10 })], 'P1: 40, P2: 10'],
    ['fewer shares without a count', sell(40, 0, 10), [uncounted({ [A]: 35, [C]: 10 })], 'nothing'],
    ['one lot twice', sell(40), [trade(40, { [A]: 40 }), trade(40, { [A]: 40 })], 'nothing'],

    [
      'whole shares and a part of one',
      sell('50.5', 0, 2),
      [trade(52, { [A]: 50, [C]: 2 }), parts(0.5, { [A]: 0.5 })],
      'P1: 50, P2: 2 and P1: 0.5',
    ],
    [
      'fewer shares than were told',
      sell('50.5', 0, 2),
      [trade(2, { P2: 2 }), parts(0.5, { P1: 0.5 })],
      'nothing',
    ],

    [
      'grants by padded numbers',
      take(60, 0, '20'),
      [exercised(80, { 'G1      ': 60, 'G2      ': 20 })],
      'G1: 60, G2: 20',
    ],
    ['two grants as one', take(10, 30), [exercised(40, { G1: 40 }, ['G1', 'G1'])], 'G1: 10, G1: 30'],
    ['two grants as one, with too few options', take(10, 30), [exercised(39, { G1: 39 })], 'nothing'],
    ['one grant of two, and says so', take(60, 0, 20), [exercised(60, { G1: 60 })], 'G1: 60'],
    [
      'two grants, with a figure for one',
      take(60, 0, 20),
      [exercised(80, { G1: 60 }, ['G1', 'G2'])],
      'nothing',
    ],
  ])('%s', (_, answers, trades, expected) => {
    startLine(release);
    // Registered before the expectation, so that the release goes back even when the test fails.
    // The tests further down set none themselves.
    onTestFinished(() => startLine(current));
    expect(ordered(pricedLots(answers, trades))).toBe(expected);
  });
});

test('an order that has changed since it was priced is none', () => {
  const priced = pricedLots(sell(40), [trade(40, { [A]: 40 })]);
  const { order } = priced;
  // Both copies differ from the priced order in one member. Another tax rate text still passes
  // here, while another delivery method makes it a different order.
  expect(isAsShown({ ...priced, order: { ...order, federalTaxRate: '30.00' } })).toBe(true);
  expect(isAsShown({ ...priced, order: { ...order, deliveryMethod: '3' } })).toBe(false);
});

// Where nothing is picked, the lots that the worksheet names are taken with its figures. One
// figure of 7 for both lots of P1 is then compared with their whole totals, which it does not fit.
// In the last row one lot of P1 is picked, so the 7 can only be its own.
test.each<[string, Partial<Answers>, object[], string]>([
  ['an amount, where the worksheet says of which lots', sale, [trade(7, { [C]: 7 })], 'P2: 7'],
  ['an amount, where the worksheet shows another sum', sale, [trade(9, { [C]: 7 })], 'nothing'],
  ['an amount, where the worksheet takes nothing', sale, [trade(0, { [C]: 0 })], 'nothing'],
  ['an amount, where the worksheet cannot tell its lots apart', sale, [trade(7, { P1: 7 })], 'nothing'],
  ['one of two lots with the same number', sell(7), [trade(7, { P1: 7 })], 'P1: 7'],
])('an open order for %s', (_, answers, trades, expected) => {
  // The first pricing, without trades, only provides an order and a selection; the order is then
  // marked as an open one and priced with the trades.
  const { order, selection } = pricedLots(answers, []);
  const change = { order: { ...order, modifyOrderEnabled: true }, selection };
  expect(ordered(pricedLots(answers, trades, change))).toBe(expected);
});

// The open order has 20 picked of the first grant and none of the second. Figures of their own win
// over that: 25 and 15. Where both are G1, the single figure 20 equals 20 + 0, so the second takes
// nothing and is left out.
test.each([
  ['G2', true, { G1: 25, G2: 15 }, 'G1: 25, G2: 15'],
  // Only what is picked can be meant where the worksheet cannot tell the two apart.
  ['G1', true, { G1: 20 }, 'G1: 20'],
  ['G2', false, { G1: 20 }, 'G1: 20'],
])(
  'an open order for an amount, of G1 and %s (%s), takes %j',
  (grantNumber, modifyOrderEnabled, taken, expected) => {
    const { order, selection } = prepareChange(
      { limitPrice: '40' },
      {
        productIdentifier: 'ESOP',
        grantsSelectedMode: 'ENTERTARGETAMOUNT',
        modifyOrderEnabled,
        grantExercisableDto: [
          { grantNumber: 'G1', grantSelectedEnabled: true, grantExerciseQuantity: 20, total_column: 100 },
          { grantNumber, grantSelectedEnabled: false, grantExerciseQuantity: 0, total_column: 50 },
        ],
      },
    );
    // The row shows the sum of its own figures, such as 25 + 15 = 40, so that no case fails for a
    // total that does not match.
    const total = Object.values(taken).reduce((sum, count) => sum + count);
    const priced = pricedLots(exercise, [exercised(total, taken)], { order, selection });
    expect(ordered(priced)).toBe(expected);
  },
);

// The balance itself is the highest amount allowed, and zero is no withdrawal.
test.each([
  ['100', true],
  ['100.01', false],
  ['0', false],
])('of 100 in the account, %s can be withdrawn: %s', (moveCashAmount, isOrder) => {
  const withdrawal = { productIdentifier: 'GETCASH', availableCash: 100 };
  const { order, selection } = prepareChange({ moveCashAmount }, withdrawal);
  // The priced sale only fills in the other sources; its order and selection are replaced by those
  // of the withdrawal.
  expect(isAsShown({ ...pricedLots(sale, []), order, selection })).toBe(isOrder);
});
