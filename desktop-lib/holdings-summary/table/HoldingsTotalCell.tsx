import { sumOf } from '@zek/responsive-common-ui/format';
import { OTHER_HOLDINGS_VALUE_MASK } from '../homepage/constants.ts';
import { HoldingsAmountCell, type HoldingsAmountCellProps } from './HoldingsAmountCell.tsx';

interface HoldingsTotalCellProps extends HoldingsAmountCellProps {
  /** The values of the column, from the grid. */
  records?: readonly unknown[];
}

/** The total of a column of holdings. Unlike the grid's own totals it subtracts what is owed. */
export function HoldingsTotalCell({ records = [], ...cell }: HoldingsTotalCellProps) {
  const masked = records.find(
    (value) => typeof value === 'string' && value.includes(OTHER_HOLDINGS_VALUE_MASK),
  );
  const amounts = records.filter((value) => typeof value === 'number');
  return <HoldingsAmountCell {...cell} value={masked ?? sumOf(amounts)} />;
}
