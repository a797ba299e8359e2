import { type AppAction, buildActionType, RequestStatus } from '../requests/resourceActions.ts';

/** The progress of the last cancellation of an order or a cash disbursement. */
export interface CancelState {
  /** The reference number of what was cancelled: an outcome belongs to this record and no other. */
  reference: string | null;
  inProgress: boolean;
  finished: boolean;
  success: boolean;
}

const initial: CancelState = { reference: null, inProgress: false, finished: false, success: false };

/** The start action carries the reference number as its payload. */
export function createCancelReducer(key: 'ORDERS' | 'CASH_DISBURSEMENTS') {
  return (state = initial, { type, payload }: AppAction): CancelState => {
    switch (type) {
      case buildActionType(key, RequestStatus.CANCEL_STARTED):
        return { ...initial, reference: String(payload), inProgress: true };
      case buildActionType(key, RequestStatus.CANCEL_SUCCESS):
        return { ...state, inProgress: false, finished: true, success: true };
      case buildActionType(key, RequestStatus.CANCEL_FAILURE):
        return { ...state, inProgress: false, finished: true, success: false };
      default:
        return state;
    }
  };
}
