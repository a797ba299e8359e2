import { joinRecords } from '@zek/responsive-common-ui/resources';
import { useEffect } from 'react';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { COVER_COST } from '#core/offer/coverCosts.ts';
import { useResource } from '#core/offer/resources.ts';
import { answered } from '#core/order/answers.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import { TAX_RATE_NAMES } from '#core/worksheet/taxRates.ts';
import { DetailsOne } from './DetailsOne.tsx';
import { DetailsTwo } from './DetailsTwo.tsx';

/** How the proceeds are received, or what is transacted. */
export default function Details() {
  const { isOpenOrder, orderRefNumber } = useAppSelector(({ order }) => order);
  const step = useStepName();
  const openOrder = useResource('MODIFY_ORDERDETAILS', isOpenOrder ? { orderRefNumber } : null);
  // The company, which the attestation of a stock swap names. New orders have it from the first step.
  const company = useResource(openOrder.data?.coverCost === COVER_COST.STOCK_SWAP ? 'USER_PREFERENCE' : null);
  const { hasFailed, reload } = joinRecords(openOrder, company);
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Whoever comes back to the details gets the usual rates: those that were typed in the review were meant for the
    // order as it was.
    for (const name of TAX_RATE_NAMES) dispatch(answered(name, undefined));
  }, [dispatch]);

  if (hasFailed) return <LoadFailure onRefresh={reload} />;
  if (isOpenOrder && (!openOrder.data || openOrder.data.isClosed)) return null;
  return step === 'detailsOne' ? <DetailsOne /> : <DetailsTwo />;
}
