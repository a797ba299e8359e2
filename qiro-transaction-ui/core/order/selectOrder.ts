import { createSelector } from 'reselect';
import { COMPANY_SETTING, companySettings } from '#core/general/company.ts';
import { NO_CIRCUMSTANCES } from '#core/preferences/preferences.ts';
import { resources } from '#core/requests/resources.ts';
import { selectLots } from '#core/selection/selection.ts';
import { type TransactionState, useAppSelector } from '#core/state.ts';
import { line } from '#line';
import { detailsOneRequest, detailsTwoRequest, exerciseTypeRequest } from './detailsRequests.ts';
import { completeOrder } from './order.ts';

const { select } = resources;

/** The order that is changed; undefined in a new one, and until it has come. */
export const selectOpenOrder = (state: TransactionState) => {
  const { participantType, orderRefNumber } = state.order;
  return participantType === 'Modify'
    ? select(state, 'MODIFY_ORDERDETAILS', { orderRefNumber }).data
    : undefined;
};

const selectCircumstances = (state: TransactionState) => select(state, 'USER_PREFERENCE').data?.circumstances;

/** With what the first view of the details asks its question. */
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
    completeOrder({
      answers,
      circumstances,
      proceedsOptions,
      accounts,
      platformSettings,
      openOrder,
      hasTransferForms: line.hasTransferForms,
    }),
);

export const selectDetailsTwoRequest = createSelector([selectOrder], detailsTwoRequest);
export const selectExerciseTypeRequest = createSelector([selectOrder], exerciseTypeRequest);

/** The code of the kind of exercise that the choices make; empty where there is none. */
export const selectExerciseType = (state: TransactionState): string =>
  selectOpenOrder(state)?.coverCost ??
  select(state, 'EXERCISE_TYPE', selectExerciseTypeRequest(state)).data ??
  '';

/** Parts of a share are known where the company has them and shares are traded. */
const selectHasFractions = (state: TransactionState) =>
  select(state, 'COMPANY_SETTINGS', companySettings).data.includes(COMPANY_SETTING.FRACTIONAL_SHARES) &&
  ['SELLSHARES', 'TRANSFERSHARES'].includes(selectOrder(state).productIdentifier);

/** The lots that can be transacted, with the terms of today; undefined until they have come. */
export const selectLotsReply = (state: TransactionState) =>
  selectOpenOrder(state)?.details ?? select(state, 'DETAILS_TWO', selectDetailsTwoRequest(state)).data;

/** What the order takes of which lots. */
export const selectSelection = createSelector(
  [
    selectOrder,
    selectLotsReply,
    (state: TransactionState) => selectOpenOrder(state) !== undefined,
    selectExerciseType,
    selectHasFractions,
  ],
  (order, reply, isOpenOrder, exerciseType, hasFractions) =>
    selectLots({ order, reply, isOpenOrder, exerciseType, hasFractions }),
);

/** The number for questions about the order. Cash is not priced, so that nobody but the participant's record says it. */
export const selectPhoneNumber = (state: TransactionState): string =>
  selectOrder(state).productIdentifier === 'GETCASH'
    ? (select(state, 'PARTICIPANT_SUMMARY').data?.phoneNumber ?? '')
    : (state.order.worksheet?.phoneNumber ?? '');

export const useOrder = () => useAppSelector(selectOrder);
export const useSelection = () => useAppSelector(selectSelection);
