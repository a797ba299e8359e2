import type { ReactNode } from 'react';
import { useSelection } from '#core/selection/selectSelection.ts';
import { t } from '#core/texts/index.ts';
import { figureOf, isRowShown, RATE_ROWS } from '#core/worksheet/figure.ts';
import { shownRate, TAX_RATE_NAMES, TAX_RATES, type TaxRateName } from '#core/worksheet/taxRates.ts';
import type { Trade, WorksheetRow } from '#core/worksheet/worksheet.ts';
import { feeTexts } from './feeTexts.ts';
import styles from './Review.module.css';

const texts = t.add({ common: feeTexts });

/** Some rows have a title only in the table of fees. */
const titleOf = ({ labelCode }: WorksheetRow): string =>
  labelCode.includes('common.')
    ? texts.code(labelCode)
    : texts.code(`reviewview.table.${labelCode}`, texts.code(`common.fee.table.${labelCode}`, labelCode));

export interface WorksheetRowsProps {
  trade: Trade;
  /** Draws a rate that can be changed; without it, rates are only shown. */
  editorOf?: (name: TaxRateName) => ReactNode;
}

/** What a trade brings and costs, row by row. */
export function WorksheetRows({ trade, editorOf }: WorksheetRowsProps) {
  const { hasFractions } = useSelection().terms;

  const draw = (row: WorksheetRow) => {
    const name = TAX_RATE_NAMES.find((rate) => TAX_RATES[rate].labelCode === row.labelCode);
    if (name && editorOf) return editorOf(name);
    return RATE_ROWS.includes(row.labelCode) ? shownRate(row.total) : figureOf(row, hasFractions);
  };
  return (
    <dl className={styles.rows}>
      {trade.rows.filter(isRowShown).map((row, index) => (
        <div key={index}>
          <dt>{titleOf(row)}</dt>
          <dd data-labelcode={Number.parseInt(row.labelCode, 10) || undefined}>{draw(row)}</dd>
        </div>
      ))}
    </dl>
  );
}
