import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { completePhase, keepOfOrder } from '#core/order/orderState.ts';
import { selectDetailsOneRequest, useOrder } from '#core/order/selectOrder.ts';
import { useResource } from '#core/requests/resources.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useGo } from '#core/steps/useGo.ts';
import { t } from '#core/texts/index.ts';
import { DeliverySection } from './DeliverySection.tsx';
import { isDetailsOneComplete } from './isDetailsOneComplete.ts';

/** How the proceeds are received. */
export function DetailsOne() {
  const { error, reload } = useResource('DETAILS_ONE', useAppSelector(selectDetailsOneRequest));
  const order = useOrder();
  const dispatch = useAppDispatch();
  const go = useGo();
  if (error) return <LoadFailure onRefresh={reload} />;

  const goOn = () => {
    dispatch(completePhase('detailsOne'));
    dispatch(keepOfOrder({ detailsView: 'two' }));
  };

  return (
    <>
      <Heading priority={3}>
        {t.code(
          `transaction.details.title.${order.productIdentifier.toLowerCase()}`,
          t('transaction.details.title.default'),
        )}
      </Heading>
      <DeliverySection />
      <StepFooter
        step={2}
        onBack={() => go('/')}
        onNext={goOn}
        isNextDisabled={!isDetailsOneComplete(order)}
        dataCollection={t('data.collector.details1.next.button')}
      />
    </>
  );
}
