/*
 * Edits the limit price held in the order. What is typed passes through keptLimit before it
 * reaches the store, and the field then shows the stored value. The fault is worked out afresh on
 * each render from the order, the selection and the open order, so it is never stored and cannot
 * go stale.
 */
import { TextField } from '#core/controls/TextField.tsx';
import { selectOpenOrder, useOrder } from '#core/order/selectOrder.ts';
import { findLimitFault, keptLimit } from '#core/selection/limitPrice.ts';
import { useSelection } from '#core/selection/selectSelection.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';
import { FieldError } from './FieldError.tsx';
import styles from './SelectionDropdown.module.css';
import { explainSelectAll } from './sellNotices.ts';

/** The lowest price at which shares are sold. */
export function LimitPrice() {
  const order = useOrder();
  const selection = useSelection();
  const openOrder = useAppSelector(selectOpenOrder);
  const dispatch = useAppDispatch();
  const fault = findLimitFault(order, selection, openOrder);
  // Leaving the field dispatches explainSelectAll only when a price is present. The label's
  // data-error is true or undefined, and React omits an undefined attribute.
  return (
    <div className={styles.field}>
      <label htmlFor="limitPrice" data-error={fault !== null || undefined}>
        {t('WHATTOSELL.limitingPrice.title')}
      </label>
      <TextField
        id="limitPrice"
        takes="FloatNumber"
        inputMode="decimal"
        placeholder={t('detailView2.limitprice.placeHolder')}
        value={order.limitPrice}
        disabled={selection.isEverythingBarred || openOrder?.isMarketOrder}
        hasError={fault !== null}
        aria-describedby={fault ? 'limitPriceError' : undefined}
        title={fault ? t('detailsViewStep2.errorMessage.negativeInput') : undefined}
        onChange={(typed) => {
          // Null means the input is refused: nothing is dispatched and the field keeps its former
          // value. The test is against null so that an empty result would still be stored.
          const limit = keptLimit(typed);
          if (limit !== null) dispatch(answer('limitPrice', limit));
        }}
        onBlur={() => order.limitPrice && dispatch(explainSelectAll())}
      />
      {fault && <FieldError id="limitPriceError" text={t(fault)} />}
    </div>
  );
}
