import { closeHostModal, HOST_ROUTES } from '#core/phone/phone.ts';
import type { AppThunk } from '#core/state.ts';

/**
 * Closes the wizard and shows the participant's orders. Behind a change lie the details of the order that it has
 * replaced, which only a screen that is loaded anew leaves.
 */
export const showOrders = (): AppThunk => (_, getState) =>
  closeHostModal(HOST_ROUTES.ORDERS, getState().order.participantType === 'Modify');
