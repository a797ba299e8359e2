import { formatDateToLocale, formatNumberToCurrency, readAmount } from '@zek/responsive-common-ui/format';
import { DEFAULT_CURRENCY, DEFAULT_LABELS, DEFAULT_LOCALE, type GridLabels, TBD } from '../constants.ts';
import type { CellOptions } from './record.ts';

export interface CellFormat extends Pick<CellOptions, 'decimals' | 'date'> {
  currencyApplied?: boolean;
  currencyCode?: string;
  locale?: string;
  labels?: GridLabels;
}

/** A caller's value as a text, which is empty where the value is neither text nor number, or nothing but blanks. */
export function toText(value: unknown): string {
  const text = Array.isArray(value) ? value.join('/') : value;
  return typeof text === 'number' || (typeof text === 'string' && text.trim()) ? String(text) : '';
}

/** A number or date as a cell writes it. Anything else comes back as it is. */
export function formatCellValue(
  value: unknown,
  { decimals, date, currencyApplied, currencyCode, locale, labels = DEFAULT_LABELS }: CellFormat,
): unknown {
  if (date) return formatDateToLocale(value, locale ?? DEFAULT_LOCALE);
  if (String(decimals ?? '') === '') return value;
  const amount = readAmount(value);
  if (amount === undefined) return value;
  if (amount === TBD) return labels.tbd ?? '';
  return formatNumberToCurrency(
    amount,
    currencyApplied ? (currencyCode ?? DEFAULT_CURRENCY) : DEFAULT_CURRENCY,
    decimals,
  );
}

/** An amount in the grid's currency. An unknown one stays unknown. */
export function applyRate(value: unknown, exchangeRate: number): unknown {
  const amount = exchangeRate === 1 ? undefined : readAmount(value);
  return amount === undefined || amount === TBD ? value : amount * exchangeRate;
}
