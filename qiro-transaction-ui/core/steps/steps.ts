import type { TransferFormType } from '@zek/qiro-forms-ui/submission';
import { stepBeside, stepsTaken, type WizardStep } from '@zek/responsive-common-ui/steps';
import type { OrderState } from '#core/order/orderState.ts';
import { traitsOf } from '#core/order/products.ts';

export type StepName = 'preferences' | 'detailsOne' | 'detailsTwo' | 'form' | 'review' | 'finish';

/** What decides which steps an order takes. */
export interface Journey {
  /** Empty until it is chosen, or has come with an open order that takes changes. */
  product: string;
  /** An order is changed that was placed before. */
  isOpenOrder: boolean;
  /** The form that has to be filled in before the order. */
  form: TransferFormType | null;
}

interface Step extends WizardStep<StepName, Journey> {
  path: string;
  /** It has no number of its own. */
  isUncounted?: boolean;
}

const isCash = ({ product }: Journey) => traitsOf(product).rows === null;

/** The steps of the wizard in their order. The details are two steps at one address. */
const STEPS: readonly Step[] = [
  { name: 'preferences', path: '/', isTaken: ({ isOpenOrder }) => !isOpenOrder },
  {
    name: 'detailsOne',
    path: '/details',
    isTaken: (journey) => !journey.isOpenOrder || isCash(journey),
  },
  { name: 'detailsTwo', path: '/details', isTaken: (journey) => !isCash(journey) },
  { name: 'form', path: '/finish/form', isTaken: ({ form }) => form !== null, isUncounted: true },
  { name: 'review', path: '/review' },
  { name: 'finish', path: '/finish', isUncounted: true },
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

/** What stays completed where an answer of a step changes. */
export const completedBefore = (name: StepName): StepName | null => STEPS[placeOf(name) - 1]?.name ?? null;

/**
 * Where a participant goes on who has no business at a step, such as after a reload or the phone's Back; null where
 * the step is right. An order that was placed shows its end and nothing else: it is never offered again.
 */
export function stepInstead(
  name: StepName,
  journey: Journey,
  order: Pick<OrderState, 'completed' | 'placement'>,
): StepName | null {
  if (order.placement.status === 'placed') return name === 'finish' ? null : 'finish';
  const way = stepsTaken(STEPS, journey);
  const next = way.findIndex((step) => journey.product === '' || !isCompleted(order, step.name));
  const reached = way.slice(0, next + 1);
  return reached.some((step) => step.name === name) ? null : (reached.at(-1)?.name ?? null);
}

/** The number by which analytics know a step, whether an order takes those before it or not. */
export const numberOf = (name: StepName): number =>
  STEPS.filter(({ isUncounted }) => !isUncounted).findIndex((step) => step.name === name) + 1;

/** Which of how many steps the participant is at. */
export function countSteps(name: StepName, journey: Journey): { step: number; count: number } {
  const counted = stepsTaken(STEPS, journey).filter(({ isUncounted }) => !isUncounted);
  // An open withdrawal counts the step in which it was chosen.
  const count = isCash(journey) ? 3 : counted.length;
  return { step: counted.findIndex((step) => step.name === name) + 1 || count, count };
}
