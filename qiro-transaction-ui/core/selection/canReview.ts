import { hasNewLimit, type OpenOrder } from '#core/offer/openOrder.ts';
import type { Order } from '#core/order/order.ts';
import type { TextKey } from '#core/texts/index.ts';
import { line } from '#line';
import { limitFault } from './limitPrice.ts';
import type { Selection } from './selection.ts';
import { isLimitOrder } from './sellChoices.ts';

/** Whether an order says all that the review prices. */
export function canReview(order: Order, selection: Selection, openOrder: OpenOrder | undefined): boolean {
  const { deliveryMethod, limit, whenToSell } = order;
  if (selection.isEverythingBarred || selection.hasFault) return false;
  if (isLimitOrder(whenToSell) && (!(limit > 0) || findLimitFault(order, selection, openOrder) !== null))
    return false;
  if (!openOrder) return selection.total > 0;

  const hasDelivery = deliveryMethod !== '';
  const isChanged = hasNewLimit(openOrder, limit);
  return (
    Number(order.whatToSell || selection.total) > 0 &&
    (line.asksForNewLimit ? hasDelivery && isChanged : hasDelivery || isChanged)
  );
}

/**
 * What is wrong with the limit. That of an open order is fine as it came, even where the market has passed it since.
 */
export const findLimitFault = (
  order: Pick<Order, 'limitPrice' | 'limit'>,
  { marketPrice }: Pick<Selection, 'marketPrice'>,
  openOrder: Pick<OpenOrder, 'limitPrice'> | undefined,
): TextKey | null => (order.limitPrice === openOrder?.limitPrice ? null : limitFault(order, marketPrice));
