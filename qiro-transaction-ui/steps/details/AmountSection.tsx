import { useAppDispatch } from '#core/app/store.ts';
import { TextField } from '#core/controls/TextField.tsx';
import { answer } from '#core/order/answer.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { t } from '#core/texts/index.ts';

/** How much cash is withdrawn. */
export function AmountSection() {
  const { moveCashAmount, availableCash } = useOrder();
  const dispatch = useAppDispatch();
  return (
    <section>
      <label htmlFor="amountToMove">
        {t('transaction.amountdeliverymethod.cash.available.balance', { 0: availableCash })}
      </label>
      <TextField
        id="amountToMove"
        inputMode="decimal"
        value={moveCashAmount}
        hasError={!(Number(moveCashAmount) <= availableCash)}
        onChange={(text) => dispatch(answer('moveCashAmount', text))}
      />
    </section>
  );
}
