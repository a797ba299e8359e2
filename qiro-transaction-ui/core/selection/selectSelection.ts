import type { Id } from '@zek/responsive-common-ui/resources';
import { COMPANY_SETTING } from '@zek/responsive-common-ui/settings';
import { createSelector } from 'reselect';
import { companySettings } from '#core/offer/companySettings.ts';
import { detailsTwoRequest, exerciseTypeRequest } from '#core/offer/detailsRequests.ts';
import { traitsOf } from '#core/offer/products.ts';
import { resources } from '#core/offer/resources.ts';
import { selectOpenOrder, selectOrder } from '#core/order/selectOrder.ts';
import { type TransactionState, useAppSelector } from '#core/state.ts';
import { judgeLots } from './selection.ts';

const { select } = resources;

export const selectDetailsTwoRequest = createSelector([selectOrder], detailsTwoRequest);

/**
 * The query for the kind of exercise that the choices make, because grants can be barred from some kinds. Null where
 * there are no kinds, or where the open order names its own.
 */
export const selectExerciseTypeRequest = createSelector([selectOrder, selectOpenOrder], (order, openOrder) =>
  !openOrder && order.grantsSelectionMode && traitsOf(order.productIdentifier).lotKind === 'grants'
    ? exerciseTypeRequest(order)
    : null,
);

const selectExerciseTypeFound = (state: TransactionState): Id | undefined => {
  const request = selectExerciseTypeRequest(state);
  return request ? select(state, 'EXERCISE_TYPE', request).data : '';
};

/** Whether that kind has come, where the service is asked for it. */
export const selectIsExerciseTypeKnown = (state: TransactionState): boolean =>
  selectExerciseTypeFound(state) !== undefined;

/** The code of the kind of exercise that the choices make, as it was sent; empty where there is none. */
export const selectExerciseType = (state: TransactionState): Id =>
  selectOpenOrder(state)?.coverCost ?? selectExerciseTypeFound(state) ?? '';

/** Parts of a share are known where the company has them and shares are traded. */
const selectHasFractions = (state: TransactionState) =>
  select(state, 'COMPANY_SETTINGS', companySettings).data.includes(COMPANY_SETTING.FRACTIONAL_SHARES) &&
  traitsOf(selectOrder(state).productIdentifier).lotKind === 'shares';

/** The lots that can be transacted, with the terms of today; undefined until they have come. */
const selectLotsReply = (state: TransactionState) =>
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
    judgeLots({ order, reply, isOpenOrder, exerciseType, hasFractions }),
);

export const useSelection = () => useAppSelector(selectSelection);
