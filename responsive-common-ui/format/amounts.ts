import { amountPattern, LANGUAGE_MARKS } from './numberMarks.ts';
import { writeNumber } from './writeNumber.ts';

type Missing = null | undefined;

/** The amount in another currency. A rate that is missing or 0 leaves it as it is. */
export function applyCurrencyRate(
  value: number | string | Missing,
  rate: number | string | Missing,
): number | string | null {
  if (value === null || value === undefined) return null;
  return Number(value) * Number(rate ?? Number.NaN) || value;
}

/** The number as the language writes it. Texts, such as "TBD" or a masked amount, come back as they are. */
export function formatNumberToLocale(
  value: number | string | Missing,
  language?: string,
  fractionDigits = 2,
): string | null {
  if (value === null || value === undefined) return null;
  if (typeof value !== 'number') return value;
  const marks = LANGUAGE_MARKS[language ?? ''];
  return marks
    ? writeNumber(value, fractionDigits, marks)
    : value.toLocaleString(undefined, {
        minimumFractionDigits: fractionDigits,
        maximumFractionDigits: fractionDigits,
      });
}

/**
 * The amount as it is written in its currency, without sign or code. To ask for 2 decimals means those that the
 * currency has, such as none for yen. What is no number comes back as it is.
 */
export function formatNumberToCurrency(
  value: number | string | Missing,
  currency?: string | null,
  fractionDigits?: number | string | null,
): string | null {
  if (value === null || value === undefined) return null;
  const amount = Number(value);
  if (Number.isNaN(amount)) return String(value);
  const pattern = amountPattern(currency);
  const asked = Number(fractionDigits ?? (fractionDigits === null ? 0 : 2));
  return writeNumber(amount, asked === 2 ? pattern.fractionDigits : asked, pattern.marks);
}
