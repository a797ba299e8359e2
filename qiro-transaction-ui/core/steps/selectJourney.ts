import { createSelector } from 'reselect';
import { selectIsClosed } from '#core/offer/closures.ts';
import { resources } from '#core/offer/resources.ts';
import { selectOpenOrder, selectOrder } from '#core/order/selectOrder.ts';
import { selectIsExerciseTypeKnown, selectSelection } from '#core/selection/selectSelection.ts';
import type { TransactionState } from '#core/state.ts';
import type { Journey } from './steps.ts';

/** All that the steps of the order depend on. */
export const selectJourney = createSelector(
  [
    ({ order }: TransactionState) => order,
    selectOrder,
    selectSelection,
    selectOpenOrder,
    (state: TransactionState) => resources.select(state, 'USER_PREFERENCE').data,
    selectIsClosed,
    selectIsExerciseTypeKnown,
  ],
  (kept, order, selection, openOrder, preferences, isClosed, isExerciseTypeKnown): Journey => ({
    ...kept,
    order,
    selection,
    openOrder,
    preferences,
    isClosed,
    isExerciseTypeKnown,
  }),
);
