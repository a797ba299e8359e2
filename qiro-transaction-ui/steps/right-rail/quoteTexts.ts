import { formatDate, parseDate } from '@zek/responsive-common-ui/date-pattern';

/** When a quote was taken, such as "March 05, 2025 4:00:00 PM"; empty where that cannot be read. */
export function quoteTime({
  stockQuoteDate,
  stockQuoteTime,
}: Record<'stockQuoteDate' | 'stockQuoteTime', string>) {
  const time = parseDate(`${stockQuoteDate} ${stockQuoteTime}`, 'yyyy,M,dd HH:mm:ss');
  return Number.isNaN(time.getTime()) ? '' : formatDate(time, 'MMMM dd, yyyy h:mm:ss a');
}

/** How a price has moved, such as "- 1.5 (0.25%) ". */
export const quoteChange = (change: number, percent: number): string =>
  `${change < 0 ? '-' : '+'} ${rounded(change)} (${rounded(percent)}%) `;

const rounded = (value: number) => Number(Math.abs(value).toFixed(2));
