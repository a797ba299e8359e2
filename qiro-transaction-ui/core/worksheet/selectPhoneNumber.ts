import { resources } from '#core/offer/resources.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import type { TransactionState } from '#core/state.ts';

/**
 * The number for questions about the order. The worksheet says it; for cash, which has none, the record of the
 * participant does.
 */
export const selectPhoneNumber = (state: TransactionState): string =>
  selectOrder(state).isCash
    ? (resources.select(state, 'PARTICIPANT_SUMMARY').data?.phoneNumber ?? '')
    : (state.order.worksheet?.phoneNumber ?? '');
