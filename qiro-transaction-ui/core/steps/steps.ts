import { createAction } from '@reduxjs/toolkit';
import type { TransferFormType } from '@zek/qiro-forms-ui/submission';
import {
  asksNothing,
  countSteps as countTaken,
  incompleteBefore,
  stepBeside,
  stepsTaken,
  type WizardStep,
} from '@zek/responsive-common-ui/steps';
import { traitsOf } from '#core/offer/products.ts';
import type { AskingStep } from '#core/order/answers.ts';
import type { OrderState } from '#core/state.ts';

export type StepName = AskingStep | 'form' | 'finish';

/** What decides which steps an order takes. */
export interface Journey {
  /** Empty until it is chosen, or has come with an open order that takes changes. */
  product: string;
  /** An order is changed that was placed before. */
  isOpenOrder: boolean;
  /** The form that has to be filled in before the order. */
  form: TransferFormType | null;
  completed: OrderState['completed'];
}

interface Step extends WizardStep<StepName, Journey> {
  path: string;
}

/**
 * The button of a step asks further questions before it leads on. So a step is complete once it was left by it, as
 * long as none of its answers has changed.
 */
const wasLeft =
  (name: StepName) =>
  (journey: Journey): boolean =>
    journey.product !== '' && isCompleted(journey, name);

const isCash = ({ product }: Journey) => traitsOf(product).rows === null;

/** The steps of the wizard in their order. The details are two steps at one address. */
const STEPS: readonly Step[] = [
  {
    name: 'preferences',
    path: '/',
    isTaken: ({ isOpenOrder }) => !isOpenOrder,
    isComplete: wasLeft('preferences'),
  },
  {
    name: 'detailsOne',
    path: '/details',
    isTaken: (journey) => !journey.isOpenOrder || isCash(journey),
    isComplete: wasLeft('detailsOne'),
  },
  {
    name: 'detailsTwo',
    path: '/details',
    isTaken: (journey) => !isCash(journey),
    isComplete: wasLeft('detailsTwo'),
  },
  {
    name: 'form',
    path: '/finish/form',
    isTaken: ({ form }) => form !== null,
    isComplete: wasLeft('form'),
    isUncounted: true,
  },
  { name: 'review', path: '/review', isComplete: wasLeft('review') },
  { name: 'finish', path: '/finish', isComplete: asksNothing, isUncounted: true },
];

const placeOf = (name: StepName) => STEPS.findIndex((step) => step.name === name);

/** The step that comes next on an order's way, or the one before. */
export const neighbourOf = (name: StepName, direction: 'next' | 'previous', journey: Journey) =>
  stepBeside(STEPS, name, direction, journey)?.name;

export const addressOf = (name: StepName, { form }: Pick<Journey, 'form'>): string => {
  const path = STEPS[placeOf(name)]?.path ?? '/';
  return name === 'form' ? `${path}/${form}` : path;
};

/** The step at an address within the wizard's frame. One that nobody knows is that of the preferences. */
export function stepAt(path: string, journey: Journey, detailsStep: OrderState['detailsStep']): StepName {
  const segment = path.toLowerCase().split('/').at(-1);
  const address = segment === 'modify' ? '/details' : `/${segment}`;
  const found = stepsTaken(STEPS, journey).filter((step) => step.path === address);
  return (found.find(({ name }) => name === detailsStep) ?? found[0])?.name ?? 'preferences';
}

/** Whether a step was left forward, and nothing was changed in it since. */
export const isCompleted = ({ completed }: Pick<OrderState, 'completed'>, name: StepName): boolean =>
  completed !== null && placeOf(completed) >= placeOf(name);

/** The participant leaves a step forward. */
export const completeStep = createAction<StepName>('COMPLETE_STEP');

/** A step is not complete any more until it is left forward again. */
export const reopenStep = createAction<StepName>('REOPEN_STEP');

/** What stays completed where an answer of a step changes. */
export const completedBefore = (name: StepName): StepName | null => STEPS[placeOf(name) - 1]?.name ?? null;

/**
 * Where a participant goes on who has no business at a step, such as after a reload or the phone's Back; null where
 * the step is right. An order that was placed shows its end and nothing else: it is never offered again.
 */
export function stepInstead(
  name: StepName,
  journey: Journey,
  placement: OrderState['placement'],
): StepName | null {
  if (placement.status === 'placed') return name === 'finish' ? null : 'finish';
  const isOnTheWay = stepsTaken(STEPS, journey).some((step) => step.name === name);
  return incompleteBefore(STEPS, isOnTheWay ? name : 'finish', journey)?.name ?? null;
}

/** The number by which analytics know a step, whether an order takes those before it or not. */
export const numberOf = (name: StepName): number =>
  STEPS.filter(({ isUncounted }) => !isUncounted).findIndex((step) => step.name === name) + 1;

/** Which of how many steps the participant is at. */
export function countSteps(name: StepName, journey: Journey): { step: number; count: number } {
  const taken = countTaken(STEPS, name, journey);
  // An open withdrawal counts the step in which it was chosen.
  const count = isCash(journey) ? 3 : taken.count;
  return { step: taken.step || count, count };
}
