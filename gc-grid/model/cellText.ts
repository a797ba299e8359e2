import { formatDateToLocale, formatNumberToCurrency } from '@zek/responsive-common-ui/format';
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

/** Finds the number in "12 shares", but none in "1,234.50": it would be read as 1. */
const LEADING_NUMBER = /^\s*([-+]?(?:\d+\.?\d*|\.\d+)(?:e[-+]?\d+)?)(?![\d.,])/i;

/** A number or date as a cell writes it. Anything else comes back as it is. */
export function formatCellValue(
  value: unknown,
  { decimals, date, currencyApplied, currencyCode, locale, labels = DEFAULT_LABELS }: CellFormat,
): unknown {
  if (date) return formatDateToLocale(value, locale ?? DEFAULT_LOCALE);
  if (String(decimals ?? '') === '') return value;
  const amount = typeof value === 'number' ? value : Number(LEADING_NUMBER.exec(String(value))?.[1]);
  if (Number.isNaN(amount)) return value;
  if (amount === TBD) return labels.tbd ?? '';
  return formatNumberToCurrency(
    amount,
    currencyApplied ? (currencyCode ?? DEFAULT_CURRENCY) : DEFAULT_CURRENCY,
    decimals,
  );
}

/** An amount in the grid's currency. An unknown one stays unknown. */
export function applyRate(value: unknown, exchangeRate: number): unknown {
  const isNumber = typeof value === 'string' ? value.trim() !== '' : typeof value === 'number';
  const amount = isNumber ? Number(value) : Number.NaN;
  return Number.isFinite(amount) && amount !== TBD ? amount * exchangeRate : value;
}
