import { useAppDispatch, useAppSelector } from '#core/app/store.ts';
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { completePhase, keepOfOrder } from '#core/order/orderState.ts';
import { traitsOf } from '#core/order/products.ts';
import { selectDetailsOneRequest, useOrder } from '#core/order/selectOrder.ts';
import { useResource } from '#core/requests/resources.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useGo } from '#core/steps/useGo.ts';
import { t } from '#core/texts/index.ts';
import { AmountSection } from './AmountSection.tsx';
import { CoverCostSection } from './CoverCostSection.tsx';
import { DeliverySection } from './DeliverySection.tsx';
import { isDetailsOneComplete } from './isDetailsOneComplete.ts';
import { ProceedsSection } from './ProceedsSection.tsx';

/** How the proceeds are received. */
export function DetailsOne() {
  const {
    data: options = [],
    error,
    reload,
  } = useResource('DETAILS_ONE', useAppSelector(selectDetailsOneRequest));
  const order = useOrder();
  const dispatch = useAppDispatch();
  const go = useGo();
  if (error) return <LoadFailure onRefresh={reload} />;

  const { proceeds, rows, hasCosts } = traitsOf(order.productIdentifier);
  const goOn = () => {
    dispatch(completePhase('detailsOne'));
    if (rows) dispatch(keepOfOrder({ detailsView: 'two' }));
    else go('/review');
  };

  return (
    <>
      <Heading priority={3}>
        {t.code(
          `transaction.details.title.${order.productIdentifier.toLowerCase()}`,
          t('transaction.details.title.default'),
        )}
      </Heading>
      {!proceeds && <ProceedsSection options={options} />}
      {rows === null && <AmountSection />}
      {order.proceedsType && <DeliverySection />}
      {hasCosts && order.deliveryMethod && <CoverCostSection />}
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
