/*
 * Checks the order of lookup for a name: that of the proceeds, then that for cash, and the bare
 * code last.
 */
import { expect, test } from 'vitest';
import { coverCostName } from './coverCostName.ts';

test.each([
  { code: 'NSES', proceeds: 'shares', name: 'Net settled exercise' },
  // It has a name for cash alone.
  { code: '845', proceeds: 'shares', name: 'Stock Swap' },
  { code: 'New1', proceeds: 'cash', name: 'New1' },
])('covering the costs by $code is called $name', ({ code, proceeds, name }) => {
  expect(coverCostName(code, proceeds)).toBe(name);
});
