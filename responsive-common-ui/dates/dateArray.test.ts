/*
 * Checks that a calendar date stays the same day when it is written, read back or turned into
 * milliseconds, whatever the device's time zone. The remaining tests cover the clock format, other
 * patterns and input that is no date.
 */
import { moveTo } from '@zek/dev/testing';
import { describe, expect, test } from 'vitest';
import {
  arrayToDate,
  type DateArray,
  formatDateFromArray,
  formatDateLeadingZero,
  formatDateWithTimeZone,
  getUTCDate,
  stringDateToArray,
} from './dateArray.ts';

// In the first three zones the clocks skip midnight on the date.
describe.each<[string, DateArray]>([
  ['Africa/Cairo', [2024, 4, 26]],
  ['Asia/Beirut', [2024, 3, 31]],
  ['America/Santiago', [2024, 9, 8]],
  ['Pacific/Kiritimati', [2024, 1, 1]],
  ['Pacific/Pago_Pago', [2024, 12, 31]],
])('in the zone %s the date %j', (zone, date) => {
  const [year, month, day] = date;

  test('stays the same day in every form', async () => {
    await moveTo(zone);
    // Makes sure that the move took effect; otherwise the checks below could pass in the wrong
    // zone.
    expect(Intl.DateTimeFormat().resolvedOptions().timeZone).toBe(zone);
    const text = `${month}/${day}/${year}`;
    expect(formatDateFromArray(date)).toBe(text);
    expect(stringDateToArray(text)).toEqual(date);
    // In the first three zones 00:15 does not exist on this date. It survives because the time is
    // parsed on another day and joined to the date as text.
    expect(formatDateWithTimeZone(date, '00:15:00')).toBe(`${text} 00:15am`);
    expect(getUTCDate(date)).toBe(Date.UTC(year, month - 1, day));
  });
});

test.each([
  ['09:05:00', '3/5/2024 09:05am'],
  ['12:00:00', '3/5/2024 12:00pm'],
  ['14:30:00', '3/5/2024 14:30pm'],
])('the time %s is written on the 24-hour clock', (time, text) => {
  expect(formatDateWithTimeZone([2024, 3, 5], time)).toBe(text);
});

test('a date is read in the given pattern, and text that does not match gives no numbers', () => {
  expect(stringDateToArray('2024-03-05', 'yyyy-MM-dd')).toEqual([2024, 3, 5]);
  // Month 13 and February 30 fit the pattern but roll over to another month, which parseDate
  // notices. Year 0 is refused, and a year has four digits at most.
  for (const text of ['13/5/2024', '2/30/2024', '1/1/0000', '3/5/20245', '']) {
    expect(stringDateToArray(text)).toEqual([Number.NaN, Number.NaN, Number.NaN]);
  }
});

test('a date is written with leading zeros, and only a list is taken for one', () => {
  expect(formatDateLeadingZero([2024, 3, 5])).toBe('2024-03-05');
  expect(() => formatDateLeadingZero('2024-03-05' as unknown as DateArray)).toThrow(
    new TypeError('Date is not an array. Date 2024-03-05 is type of string'),
  );
});

test('what is no date fails to be written', () => {
  expect(arrayToDate('2024-03-05')).toBeNull();
  expect(() => formatDateFromArray([2024, Number.NaN, 5])).toThrow('Invalid time value');
  expect(() => formatDateWithTimeZone([2024, 3, 5], 'noon')).toThrow('Invalid time value');
  // The pattern matches here too; it is the day that does not exist.
  expect(() => formatDateWithTimeZone([2024, 2, 30], '12:00:00')).toThrow('Invalid time value');
});
