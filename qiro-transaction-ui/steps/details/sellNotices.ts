import { selectOrder } from '#core/order/selectOrder.ts';
import { LEFT_OUT, refusalOfAll, tellRefusal } from '#core/selection/refusals.ts';
import { selectSelection } from '#core/selection/selectSelection.ts';
import { isLimitOrder, ORDER_TYPE, SELECTION_MODE } from '#core/selection/sellChoices.ts';
import type { AppThunk } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';

/**
 * Takes the answer how lots are picked, or when they are sold, and tells the participant where it leaves out some
 * lots, or all.
 */
export const chooseSale =
  (name: 'grantsSelectionMode' | 'whenToSell', code: string): AppThunk =>
  async (dispatch, getState) => {
    if (!(await dispatch(answer(name, code)))) return;
    const { whenToSell } = selectOrder(getState());
    const selection = selectSelection(getState());
    if (selection.terms.picking !== 'all' || isLimitOrder(whenToSell)) return;
    if (selection.total === 0) dispatch(tellRefusal(refusalOfAll(selection)));
    else if (!whenToSell || whenToSell === ORDER_TYPE.AT_MARKET_PRICE) dispatch(explainSelectAll());
  };

/** Tells who exercises all options which ones are left out. */
export const explainSelectAll = (): AppThunk => (dispatch, getState) => {
  const { productIdentifier, grantsSelectionMode } = selectOrder(getState());
  if (productIdentifier === 'ESOP' && grantsSelectionMode === SELECTION_MODE.ALL)
    dispatch(tellRefusal(LEFT_OUT));
};
