/*
 * Checks how a withholding rate gets from the worksheet to the screen and back: read with its
 * bounds, judged as typed, rounded and shown.
 */
import { expect, test } from 'vitest';
import { rateFault, rateText, readTaxRate, shownRate } from './taxRates.ts';
import { readWorksheet } from './worksheet.ts';

const worksheet = readWorksheet(
  {
    grantOrders: [{ worksheetReviewGrantsSummaryDto: [{ labelCode: '407', total: '22' }] }],
    disclaimerTextDto: [
      { attributeName: 'reviewpage.disclaimer.fedmin', computedAttributesInfo: { 0: '= 22.0' } },
      { attributeName: 'reviewpage.disclaimer.fedmax', computedAttributesInfo: { 0: '37' } },
    ],
  },
  'grants',
);
const federal = readTaxRate(worksheet, 'federalTaxRate');

test('the worksheet says the rates and their bounds, or neither', () => {
  expect(federal).toEqual({ rate: '22', min: '22.0', max: '37' });
  expect(readTaxRate(worksheet, 'stateTaxRate')).toEqual({ rate: undefined, min: undefined, max: undefined });
});

// Both bounds are allowed themselves. 'many' becomes NaN, which fails either comparison, and '1e9'
// is a valid number far above 37.
test.each([
  ...['', ' ', 'many', '21.99', '37.01', '1e9'].map((typed) => [typed, false] as const),
  ...['22', '22.0', '30', '37.00'].map((typed) => [typed, true] as const),
])('the rate "%s" can be applied: %s', (typed, isAllowed) => {
  expect(rateFault(typed, federal)).toBe(
    isAllowed ? null : 'order.summary.cashflow.field.error.outside.range',
  );
});

// Rounding works on the binary number: 1.005 * 100 is slightly below 100.5, so it goes down to
// 1.00.
test.each([
  ['22.004', '22.00'],
  ['12.345', '12.35'],
  ['1.005', '1.00'],
])('the rate %s is applied as %s', (typed, text) => {
  expect(rateText(typed)).toBe(text);
});

// A rate of 0 is a rate and must not pass for a missing one; it is kept because its text '0.00' is
// not empty.
test.each([
  ['22%', '22', '22.00%'],
  [0, 0, '0.00%'],
  ['', undefined, 'N/A'],
  [null, undefined, 'N/A'],
])('a rate that comes as %j is kept as %j and reads %s', (total, kept, shown) => {
  const dto = [{ labelCode: '408', total }];
  const sent = readWorksheet({ grantOrders: [{ worksheetReviewGrantsSummaryDto: dto }] }, 'grants');
  const { rate } = readTaxRate(sent, 'stateTaxRate');
  expect(rate).toBe(kept);
  expect(shownRate(rate ?? '')).toBe(shown);
});
