import { twoDigits } from '../../dates/dateArray.ts';
import { RDATE_DEFAULTS } from '../../tokens/elementConstants.ts';

/** The date as in 3/5/2024, or 03/05/2024 with `leadZero`; null for what is no date. */
export function dateText(value: unknown, leadZero: boolean): string | null {
  if (!Array.isArray(value) || value.length !== RDATE_DEFAULTS.ARRAY_OF_DATE) return null;
  // A date text that could not be read has arrived as three NaN.
  if (!value.every(Number.isFinite)) return null;
  const [year, month, day] = value;
  return (leadZero ? [twoDigits(month), twoDigits(day), year] : [month, day, year]).join('/');
}
