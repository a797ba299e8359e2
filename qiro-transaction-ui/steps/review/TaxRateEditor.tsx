/*
 * Shows a withholding rate with an edit button, or, once text is being typed, a number field with
 * an apply button. What is typed is held by the caller: onType(applied) opens the field with the
 * current rate, each keystroke passes through onType, and onType(undefined) closes it. Applying a
 * changed rate asks for confirmation first, then stores the rate as an answer of the order and
 * calls onApplied so that the order is priced anew.
 */
import { classes } from '@zek/responsive-common-ui/classes';
import { showMessage } from '#core/dialogs/showMessage.tsx';
import { answered } from '#core/order/answers.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppDispatch } from '#core/state.ts';
import { t } from '#core/texts/index.ts';
import {
  rateFault,
  rateText,
  readTaxRate,
  shownRate,
  TAX_RATES,
  type TaxRateName,
} from '#core/worksheet/taxRates.ts';
import type { Worksheet } from '#core/worksheet/worksheet.ts';
import { TextInput } from '#kit';
import { editPicture } from './pictures.ts';
import styles from './Review.module.css';

export interface TaxRateEditorProps {
  name: TaxRateName;
  worksheet: Worksheet;
  /** What is typed; undefined while the rate is only shown. */
  typed: string | undefined;
  onType: (typed: string | undefined) => void;
  /** The order has to be priced anew. */
  onApplied: () => void;
}

/** A withholding rate, which the participant can raise within the bounds of the company. */
export function TaxRateEditor({ name, worksheet, typed, onType, onApplied }: TaxRateEditorProps) {
  const order = useOrder();
  const dispatch = useAppDispatch();
  const offered = readTaxRate(worksheet, name);
  // A rate already answered in the order goes before the one the worksheet offers. An empty answer
  // counts as none, and with neither the rate is an empty text.
  const rate = order[name] || (offered.rate ?? '');
  const applied = rateText(rate);
  const label = t.code(`reviewview.table.${TAX_RATES[name].labelCode}`);
  // Compared with undefined and not merely tested for being falsy, so that a field the participant
  // has emptied stays open.
  if (typed === undefined)
    return (
      <>
        {shownRate(rate)}
        <button
          type="button"
          aria-label={`${t('common.edit')} ${label}`}
          className={classes('tw-ordersummary field-container-edit-btn', styles.edit)}
          data-touch-area
          onClick={() => onType(applied)}
        >
          <img src={editPicture} alt="edit" />
        </button>
      </>
    );

  // Where there is no rate, none need be typed.
  const fault = typed || applied ? rateFault(typed, offered) : null;
  const apply = async () => {
    // The button is only marked with aria-disabled and still takes clicks, so a faulty rate has to
    // be stopped here.
    if (fault) return;
    // Both sides are written by rateText, so the same rate typed in another form counts as
    // unchanged where rateText writes the two alike. The field then closes without a question or
    // new pricing.
    if (rateText(typed) === applied) return onType(undefined);
    const choice = await dispatch(
      showMessage({
        title: t('order.summary.cashflow.modal.title', { 0: t(TAX_RATES[name].label) }),
        content: `${t('order.summary.cashflow.modal.content.part1')}${t('order.summary.cashflow.modal.content.part2')}`,
        submit: t('order.summary.cashflow.modal.button.confirm'),
        cancel: t('order.summary.cashflow.modal.button.cancel'),
      }),
    );
    // The field closes whatever was chosen; after a cancel the typed text is dropped and the
    // earlier rate shows again.
    onType(undefined);
    if (choice !== 'submit') return;
    // The answer is stored before onApplied runs, so that pricing started there finds the new rate
    // in the order.
    dispatch(answered(name, rateText(typed)));
    onApplied();
  };
  return (
    <div className={styles.rate}>
      <TextInput
        text={typed}
        handleOnChange={onType}
        inputType="number"
        inputMode="decimal"
        rightToLeft
        style={{ width: 140 }}
        aria-label={label}
        isValid={fault === null}
        errorMessage={fault ? t(fault) : ''}
        styleErrorMessage={{ width: 200 }}
        info={t('order.summary.cashflow.info.min.max', {
          valueMin: offered.min ?? '',
          valueMax: offered.max ?? '',
        })}
        styleInfo={{ width: 200, whiteSpace: 'normal' }}
      />
      <button
        type="button"
        className={styles.apply}
        data-touch-area
        aria-disabled={fault !== null}
        onClick={apply}
      >
        {t('common.apply')}
      </button>
    </div>
  );
}
