import { forgetFailure } from '#core/dialogs/failure.ts';
import { resources } from '#core/offer/resources.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { closeHostModal, HOST_ROUTES, tellPhone } from '#core/phone/phone.ts';
import { showOrders } from '#core/placing/showOrders.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useGo } from '#core/steps/useGo.ts';

/** What the button below a failure does. */
export function useRefresh(reload: () => void): () => void {
  const dispatch = useAppDispatch();
  const go = useGo();
  const failure = useAppSelector((state) => state.failure);
  const isOpenOrder = useAppSelector(({ order }) => order.isOpenOrder);
  const { isCash } = useOrder();

  return () => {
    // The failure stays in view until the phone app has closed the wizard.
    if (failure?.instead === 'showOrders')
      // A withdrawal that was to be changed stands among the withdrawals.
      return isOpenOrder && isCash
        ? closeHostModal(HOST_ROUTES.CASH_DISBURSEMENTS, true)
        : dispatch(showOrders());
    if (failure?.instead === 'startAnew') return tellPhone('openModal', null);
    reload();
    // What the step itself has asked for may have failed along with the rest.
    dispatch(resources.replyFailedRequests());
    dispatch(forgetFailure());
    if (!isOpenOrder) go(failure?.path ?? '/');
    failure?.onRefresh?.();
  };
}
