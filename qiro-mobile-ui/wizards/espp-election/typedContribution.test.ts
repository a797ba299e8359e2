/*
 * Checks which typed contributions are refused and with which message, and how a typed amount
 * keeps its last zero.
 */
import { expect, test, vi } from 'vitest';
import type { ContributionChangeMethod } from './contribution.ts';
import { padPriceDecimals, validateContribution } from './typedContribution.ts';

// All rows run with bounds of 0 to 15 and a present contribution of 5. That 5 itself passes in
// both directions. 16 with DECREASE breaks two rules and expects RANGE, as the bounds are checked
// first. Number would read 0x5 as 5, so only the pattern keeps it out.
test.each<[string, ContributionChangeMethod | null, string | null]>([
  ['', null, 'RANGE'],
  ['5 %', null, 'RANGE'],
  ['0x5', null, 'RANGE'],
  ['-1', null, 'RANGE'],
  ['15.01', null, 'RANGE'],
  [' 15 ', null, null],
  ['0', 'INCREASE_AND_DECREASE', null],
  ['4.99', 'INCREASE', 'INCREASE'],
  ['5', 'INCREASE', null],
  ['5', 'DECREASE', null],
  ['6', 'DECREASE', 'DECREASE'],
  ['16', 'DECREASE', 'RANGE'],
])('a contribution of "%s" where the plan allows %s: %s', (value, contributionChangeMethod, message) => {
  const setErrorMessage = vi.fn();
  const handleUpdate = vi.fn();
  validateContribution({
    varName: 'amountPerPaycheck',
    value,
    min: 0,
    max: 15,
    enrollmentAmount: 5,
    contributionChangeMethod,
    errorMessageRange: 'RANGE',
    errorMessageIncrease: 'INCREASE',
    errorMessageDecrease: 'DECREASE',
    setErrorMessage,
    handleUpdate,
  });
  // A valid value must not call setErrorMessage at all, while handleUpdate is called once either
  // way.
  expect(setErrorMessage.mock.calls).toEqual(message ? [[message]] : []);
  expect(handleUpdate.mock.calls).toEqual([[{ varName: 'amountPerPaycheck', isValid: !message }]]);
});

// Only 12.50 gets its zero back: 12.00 comes back without a point, and 12.46 already has two
// decimals.
test.each([
  ['12.50', '12.5', '12.50'],
  ['12.5', '12.5', '12.5'],
  ['12.00', '12', '12'],
  ['12.', '12', '12'],
  ['12.456', '12.46', '12.46'],
])('a typed %s, written as %s, shows as %s', (typed, normalised, shown) => {
  expect(padPriceDecimals(typed, normalised)).toBe(shown);
});
