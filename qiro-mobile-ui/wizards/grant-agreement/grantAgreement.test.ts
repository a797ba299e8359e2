/*
 * Checks how far a typed name may differ from the one that signs: apostrophes, composed accents
 * and padding are forgiven, letter case and added blanks are not.
 */
import { expect, test } from 'vitest';
import { signs } from './grantAgreement.ts';

test.each([
  ["Maya O'Neil", 'Maya O’Neil', true],
  ['Maya O’Neil', "Maya O'Neil", true],
  ['Zoë', 'Zoe\u0308', true],
  [' Maya  Neil ', 'Maya Neil', true],
  ['Maya Neil ', 'Maya Neil ', true],
  ['Maya Neil', 'Maya Neil ', false],
  ['Maya Neil', 'Maya  Neil', false],
  ['Maya Neil', 'maya neil', false],
])('the name "%s" is signed by "%s": %s', (esignatureFullName, typed, isSigned) => {
  expect(signs(typed, { esignatureFullName })).toBe(isSigned);
});
