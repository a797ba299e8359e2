import { saveForm } from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { useEffect } from 'react';
import { whileBusy } from '#core/controls/busy.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { reopenStep } from '#core/steps/completed.ts';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { FormPage } from './FormPage.tsx';

/** The step of a withdrawal that says where the cash goes. Of an open one, only the amount can change. */
export function FormBeforeOrder({ form }: { form: TransferFormType }) {
  const { isOpenOrder, orderRefNumber } = useAppSelector(({ order }) => order);
  const { transactionType } = useOrder();
  const dispatch = useAppDispatch();
  const { goOn, goBack } = useSteps('form');
  useEffect(() => {
    // Only Next checks the form. Without this, the phone's way forward would lead past one that was changed.
    dispatch(reopenStep('form'));
  }, [dispatch]);

  return (
    <FormPage
      form={form}
      orderId={isOpenOrder ? orderRefNumber : ''}
      isPreviewMode={isOpenOrder}
      backLabel={t('button.back')}
      onBack={goBack}
      nextLabel={t('button.next')}
      handIn={async () => {
        // A model must not change the participant's instructions. Its form is saved if it is placed in the end.
        if (!isOpenOrder && transactionType !== 'model') await whileBusy(saveForm(form));
        return goOn;
      }}
    />
  );
}
