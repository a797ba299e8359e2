import { createSelector } from 'reselect';
import { detailsOneRequest } from '#core/offer/detailsRequests.ts';
import { NO_CIRCUMSTANCES } from '#core/offer/preferences.ts';
import { resources } from '#core/offer/resources.ts';
import { type TransactionState, useAppSelector } from '#core/state.ts';
import { completeOrder } from './order.ts';

const { select } = resources;

/** The order that is changed; undefined in a new one, and until it has come. */
export const selectOpenOrder = (state: TransactionState) => {
  const { isOpenOrder, orderRefNumber } = state.order;
  return isOpenOrder ? select(state, 'MODIFY_ORDERDETAILS', { orderRefNumber }).data : undefined;
};

/** An open order has none: preferences that come later would make it seem changed since it was priced. */
const selectCircumstances = (state: TransactionState) =>
  state.order.isOpenOrder ? undefined : select(state, 'USER_PREFERENCE').data?.circumstances;

/** The query for what is offered in the first step of the details. */
export const selectDetailsOneRequest = createSelector(
  [(state: TransactionState) => state.order.answers, selectCircumstances],
  ({ productIdentifier = '', transactionType }, circumstances = NO_CIRCUMSTANCES) =>
    detailsOneRequest(productIdentifier, transactionType === 'model', circumstances),
);

/** The order as it stands. */
export const selectOrder = createSelector(
  [
    (state: TransactionState) => state.order.answers,
    selectCircumstances,
    (state: TransactionState) => select(state, 'DETAILS_ONE', selectDetailsOneRequest(state)).data,
    (state: TransactionState) => select(state, 'PARTICIPANT_SUMMARY').data?.accounts,
    (state: TransactionState) => select(state, 'PLATFORM_SETTINGS').data,
    selectOpenOrder,
  ],
  (answers, circumstances, proceedsOptions = [], accounts = [], platformSettings, openOrder) =>
    completeOrder({ answers, circumstances, proceedsOptions, accounts, platformSettings, openOrder }),
);

export const useOrder = () => useAppSelector(selectOrder);
