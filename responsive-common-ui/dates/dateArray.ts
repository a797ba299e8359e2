import { formatDate, parseDate } from './datePattern.ts';

/** A calendar date: year, month counted from 1, day of the month. It has no time and no time zone. */
export type DateArray = [year: number, month: number, day: number];

/** The start of the day on this device's clock, or null for anything but a list. */
export function arrayToDate(value: unknown): Date | null {
  if (!Array.isArray(value)) return null;
  const [year, month, day] = value;
  const date = new Date(2000, 0, 1);
  // The constructor would read the years 0 to 99 as 1900 to 1999.
  date.setFullYear(year, month - 1, day);
  return date;
}

/** The date as in 3/5/2024. */
export function formatDateFromArray(value: DateArray): string {
  return formatDate(arrayToDate(value) ?? new Date(Number.NaN), 'M/d/yyyy');
}

/** The date as in 2024-03-05. */
export function formatDateLeadingZero(value: DateArray): string {
  if (!Array.isArray(value)) {
    throw new TypeError(`Date is not an array. Date ${value} is type of ${typeof value}`);
  }
  const [year, month, day] = value;
  return [year, twoDigits(month), twoDigits(day)].join('-');
}

/** The last two digits of a month or a day, with a zero in front of a single one. */
export function twoDigits(value: number): string {
  return `0${value}`.slice(-2);
}

/** The date and a time of day such as 14:30:00, as in 3/5/2024 14:30pm. */
export function formatDateWithTimeZone(date: DateArray, time: string): string {
  const [year, month, day] = date;
  const calendarDay = parseDate(`${year}-${month}-${day}`, 'yyyy-M-d');
  // Read on another day: were the clocks changed on the date itself, the time could be one that it skips.
  const timeOfDay = parseDate(`2000-1-1 ${time}`, 'yyyy-M-d HH:mm:ss');
  return `${formatDate(calendarDay, 'M/d/yyyy')} ${formatDate(timeOfDay, 'HH:mmaaaa').replaceAll('.', '')}`;
}

/**
 * The milliseconds at which a UTC clock shows what this device's clock shows at `value`; for a list, those of
 * 00:00 UTC on that date, the same on every device. NaN when the value cannot be read.
 */
export function getUTCDate(value: unknown): number {
  if (Array.isArray(value)) {
    const [year, month, day] = value;
    return new Date(0).setUTCFullYear(year, month - 1, day);
  }
  const date = new Date(typeof value === 'number' || value instanceof Date ? value : String(value));
  return date.getTime() - date.getTimezoneOffset() * 60_000;
}

/** The date that `text` gives in `pattern`; three NaN when it does not match. */
export function stringDateToArray(text: string, pattern = 'M/d/yyyy'): DateArray {
  const date = parseDate(String(text), pattern);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()];
}
