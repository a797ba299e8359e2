/*
 * Checks the summary names, isOffered and leavesNoChoice against small made-up plans. The names
 * are compared with the displayed English texts, so a change of wording fails here too.
 */
import { expect, test } from 'vitest';
import { getDistributionMethodNames, isOffered, leavesNoChoice } from './distributionMethods.ts';

const NONE = 'N/A';
const TRANSFER = 'Electronic Share Transfer to outside account';
const WIRE = 'U.S. Financial Institution Wire';

/**
 * The cash methods are always empty, so no plan built here has a way to pay out a sale.
 */
const offer = (...methods: string[]) =>
  methods.map((distributionMethod) => ({
    distributionMethod,
    availableAccounts: [],
    cashDistributionMethods: [],
  }));

// A cash method counts only beside QUICK_SALE: DIRECT_REGISTRATION with US_WIRE still gives N/A
// for cash and forms.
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

test.each([
  ['TRANSFER', true],
  ['CHECK', false],
  // Nobody is given the choice, but it may be on file.
  ['CERTIFICATE', true],
])('shares that are kept by %s can stay so where it is offered: %s', (method, canStay) => {
  expect(isOffered('RETAINSHARES', method, offer('TRANSFER', 'CERTIFICATE'))).toBe(canStay);
});

// In the second row TRANSFER can still be chosen for keeping shares and no QUICK_SALE is listed,
// so the result is false.
test.each([
  ['SELLSHARES', ['TRANSFER', 'QUICK_SALE'], true],
  ['SELLSHARES', ['TRANSFER'], false],
  ['SELLSHARES', ['CERTIFICATE'], true],
  ['RETAINSHARES', ['TRANSFER', 'QUICK_SALE'], false],
  ['RETAINSHARES', ['QUICK_SALE'], true],
] as const)('%s on file stays where a plan lists %j, without ways for cash: %s', (type, methods, stays) => {
  expect(leavesNoChoice(type, offer(...methods))).toBe(stays);
});
