import { type DateArray, twoDigits } from '../dates/dateArray.ts';
import { readCalendarDay } from './readCalendarDay.ts';

const JAPANESE = 'yyyy/m/d';

const DATE_PATTERNS: Readonly<Partial<Record<string, string>>> = {
  en: 'm/d/yyyy',
  fr: 'dd/mm/yyyy',
  de: 'd.m.yyyy',
  es: 'd/m/yyyy',
  jp: JAPANESE,
  ja: JAPANESE,
  ru: 'dd.mm.yyyy',
  ch: JAPANESE,
  zh: JAPANESE,
  vi: 'd/m/yyyy',
};

/** How a language writes a date in digits, such as "m/d/yyyy". */
export const getFormattedDateString = (language?: string): string | undefined =>
  DATE_PATTERNS[language ?? ''];

function writeDay([year, month, day]: DateArray, language?: string): string {
  const fields: Record<string, string> = {
    yyyy: String(year),
    m: String(month),
    mm: twoDigits(month),
    d: String(day),
    dd: twoDigits(day),
  };
  const pattern = getFormattedDateString(language) ?? 'm/d/yyyy';
  return pattern.replace(/[a-z]+/g, (letters) => fields[letters] ?? letters);
}

/** The date as the language writes it in digits. What is no date comes back as it is. */
export function formatDateToLocale<Value>(value: Value, language?: string): string | Value | null {
  if (value === null || value === undefined) return null;
  const day = readCalendarDay(value);
  return day ? writeDay(day, language) : value;
}

/** The day in UTC of a moment, given in milliseconds, as a date or as text, as the language writes it in digits. */
export function formatUTCDateToLocale<Value>(value: Value, language?: string): string | Value | null {
  if (value === null || value === undefined) return null;
  const day = readCalendarDay(value, 'UTC');
  return day ? writeDay(day, language) : value;
}
