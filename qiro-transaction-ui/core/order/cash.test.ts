/*
 * Checks that amounts are cut to cents, not rounded, and that the field's starting zero gives way
 * to typed figures.
 */
import { expect, test } from 'vitest';
import { inWholeCents, typedAmount } from './cash.ts';

test.each([
  [1.15, 1.15],
  [0.1 + 0.2, 0.3],
  [999.999, 999.99],
  [0.0000001, 0],
  [9_876_543_210.99, 9_876_543_210.99],
  [1000, 1000],
  [-5.5, -5.5],
])('of %d in an account, %d can be moved', (amount, movable) => {
  expect(inWholeCents(amount)).toBe(movable);
});

// With "0" shown, text behind the caret is dropped: "10" up to 1 leaves "1", the old zero.
test.each([
  ['0', '10', 1, '1'],
  ['0', '01', 2, '1'],
  ['0', '0.', 2, '0.'],
  ['0', '150', 3, '150'],
  ['0', '', 0, ''],
  ['10', '210', 1, '210'],
  ['', '0', 1, '0'],
])('over "%s" is typed "%s" up to place %d, which makes %s', (shown, text, caret, amount) => {
  expect(typedAmount(shown, text, caret)).toBe(amount);
});
