/*
 * Checks each election twice, under the current line and under the earlier one, where the account
 * number comes back unchanged.
 */
import { afterEach, expect, test } from 'vitest';
import { current, earlier, startLine } from '#line';
import { getSubmitAccountNumber } from './taxDelivery.ts';
import type { TaxShareDeliveryMethod } from './taxElection.ts';

// The started line is shared by the tests, so it is put back after each case.
afterEach(() => startLine(current));

const availableAccounts = [
  { accountNumber: '1', primaryAccount: true },
  { accountNumber: '2', primaryAccount: false },
];

// Account 1 is primary, 2 is not, and 3 is not in the list.
test.each<[string, TaxShareDeliveryMethod, string | null]>([
  ['1', 'PW_ACCOUNT', null],
  ['1', 'TRANSFER', '1'],
  ['2', 'PW_ACCOUNT', '2'],
  ['3', 'TRANSFER', null],
])('a tax election for account %s with delivery %s names %s', (accountNumber, shareDeliveryMethod, named) => {
  const election = { accountNumber, availableAccounts, shareDeliveryMethod };
  expect(getSubmitAccountNumber(election)).toBe(named);
  startLine(earlier);
  expect(getSubmitAccountNumber(election)).toBe(accountNumber);
});
