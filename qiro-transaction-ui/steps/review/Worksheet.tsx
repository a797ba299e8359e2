/*
 * Lays out the priced order on the review step: the summary heading, the cash amount where cash is
 * moved, the rows of the shown trades and the disclaimers. The worksheet comes from the store,
 * while rates being typed come from the caller and go back to it through onTypeRate. An editor for
 * the rates is built here and handed down through the rows, which call it with the name of a rate.
 */
import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { Heading } from '#core/controls/Heading.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppSelector } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import type { TaxRateName } from '#core/worksheet/taxRates.ts';
import styles from './Review.module.css';
import { ReviewDisclaimers } from './ReviewDisclaimers.tsx';
import { ShownTrades } from './ShownTrades.tsx';
import { TaxRateEditor } from './TaxRateEditor.tsx';
import { WorksheetRows } from './WorksheetRows.tsx';

export interface WorksheetProps {
  /** Rates that are being changed, as they are typed. */
  typedRates: Partial<Record<TaxRateName, string>>;
  /**
   * Undefined as the typed text ends the editing of that rate.
   */
  onTypeRate: (name: TaxRateName, typed: string | undefined) => void;
  onApplied: () => void;
}

/** What the order brings and costs, as it was priced. Cash is no more than its amount. */
export function Worksheet({ typedRates, onTypeRate, onApplied }: WorksheetProps) {
  const worksheet = useAppSelector(({ order }) => order.worksheet);
  const { isCash } = useOrder();
  // Without a worksheet, or where it does not let rates be changed, this stays undefined and the
  // rows show the rates as plain text. Each rate gets its own typed text by name, so two can be
  // open at once.
  const editorOf = worksheet?.taxRatesEnabled
    ? (name: TaxRateName) => (
        <TaxRateEditor
          name={name}
          worksheet={worksheet}
          typed={typedRates[name]}
          onType={(typed) => onTypeRate(name, typed)}
          onApplied={onApplied}
        />
      )
    : undefined;

  return (
    <>
      <ShownTrades firstType="MARKET">
        {(trades) => (
          <>
            <Heading priority={3}>{t('review.worksheet.summary.title')}</Heading>
            {isCash && <CashAmount />}
            {trades.map((trade, index) => (
              // The rates are those of the whole order.
              <WorksheetRows key={index} trade={trade} editorOf={index === 0 ? editorOf : undefined} />
            ))}
          </>
        )}
      </ShownTrades>
      <ReviewDisclaimers disclaimers={worksheet?.disclaimers ?? []} />
    </>
  );
}

/**
 * The amount is read from the order and not from the worksheet, and is written in US dollars.
 */
function CashAmount() {
  const { moveCashAmount } = useOrder();
  return (
    <>
      <dl className={styles.rows}>
        <div>
          <dt>{t('review.flow.getCash.amount')}</dt>
          <dd>{formatNumberToCurrency(moveCashAmount, 'USD')}</dd>
        </div>
      </dl>
      <p>{`${t('common.cashdisbottomtxt1')} ${t('common.cashdisbottomtxt2')}`}</p>
    </>
  );
}
