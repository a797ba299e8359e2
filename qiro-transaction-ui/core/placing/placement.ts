/**
 * How far the order has come. It is "unsent" until it is placed, and again once the service has clearly refused it.
 * "unknown" is an order that was sent and whose reply was lost: placed once more, it could be executed twice.
 */
export type Placement =
  | { status: 'unsent' | 'sending' | 'unknown' | 'modelled' }
  | { status: 'placed'; uniqueOrderReferenceId: string; orders: readonly PlacedOrder[] };

export interface PlacedOrder {
  uniqueOrderReferenceId: string;
  /** The reference that the worksheet had for the trade. */
  prevUniqueOrderReferenceId: string;
}

/** Whether an order can still be placed. A model that was finished can be taken up again. */
export const canStillBePlaced = ({ status }: Placement): boolean =>
  status === 'unsent' || status === 'modelled';
