import { resources } from '#core/offer/resources.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import type { TransactionState } from '#core/state.ts';

/** The number for questions about the order. Cash is not priced, so that nobody but the participant's record says it. */
export const selectPhoneNumber = (state: TransactionState): string =>
  selectOrder(state).productIdentifier === 'GETCASH'
    ? (resources.select(state, 'PARTICIPANT_SUMMARY').data?.phoneNumber ?? '')
    : (state.order.worksheet?.phoneNumber ?? '');
