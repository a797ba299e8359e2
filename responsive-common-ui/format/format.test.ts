/*
 * Feeds tables of inputs and expected texts to the formatting functions, one call a row. Amounts,
 * numbers, rates and sums run once; dates run in two time zones on either side of UTC, since the
 * day shown must not depend on where the device is.
 */
import { moveTo } from '@zek/dev/testing';
import { describe, expect, test } from 'vitest';
import {
  applyCurrencyRate,
  formatDateToLocale,
  formatNumberToCurrency,
  formatNumberToLocale,
  formatUTCDateToLocale,
  sumOf,
} from './index.ts';

/**
 * Makes the no-break blanks that group digits plain, so that the tables can be typed; which of the
 * two was written goes unchecked.
 */
const withPlainBlanks = (text: unknown) =>
  typeof text === 'string' ? text.replace(/[\u00a0\u202f]/g, ' ') : text;

// Asking for 2 decimals, even as text, means the currency's own count, so 1234.5 JPY reads 1,235,
// while 3 is taken literally and null means 0.
test.each([
  [1234567.891, 'USD', undefined, '1,234,567.89'],
  [1234567.891, 'AUD', undefined, '1 234 567.89'],
  [1234567.891, 'PLN', undefined, '1 234 567,89'],
  [1234567.891, 'BRL', undefined, '1.234.567,89'],
  [1234567.891, 'CHF', undefined, '1’234’567.89'],
  [1234567.891, 'INR', undefined, '12,34,567.89'],
  [-1234567.891, 'HUF', undefined, '-1.234.568'],
  [1234.5, 'JPY', '2', '1,235'],
  [1234.5, 'JPY', 3, '1,234.500'],
  [1234.5, 'USD', null, '1,235'],
  [1.005, 'XYZ', 2, '1.01'],
  ['-123', undefined, 2, '-123.00'],
  ['', 'USD', 2, '0.00'],
  ['TBD', 'AUD', 2, 'TBD'],
  ['1,234.50', 'AUD', 2, '1,234.50'],
  [null, 'USD', 2, null],
])('the amount %j in %s with %j decimals reads %j', (amount, currency, digits, text) => {
  expect(withPlainBlanks(formatNumberToCurrency(amount, currency, digits))).toBe(text);
});

test.each([
  [1234.5, 'en', 2, '1,234.50'],
  [1234.5, 'de', 2, '1.234,50'],
  [1234.5, 'es', 2, '1234,50'],
  [12345, 'es', 0, '12.345'],
  [1234567, 'fr', 1, '1 234 567,0'],
  [1234.5, 'zh', undefined, '1,234.50'],
  ['1234.5', 'en', 2, '1234.5'],
  [undefined, 'en', 2, null],
])('the number %j in the language %s with %j decimals reads %j', (value, language, digits, text) => {
  expect(withPlainBlanks(formatNumberToLocale(value, language, digits))).toBe(text);
});

// A product of 0 or NaN falls back to the amount itself, hence 10 at the rate 0 stays 10.
test.each([
  [10, 1.5, 15],
  [10, 0, 10],
  [10, undefined, 10],
  [0, 3, 0],
  ['TBD', 2, 'TBD'],
  [undefined, 3, null],
])('%j at the rate %j is %j', (amount, rate, converted) => {
  expect(applyCurrencyRate(amount, rate)).toBe(converted);
});

// `toBe` tells -0 from 0, so the second row also needs the sign dropped. In the last row the size
// leaves 1 decimal, which the minimum of 2 raises to keep the cent.
test.each([
  [[], 0],
  [[0.3, -0.1, -0.2], 0],
  [[12_345_678.3, -12_345_678.1, -0.2], 0],
  [Array(10).fill(0.1), 1],
  [[0.1234567, 1], 1.1234567],
  [[987_654_321_012.34, 0.01], 987_654_321_012.35],
])('the sum of %j is %j', (amounts, sum) => {
  expect(sumOf(amounts)).toBe(sum);
});

describe.each(['Pacific/Pago_Pago', 'Pacific/Kiritimati'])('in the zone %s', (zone) => {
  test.each([
    [[2020, 5, 7], 'en', '5/7/2020'],
    [[2020, 5, 7], 'fr', '07/05/2020'],
    [[2020, 5, 7], 'de', '7.5.2020'],
    [[2020, 5, 7], 'ru', '07.05.2020'],
    [[2020, 5, 7], 'ch', '2020/5/7'],
    [[2020, 5, 7], 'it', '5/7/2020'],
    // West of UTC, a browser takes this for the day before.
    ['2025-03-05', 'en', '3/5/2025'],
    ['2025-03-05 00:00:00.0', 'en', '3/5/2025'],
    ['March 5, 2025', 'en', '3/5/2025'],
    ['Wed Mar 05 2025 23:30:00 GMT+0100 (CET)', 'en', '3/5/2025'],
    ['March 5, 2025 or later', 'en', 'March 5, 2025 or later'],
    ['2025-03-05T10:00 or later', 'en', '2025-03-05T10:00 or later'],
    ['Marketing 2019', 'en', 'Marketing 2019'],
    ['Option 2', 'en', 'Option 2'],
    ['2025/02/30', 'en', '2025/02/30'],
    [null, 'en', null],
  ])('the date %j in the language %s reads %j', async (date, language, text) => {
    await moveTo(zone);
    expect(formatDateToLocale(date, language)).toBe(text);
  });

  // Local days would differ: 23:30 UTC is already March 6 in Kiritimati, and 00:30 UTC is still
  // March 4 in Pago Pago.
  test('a moment shows as its day in UTC', async () => {
    await moveTo(zone);
    expect(formatUTCDateToLocale(Date.UTC(2025, 2, 5, 23, 30), 'en')).toBe('3/5/2025');
    expect(formatUTCDateToLocale('2025-03-05T00:30:00Z', 'ja')).toBe('2025/3/5');
    expect(formatUTCDateToLocale(Number.NaN, 'en')).toBeNaN();
  });
});
