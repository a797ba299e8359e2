import { useLocation } from 'react-router';
import type { StepName } from '#core/order/answers.ts';
import { selectOrder } from '#core/order/selectOrder.ts';
import { type AppThunk, keepOfOrder, useAppDispatch, useAppSelector } from '#core/state.ts';
import { completeStep } from './completed.ts';
import { selectJourney } from './selectJourney.ts';
import { addressOf, neighbourOf, stepAt } from './steps.ts';
import { useGo } from './useGo.ts';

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
      dispatch(complete(name));
      goTo(dispatch(findNeighbour(name, 'next')));
    },
  };
}

const complete =
  (name: StepName): AppThunk =>
  (dispatch, getState) => {
    const { proceedsType, deliveryMethod, deliveryMethodSubOption } = selectOrder(getState());
    // An open order names its own.
    const isChosenHere = name === 'detailsOne' && !getState().order.isOpenOrder;
    const shown = { ...(proceedsType && { proceedsType }), deliveryMethod, deliveryMethodSubOption };
    dispatch(completeStep({ name, ...(isChosenHere && { shown }) }));
  };

const findNeighbour =
  (name: StepName, direction: 'next' | 'previous'): AppThunk<StepName | undefined> =>
  (_, getState) =>
    neighbourOf(name, direction, selectJourney(getState()));

const openStep =
  (name: StepName): AppThunk<string> =>
  (dispatch, getState) => {
    if (name === 'detailsOne' || name === 'detailsTwo') dispatch(keepOfOrder({ detailsStep: name }));
    return addressOf(name, selectOrder(getState()));
  };
