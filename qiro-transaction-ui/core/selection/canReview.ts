/*
 * Decides whether an order is complete enough for the review, with separate rules for new and open
 * orders.
 */
import { hasNewLimit, type OpenOrder } from '#core/offer/openOrder.ts';
import type { Order } from '#core/order/order.ts';
import { line } from '#line';
import { findLimitFault } from './limitPrice.ts';
import type { Selection } from './selection.ts';
import { isLimitOrder, isSaleOffered } from './sellChoices.ts';

/** Whether an order says all that the review prices. */
export function canReview(order: Order, selection: Selection, openOrder: OpenOrder | undefined): boolean {
  const { deliveryMethod, limit, whenToSell } = order;
  const { reply, total } = selection;
  if (selection.isEverythingBarred || selection.hasFault) return false;
  // `findLimitFault` finds no fault in an empty limit, so the comparison has to catch it; written
  // this way, it also refuses NaN.
  if (isLimitOrder(whenToSell) && (!(limit > 0) || findLimitFault(order, selection, openOrder) !== null))
    return false;
  if (!openOrder) return total > 0 && reply !== undefined && isSaleOffered(reply, order);

  const hasDelivery = deliveryMethod !== '';
  const isChanged = hasNewLimit(openOrder, limit);
  // A `whatToSell` that is not empty counts instead of the picked total.
  return (
    Number(order.whatToSell || total) > 0 &&
    (line.asksForNewLimit ? hasDelivery && isChanged : hasDelivery || isChanged)
  );
}
