import { expect, test } from 'vitest';
import { readFlow } from './flow.ts';

test.each([
  ['#/details', false, ''],
  ['#/modify?FlowIdentifier=Modify&orderRefNumber=a+b/c==', true, 'a+b/c=='],
  // After a reload, or another start of the wizard, where the order is still being changed.
  ['#/review', true, 'a+b/c=='],
  ['#/pref', false, ''],
  ['#/details', false, ''],
  ['#/modify?FlowIdentifier=Modify&orderRefNumber=a%2Bb', true, 'a+b'],
  ['#/?FlowIdentifier=', false, ''],
])('the address %s changes an order: %s, "%s"', (hash, isOpenOrder, orderRefNumber) => {
  expect(readFlow(hash)).toEqual({ isOpenOrder, orderRefNumber });
});
