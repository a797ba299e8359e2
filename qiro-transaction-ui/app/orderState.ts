import type { UnknownAction } from '@reduxjs/toolkit';
import { QUESTIONS, type StepName, storeAnswer, withAnswer } from '#core/order/answers.ts';
import { canStillBePlaced } from '#core/placing/placement.ts';
import { keepOfOrder, type OrderState } from '#core/state.ts';
import { completedBefore, completeStep, isCompleted, reopenStep } from '#core/steps/completed.ts';
import { readFlow } from './flow.ts';

const newOrder = (): OrderState => ({
  ...readFlow(),
  answers: {},
  completed: null,
  detailsStep: 'detailsOne',
  worksheet: null,
  pricedAs: '',
  attestInfo: null,
  formData: null,
  placement: { status: 'unsent' },
  placedOn: '',
});

/** Keeps the order. Another answer makes void what was answered, priced or attested after it. */
export function order(state: OrderState = newOrder(), action: UnknownAction): OrderState {
  if (storeAnswer.match(action)) {
    // The last step tells of the order that was sent. Changed now, it would tell of another one.
    if (!canStillBePlaced(state.placement)) return state;
    const { name, value } = action.payload;
    const { step } = QUESTIONS[name];
    return {
      ...state,
      answers: withAnswer(state.answers, name, value, state.isOpenOrder),
      completed: completedWithout(state, step),
      ...(step !== 'review' && { worksheet: null, attestInfo: null }),
      ...((step === 'preferences' || step === 'detailsOne') && { detailsStep: 'detailsOne' }),
      ...(step === 'preferences' && { formData: null }),
      // Whoever changes a model that was finished begins another one.
      ...(state.placement.status === 'modelled' && { placement: { status: 'unsent' } }),
    };
  }
  if (completeStep.match(action)) {
    const { name, shown } = action.payload;
    return isCompleted(state, name)
      ? state
      : { ...state, completed: name, answers: { ...state.answers, ...shown } };
  }
  if (reopenStep.match(action)) return { ...state, completed: completedWithout(state, action.payload) };
  return keepOfOrder.match(action) ? { ...state, ...action.payload } : state;
}

const completedWithout = (state: OrderState, step: StepName) =>
  isCompleted(state, step) ? completedBefore(step) : state.completed;
