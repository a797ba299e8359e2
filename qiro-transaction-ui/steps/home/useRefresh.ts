import { forgetFailure } from '#core/dialogs/failure.ts';
import { resources } from '#core/offer/resources.ts';
import { tellPhone } from '#core/phone/phone.ts';
import { showOrders } from '#core/placing/showOrders.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useGo } from '#core/steps/useGo.ts';

/** What the button below a failure does. */
export function useRefresh(reload: () => void): () => void {
  const dispatch = useAppDispatch();
  const go = useGo();
  const failure = useAppSelector((state) => state.failure);
  const isOpenOrder = useAppSelector(({ order }) => order.isOpenOrder);

  return () => {
    // The failure stays in view until the phone app has closed the wizard.
    if (failure?.instead === 'showOrders') return dispatch(showOrders());
    if (failure?.instead === 'startAnew') return tellPhone('openModal', null);
    reload();
    // What the step itself has asked for may have failed along with the rest.
    dispatch(resources.replyFailedRequests());
    dispatch(forgetFailure());
    if (!isOpenOrder) go(failure?.path ?? '/');
    failure?.onRefresh?.();
  };
}
