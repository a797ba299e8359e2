import { expect, test } from 'vitest';
import { order } from '#app/orderState.ts';
import type { OrderState } from '#core/state.ts';
import {
  countSteps,
  type Journey,
  neighbourOf,
  numberOf,
  type StepName,
  stepAt,
  stepInstead,
} from './steps.ts';

const newOrder = order(undefined, { type: 'start' });
const placed: Pick<OrderState, 'placement'> = {
  placement: { status: 'placed', uniqueOrderReferenceId: '1', orders: [] },
};
const journey = (product: string): Journey => ({ product, isOpenOrder: false, form: null, completed: null });
const openOrder = (product: string): Journey => ({ ...journey(product), isOpenOrder: true });
const cashByTransfer: Journey = { ...journey('GETCASH'), form: 'ach' };

test.each<[string, Partial<OrderState>, Journey, StepName | null]>([
  ['/', {}, journey(''), null],
  ['/unknown', {}, journey(''), null],
  // After a reload there is nothing to go on with.
  ['/details', {}, journey(''), 'preferences'],
  ['/review', {}, journey(''), 'preferences'],
  ['/finish', {}, journey(''), 'preferences'],
  ['/details', {}, journey('ESOP'), 'preferences'],
  ['/details', { completed: 'preferences' }, journey('ESOP'), null],
  ['/review', { completed: 'detailsOne' }, journey('ESOP'), 'detailsTwo'],
  ['/review', { completed: 'detailsOne' }, journey('GETCASH'), null],
  ['/review', { completed: 'detailsOne' }, cashByTransfer, 'form'],
  ['/review', { completed: 'form' }, cashByTransfer, null],
  ['/review', { completed: 'detailsTwo' }, journey('ESOP'), null],
  ['/finish', { completed: 'detailsTwo' }, journey('ESOP'), 'review'],
  ['/finish', { completed: 'review' }, journey('ESOP'), null],
  ['/finish', placed, journey('ESOP'), null],
  ['/review', placed, journey('ESOP'), 'finish'],
  ['/', placed, journey('ESOP'), 'finish'],
  ['/', {}, openOrder(''), 'detailsTwo'],
  ['/modify', {}, openOrder(''), null],
  ['/modify', {}, openOrder('GETCASH'), null],
  ['/review', {}, openOrder('ESOP'), 'detailsTwo'],
  ['/review', { completed: 'detailsTwo' }, openOrder('ESOP'), null],
  // What was ordered has not come.
  ['/review', { completed: 'detailsTwo' }, openOrder(''), 'detailsTwo'],
])('at %s, %j of %j goes on at %s', (path, change, way, instead) => {
  const { completed, placement } = { ...newOrder, ...change };
  expect(stepInstead(stepAt(path, way, 'detailsOne'), { ...way, completed }, placement)).toBe(instead);
});

test.each<[Journey, StepName[], string]>([
  [journey('ESOP'), ['preferences', 'detailsOne', 'detailsTwo', 'review', 'finish'], '1 2 3 4 4 of 4'],
  [journey('GETCASH'), ['preferences', 'detailsOne', 'review', 'finish'], '1 2 3 3 of 3'],
  [cashByTransfer, ['preferences', 'detailsOne', 'form', 'review', 'finish'], '1 2 3 3 3 of 3'],
  [openOrder('ESOP'), ['detailsTwo', 'review', 'finish'], '1 2 2 of 2'],
  [openOrder('GETCASH'), ['detailsOne', 'review', 'finish'], '1 2 3 of 3'],
])('%j leads through %j', (way, steps, numbers) => {
  for (const [index, name] of steps.entries()) {
    expect(neighbourOf(name, 'next', way)).toBe(steps[index + 1]);
    expect(neighbourOf(name, 'previous', way)).toBe(steps[index - 1]);
  }
  const counted = steps.map((name) => countSteps(name, way));
  expect(`${counted.map(({ step }) => step).join(' ')} of ${counted[0]?.count}`).toBe(numbers);
});

test('analytics know a step by the same number in every order', () => {
  const steps = ['preferences', 'detailsOne', 'detailsTwo', 'review'] as const;
  expect(steps.map(numberOf)).toEqual([1, 2, 3, 4]);
});
