import { getFormData, getFormTitle, handleSubmit, saveForm, WireForm } from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { formatDate } from '@zek/responsive-common-ui/date-pattern';
import { useEffect, useRef } from 'react';
import { whileBusy } from '#core/controls/busy.ts';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { forgetFailure } from '#core/dialogs/failure.ts';
import { ModalWindow } from '#core/dialogs/ModalWindow.tsx';
import { useOrder } from '#core/order/selectOrder.ts';
import { askAboutInstructions } from '#core/placing/askAboutInstructions.tsx';
import { instructedOrder } from '#core/placing/orderNumbers.ts';
import { keepOfOrder, useAppDispatch, useAppSelector } from '#core/state.ts';
import { reopenStep } from '#core/steps/completed.ts';
import { startAt } from '#core/steps/startAt.ts';
import { useGo } from '#core/steps/useGo.ts';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { WizardWrapper } from '#kit';
import { Toaster } from '#steps/home/Toaster.tsx';
import styles from './Form.module.css';

/** Takes the instructions for one way of delivery. */
export function FormStep({ form }: { form: TransferFormType }) {
  const { placement, placedOn, worksheet, formData, isOpenOrder, orderRefNumber } = useAppSelector(
    ({ order }) => order,
  );
  const failure = useAppSelector((state) => state.failure);
  const { productIdentifier, transactionType } = useOrder();
  const isSending = useRef(false);
  const buttons = useRef<HTMLDivElement>(null);
  const dispatch = useAppDispatch();
  const go = useGo();
  const { goOn, goBack } = useSteps('form');
  const isCash = productIdentifier === 'GETCASH';
  /** Of an open withdrawal, only the amount can change. */
  const isOnlyShown = isCash && isOpenOrder;
  const orderId = instructedOrder(placement, worksheet) || (isOpenOrder ? orderRefNumber : '');

  useEffect(() => {
    // Only Next checks the form. Without this, the phone's way forward would lead past one that was changed.
    if (isCash) dispatch(reopenStep('form'));
    // Whoever comes back goes on with what was typed.
    return () => {
      dispatch(keepOfOrder({ formData: getFormData(form) }));
    };
  }, [isCash, form, dispatch]);

  const submit = async () => {
    if (isOnlyShown) return goOn();
    if (isSending.current) return;
    isSending.current = true;
    try {
      if (!(await whileBusy(handleSubmit()))) return;
      // Without an order the form would become the standing instruction.
      if (!isCash && !orderId) return go('/finish/form/save-failure');
      // A model must not change the participant's instructions. Its form is saved if it is placed in the end.
      if (transactionType !== 'model') await whileBusy(saveForm(form, orderId));
      // Whoever has left meanwhile stays there.
      if (!buttons.current) return;
      if (!isCash) return go('/finish/form/save-success');
      goOn();
    } catch (error) {
      // The form itself shows what went wrong, with all that was typed.
      console.error('The form was not saved', error instanceof Error ? error.name : '');
    } finally {
      isSending.current = false;
    }
  };
  return (
    <WizardWrapper
      useBackToTop={false}
      className={styles.wizard}
      header={
        <h1 className={styles.title} ref={startAt}>
          {getFormTitle(form)}
        </h1>
      }
      footer={
        <div className={styles.footer} ref={buttons}>
          <WizardButton
            onClick={() => (isCash ? goBack() : dispatch(askAboutInstructions({ canFillIn: true })))}
          >
            {t(isCash ? 'button.back' : 'button.exit')}
          </WizardButton>
          <WizardButton primary onClick={submit}>
            {t(isCash ? 'button.next' : 'button.submit')}
          </WizardButton>
        </div>
      }
    >
      {isOnlyShown && <Toaster />}
      {failure ? (
        <LoadFailure message={failure.message} onRefresh={() => dispatch(forgetFailure())} />
      ) : (
        <WireForm
          formType={form}
          orderId={orderId}
          savedState={formData}
          settlementDate={placedOn || formatDate(new Date(), 'yyyy-MM-dd')}
          isPreviewMode={isOnlyShown}
        />
      )}
      <ModalWindow step="form" />
    </WizardWrapper>
  );
}
