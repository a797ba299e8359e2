/*
 * Writes the rows of summaryRows as a list of terms in a dialog. Order, selection and step are
 * read through hooks, so an open panel is drawn again when they change; only isFSSTabSelected is
 * fixed by whoever opens it.
 */
import { DIALOG_TITLE } from '#core/dialogs/dialog.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useSelection } from '#core/selection/selectSelection.ts';
import { useAppSelector } from '#core/state.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { summaryRows } from './summaryRows.ts';
import styles from './TransactionSummary.module.css';

/** What the order has come to so far. It follows the order while it is open. */
export function TransactionSummary({ isFSSTabSelected }: { isFSSTabSelected: boolean }) {
  const order = useOrder();
  const selection = useSelection();
  const isOpenOrder = useAppSelector((state) => state.order.isOpenOrder);
  const step = useStepName();
  // Only in these two steps does the row on what to sell show either the whole shares or the part
  // of one; before them it shows the quantity undivided.
  const isSplit = step === 'review' || step === 'finish';

  return (
    <div className={styles.summary}>
      <h3 id={DIALOG_TITLE}>{t('common.summary')}</h3>
      <dl>
        {summaryRows({ order, selection, isSplit, isFSSTabSelected }).map(([label, value]) => (
          <div key={label}>
            <dt>{t(label)}:</dt>
            <dd>{value || (isOpenOrder ? t('common.status.notApplicable') : '-')}</dd>
          </div>
        ))}
      </dl>
    </div>
  );
}
