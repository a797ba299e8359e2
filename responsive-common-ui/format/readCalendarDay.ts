import type { DateArray } from '../dates/dateArray.ts';

/** Such as "2025-03-05", "2025/3/5" or "2025-03-05 00:00:00.0". */
const YEAR_FIRST = /^(\d{4})[-/](\d{1,2})[-/](\d{1,2})( \d\d:\d\d[\d:.]*)?$/;
/** Such as "3/5/2025". */
const MONTH_FIRST = /^(\d{1,2})\/(\d{1,2})\/(\d{4})$/;
/** A moment such as "2025-03-05T23:30:00Z". */
const MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d[\d:.]*(Z|[-+]\d\d:?\d\d)?$/i;
const WEEKDAY = '(?:sun|mon|tues?|wed(?:nes)?|thu(?:rs)?|fri|sat(?:ur)?)(?:day)?';
const MONTH =
  'jan(?:uary)?|feb(?:ruary)?|mar(?:ch)?|apr(?:il)?|may|june?|july?|aug(?:ust)?|sep(?:t(?:ember)?)?|oct(?:ober)?|nov(?:ember)?|dec(?:ember)?';
const ZONE = '(?:gmt|utc|[ecmp][ds]t)?(?:[-+]\\d{4})?(?: \\([^()]+\\))?';
/** Such as "March 5, 2025", "5 Mar 2025", "May 2019" or "Wed Mar 05 2025 10:00:00 GMT+0100 (CET)". */
const MONTH_BY_NAME = new RegExp(
  `^(?:${WEEKDAY},? )?(?:(\\d{1,2}) )?(${MONTH})\\.?,? (?:(\\d{1,2}),? )?(\\d{4})` +
    `(?:,? \\d{1,2}:\\d\\d(?::\\d\\d)?(?: ?[ap]m)?(?: ${ZONE})?)?$`,
  'i',
);
const MONTH_STARTS = 'jan feb mar apr may jun jul aug sep oct nov dec'.split(' ');

/**
 * The calendar day that a value names: a list of year, month and day, milliseconds, a date, or a text. Texts are
 * read strictly, because the browser's own parser takes "Option 2" for a day in 2001. A day without a time is the
 * same day everywhere; of a moment, the day counts that this device's clock shows, or that of UTC.
 */
export function readCalendarDay(value: unknown, zone: 'local' | 'UTC' = 'local'): DateArray | null {
  if (Array.isArray(value)) return value.length === 3 ? existing(...(value.map(Number) as DateArray)) : null;
  if (typeof value === 'number' || value instanceof Date) return dayOf(new Date(value), zone);
  if (typeof value !== 'string') return null;

  const text = value.trim();
  const [, year, month, day] = YEAR_FIRST.exec(text) ?? [];
  if (year) return existing(Number(year), Number(month), Number(day));
  const [, first, second, last] = MONTH_FIRST.exec(text) ?? [];
  if (first) return existing(Number(last), Number(first), Number(second));
  if (MOMENT.test(text)) return dayOf(new Date(text), zone);
  const [, before, name, after, namedYear] = MONTH_BY_NAME.exec(text) ?? [];
  if (!name) return null;
  const namedMonth = 1 + MONTH_STARTS.indexOf(name.slice(0, 3).toLowerCase());
  return existing(Number(namedYear), namedMonth, Number(before ?? after ?? 1));
}

/** The day, unless the calendar has no such one. */
function existing(year: number, month: number, day: number): DateArray | null {
  const date = new Date(0);
  date.setUTCFullYear(year, month - 1, day);
  return date.getUTCMonth() === month - 1 && date.getUTCDate() === day ? [year, month, day] : null;
}

function dayOf(date: Date, zone: 'local' | 'UTC'): DateArray | null {
  if (Number.isNaN(date.getTime())) return null;
  return zone === 'UTC'
    ? [date.getUTCFullYear(), date.getUTCMonth() + 1, date.getUTCDate()]
    : [date.getFullYear(), date.getMonth() + 1, date.getDate()];
}
