import { formatNumber } from './formatNumber.ts';
import type { NumberMarks } from './numberMarks.ts';

/**
 * The number with exactly `fractionDigits` decimals, halves rounded away from zero. The marks are our own, because
 * the ones that browsers have for a language change from release to release.
 */
export function writeNumber(value: number, fractionDigits: number, marks: NumberMarks): string {
  const [whole = '', fraction] = formatNumber(value, fractionDigits).replaceAll(',', '').split('.');
  const grouped = whole.replace(marks.isIndian ? /\B(?=(\d{2})*\d{3}$)/g : /\B(?=(\d{3})+$)/g, marks.group);
  const digits = whole.replace('-', '').length;
  return [digits < (marks.groupsFrom ?? 4) ? whole : grouped, fraction].filter(Boolean).join(marks.decimal);
}
