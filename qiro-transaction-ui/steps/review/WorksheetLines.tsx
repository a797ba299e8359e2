import type { ReactNode } from 'react';
import { useSelection } from '#core/selection/selectSelection.ts';
import { t } from '#core/texts/index.ts';
import { figureOf, isLineShown, RATE_LINES } from '#core/worksheet/figure.ts';
import { rateText, TAX_RATES, type TaxRateName } from '#core/worksheet/taxRates.ts';
import type { Trade, WorksheetLine } from '#core/worksheet/worksheet.ts';
import styles from './Review.module.css';

const RATE_NAMES = Object.keys(TAX_RATES) as TaxRateName[];

/** Some lines have a title only in the table of fees. */
const titleOf = ({ labelCode }: WorksheetLine): string =>
  labelCode.includes('common.')
    ? t.code(labelCode)
    : t.code(`reviewview.table.${labelCode}`, t.code(`common.fee.table.${labelCode}`, labelCode));

export interface WorksheetLinesProps {
  trade: Trade;
  /** Draws a rate that can be changed; without it, rates are only shown. */
  editorOf?: (name: TaxRateName) => ReactNode;
}

/** What a trade brings and costs, line by line. */
export function WorksheetLines({ trade, editorOf }: WorksheetLinesProps) {
  const { hasFractions } = useSelection().terms;

  const draw = (line: WorksheetLine) => {
    const name = RATE_NAMES.find((rate) => TAX_RATES[rate].labelCode === line.labelCode);
    if (name && editorOf) return editorOf(name);
    return RATE_LINES.includes(line.labelCode) ? `${rateText(line.total)}%` : figureOf(line, hasFractions);
  };
  return (
    <dl className={styles.lines}>
      {trade.lines.filter(isLineShown).map((line, index) => (
        <div key={index}>
          <dt>{titleOf(line)}</dt>
          <dd data-labelcode={Number.parseInt(line.labelCode, 10) || undefined}>{draw(line)}</dd>
        </div>
      ))}
    </dl>
  );
}
