import type { Order } from '#core/order/order.ts';
import type { JudgedLot } from '#core/selection/lotRules.ts';
import { SELECTION_MODE } from '#core/selection/sellChoices.ts';
import { line } from '#line';

/** What an order takes of a lot, as requests write it. An emptied field takes nothing. */
export const sentQuantity = ({
  quantity,
  written,
}: Pick<JudgedLot, 'quantity' | 'written'>): number | string =>
  line.sendsOrdersAsKept || written === '' ? quantity : written;

/** How much the order takes of all lots. The earlier release writes a number where it picks them itself. */
export const sentTotal = (
  { grantsSelectionMode }: Pick<Order, 'grantsSelectionMode'>,
  total: number,
): number | string =>
  line.sendsOrdersAsKept && grantsSelectionMode === SELECTION_MODE.ALL ? total : String(total);

/**
 * The cash to move, in the shortest form of its number; empty in an open order for something else. The earlier
 * release writes it as typed, and none as 0.
 */
export function sentCash({ moveCashAmount, cash }: Pick<Order, 'moveCashAmount' | 'cash'>): number | string {
  if (line.sendsOrdersAsKept) return cash > 0 ? moveCashAmount : 0;
  return moveCashAmount && String(cash);
}
