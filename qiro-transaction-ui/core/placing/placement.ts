/**
 * How far the order has come. Only an open one can be placed: what was sent stays closed unless the service has
 * refused it, and what became of it is not known in the state "unknown".
 */
export type Placement =
  | { status: 'open' | 'sending' | 'unknown' | 'modelled' }
  | { status: 'placed'; uniqueOrderReferenceId: string; orders: readonly PlacedOrder[] };

export interface PlacedOrder {
  uniqueOrderReferenceId: string;
  /** The reference that the worksheet had for the trade. */
  prevUniqueOrderReferenceId: string;
}

/** Whether an order can still be placed. A model that was finished can be taken up again. */
export const canStillBePlaced = ({ status }: Placement): boolean =>
  status === 'open' || status === 'modelled';
