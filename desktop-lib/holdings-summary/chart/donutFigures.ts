import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';

/** An amount of a donut: a number or, where the services hide it, the mask in its place. */
export interface ChartEntry {
  type: string;
  value: number | string;
  link: string;
}

interface Money {
  code: string;
  multiplier: number;
}

export const sumOf = (entries: readonly ChartEntry[]): number =>
  entries.reduce((sum, { value }) => (typeof value === 'number' ? sum + value : sum), 0);

export const amountText = (value: number, { code, multiplier }: Money): string =>
  String(formatNumberToCurrency(value * multiplier, code));

/** An entry's share of the total, which debts make smaller. */
export const shareText = (value: number, total: number): string =>
  `${(total === 0 ? 0 : (100 / total) * value).toFixed(2)}%`;
