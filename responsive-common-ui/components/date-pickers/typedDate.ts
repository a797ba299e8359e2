import { isValid } from 'date-fns';
import { formatDate, parseDate } from '../../dates/datePattern.ts';
import { DATE_FORMAT } from '../../tokens/elementConstants.ts';

/** The date in typed form, or nothing for none. */
export function writeTypedDate(date: Date | null): string {
  return date && isValid(date) ? formatDate(date, DATE_FORMAT.DEFAULT) : '';
}

/** The date that the text gives: none for no text, an invalid one until the year has its four digits. */
export function readTypedDate(text: string): Date | null {
  if (!text) return null;
  return /\d{4}$/.test(text) ? parseDate(text, DATE_FORMAT.DEFAULT) : new Date(Number.NaN);
}

/** Puts the slashes in as digits are added at the end: the number keypad of a phone has none. */
export function addSlash(newText: string, oldText: string): string {
  const isLonger = newText.length > oldText.length && newText.startsWith(oldText);
  return isLonger ? newText.replace(/^(\d{2}|\d{1,2}\/\d{2})(\d)$/, '$1/$2') : newText;
}
