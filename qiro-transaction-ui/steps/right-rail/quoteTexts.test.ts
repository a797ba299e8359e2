/*
 * Pins the texts of a quote: the sign stands apart from the figures, zero counts as a plus, and an
 * unreadable date gives an empty text.
 */
import { expect, test } from 'vitest';
import { quoteChange, quoteTime } from './quoteTexts.ts';

test('a quote says how the price has moved, and when', () => {
  expect(quoteChange(-1.5, -0.25)).toBe('- 1.5 (0.25%) ');
  expect(quoteChange(0, 0)).toBe('+ 0 (0%) ');
  expect(quoteTime({ stockQuoteDate: '2025,3,05', stockQuoteTime: '16:00:00' })).toBe(
    'March 05, 2025 4:00:00 PM',
  );
  expect(quoteTime({ stockQuoteDate: '', stockQuoteTime: '' })).toBe('');
});
