import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { FixedFooter } from '#core/controls/FixedFooter.tsx';
import { Heading } from '#core/controls/Heading.tsx';
import { WizardButton } from '#core/controls/WizardButton.tsx';
import { closeToaster } from '#core/dialogs/toaster.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { orderNumberOf } from '#core/placing/orderNumbers.ts';
import { closeHostModal, HOST_ROUTES } from '#core/requests/phone.ts';
import { t } from '#core/texts/index.ts';

/** The last step: what became of the order. */
export default function Finish() {
  const { placement, worksheet } = useAppSelector(({ order }) => order);
  const { exerciseType } = useOrder();
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(closeToaster()), [dispatch]);

  if (placement.status !== 'placed')
    return (
      <>
        <Heading priority={1}>{t('BIB.modelfinish.message')}</Heading>
        <FixedFooter>
          <WizardButton primary onClick={() => closeHostModal()}>
            {t('button.done')}
          </WizardButton>
        </FixedFooter>
      </>
    );

  return (
    <>
      <Heading priority={1}>{t('BIB.message.product', { 0: t.code(exerciseType) })}</Heading>
      <p>
        {t('FinishPage.OrderNumber')}{' '}
        {orderNumberOf(placement, worksheet, worksheet?.trades[0]?.tradeType) ||
          t('common.status.notApplicable')}
      </p>
      <FixedFooter>
        <WizardButton onClick={() => closeHostModal()}>{t('button.done')}</WizardButton>
        <WizardButton primary onClick={() => closeHostModal(HOST_ROUTES.ORDERS)}>
          {t('button.check.status')}
        </WizardButton>
      </FixedFooter>
    </>
  );
}
