import { closeHostModal, HOST_ROUTES } from '#core/phone/phone.ts';
import type { AppThunk } from '#core/state.ts';

/**
 * Closes the wizard and shows the participant's orders. After a change, the phone app still shows the details of the
 * order that was replaced, and leaves them only where it loads its screen anew.
 */
export const showOrders = (): AppThunk => (_, getState) =>
  closeHostModal(HOST_ROUTES.ORDERS, getState().order.isOpenOrder);
