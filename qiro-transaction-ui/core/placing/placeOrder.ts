import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { isRecord, isRefusal, RequestError } from '@zek/responsive-common-ui/host';
import { readCode, readRows } from '@zek/responsive-common-ui/resources';
import { type Failure, fail } from '#core/dialogs/failure.ts';
import { showToast } from '#core/dialogs/toaster.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import { sendRequest, usesProxy } from '#core/requests/client.ts';
import { SERVICE_PREFIX } from '#core/requests/services.ts';
import { selectExerciseType, selectSelection } from '#core/selection/selectSelection.ts';
import { type AppThunk, keepOfOrder, type TransactionState } from '#core/state.ts';
import { selectPhoneNumber } from '#core/worksheet/selectPhoneNumber.ts';
import { line } from '#line';
import { isAsShown } from './isAsShown.ts';
import type { Placement } from './placement.ts';
import { submitOrderRequest } from './submitOrderRequest.ts';
import { UNKNOWN_OUTCOME } from './unknownOutcome.ts';

/**
 * Places the order as it stands, and says whether it was placed. Nothing else sends an order. A model is never sent,
 * and an order that was sent is not sent again unless the service has clearly refused it.
 */
export const placeOrder =
  ({ timeout }: { timeout?: number } = {}): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const state = getState();
    const isReal = selectOrder(state).transactionType === 'real';
    if (!isReal || state.order.placement.status !== 'unsent') return false;
    const sources = sourcesOf(state);
    if (!isAsShown(sources)) {
      dispatch(fail(NOT_PLACED));
      return false;
    }
    dispatch(keepOfOrder({ placement: { status: 'sending' } }));

    try {
      const reply = await sendRequest({
        method: 'POST',
        url: `${SERVICE_PREFIX.order}/order`,
        data: submitOrderRequest(sources),
        ...(timeout !== undefined && { timeout }),
      });
      if (reply.status !== 200) throw new RequestError(`Unclear answer (${reply.status})`, 'REQUEST_ERROR');
      dispatch(keepOfOrder({ placement: readPlacement(reply.data), placedOn: today() }));
      dispatch(showToast({ messageType: 'successBox', message: 'BIB.message' }));
      return true;
    } catch (error) {
      const isRefused = isRefusal(error);
      dispatch(keepOfOrder({ placement: { status: isRefused ? 'unsent' : 'unknown' } }));
      dispatch(fail(isRefused ? refusal(state.order.isOpenOrder) : UNKNOWN_OUTCOME));
      return false;
    }
  };

const sourcesOf = (state: TransactionState) => ({
  ...state.order,
  order: selectOrder(state),
  selection: selectSelection(state),
  phoneNumber: selectPhoneNumber(state),
  exerciseType: selectExerciseType(state),
});

const today = () => formatDate(new Date(), 'yyyy-MM-dd');

/**
 * Reads the answer to an order. One that is empty, or that has the numbers of orders, says that the order was taken.
 * Any other, such as a web page, says nothing of it.
 */
function readPlacement(reply: unknown): Placement {
  const placed = isRecord(reply) ? reply : {};
  const isEmpty = isRecord(reply) ? Object.keys(reply).length === 0 : (reply ?? '') === '';
  if (!isEmpty && !('uniqueOrderReferenceId' in placed) && !('orders' in placed))
    throw new TypeError('The answer speaks of no order');
  return {
    status: 'placed',
    uniqueOrderReferenceId: readCode(placed.uniqueOrderReferenceId),
    orders: readRows(placed.orders).map((order) => ({
      uniqueOrderReferenceId: readCode(order.uniqueOrderReferenceId),
      prevUniqueOrderReferenceId: readCode(order.prevUniqueOrderReferenceId),
    })),
  };
}

const NOT_PLACED: Failure = { message: 'transaction.api.order.submit.failure', path: '/review' };

/**
 * What follows a refusal. Whoever has changed an order is led to the orders: a wizard that opens anew would place a
 * second one beside it.
 */
const refusal = (isChange: boolean): Failure =>
  line.startsAnewAfterRefusal && usesProxy
    ? {
        message: 'transaction.api.order.submit.REQUEST_ERROR',
        path: '/review',
        instead: isChange ? 'showOrders' : 'startAnew',
      }
    : NOT_PLACED;
