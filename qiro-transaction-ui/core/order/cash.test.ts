import { expect, test } from 'vitest';
import { inWholeCents } from './cash.ts';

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
