import { DefaultCell, type DefaultCellProps } from '@zek/gc-grid/beta';
import { OTHER_HOLDINGS_VALUE_MASK } from '../homepage/constants.ts';

/** Stands for an amount that is not known yet. */
const TO_BE_DETERMINED = -1;

interface HoldingsTotalCellProps extends DefaultCellProps {
  /** The values of the column, from the grid. */
  records?: readonly unknown[];
  exchangeRate?: number;
}

/** The total of a column of holdings. Unlike the grid's own totals it subtracts what is owed. */
export function HoldingsTotalCell({ records = [], exchangeRate = 1, ...cell }: HoldingsTotalCellProps) {
  const masked = records.find(
    (value) => typeof value === 'string' && value.includes(OTHER_HOLDINGS_VALUE_MASK),
  );
  if (masked) return <DefaultCell {...cell}>{masked}</DefaultCell>;

  const sum = records.reduce<number>((total, value) => total + readAmount(value), 0);
  const total = cell.currencyApplied ? sum * exchangeRate : sum;
  return (
    <DefaultCell {...cell} decimals="2">
      {/* The cell would take a total of exactly -1 for one that is not known. */}
      {total === TO_BE_DETERMINED ? total - Number.EPSILON : total}
    </DefaultCell>
  );
}

function readAmount(value: unknown): number {
  const amount = Number.parseFloat(String(value));
  return Number.isNaN(amount) || amount === TO_BE_DETERMINED ? 0 : amount;
}
