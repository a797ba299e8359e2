/*
 * Shows the available cash, a button that moves all of it and a field for another amount. Nothing
 * is kept here: the button and the field both write moveCashAmount to the order, and the next
 * render takes the value and its error from there.
 */
import { IconButton } from '@zek/responsive-common-ui';
import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { byAnyKey } from '#core/controls/byAnyKey.ts';
import { TextField } from '#core/controls/TextField.tsx';
import { answered } from '#core/order/answers.ts';
import { isCashAvailable, typedAmount } from '#core/order/cash.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppDispatch } from '#core/state.ts';
import { answer } from '#core/steps/answer.ts';
import { t } from '#core/texts/index.ts';
import styles from './AmountSection.module.css';
import { FieldError } from './FieldError.tsx';

/** How much cash is withdrawn. */
export function AmountSection() {
  const order = useOrder();
  const dispatch = useAppDispatch();
  const { moveCashAmount, availableCash } = order;
  // The amount is kept as text, as it would be typed: a balance of 1600.5 becomes "1600.5",
  // without the currency format shown above the field.
  const moveAll = () => dispatch(answered('moveCashAmount', String(availableCash)));
  // An amount that is not new raises no error, whatever the balance is.
  const hasError = order.hasNewAmount && !isCashAvailable(order);
  // `hasError || undefined` leaves the attribute out, where false would be written as
  // data-error="false". typedAmount also gets the amount before the change and the caret, so it
  // can tell what was typed from what stood there.
  return (
    <section className={styles.amount}>
      <div>{t('transaction.amountdeliverymethod.cash.available.balance', { 0: '(USD)' })}</div>
      <div className={styles.balance}>
        <span>{formatNumberToCurrency(availableCash, 'USD')}</span>
        <IconButton className={styles.all} onClick={moveAll} onKeyDown={byAnyKey(moveAll)}>
          {t('transaction.amountdeliverymethod.cash.move.all.out.it')}
        </IconButton>
      </div>
      <label htmlFor="amountToMove" data-error={hasError || undefined}>
        {t('transaction.amountdeliverymethod.cash.amonut.to.move', { 0: '(USD)' })}
      </label>
      <TextField
        id="amountToMove"
        takes="FloatNumber"
        inputMode="decimal"
        value={moveCashAmount}
        hasError={hasError}
        aria-describedby={hasError ? 'amountToMoveError' : undefined}
        onChange={(text, caret) =>
          dispatch(answer('moveCashAmount', typedAmount(moveCashAmount, text, caret)))
        }
      />
      {hasError && (
        <FieldError
          id="amountToMoveError"
          text={t('transaction.amountdeliverymethod.cash.incorrect.value.error')}
        />
      )}
    </section>
  );
}
