import { expect, test } from 'vitest';
import { type OrderState, order } from '#core/order/orderState.ts';
import { countSteps, stepAt, stepInstead } from './steps.ts';

const newOrder = order(undefined, { type: 'start' });
const placed = { placement: { status: 'placed', uniqueOrderReferenceId: '1', orders: [] } } as const;
const openOrder = { participantType: 'Modify' };

test.each<[string, Partial<OrderState>, string, string | null]>([
  ['/', {}, '', null],
  ['/unknown', {}, '', null],
  // After a reload there is nothing to go on with.
  ['/details', {}, '', '/'],
  ['/review', {}, '', '/'],
  ['/finish', {}, '', '/'],
  ['/details', {}, 'ESOP', '/'],
  ['/details', { completed: 'preferences' }, 'ESOP', null],
  ['/review', { completed: 'detailsOne' }, 'ESOP', '/details'],
  ['/review', { completed: 'detailsOne' }, 'GETCASH', null],
  ['/review', { completed: 'detailsTwo' }, 'ESOP', null],
  ['/finish', { completed: 'detailsTwo' }, 'ESOP', '/review'],
  ['/finish', { completed: 'detailsTwo', placement: { status: 'modelled' } }, 'ESOP', null],
  ['/finish', placed, 'ESOP', null],
  ['/review', placed, 'ESOP', '/finish'],
  ['/', placed, 'ESOP', '/finish'],
  ['/', openOrder, '', '/modify'],
  ['/modify', openOrder, '', null],
  ['/review', openOrder, 'ESOP', '/modify'],
  ['/review', { ...openOrder, completed: 'detailsTwo' }, 'ESOP', null],
])('at %s, %j of "%s" goes on at %s', (path, change, product, instead) => {
  expect(stepInstead(stepAt(path), { ...newOrder, ...change }, product)).toBe(instead);
});

test.each<[string, Partial<OrderState>, string, string]>([
  ['/', {}, 'ESOP', '1 of 4'],
  ['/details', {}, 'ESOP', '2 of 4'],
  ['/details', { detailsView: 'two' }, 'ESOP', '3 of 4'],
  ['/review', { detailsView: 'two' }, 'ESOP', '4 of 4'],
  ['/details', {}, 'GETCASH', '2 of 3'],
  ['/review', {}, 'GETCASH', '3 of 3'],
  ['/modify', openOrder, 'ESOP', '1 of 2'],
  ['/review', openOrder, 'ESOP', '2 of 2'],
  ['/review', openOrder, 'GETCASH', '2 of 3'],
])('%s with %j of %s is step %s', (path, change, product, expected) => {
  const { step, count } = countSteps(stepAt(path), { ...newOrder, ...change }, product);
  expect(`${step} of ${count}`).toBe(expected);
});
