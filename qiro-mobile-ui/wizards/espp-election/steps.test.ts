/*
 * Walks through whole elections and checks that each step knows the one after it and the one
 * before it.
 */
import { expect, test } from 'vitest';
import { type EsppStep, type Journey, neighbourOf } from './steps.ts';

const plain: Journey = { isModelled: false, isDistributed: false, form: null };

// The list in each row is the full path in order. The refund row still has a form, yet expects no
// form step, since nothing is distributed.
test.each<[string, Journey, EsppStep[]]>([
  ['the contribution alone', plain, ['start', 'contribution-election', 'summary', 'success']],
  [
    'the distribution, too',
    { ...plain, isDistributed: true },
    ['start', 'contribution-election', 'distribution-election', 'summary', 'success'],
  ],
  [
    'a distribution with a form',
    { ...plain, isDistributed: true, form: 'ach' },
    ['start', 'contribution-election', 'distribution-election', 'form', 'summary', 'success'],
  ],
  [
    'a refund, which leaves nothing to distribute',
    { ...plain, form: 'ach' },
    ['start', 'contribution-election', 'summary', 'success'],
  ],
  [
    'a modelled contribution, with a form on file',
    { isModelled: true, isDistributed: true, form: 'ach' },
    ['start', 'contribution-election-model', 'summary-model', 'success'],
  ],
])('an election of %s', (_, journey, steps) => {
  for (const [index, name] of steps.entries()) {
    // Beyond either end the list gives undefined, so the first step must have no previous one and
    // the last no next one.
    expect(neighbourOf(name, 'next', journey)).toBe(steps[index + 1]);
    expect(neighbourOf(name, 'previous', journey)).toBe(steps[index - 1]);
  }
});

// The model stands in none of the lists above, so its way back is checked by itself.
test('from the model the participant goes back to the contribution', () => {
  expect(neighbourOf('model', 'previous', { ...plain, isModelled: true })).toBe(
    'contribution-election-model',
  );
});
