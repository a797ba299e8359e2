import { DefaultCell, type DefaultCellProps } from '@zek/gc-grid/beta';

export interface HoldingsAmountCellProps extends DefaultCellProps {
  /** The amount, or the text in its place, from the grid. */
  value?: unknown;
  exchangeRate?: number;
}

/** An amount in the currency of the summary, also one of exactly -1, which the grid's own cell takes for unknown. */
export function HoldingsAmountCell({ value, exchangeRate = 1, ...cell }: HoldingsAmountCellProps) {
  const amount = typeof value === 'number' ? value * exchangeRate : value;
  return (
    <DefaultCell {...cell} decimals="2">
      {amount === -1 ? amount - Number.EPSILON : amount}
    </DefaultCell>
  );
}
