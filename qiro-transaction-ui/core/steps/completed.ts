import { createAction } from '@reduxjs/toolkit';
import { type Answers, STEP_NAMES, type StepName } from '#core/order/answers.ts';
import type { OrderState } from '#core/state.ts';

/**
 * The participant leaves a step by its button. `shown` holds what the wizard has chosen for them there: it becomes
 * their answer, so that later replies cannot change it.
 */
export const completeStep = createAction<{ name: StepName; shown?: Partial<Answers> }>('COMPLETE_STEP');

/** A step is not complete any more until it is left by its button again. */
export const reopenStep = createAction<StepName>('REOPEN_STEP');

/** Whether a step was left by its button, and nothing was changed in it since. */
export const isCompleted = ({ completed }: Pick<OrderState, 'completed'>, name: StepName): boolean =>
  completed !== null && STEP_NAMES.indexOf(completed) >= STEP_NAMES.indexOf(name);

/** What stays completed where an answer of a step changes. */
export const completedBefore = (name: StepName): StepName | null =>
  STEP_NAMES[STEP_NAMES.indexOf(name) - 1] ?? null;
