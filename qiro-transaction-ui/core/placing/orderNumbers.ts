import type { Placement } from '#core/order/orderState.ts';
import type { Worksheet } from '#core/worksheet/worksheet.ts';

/** The trade of parts of a share. */
export const FRACTIONAL_TRADE = 'FSS';

/** The number of the order that a trade became; empty where the service gave none. */
export function orderNumberOf(
  placement: Placement,
  worksheet: Worksheet | null,
  tradeType: string | undefined,
): string {
  if (placement.status !== 'placed') return '';
  const { orders, uniqueOrderReferenceId } = placement;
  const trades = worksheet?.trades ?? [];
  // Cash has no trades.
  if (trades.length === 0) return uniqueOrderReferenceId || (orders[0]?.uniqueOrderReferenceId ?? '');
  const order = orders.findLast(({ prevUniqueOrderReferenceId }) => {
    const trade = trades.find((entry) => entry.uniqueOrderReferenceId === prevUniqueOrderReferenceId);
    return (trade?.tradeType ?? 'MARKET') === tradeType;
  });
  return order?.uniqueOrderReferenceId ?? '';
}

/** The order to which transfer instructions belong: parts of a share always go to the participant's own account. */
export function instructedOrder(placement: Placement, worksheet: Worksheet | null): string {
  const trade = worksheet?.trades.find(({ tradeType }) => tradeType !== FRACTIONAL_TRADE);
  return (
    orderNumberOf(placement, worksheet, trade?.tradeType) ||
    (placement.status === 'placed' ? placement.uniqueOrderReferenceId : '')
  );
}
