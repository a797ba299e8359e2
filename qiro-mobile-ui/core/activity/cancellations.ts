import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { Row } from '@zek/responsive-common-ui/resources';
import { CASH_DISBURSEMENT_STATUS_GROUPS, ORDER_STATUS_GROUPS } from './activityStatus.ts';

/** The lists whose records can be cancelled: where a record has its reference and status, and what means cancelled. */
const lists = {
  ORDERS: {
    reference: 'referenceNumberEncrypted',
    status: 'orderStatus',
    cancelled: ORDER_STATUS_GROUPS.CANCELLED,
  },
  CASH_DISBURSEMENTS: {
    reference: 'referenceNumber',
    status: 'status',
    cancelled: CASH_DISBURSEMENT_STATUS_GROUPS.CANCELLED,
  },
} as const;

export type CancellableList = keyof typeof lists;

/**
 * How many records of a reference are cancelled; nothing where the list lacks it. An order that was split is several
 * records, of which some may have been cancelled before.
 */
export function countCancelled(list: CancellableList, rows: readonly Row[], reference: string) {
  const members = lists[list];
  const records = rows.filter((row) => String(row[members.reference]) === reference);
  const cancelled = records.filter((record) =>
    members.cancelled.some((status) => status === record[members.status]),
  );
  return records.length > 0 ? cancelled.length : undefined;
}

export interface StartedCancellation {
  list: CancellableList;
  reference: string;
  /** How many records of the reference were cancelled when it started. */
  cancelledBefore: number;
  /** A cancellation that failed has ended: it is forgotten, so that the participant can try again. */
  progress: 'underWay' | 'accepted' | 'ended';
}

export type Cancellations = Readonly<Record<CancellableList, readonly StartedCancellation[]>>;

/**
 * The cancellation of a reference that its list does not show yet. Once it does, another part of an order that was
 * split can be cancelled, too.
 */
export const findCancellation = (
  started: readonly StartedCancellation[],
  rows: readonly Row[],
  reference: string,
): StartedCancellation | undefined =>
  started.find(
    ({ list, progress, cancelledBefore, ...other }) =>
      other.reference === reference &&
      (progress === 'underWay' || (countCancelled(list, rows, reference) ?? 0) <= cancelledBefore),
  );

export const updateCancellation = createAction<StartedCancellation>('UPDATE_CANCELLATION');

/** The cancellations under way and the accepted ones: none is offered again by a list that still shows its old status. */
export function cancellations(
  state: Cancellations = { ORDERS: [], CASH_DISBURSEMENTS: [] },
  action: UnknownAction,
): Cancellations {
  if (!updateCancellation.match(action)) return state;
  const { list, reference, progress } = action.payload;
  const others = state[list].filter((cancellation) => cancellation.reference !== reference);
  return { ...state, [list]: progress === 'ended' ? others : [...others, action.payload] };
}
