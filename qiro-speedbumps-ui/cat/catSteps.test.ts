/*
 * Checks how the current step is found: it is the first of `STEPS` that is not complete for a
 * given entry and saved state.
 */
import { expect, test } from 'vitest';
import type { CatEntry } from './catEntry.ts';
import { STEPS } from './catSteps.ts';

const whole: CatEntry = {
  identifierType: 'PASSPORT',
  identifier: 'P-12.3',
  country: { value: '2', label: 'AUSTRIA' },
};

test.each<[string, CatEntry, isSaved: boolean, waitsAt: string | undefined]>([
  ['nothing', { identifier: '' }, false, 'entry'],
  ['no type', { identifier: 'P-12.3', country: { value: '2', label: 'AUSTRIA' } }, false, 'entry'],
  ['no identifier', { ...whole, identifier: '' }, false, 'entry'],
  ['blanks for an identifier', { ...whole, identifier: '  ' }, false, 'entry'],
  ['no country', { identifierType: 'PASSPORT', identifier: 'P-12.3' }, false, 'entry'],
  ['all', whole, false, 'review'],
  ['all, and saved', whole, true, undefined],
])('an entry with %s waits at its step', (_, entry, isSaved, step) => {
  // A whole entry that is not saved passes 'entry' and stops at 'review'. Once it is saved no step
  // is left to find, so `?.name` gives undefined.
  expect(STEPS.find(({ isComplete }) => !isComplete({ entry, isSaved }))?.name).toBe(step);
});
