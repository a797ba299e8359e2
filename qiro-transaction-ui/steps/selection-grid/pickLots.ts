import { type JudgedLot, type Terms, wholeLot } from '#core/selection/lotRules.ts';
import { findLotFault } from '#core/selection/quantity.ts';
import { refusalOfTick, tellRefusal } from '#core/selection/refusals.ts';
import { selectSelection } from '#core/selection/selectSelection.ts';
import type { AppThunk } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';

/** The lots that the participant can tick. */
export const tickableLots = (lots: readonly JudgedLot[]): JudgedLot[] =>
  lots.filter(({ isLocked }) => !isLocked);

/** Ticks lots with all that there is of them, or takes the ticks away. What cannot be ticked is told once. */
export const tickLots =
  (ids: readonly string[], isTicked: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const selection = selectSelection(getState());
    const { lots, terms } = selection;
    const askedIds = new Set(ids);
    const asked = tickableLots(lots).filter(({ id }) => askedIds.has(id));
    const canTick = (lot: JudgedLot) => isTicked && refusalOfTick(lot, selection) === null;

    const quantities = [
      ...lots.filter((lot) => lot.isSelected && !askedIds.has(lot.id)),
      ...asked.filter(canTick),
    ].map((lot) => [lot.id, lot.isSelected ? lot.written : wholeLot(lot, terms)] as const);
    const isChange = asked.some((lot) => lot.isSelected !== canTick(lot));
    if (isChange && !(await dispatch(answer('quantities', Object.fromEntries(quantities))))) return;
    const refusal = isTicked && asked.map((lot) => refusalOfTick(lot, selection)).find(Boolean);
    if (refusal) await dispatch(tellRefusal(refusal));
  };

/** Keeps what was typed for a ticked lot. */
export const typeQuantity =
  (id: string, text: string): AppThunk<Promise<boolean>> =>
  (dispatch, getState) => {
    const picked = selectSelection(getState()).lots.filter(({ isSelected }) => isSelected);
    const quantities = Object.fromEntries(picked.map((lot) => [lot.id, lot.written]));
    return dispatch(answer('quantities', { ...quantities, [id]: text }));
  };

/** What is wrong with the quantity that is taken of a lot, in words. */
export function describeFault(lot: JudgedLot, terms: Terms): string | null {
  const fault = findLotFault(lot, terms);
  if (!fault) return null;
  return fault === 'detailsViewGrid.exceeds.max.grants' ? `${t(fault)} ${lot.total}` : t(fault);
}

/** What is wrong, in words, with the quantity that the order takes of a lot by now. */
export const explainFault =
  (id: string): AppThunk<string | null> =>
  (_, getState) => {
    const { lots, terms } = selectSelection(getState());
    const lot = lots.find((other) => other.id === id);
    return lot ? describeFault(lot, terms) : null;
  };
