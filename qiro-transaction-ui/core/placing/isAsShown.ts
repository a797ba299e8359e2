import { readNumber } from '@zek/responsive-common-ui/resources';
import { isCashAvailable } from '#core/order/cash.ts';
import { traitsOf } from '#core/order/products.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { inThousandths, sumOfShares } from '#core/selection/lots.ts';
import { hasPartOfShare } from '#core/selection/shareCount.ts';
import { pricedOrder } from '#core/worksheet/reviewRequest.ts';
import type { SubmitSources } from './submitOrderRequest.ts';
import { countingLine, isTaken, sharesTaken, tradedLots } from './tradedLots.ts';

/**
 * An order is what the participant saw, or it is no order. It still is the one that was priced; it takes something of
 * every picked lot, and of none more than was picked; and each of its trades takes as much as the review says.
 */
export function isAsShown({ order, selection, worksheet, pricedAs }: SubmitSources): boolean {
  if (traitsOf(order.productIdentifier).rows === null) return isCashAvailable(order);
  if (pricedAs !== pricedOrder(order, selection)) return false;

  const taken = new Map<JudgedLot, number>();
  for (const trade of worksheet?.trades ?? []) {
    const lots = tradedLots(trade, selection.lots, order.modifyOrderEnabled);
    const quantities = lots.map((lot) => Number(sharesTaken(lot, trade, lots)));
    const shown = countingLine(trade, selection.kind)?.total;
    if (shown !== undefined && inThousandths(readNumber(shown) ?? Number.NaN) !== sumOfShares(quantities))
      return false;
    for (const [index, lot] of lots.entries())
      taken.set(lot, sumOfShares([taken.get(lot) ?? 0, quantities[index] ?? 0]));
  }
  const all = sumOfShares([...taken.values()]);
  // Who sells a part of a share was told of all shares just before.
  if (all === 0 || (hasPartOfShare(selection) && all !== selection.total)) return false;
  const picked = selection.lots.filter(isTaken);
  return picked.every((lot) => {
    const quantity = taken.get(lot) ?? 0;
    return quantity > 0 && quantity <= Number(lot.quantity);
  });
}
