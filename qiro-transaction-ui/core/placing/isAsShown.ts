import { readNumber } from '@zek/responsive-common-ui/resources';
import { inThousandths, sumOfShares } from '#core/offer/lots.ts';
import { traitsOf } from '#core/offer/products.ts';
import { isCashAvailable } from '#core/order/cash.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { hasPartOfShare } from '#core/selection/shareCount.ts';
import { isRowShown } from '#core/worksheet/figure.ts';
import { pricedOrder } from '#core/worksheet/reviewRequest.ts';
import type { SubmitSources } from './submitOrderRequest.ts';
import { countingRow, isTaken, sharesTaken, tradedLots } from './tradedLots.ts';

/**
 * An order is what the participant saw, or it is no order. It still is the one that was priced; each of its trades
 * takes as much as the review says, which can be less than was picked; and no lot gives more than was picked.
 */
export function isAsShown({ order, selection, worksheet, pricedAs }: SubmitSources): boolean {
  if (traitsOf(order.productIdentifier).lotKind === null) return isCashAvailable(order);
  if (pricedAs !== pricedOrder(order, selection)) return false;

  const taken = new Map<JudgedLot, number>();
  // Who sells a part of a share was told of all shares just before. Who gets no count here, knows what was picked.
  let expectsAll = hasPartOfShare(selection);
  for (const trade of worksheet?.trades ?? []) {
    const lots = tradedLots(trade, selection.lots, order.modifyOrderEnabled);
    const quantities = lots.map((lot) => sharesTaken(lot, trade, lots));
    const count = countingRow(trade, selection.kind);
    if (!count || !isRowShown(count)) expectsAll = true;
    else if (inThousandths(readNumber(count.total) ?? Number.NaN) !== sumOfShares(quantities)) return false;
    for (const [index, lot] of lots.entries())
      taken.set(lot, sumOfShares([taken.get(lot) ?? 0, quantities[index] ?? 0]));
  }
  const all = sumOfShares([...taken.values()]);
  const picked = selection.lots.filter(isTaken);
  if (!(all > 0) || (expectsAll && picked.length > 0 && all !== selection.total)) return false;
  return picked.every((lot) => (taken.get(lot) ?? 0) <= lot.quantity);
}
