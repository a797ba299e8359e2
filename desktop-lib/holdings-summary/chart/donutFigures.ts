import { formatNumberToCurrency, sumOf } from '@zek/responsive-common-ui/format';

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

export const totalOf = (entries: readonly ChartEntry[]): number =>
  sumOf(entries.map(({ value }) => value).filter((value) => typeof value === 'number'));

export const amountText = (value: number, { code, multiplier }: Money): string =>
  String(formatNumberToCurrency(value * multiplier, code));

/** An entry's share of the total, which debts make smaller. */
export const shareText = (value: number, total: number): string =>
  `${(total === 0 ? 0 : (100 / total) * value).toFixed(2)}%`;
