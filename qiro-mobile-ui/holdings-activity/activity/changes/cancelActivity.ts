import { apiRequest } from '../../../core/configuration/apiRequest.ts';
import { applyFilters } from '../../../core/filters/filterReducers.ts';
import { fetchResource } from '../../../core/requests/fetchResource.ts';
import {
  buildActionType,
  invalidateResource,
  RequestStatus,
} from '../../../core/requests/resourceActions.ts';
import type { AppThunk } from '../../../core/store/mobileStore.ts';

const resources = { orders: 'ORDERS', cashDisbursements: 'CASH_DISBURSEMENTS' } as const;

/** How one record is cancelled. */
export interface Cancellation {
  type: keyof typeof resources;
  /** Names the record: an outcome belongs to it and to no other. */
  reference: string;
  url: string;
  data: object;
  /** The one reply, letter by letter, with which the services accept the cancellation. */
  acceptedReply: true | 0;
}

/**
 * Cancels a record, has its list loaded anew and, once it is cancelled, shows it there under "Cancelled".
 * Tells whether the services accepted; nothing where another cancellation is still under way, which is then
 * the only one that is sent.
 */
export const cancelActivity =
  ({ type, reference, url, data, acceptedReply }: Cancellation): AppThunk<Promise<boolean | undefined>> =>
  async (dispatch, getState) => {
    if (getState().activity[type].cancel.inProgress) return undefined;

    const resource = resources[type];
    dispatch({ type: buildActionType(resource, RequestStatus.CANCEL_STARTED), payload: reference });
    const isAccepted = await apiRequest({ method: 'POST', url, data }).then(
      (reply) => reply.status === 200 && reply.data === acceptedReply,
      () => false,
    );

    dispatch(invalidateResource(resource));
    const { CANCEL_SUCCESS, CANCEL_FAILURE } = RequestStatus;
    dispatch({ type: buildActionType(resource, isAccepted ? CANCEL_SUCCESS : CANCEL_FAILURE) });
    const reload = dispatch(fetchResource(resource));
    // A list that was loaded anew opens on its first tab that has records.
    if (isAccepted) reload.then(() => dispatch(applyFilters(resource, { byStatus: 'CANCELLED' })));
    return isAccepted;
  };
