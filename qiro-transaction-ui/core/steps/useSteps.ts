import { useLocation } from 'react-router';
import { createSelector } from 'reselect';
import { selectOpenOrder, selectOrder } from '#core/order/selectOrder.ts';
import { formBeforeOrder } from '#core/placing/instructions.ts';
import {
  type AppThunk,
  keepOfOrder,
  type TransactionState,
  useAppDispatch,
  useAppSelector,
} from '#core/state.ts';
import { addressOf, completeStep, type Journey, neighbourOf, type StepName, stepAt } from './steps.ts';
import { useGo } from './useGo.ts';

export const selectJourney = createSelector(
  [
    selectOrder,
    selectOpenOrder,
    (state: TransactionState) => state.order.participantType === 'Modify',
    (state: TransactionState) => state.order.completed,
  ],
  (order, openOrder, isOpenOrder, completed): Journey => ({
    product: openOrder?.isClosed ? '' : order.productIdentifier,
    isOpenOrder,
    form: formBeforeOrder(order),
    completed,
  }),
);

/** The step that the address names. */
export function useStepName(): StepName {
  const { pathname } = useLocation();
  return stepAt(
    pathname,
    useAppSelector(selectJourney),
    useAppSelector(({ order }) => order.detailsStep),
  );
}

/** Leads from a step to its neighbours, which it need not know, or to any other step by its name. */
export function useSteps(name: StepName) {
  const dispatch = useAppDispatch();
  const { pathname } = useLocation();
  const go = useGo();

  const goTo = (next: StepName | undefined) => {
    const address = next && dispatch(openStep(next));
    // Both steps of the details have one address.
    if (address && address !== pathname) go(address);
  };
  return {
    goTo,
    goBack: () => goTo(dispatch(findNeighbour(name, 'previous'))),
    /** The step is complete. */
    goOn() {
      dispatch(completeStep(name));
      goTo(dispatch(findNeighbour(name, 'next')));
    },
  };
}

const findNeighbour =
  (...[name, direction]: [StepName, 'next' | 'previous']): AppThunk<StepName | undefined> =>
  (_, getState) =>
    neighbourOf(name, direction, selectJourney(getState()));

const openStep =
  (name: StepName): AppThunk<string> =>
  (dispatch, getState) => {
    if (name === 'detailsOne' || name === 'detailsTwo') dispatch(keepOfOrder({ detailsStep: name }));
    return addressOf(name, selectJourney(getState()));
  };
