import { readCode } from '@zek/responsive-common-ui/resources';
import type { OrderState } from '#core/state.ts';
import { FRACTIONAL_TRADE, type Trade, type Worksheet } from '#core/worksheet/worksheet.ts';
import type { Placement } from './placement.ts';

/** The numbers of the orders that trades became; empty where the service gave none. */
export function orderNumbersOf(
  placement: Placement,
  worksheet: Worksheet | null,
  shown: readonly Trade[],
): string {
  if (placement.status !== 'placed') return '';
  const { orders, uniqueOrderReferenceId } = placement;
  const trades = worksheet?.trades ?? [];
  // Cash has no trades.
  if (trades.length === 0) return uniqueOrderReferenceId || (orders[0]?.uniqueOrderReferenceId ?? '');
  const numberOf = (trade: Trade) => {
    const order = orders.findLast(({ prevUniqueOrderReferenceId }) => {
      const known = trades.find(
        (entry) => readCode(entry.uniqueOrderReferenceId) === prevUniqueOrderReferenceId,
      );
      return known ? known === trade : trade.tradeType === 'MARKET';
    });
    return order?.uniqueOrderReferenceId ?? '';
  };
  return shown.map(numberOf).filter(Boolean).join(', ');
}

/**
 * The order to which transfer instructions belong; empty before it is placed. Parts of a share go to the participant's
 * own account wherever whole ones are sold with them. A changed order may keep its number.
 */
export function instructedOrder({
  placement,
  worksheet,
  isOpenOrder,
  orderRefNumber,
}: Pick<OrderState, 'placement' | 'worksheet' | 'isOpenOrder' | 'orderRefNumber'>): string {
  const trades = worksheet?.trades ?? [];
  const trade = trades.find(({ tradeType }) => tradeType !== FRACTIONAL_TRADE) ?? trades[0];
  return (
    orderNumbersOf(placement, worksheet, trade ? [trade] : []) ||
    (placement.status === 'placed' ? placement.uniqueOrderReferenceId : '') ||
    (isOpenOrder ? orderRefNumber : '')
  );
}
