import { saveForm } from '@zek/qiro-forms-ui';
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { whileBusy } from '#core/controls/busy.ts';
import { askAboutInstructions } from '#core/placing/askAboutInstructions.tsx';
import { instructedOrder } from '#core/placing/orderNumbers.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useGo } from '#core/steps/useGo.ts';
import { t } from '#core/texts/index.ts';
import { FormPage } from './FormPage.tsx';

/** Says where the proceeds of a placed order go. */
export function FormAfterOrder({ form }: { form: TransferFormType }) {
  const { placement, worksheet, isOpenOrder, orderRefNumber } = useAppSelector(({ order }) => order);
  const orderId = instructedOrder(placement, worksheet) || (isOpenOrder ? orderRefNumber : '');
  const dispatch = useAppDispatch();
  const go = useGo();
  return (
    <FormPage
      form={form}
      orderId={orderId}
      backLabel={t('button.exit')}
      onBack={() => dispatch(askAboutInstructions({ canFillIn: true }))}
      nextLabel={t('button.submit')}
      handIn={async () => {
        // Without an order the form would become the standing instruction.
        if (!orderId) return () => go('/finish/form/save-failure');
        await whileBusy(saveForm(form, orderId));
        return () => go('/finish/form/save-success');
      }}
    />
  );
}
