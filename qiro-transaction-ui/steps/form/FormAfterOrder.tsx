/*
 * Wraps `FormPage` for an order that is already placed: the form is saved for that order, and the
 * outcome picks the page that follows.
 */
import type { TransferFormType } from '@zek/qiro-forms-ui/form-types';
import { askAboutInstructions } from '#core/placing/askAboutInstructions.tsx';
import { instructedOrder } from '#core/placing/orderNumbers.ts';
import { saveForOrder } from '#core/placing/startPlacing.tsx';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useGo } from '#core/steps/useGo.ts';
import { t } from '#core/texts/index.ts';
import { FormPage } from './FormPage.tsx';

/** Says where the proceeds of a placed order go. */
export function FormAfterOrder({ form }: { form: TransferFormType }) {
  const orderId = useAppSelector(({ order }) => instructedOrder(order));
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
        // A save that is reported as failed does not keep the participant here but leads to the
        // failure page.
        const isSaved = await dispatch(saveForOrder(form));
        // Returns the way on instead of taking it, because `FormPage` calls it only if the
        // participant is still there.
        return () => go(`/finish/form/save-${isSaved ? 'success' : 'failure'}`);
      }}
    />
  );
}
