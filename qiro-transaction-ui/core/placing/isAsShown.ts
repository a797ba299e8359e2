import { readNumber } from '@zek/responsive-common-ui/resources';
import { inThousandths, sumOfShares } from '#core/offer/lots.ts';
import { isCashAvailable } from '#core/order/cash.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { hasPartOfShare } from '#core/selection/shareCount.ts';
import { isRowShown } from '#core/worksheet/figure.ts';
import { pricedOrder } from '#core/worksheet/reviewRequest.ts';
import type { SubmitSources } from './submitOrderRequest.ts';
import { countingRow, pickedLots, sharesTaken, tradedLots } from './tradedLots.ts';

/**
 * Whether an order is what the participant was shown; nothing else may be placed. It has not changed since it was
 * priced, each of its trades takes as many shares as the review says (which can be fewer than were picked), and no lot
 * gives more than was picked.
 */
export function isAsShown({ order, selection, worksheet, pricedAs }: SubmitSources): boolean {
  if (order.isCash) return isCashAvailable(order);
  if (pricedAs !== pricedOrder(order, selection)) return false;

  const taken = new Map<JudgedLot, number>();
  // Where a part of a share is sold, a message has just named the sum of all shares. Where the review shows no count,
  // the participant knows only what was picked. Either way, the trades have to take all of it.
  let expectsAll = hasPartOfShare(selection);
  for (const trade of worksheet?.trades ?? []) {
    const lots = tradedLots(trade, selection.lots, order);
    const quantities = sharesTaken(trade, lots);
    const count = countingRow(trade, selection.kind);
    if (!count || !isRowShown(count)) expectsAll = true;
    else if (inThousandths(readNumber(count.total) ?? Number.NaN) !== sumOfShares(quantities)) return false;
    for (const [index, lot] of lots.entries())
      taken.set(lot, sumOfShares([taken.get(lot) ?? 0, quantities[index] ?? 0]));
  }
  const all = sumOfShares([...taken.values()]);
  const picked = pickedLots(order, selection.lots);
  if (!(all > 0) || (expectsAll && picked.length > 0 && all !== selection.total)) return false;
  return picked.every((lot) => (taken.get(lot) ?? 0) <= lot.quantity);
}
