/*
 * Checks isAsShown against worksheets made up here. The helpers build trades as the review would
 * give them, the answers hold the quantities picked, and pricedLots joins both into the sources
 * that isAsShown reads. The table varies which lots the trades name and what they count; the tests
 * after it cover a change made after pricing, and an open order.
 */
import { expect, test } from 'vitest';
import type { Answers } from '#core/order/answers.ts';
import { exercise, pricedLots, sale } from '../../testing/prepareLots.ts';
import { isAsShown } from './isAsShown.ts';

/** A trade that names lots, shows how many shares it takes, and has a figure for some of its lots. */
const trade = (total: unknown, figures: object, lots = Object.keys(figures), labelCode = '223') => ({
  grantsNumberList: lots,
  worksheetReviewGrantsSummaryDto: [{ labelCode, display: true, total, grantLevelSummaryDetails: figures }],
});
/**
 * An exercise has its count under the label code '206', where trade falls back on '223'.
 */
const exercised = (total: number, figures: object, lots?: string[]) => trade(total, figures, lots, '206');
/**
 * Leaves out display and total, so the review shows no count. The trades must then take all that
 * was picked: 45 of 50 shares is refused here, though a shown count of 45 would do.
 */
const uncounted = (figures: object) => ({
  grantsNumberList: Object.keys(figures),
  worksheetReviewGrantsSummaryDto: [{ labelCode: '223', grantLevelSummaryDetails: figures }],
});

/**
 * These name the same lots as the keys of the quantities below, with the date written differently:
 * P1 of 03/01/2024 is 'P1#2024-3-1#0'. Some rows name a lot by its number alone.
 */
const A = 'P1;03/01/2024';
const B = 'P2;03/03/2024';
const both = { ...sale, quantities: { 'P1#2024-3-1#0': 40, 'P2#2024-3-3#2': '10' } };
/**
 * 50.5 and 2 make 52.5, which has a part of a share, so the trades must take all of it: 52 in one
 * and 0.5 in the other. Trades of 2 and 0.5 match their own counts, yet fall short.
 */
const withPart = { ...sale, quantities: { 'P1#2024-3-1#0': '50.5', 'P2#2024-3-3#2': '2' } };
const options = { ...exercise, quantities: { 'G1#2024-3-5#0': '60', 'G2#2024-3-7#2': 20 } };
const transfer = { productIdentifier: 'TRANSFERSHARES', quantities: both.quantities };

// A row can fail although each trade agrees with its own count. In 'one lot twice' the trades take
// 50 and 40 as they say, but P1 gives 40 in both, 80 in all, where 40 were picked.
test.each<[string, boolean, Partial<Answers>, object[]]>([
  ['both lots', true, both, [trade('50', { [A]: '40', [B]: 10 })]],
  ['both lots, by their numbers', true, both, [trade(50, { P1: 40, P2: 10 })]],
  ['both lots of a transfer', true, transfer, [trade(50, { [A]: 40, [B]: 10 }, [A, B], '404')]],
  ['fewer shares, and says so', true, both, [trade(45, { [A]: 35, [B]: 10 })]],
  ['no lot at all', false, both, []],
  ['lots that nobody knows', false, both, [trade(50, { X: 50 })]],
  ['one lot alone, and says so', true, both, [trade(40, { [A]: 40 })]],
  ['one lot, and shows both', false, both, [trade(50, { [A]: 40 })]],
  ['both lots, with a figure for one', false, both, [trade(50, { [A]: 40 }, [A, B])]],
  ['both lots, and shows another sum', false, both, [trade(5000, { P1: 40, P2: 10 })]],
  ['both lots, and shows no sum', false, both, [trade('soon', { [A]: 40, [B]: 10 })]],
  ['more than was picked', false, both, [trade(90, { [A]: 80, [B]: 10 })]],
  ['both lots, and no count', true, both, [uncounted({ [A]: 40, [B]: 10 })]],
  ['fewer shares, and no count', false, both, [uncounted({ [A]: 35, [B]: 10 })]],
  ['one lot twice', false, both, [trade(50, { [A]: 40, [B]: 10 }), trade(40, { [A]: 40 })]],

  ['whole shares and a part', true, withPart, [trade(52, { P1: 50, P2: 2 }), trade(0.5, { P1: 0.5 })]],
  ['fewer shares than were told', false, withPart, [trade(2, { P2: 2 }), trade(0.5, { P1: 0.5 })]],
  ['none of the whole ones', false, withPart, [trade(52, { P1: 50 }, ['P1', 'P2']), trade(0.5, { P1: 0.5 })]],

  ['both grants', true, options, [exercised(80, { G1: 60, G2: 20 })]],
  ['one grant alone, and says so', true, options, [exercised(60, { G1: 60 })]],
  ['both grants, with a figure for one', false, options, [exercised(80, { G1: 60 }, ['G1', 'G2'])]],
])('a worksheet that names %s makes an order: %s', (_, isOrder, answers, trades) => {
  expect(isAsShown(pricedLots(answers, trades))).toBe(isOrder);
});

test('an order that has changed since it was priced is none', () => {
  const priced = pricedLots(both, [trade(50, { [A]: 40, [B]: 10 })]);
  const { order } = priced;
  // The spread keeps pricedAs from the first pricing. A tax rate of '30.00' still matches it; the
  // delivery method '3' in the next line does not.
  expect(isAsShown({ ...priced, order: { ...order, federalTaxRate: '30.00' } })).toBe(true);
  expect(isAsShown({ ...priced, order: { ...order, deliveryMethod: '3' } })).toBe(false);
});

test('of an open order for an amount, the review alone says what it takes', () => {
  const { order } = pricedLots(sale, []);
  const change = (...trades: object[]) =>
    isAsShown(pricedLots(sale, trades, { order: { ...order, modifyOrderEnabled: true } }));
  expect(change(trade(7, { [B]: 7 }))).toBe(true);
  expect(change(trade(9, { [B]: 7 }))).toBe(false);
  // Count and figure agree on 0, but an order that takes no shares is refused.
  expect(change(trade(0, { [B]: 0 }))).toBe(false);
});
