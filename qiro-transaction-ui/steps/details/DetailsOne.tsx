/*
 * Lays out the first details step from the order in the store, which decides the sections that
 * appear. A new order requests its proceeds options with the answers given so far, and an open
 * order passes null instead. A failed load replaces the sections but leaves the footer, so the
 * participant can still move between steps.
 */
import { Heading } from '#core/controls/Heading.tsx';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { COVER_COST } from '#core/offer/coverCosts.ts';
import { traitsOf } from '#core/offer/products.ts';
import { resources, useResource } from '#core/offer/resources.ts';
import { hasDelivery } from '#core/order/missingChoice.ts';
import { selectDetailsOneRequest, useOrder } from '#core/order/selectOrder.ts';
import { closeHostModal, HOST_ROUTES } from '#core/phone/phone.ts';
import { formBeforeOrder } from '#core/placing/instructions.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { StepFooter } from '#core/steps/StepFooter.tsx';
import { useSteps } from '#core/steps/useSteps.ts';
import { t } from '#core/texts/index.ts';
import { line } from '#line';
import { AmountSection } from './AmountSection.tsx';
import { CoverCostSection } from './CoverCostSection.tsx';
import { DeliverySection } from './DeliverySection.tsx';
import { ProceedsSection } from './ProceedsSection.tsx';

/** How the proceeds are received. */
export function DetailsOne() {
  const request = useAppSelector(selectDetailsOneRequest);
  const isOpenOrder = useAppSelector((state) => state.order.isOpenOrder);
  // Until data arrives the list is empty, so ProceedsSection can map over it without a check.
  const { data: options = [], error, reload } = useResource('DETAILS_ONE', isOpenOrder ? null : request);
  const order = useOrder();
  const dispatch = useAppDispatch();
  const { goOn, goBack } = useSteps('detailsOne');

  // A product whose traits already name the proceeds gets no ProceedsSection.
  const { proceeds, hasCosts } = traitsOf(order.productIdentifier);
  // The fetch is started but not awaited, so the step changes at once. A cash order refreshes the
  // accounts only when formBeforeOrder gives a falsy result, any other order only when its cost is
  // covered by a stock swap.
  const leave = () => {
    // Review and attestation show the participant's accounts as they are now.
    if (order.isCash ? !formBeforeOrder(order) : order.coverCost === COVER_COST.STOCK_SWAP)
      dispatch(resources.fetch('PARTICIPANT_SUMMARY'));
    goOn();
  };

  // Going back from an open order closes the host's modal, as this is where such an order starts.
  return (
    <>
      <Heading priority={3}>
        {t.code(
          `transaction.details.title.${order.productIdentifier.toLowerCase()}`,
          t('transaction.details.title.default'),
        )}
      </Heading>
      {error ? (
        <LoadFailure onRefresh={reload} />
      ) : (
        <>
          {!proceeds && <ProceedsSection options={options} />}
          {order.isCash && <AmountSection />}
          {order.proceedsType && (!isOpenOrder || line.redirectsWithdrawals) && <DeliverySection />}
          {hasCosts && hasDelivery(order) && <CoverCostSection />}
        </>
      )}
      <StepFooter
        onBack={() => (isOpenOrder ? closeHostModal(HOST_ROUTES.CASH_DISBURSEMENTS) : goBack())}
        onNext={leave}
        dataCollection={t('data.collector.details1.next.button')}
      />
    </>
  );
}
