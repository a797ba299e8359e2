/*
 * Checks the date helpers, the record helpers and the patterns for typed numbers with plain
 * values, without rendering anything. Dates are built from local parts on both sides of a
 * comparison, so the results do not hang on the time zone of the machine.
 */
import { expect, test } from 'vitest';
import { REGEXP } from './constants.ts';
import { addMonthsToDate, datesComparator, getUTCdate, isSameDay, isSameMonth } from './dates.ts';
import { flatArrayOfObjectsByKey, getSign, isNumeric, sortByField } from './records.ts';

test('dates are read from lists of year, month and day', () => {
  // Months count from 1 in a list but from 0 in Date, so 2 and 1 both mean February.
  expect(getUTCdate([2020, 2, 29])).toBe(Date.UTC(2020, 1, 29));
  expect(datesComparator([2020, 2, 29], new Date(2020, 1, 29))).toBe(0);
  expect(isSameDay([2020, 2, 29], new Date(2020, 1, 29, 23, 59))).toBe(true);
  expect(isSameMonth([2020, 2, 1], [2021, 2, 1])).toBe(false);
});

// January 31 moved by one month first overflows to March 3. The changed day reveals this, and
// setting day 0 steps back to February 28.
test('a month later than the 31st is the last day of a shorter month', () => {
  expect(addMonthsToDate(new Date(2021, 0, 31), 1)).toEqual(new Date(2021, 1, 28));
});

test('records are ordered by a field and flattened', () => {
  const records = [{ id: 'b', list: [{ id: 'c' }] }, { id: 'a' }];
  expect(records.toSorted(sortByField('id')).map(({ id }) => id)).toEqual(['a', 'b']);
  // The child c follows its parent b directly, before the next record a.
  expect(flatArrayOfObjectsByKey(records, 'list')).toEqual([records[0], { id: 'c' }, records[1]]);
});

test('numbers are told from what looks like one', () => {
  expect([isNumeric('5'), isNumeric(5), isNumeric(Number.POSITIVE_INFINITY)]).toEqual([false, true, false]);
  // A text that is not a number gives NaN, which toEqual treats as equal to itself.
  expect([getSign(-5), getSign(0), getSign('x')]).toEqual([-1, 0, Number.NaN]);
});

// Unfinished input such as "1." must pass while somebody types. A lone minus passes for integers,
// but the signed float pattern needs at least one digit.
test.each([
  ['POSITIVE_INTEGER', ['', '12'], ['1.5', '-1']],
  ['POSITIVE_FLOAT', ['', '.', '1.', '1.5'], ['1.5.', '-1']],
  ['POSITIVE_NEGATIVE_INTEGER', ['-', '-12'], ['1.5']],
  ['POSITIVE_NEGATIVE_FLOAT', ['-1.', '.5', '5'], ['', '-', '.']],
] as const)('%s takes %j, but not %j', (name, taken, refused) => {
  expect(taken.filter((text) => !REGEXP[name].test(text))).toEqual([]);
  expect(refused.filter((text) => REGEXP[name].test(text))).toEqual([]);
});
