/*
 * Checks the validation patterns against sample texts, one test for each pattern listed.
 */
import { expect, test } from 'vitest';
import { VALIDATION_PATTERNS } from './patterns.ts';

// A row holds the name of a pattern, the texts it must accept and those it must refuse.
test.each([
  [
    'PHONE',
    ['', '+1 212-555.0100', '-.5', '212 555'],
    ['212--555', '212..555', '212.-555', '212-.555', '212  555', '1+2', 'a'],
  ],
  ['CHECK_NUMBER', ['', '+123', '1.2'], ['.123', '-123', ' 123']],
  ['NUMERIC', ['012'], ['', '1.2', '１']],
  ['ALPHA_NUMERIC', ['', 'aZ9'], ['a-b', 'ä']],
  ['ALPHA_NUMERIC_WITH_SOME_SPECIAL', ['', '1 Main St. @/,+-`'], ['#4', "O'Neil", 'São']],
  ['SSN', ['123456789'], ['666456789', '900456789', '000456789', '123006789', '123450000', '12345678']],
  [
    'ITIN',
    ['500000000', '990000000', '980000000'],
    ['310000000', '000000000', '690000000', '960000000', '5000000'],
  ],
] as const)('%s takes what it is meant for, and only that', (name, accepted, refused) => {
  const pattern = VALIDATION_PATTERNS[name];
  // Comparing the misjudged texts with an empty list makes a failure show which texts they were.
  expect(accepted.filter((text) => !pattern.test(text))).toEqual([]);
  expect(refused.filter((text) => pattern.test(text))).toEqual([]);
});
