import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { TextKey } from '#core/texts/index.ts';

/** What went wrong, and what the button below it does. It takes the place of the whole page. */
export interface Failure {
  message: TextKey;
  /** Where the wizard goes on after its data have been asked for anew. */
  path: string;
  /** What the phone app does in place of that. */
  instead?: 'showOrders' | 'startAnew';
  /** Goes on with what has failed. */
  onRefresh?: () => void;
}

export const fail = createAction<Failure>('FAIL');

/** Takes the failure away once the participant has pressed Refresh. */
export const forgetFailure = createAction('FORGET_FAILURE');

export function failure(state: Failure | null = null, action: UnknownAction): Failure | null {
  if (fail.match(action)) return action.payload;
  return forgetFailure.match(action) ? null : state;
}
