/*
 * Checks the three texts, for shares, cash and form, that getDistributionMethodNames gives for a
 * pair of methods.
 */
import { expect, test } from 'vitest';
import type { DistributionMethod } from '#core/wizards/distribution.ts';
import { getDistributionMethodNames } from './distributionMethodNames.ts';

const NONE = 'N/A';
const TRANSFER = 'Electronic Share Transfer to outside account';
const WIRE = 'U.S. Financial Institution Wire';

// A cash method counts only beside a quick sale: 'DIRECT_REGISTRATION' with 'US_WIRE' still gives
// 'N/A' for both cash and form.
test.each<[DistributionMethod | null, DistributionMethod | null, string[]]>([
  ['TRANSFER', null, [TRANSFER, NONE, TRANSFER]],
  ['QUICK_SALE', 'US_WIRE', ['ZEDUZEdir', NONE, WIRE]],
  ['QUICK_SALE', 'PAYROLL', ['ZEDUZEdir', 'Payroll', NONE]],
  ['QUICK_SALE', null, ['ZEDUZEdir', NONE, NONE]],
  ['DIRECT_REGISTRATION', 'US_WIRE', ['Direct Registration System', NONE, NONE]],
  [null, 'CHECK', [NONE, NONE, NONE]],
])('shares by %s and cash by %s are summed up as %j', (shareMethod, cashMethod, names) => {
  expect(getDistributionMethodNames(shareMethod, cashMethod)).toEqual(names);
});
