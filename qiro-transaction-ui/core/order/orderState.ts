import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { FormsState } from '@zek/qiro-forms-ui';
import { type Flow, readFlow } from '#core/app/flow.ts';
import { completedBefore, isCompleted, type StepName } from '#core/steps/steps.ts';
import type { Worksheet } from '#core/worksheet/worksheet.ts';
import { type AnswerName, type Answers, QUESTIONS, withAnswer } from './answers.ts';

/** What is kept of an order. Everything else follows from it and from what was fetched. */
export interface OrderState extends Flow {
  answers: Partial<Answers>;
  /** The last step that the participant has left forward. A change in it, or in one before it, is asked about. */
  completed: StepName | null;
  /** Which of the two steps the address of the details shows. */
  detailsStep: 'detailsOne' | 'detailsTwo';
  /** The priced order; null until the service has priced it as it stands. */
  worksheet: Worksheet | null;
  /** The order that was priced, as `pricedOrder` writes it. */
  pricedAs: string;
  /** The word of the participant that shares for a stock swap are theirs. */
  attestInfo: AttestInfo | null;
  /** The transfer form of a cash withdrawal, which is filled in before the order is placed. */
  formData: FormsState | null;
  placement: Placement;
  /** The day on which the order was placed, as in "2024-03-05"; empty before. */
  placedOn: string;
}

export interface AttestInfo {
  attestedTotalShares: number;
  attestedBy: string;
  attestAccountType: string | null;
  certificatePurchaseDate: number | null;
  /** The institution that holds the shares, where it is another one. */
  otherAccount?: string;
}

/**
 * How far the order has come. Only an open one can be placed: what was sent stays closed unless the service has
 * refused it, and what became of it is not known in the state "unknown".
 */
export type Placement =
  | { status: 'open' | 'sending' | 'unknown' | 'modelled' }
  | { status: 'placed'; uniqueOrderReferenceId: string; orders: readonly PlacedOrder[] };

/** Whether an order can still be placed. A model that was finished can be taken up again. */
export const isOpen = ({ status }: Placement): boolean => status === 'open' || status === 'modelled';

export interface PlacedOrder {
  uniqueOrderReferenceId: string;
  /** The reference that the worksheet had for the trade. */
  prevUniqueOrderReferenceId: string;
}

type Kept = Pick<
  OrderState,
  | 'prefilledProduct'
  | 'detailsStep'
  | 'worksheet'
  | 'pricedAs'
  | 'attestInfo'
  | 'formData'
  | 'placement'
  | 'placedOn'
>;

const storeAnswer = createAction<{ name: AnswerName; value: Answers[AnswerName] | undefined }>(
  'STORE_ANSWER',
);

/** Writes an answer without asking. Screens take answers with `answer`, which asks where a step was completed. */
export const answered = <Name extends AnswerName>(name: Name, value: Answers[Name] | undefined) =>
  storeAnswer({ name, value });

/** The participant leaves a step forward. */
export const completeStep = createAction<StepName>('COMPLETE_STEP');

/** A step is not complete any more until it is left forward again. */
export const reopenStep = createAction<StepName>('REOPEN_STEP');

/** Keeps what the wizard itself has found out or put together for the order. */
export const keepOfOrder = createAction<Partial<Kept>>('KEEP_OF_ORDER');

const newOrder = (): OrderState => ({
  ...readFlow(),
  answers: {},
  completed: null,
  detailsStep: 'detailsOne',
  worksheet: null,
  pricedAs: '',
  attestInfo: null,
  formData: null,
  placement: { status: 'open' },
  placedOn: '',
});

export function order(state: OrderState = newOrder(), action: UnknownAction): OrderState {
  if (storeAnswer.match(action)) {
    // The last step tells of the order that was sent.
    if (!isOpen(state.placement)) return state;
    const { name, value } = action.payload;
    const { step } = QUESTIONS[name];
    return {
      ...state,
      answers: withAnswer(state.answers, name, value, state.participantType === 'Modify'),
      completed: completedWithout(state, step),
      ...(step !== 'review' && { worksheet: null, attestInfo: null }),
      ...((step === 'preferences' || step === 'detailsOne') && { detailsStep: 'detailsOne' }),
      ...(step === 'preferences' && { formData: null }),
      // Who goes on with a model that was finished, has a new one.
      ...(state.placement.status === 'modelled' && { placement: { status: 'open' } }),
    };
  }
  if (completeStep.match(action)) {
    return isCompleted(state, action.payload) ? state : { ...state, completed: action.payload };
  }
  if (reopenStep.match(action)) return { ...state, completed: completedWithout(state, action.payload) };
  return keepOfOrder.match(action) ? { ...state, ...action.payload } : state;
}

const completedWithout = (state: OrderState, step: StepName) =>
  isCompleted(state, step) ? completedBefore(step) : state.completed;
