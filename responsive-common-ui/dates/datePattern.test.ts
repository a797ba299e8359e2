/*
 * Checks writing and reading by pattern against one fixed local time, whose single digits show
 * where zeros are added.
 */
import { expect, test } from 'vitest';
import { formatDate, parseDate } from './datePattern.ts';

const afternoon = new Date(2024, 2, 5, 14, 3, 9);

test.each([
  ['MM/dd/yyyy', '03/05/2024'],
  ['M/d/yyyy', '3/5/2024'],
  ['MMMM dd, yyyy', 'March 05, 2024'],
  ['HH:mm:ss aaaa', '14:03:09 p.m.'],
  ['h:mm a', '2:03 PM'],
])('the pattern %s writes %s', (pattern, text) => {
  expect(formatDate(afternoon, pattern)).toBe(text);
});

test.each([
  ['2024,3,05 14:03:09', 'yyyy,M,dd HH:mm:ss'],
  ['3/5/2024 14:3:9 ', 'MM/dd/yyyy HH:mm:ss'],
])('%j is read as %s', (text, pattern) => {
  // Reading is looser than writing: MM, dd, mm and ss also take one digit, and blanks at the end
  // are ignored.
  expect(parseDate(text, pattern)).toEqual(afternoon);
});

test('what a pattern lacks is taken from today, at the start of the day', () => {
  const now = new Date();
  expect(parseDate('1', 'd')).toEqual(new Date(now.getFullYear(), now.getMonth(), 1));
});
