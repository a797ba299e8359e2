import { expect, test } from 'vitest';

import { getDistributionMethodNames } from './distributionMethods.ts';

const NONE = 'N/A';
const TRANSFER = 'Electronic Share Transfer to outside account';
const WIRE = 'U.S. Financial Institution Wire';

test.each([
  ['TRANSFER', '', [TRANSFER, NONE, TRANSFER]],
  ['QUICK_SALE', 'US_WIRE', ['ZEDUZEdir', NONE, WIRE]],
  ['QUICK_SALE', 'PAYROLL', ['ZEDUZEdir', 'Payroll', NONE]],
  ['QUICK_SALE', '', ['ZEDUZEdir', NONE, NONE]],
  ['DIRECT_REGISTRATION', 'US_WIRE', ['Direct Registration System', NONE, NONE]],
  ['', 'CHECK', [NONE, NONE, NONE]],
])('shares by %s and cash by %s are summed up as %j', (shareMethod, cashMethod, names) => {
  expect(getDistributionMethodNames(shareMethod, cashMethod)).toEqual(names);
});
