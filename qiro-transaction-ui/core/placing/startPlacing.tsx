import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { whileBusy } from '#core/controls/busy.ts';
import { ask } from '#core/dialogs/dialog.ts';
import { resources } from '#core/offer/resources.ts';
import { answered } from '#core/order/answers.ts';
import { selectDetailsOneRequest, selectOrder } from '#core/order/selectOrder.ts';
import { selectSelection } from '#core/selection/selectSelection.ts';
import { type AppThunk, keepOfOrder } from '#core/state.ts';
import { pricedOrder } from '#core/worksheet/reviewRequest.ts';
import { line } from '#line';
import { askAboutInstructions } from './askAboutInstructions.tsx';
import { canPlaceModel } from './canPlaceModel.ts';
import { confirmPartsOfShares } from './confirmPartsOfShares.tsx';
import { formBeforeOrder, instructionsForm, offeredInstructionsForm } from './instructions.ts';
import { ModelDialog } from './ModelDialog.tsx';
import { instructedOrder } from './orderNumbers.ts';
import { placeOrder } from './placeOrder.ts';

/** A form is saved while the order waits for it. */
const TIMEOUT_WITH_FORM = 120_000;

/** What became of an order. Null stands for one that is still to be placed. */
type Outcome = 'done' | 'withoutInstructions' | null;

/** Asks what there is to ask before an order, and places it. */
export const startPlacing = (): AppThunk<Promise<Outcome>> => async (dispatch, getState) => {
  if (selectOrder(getState()).transactionType === 'model') {
    const choice = await dispatch(askAboutModel());
    if (choice === 'finish') {
      dispatch(keepOfOrder({ placement: { status: 'modelled' } }));
      return 'done';
    }
    if (choice !== 'place') return null;
    dispatch(answered('isForReal', true));
  }
  const order = selectOrder(getState());
  // Where the firm needs instructions that cannot be given here, the participant decides whether to go on.
  const isAsked = instructionsForm(order) !== null && !offeredInstructionsForm(order);
  if (isAsked && (await dispatch(askAboutInstructions({ canFillIn: false }))) !== 'continue') return null;
  const goesOn = (isAsked && line.placesOnceConfirmed) || (await dispatch(confirmPartsOfShares()));
  return goesOn ? dispatch(placeWithForm()) : null;
};

const askAboutModel = (): AppThunk<Promise<string | undefined>> => (dispatch, getState) => {
  const state = getState();
  const [order, selection] = [selectOrder(state), selectSelection(state)];
  const preferences = resources.select(state, 'USER_PREFERENCE').data;
  const proceedsOptions = resources.select(state, 'DETAILS_ONE', selectDetailsOneRequest(state)).data ?? [];
  // Placed for real it could take fewer lots: some can be modelled, but not be transacted.
  const answers = { ...state.order.answers, isForReal: true } as const;
  const placed = { ...state, order: { ...state.order, answers } };
  const canPlace =
    preferences !== undefined &&
    canPlaceModel({ order, selection, preferences, proceedsOptions }) &&
    pricedOrder(selectOrder(placed), selectSelection(placed)) === pricedOrder(order, selection);
  return dispatch(ask({ content: <ModelDialog canPlace={canPlace} />, hasCloseButton: true }));
};

/** Places the order, and then saves the form that was filled in for it. */
const placeWithForm = (): AppThunk<Promise<Outcome>> => async (dispatch, getState) => {
  const form = getState().order.isOpenOrder ? null : formBeforeOrder(selectOrder(getState()));
  const isPlaced = await dispatch(placeOrder(form ? { timeout: TIMEOUT_WITH_FORM } : {}));
  if (!isPlaced) return null;
  return !form || (await dispatch(saveInstructions())) ? 'done' : 'withoutInstructions';
};

/** Saves a form for the order that was placed, and says whether there is one. It fails where the service does. */
export const saveForOrder =
  (form: TransferFormType): AppThunk<Promise<boolean>> =>
  async (_, getState) => {
    const orderId = instructedOrder(getState().order);
    // Without an order the form would become the standing instruction.
    if (!orderId) return false;
    await whileBusy(save(form, orderId));
    return true;
  };

/** Saves the order's own form, and says whether that went well. */
export const saveInstructions = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const form = offeredInstructionsForm(selectOrder(getState()));
  try {
    return form !== null && (await dispatch(saveForOrder(form)));
  } catch (error) {
    // The answer of the service may repeat the bank account.
    console.error('The instructions were not saved', error instanceof Error ? error.name : '');
    return false;
  }
};

/** The forms are loaded only where one is filled in. */
async function save(form: TransferFormType, orderId: string): Promise<unknown> {
  const { saveForm } = await import('@zek/qiro-forms-ui');
  return saveForm(form, orderId);
}
