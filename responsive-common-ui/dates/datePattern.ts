const padded = (value: number, length: number) => String(value).padStart(length, '0');

interface Field {
  write: (date: Date) => string;
  /** What it looks like in a text; a field without this is only written. */
  read?: string;
}

/** The letters of a pattern such as "MM/dd/yyyy". Any other character stands for itself. */
const FIELDS: Readonly<Record<string, Field>> = {
  yyyy: { write: (date) => padded(date.getFullYear(), 4), read: '(?<year>\\d{1,4})' },
  M: { write: (date) => String(date.getMonth() + 1), read: '(?<month>\\d{1,2})' },
  MM: { write: (date) => padded(date.getMonth() + 1, 2), read: '(?<month>\\d{1,2})' },
  MMMM: { write: (date) => date.toLocaleString('en-US', { month: 'long' }) },
  d: { write: (date) => String(date.getDate()), read: '(?<day>\\d{1,2})' },
  dd: { write: (date) => padded(date.getDate(), 2), read: '(?<day>\\d{1,2})' },
  h: { write: (date) => String(date.getHours() % 12 || 12) },
  HH: { write: (date) => padded(date.getHours(), 2), read: '(?<hours>[01]?\\d|2[0-3])' },
  mm: { write: (date) => padded(date.getMinutes(), 2), read: '(?<minutes>[0-5]?\\d)' },
  ss: { write: (date) => padded(date.getSeconds(), 2), read: '(?<seconds>[0-5]?\\d)' },
  a: { write: (date) => (date.getHours() < 12 ? 'AM' : 'PM') },
  aaaa: { write: (date) => (date.getHours() < 12 ? 'a.m.' : 'p.m.') },
};

const SAME_LETTERS = /([a-z])\1*/gi;

/** The date, as this device's clock shows it, in `pattern`. */
export function formatDate(date: Date, pattern: string): string {
  if (Number.isNaN(date.getTime())) throw new RangeError('Invalid time value');
  return pattern.replace(SAME_LETTERS, (letters) => FIELDS[letters]?.write(date) ?? letters);
}

/**
 * The date that `text` gives in `pattern`. What the pattern lacks is taken from today, at 00:00. Text that does
 * not match, or names a day that does not exist, gives an invalid date.
 */
export function parseDate(text: string, pattern: string): Date {
  const shape = pattern
    .replace(/[^\w\s]/g, '\\$&')
    .replace(SAME_LETTERS, (letters) => FIELDS[letters]?.read ?? letters);
  const found = new RegExp(`^${shape}\\s*$`).exec(text);
  if (!found) return new Date(Number.NaN);

  const today = new Date();
  const {
    year = today.getFullYear(),
    month = today.getMonth() + 1,
    day = today.getDate(),
    hours = 0,
    minutes = 0,
    seconds = 0,
  } = found.groups ?? {};
  const date = new Date(2000, 0, 1, Number(hours), Number(minutes), Number(seconds));
  date.setFullYear(Number(year), Number(month) - 1, Number(day));
  // There is no year 0, and February 30 has become a day in March.
  const exists = Number(year) > 0 && date.getMonth() === Number(month) - 1 && date.getDate() === Number(day);
  return exists ? date : new Date(Number.NaN);
}
