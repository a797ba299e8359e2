import {
  asksNothing,
  countSteps as countTaken,
  incompleteBefore,
  stepBeside,
  stepsTaken,
  type WizardStep,
} from '@zek/responsive-common-ui/steps';
import type { OpenOrder } from '#core/offer/openOrder.ts';
import { isChoiceAllowed, type Preferences } from '#core/offer/preferences.ts';
import { STEP_NAMES, type StepName } from '#core/order/answers.ts';
import { findMissingChoice } from '#core/order/missingChoice.ts';
import type { Order } from '#core/order/order.ts';
import { canPlace } from '#core/placing/canPlace.ts';
import { formBeforeOrder, offeredInstructionsForm } from '#core/placing/instructions.ts';
import { canReview } from '#core/selection/canReview.ts';
import type { Selection } from '#core/selection/selection.ts';
import type { OrderState } from '#core/state.ts';
import type { TextKey } from '#core/texts/index.ts';
import { isCompleted } from './completed.ts';

/** What decides which steps an order takes, and which of them have all that they ask for. */
export interface Journey
  extends Pick<OrderState, 'isOpenOrder' | 'completed' | 'worksheet' | 'attestInfo' | 'placement'> {
  order: Order;
  selection: Selection;
  /** The order that is changed, once it has come. */
  openOrder: OpenOrder | undefined;
  /** Undefined until they have come. */
  preferences: Preferences | undefined;
  /** The participant can transact nothing at all. */
  isClosed: boolean;
  /** The service has said which kind of exercise the choices make, where there are kinds. */
  isExerciseTypeKnown: boolean;
}

interface Step extends Omit<WizardStep<StepName, Journey>, 'name' | 'isComplete'> {
  path: string;
  /** Whether all is there that the step asks for: this opens its button. */
  isAnswered: (journey: Journey) => boolean;
  /** The text of what a closed button waits for, where there is one. */
  findMissing?: (journey: Journey) => string | null;
  /** How analytics call the step where one of its answers is changed later. */
  changedAs?: TextKey;
}

/** An order that was executed or cancelled meanwhile takes no change any more. */
const takesAnswers = ({ isOpenOrder, openOrder }: Journey) => !isOpenOrder || openOrder?.isClosed === false;

const isCash = ({ order, openOrder }: Journey) => order.isCash && !openOrder?.isClosed;

const findMissingDetail = ({ isOpenOrder, order }: Journey) =>
  isOpenOrder && !order.hasNewAmount ? 'button.next.continuetip' : findMissingChoice(order);

/** The steps of the wizard. The details are two steps at one address. */
export const STEPS: Readonly<Record<StepName, Step>> = {
  preferences: {
    path: '/',
    isTaken: ({ isOpenOrder }) => !isOpenOrder,
    isAnswered: ({ isClosed, preferences, order }) =>
      !isClosed &&
      preferences !== undefined &&
      isChoiceAllowed(preferences, order.transactionType, order.productIdentifier),
    findMissing: ({ order }) => (order.transactionType ? null : 'transaction.transactiontype.error.msg'),
    changedAs: 'adobe:analytics.modifySettings.PREFERENCES',
  },
  detailsOne: {
    path: '/details',
    isTaken: (journey) => !journey.isOpenOrder || isCash(journey),
    isAnswered: (journey) => takesAnswers(journey) && findMissingDetail(journey) === null,
    findMissing: findMissingDetail,
    changedAs: 'adobe:analytics.modifySettings.DETAILS_ONE',
  },
  detailsTwo: {
    path: '/details',
    isTaken: (journey) => !isCash(journey),
    isAnswered: (journey) =>
      takesAnswers(journey) &&
      journey.isExerciseTypeKnown &&
      canReview(journey.order, journey.selection, journey.openOrder),
    changedAs: 'adobe:analytics.modifySettings.DETAILS_TWO',
  },
  form: {
    path: '/finish/form',
    isTaken: ({ order }) => formBeforeOrder(order) !== null,
    // The button is always open: it has the form check itself.
    isAnswered: asksNothing,
    isUncounted: true,
  },
  review: { path: '/review', isAnswered: canPlace },
  finish: { path: '/finish', isAnswered: asksNothing, isUncounted: true },
};

/**
 * The steps in their order. A button asks further questions before it leads on: a step is complete once it was left by
 * its button, for as long as that would open again.
 */
const inOrder = STEP_NAMES.map((name) => ({
  ...STEPS[name],
  name,
  isComplete: (journey: Journey) => isCompleted(journey, name) && STEPS[name].isAnswered(journey),
}));

/** The step that comes next on an order's way, or the one before. */
export const neighbourOf = (name: StepName, direction: 'next' | 'previous', journey: Journey) =>
  stepBeside(inOrder, name, direction, journey)?.name;

export const addressOf = (name: StepName, order: Order): string =>
  name === 'form' ? `${STEPS.form.path}/${offeredInstructionsForm(order)}` : STEPS[name].path;

/** The step at an address within the wizard's frame. One that nobody knows is that of the preferences. */
export function stepAt(path: string, journey: Journey, detailsStep: OrderState['detailsStep']): StepName {
  const segment = path.toLowerCase().split('/').at(-1);
  const address = segment === 'modify' ? '/details' : `/${segment}`;
  const found = stepsTaken(inOrder, journey).filter((step) => step.path === address);
  // Of the two steps of the details, the one that was shown last comes back, unless the first waits for an answer.
  const shown = found.find((step) => step.name === detailsStep || !step.isComplete(journey));
  return (shown ?? found[0])?.name ?? 'preferences';
}

/**
 * Where a participant goes on who has no business at a step, such as after a reload or the phone's Back; null where
 * the step is right. An order that was placed shows its end and nothing else: it is never offered again.
 */
export function stepInstead(name: StepName, journey: Journey): StepName | null {
  if (journey.placement.status === 'placed') return name === 'finish' ? null : 'finish';
  const isOnTheWay = stepsTaken(inOrder, journey).some((step) => step.name === name);
  return incompleteBefore(inOrder, isOnTheWay ? name : 'finish', journey)?.name ?? null;
}

/** The number by which analytics know a step, whether an order takes those before it or not. */
export const numberOf = (name: StepName): number =>
  inOrder.filter(({ isUncounted }) => !isUncounted).findIndex((step) => step.name === name) + 1;

/** Which of how many steps the participant is at. */
export function countSteps(name: StepName, journey: Journey): { step: number; count: number } {
  const taken = countTaken(inOrder, name, journey);
  // An open withdrawal counts the step in which it was chosen.
  const count = isCash(journey) ? 3 : taken.count;
  return { step: taken.step || count, count };
}
