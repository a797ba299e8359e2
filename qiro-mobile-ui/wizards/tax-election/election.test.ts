/*
 * Checks the rules that turn answers into an election: bounds of rates, rates on file against
 * typed ones, the choice of delivery and account, and when a transfer form counts. The delivery
 * cases compare two releases by switching the shared line with startLine, so they must put the
 * current one back for the tests after them.
 */
import { getFormData } from '@zek/qiro-forms-ui';
import { expect, onTestFinished, test } from 'vitest';
import { current, earlier, startLine } from '#line';
import {
  accountToSubmit,
  answerPayment,
  areRatesValid,
  deliveryOf,
  filledForm,
  isRateValid,
  ratesOf,
  type TaxAnswers,
} from './election.ts';
import { readConfiguration, readDeliveryOptions } from './taxRecords.ts';

// The bounds are inclusive, and a blank passes even where the minimum is 1. The text abc becomes
// NaN, for which each comparison is false, so it is refused without a check of its own.
test.each([
  ['', 1, 5, true],
  ['0', 0, 5, true],
  ['0', 1, 5, false],
  ['5', 1, 5, true],
  ['5.01', 1, 5, false],
  ['0.5', 1, 5, false],
  ['-1', 0, 5, false],
  ['abc', 0, 5, false],
])('a rate of "%s" between %s and %s: %s', (typed, min, max, isValid) => {
  expect(isRateValid(typed, { current: 0, min, max })).toBe(isValid);
});

/**
 * Federal has a rate on file and state has 0, which ratesOf shows as blank. The difference decides
 * below which typed rate survives a change of payment.
 */
const configuration = readConfiguration({
  witholdingAllowed: true,
  currentFederalTax: 25,
  currentStateTax: 0,
});

test('rates on file stand until others are typed, and another payment brings them back', () => {
  let answers: Partial<TaxAnswers> = {};
  const rates = (paymentMethod: string) => Object.values(ratesOf(answers, paymentMethod, configuration));
  expect(rates('CASH')).toEqual(['25', '']);
  answers = { federalRate: '30', stateRate: '4' };
  expect(rates('CASH')).toEqual(['30', '4']);
  // The typed 30 gives way to the 25 on file, but the typed 4 stays, because there is no state
  // rate on file to bring back.
  answers = { ...answers, ...answerPayment('PAYROLL', configuration) };
  expect(rates('PAYROLL')).toEqual(['25', '4']);
  // Withholding blanks both rates and also drops the typed 4, which is why the return to CASH
  // shows a blank state rate.
  answers = { ...answers, ...answerPayment('WITHHOLD', configuration) };
  expect(rates('WITHHOLD')).toEqual(['', '']);
  answers = { ...answers, ...answerPayment('CASH', configuration) };
  expect(rates('CASH')).toEqual(['25', '']);
});

test('a limit that the company leaves out does not bind', () => {
  expect(areRatesValid({ federalRate: '30', stateRate: '' }, configuration)).toBe(true);
});

const account = (accountNumber: string, primaryAccount = false) => ({ accountNumber, primaryAccount });
/**
 * The primary account comes second, so a choice of merely the first one would be noticed.
 */
const withAccounts = {
  accountSelectionRequired: true,
  availableAccounts: [account('1'), account('2', true)],
};
const readShares = readDeliveryOptions('shareDeliveryMethod');
const readCash = readDeliveryOptions('cashDeliveryMethod');
const shares = readShares([
  { shareDeliveryMethod: 'PW_ACCOUNT', defaultSelection: true, ...withAccounts },
  // Services may pad codes.
  { shareDeliveryMethod: 'TRANSFER  ' },
  { shareDeliveryMethod: 'SELL_REMAINING', cashDeliveryMethodRequired: true, ...withAccounts },
]);
/**
 * Both are marked as default, and the last one wins: with no answer the cash goes to PW_ACCOUNT.
 */
const cash = readCash([
  { cashDeliveryMethod: 'CHECK', defaultSelection: true },
  { cashDeliveryMethod: 'PW_ACCOUNT', defaultSelection: true, ...withAccounts },
]);

// The last two columns are the account named by the current release and by the earlier one. They
// differ only where shares go to PW_ACCOUNT and the account is primary: the current release then
// names none, the earlier one names 2. In a sale the share method is SELL_REMAINING, so both name
// 2.
test.each<
  [string, Partial<TaxAnswers>, { shares: typeof shares; cash: typeof cash }, string | null, string | null]
>([
  ['the primary account of the shares', {}, { shares, cash: [] }, null, '2'],
  ['another account', { accountNumber: '1' }, { shares, cash: [] }, '1', '1'],
  [
    'what is offered first, whatever was chosen before another payment',
    { shareDeliveryMethod: 'TRANSFER', ...answerPayment('CASH', configuration) },
    { shares, cash: [] },
    null,
    '2',
  ],
  ['an account that is not offered', { accountNumber: '9' }, { shares, cash: [] }, null, '2'],
  ['no account', { shareDeliveryMethod: 'TRANSFER' }, { shares, cash: [] }, null, null],
  ['the account of a sale', { shareDeliveryMethod: 'SELL_REMAINING' }, { shares, cash }, '2', '2'],
  ['an account for cash alone', {}, { shares: [], cash }, '2', '2'],
  ['a check', { cashDeliveryMethod: 'CHECK' }, { shares: [], cash }, null, null],
  [
    'a sale by check',
    { shareDeliveryMethod: 'SELL_REMAINING', cashDeliveryMethod: 'CHECK' },
    { shares, cash },
    null,
    null,
  ],
])('an election for %s names it as its release does', (_, answers, offered, named, earlierNamed) => {
  const delivery = deliveryOf(answers, offered);
  expect(accountToSubmit(delivery)).toBe(named);
  // Registered before the switch, so that the current release returns even if the last expectation
  // fails.
  onTestFinished(() => startLine(current));
  startLine(earlier);
  expect(accountToSubmit(delivery)).toBe(earlierNamed);
});

test.each([
  ['ach', true, true],
  ['ach', false, false],
  ['domestic', true, false],
  [null, true, false],
] as const)(
  'a delivery that needs the form %s takes a transfer by ACH, complete: %s: %s',
  (type, isFormComplete, isTaken) => {
    // The same object has to come back, and only if it is complete and of the needed type; a
    // delivery that needs no form takes none.
    const form = getFormData('ach');
    expect(filledForm({ form, isFormComplete }, type)).toBe(isTaken ? form : null);
  },
);
