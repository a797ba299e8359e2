import { isCompleted, type OrderState } from '#core/order/orderState.ts';
import { traitsOf } from '#core/order/products.ts';

export type StepName = 'preferences' | 'details' | 'review' | 'finish';

const STEPS: Readonly<Partial<Record<string, StepName>>> = {
  details: 'details',
  modify: 'details',
  review: 'review',
  finish: 'finish',
};

/** The step at an address. One that nobody knows is that of the preferences. */
export const stepAt = (path: string): StepName =>
  STEPS[path.toLowerCase().split('/').at(-1) ?? ''] ?? 'preferences';

/**
 * Where a participant goes on who has no business at a step, such as after a reload or the phone's Back; null where
 * the step is right. An order that was placed shows its end and nothing else: it is never offered again.
 */
export function stepInstead(step: StepName, order: OrderState, product: string): string | null {
  const isOpenOrder = order.participantType === 'Modify';
  if (order.placement.status === 'placed') return step === 'finish' ? null : '/finish';
  if (isOpenOrder && step === 'preferences') return '/modify';
  if (step === 'preferences' || (isOpenOrder && step === 'details')) return null;
  if (!product) return isOpenOrder ? '/modify' : '/';

  const lastPhase = traitsOf(product).rows ? 'detailsTwo' : 'detailsOne';
  if (step === 'details') return isCompleted(order, 'preferences') ? null : '/';
  if (!isCompleted(order, lastPhase)) return isOpenOrder ? '/modify' : '/details';
  return step === 'finish' && order.placement.status !== 'modelled' ? '/review' : null;
}

/** Which of how many steps the participant is at. The details are two steps, but one for cash. */
export function countSteps(
  step: StepName,
  { participantType, detailsView }: Pick<OrderState, 'participantType' | 'detailsView'>,
  product: string,
): { step: number; count: number } {
  const isCash = product !== '' && traitsOf(product).rows === null;
  if (participantType === 'Modify')
    return { step: step === 'preferences' || step === 'details' ? 1 : 2, count: isCash ? 3 : 2 };
  const count = isCash ? 3 : 4;
  if (step === 'preferences') return { step: 1, count };
  return { step: step === 'details' ? (detailsView === 'one' ? 2 : 3) : count, count };
}
