/*
 * Checks that a worksheet row reads as signed money, a bare amount, a count with three decimals
 * or, without a number, its own text.
 */
import { expect, test } from 'vitest';
import { figureOf } from './figure.ts';

test.each([
  ['403', '1234.5', 'USD', '$1,234.50'],
  ['403', -20, 'EUR', '€-20.00'],
  ['403', 1234, 'JPY', '¥1,234'],
  ['405', 1234.5, 'USD', '1,234.50'],
  ['223', 1234, '', '1,234.000'],
  ['206', 'soon', '', 'soon'],
])('row %s states %j in "%s" as %s', (labelCode, total, currency, figure) => {
  expect(figureOf({ labelCode, total, currency }, true)).toBe(figure);
});
