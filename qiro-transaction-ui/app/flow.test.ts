import { expect, test } from 'vitest';
import { readFlow } from './flow.ts';

test.each([
  ['#/details', 'New', ''],
  ['#/modify?FlowIdentifier=Modify&orderRefNumber=a+b/c==', 'Modify', 'a+b/c=='],
  // After a reload, or another start of the wizard, where the order is still being changed.
  ['#/review', 'Modify', 'a+b/c=='],
  ['#/pref', 'New', ''],
  ['#/details', 'New', ''],
  ['#/modify?FlowIdentifier=Modify&orderRefNumber=a%2Bb', 'Modify', 'a+b'],
  ['#/?FlowIdentifier=', 'New', ''],
])('the address %s is about the flow %s and the order "%s"', (hash, participantType, orderRefNumber) => {
  expect(readFlow(hash)).toEqual({ participantType, orderRefNumber });
});
