import { useEffect } from 'react';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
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
  const { data, error, reload } = useResource('MODIFY_ORDERDETAILS', isOpenOrder ? { orderRefNumber } : null);
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Whoever comes back to the details gets the usual rates: those that were typed in the review were meant for the
    // order as it was.
    for (const name of TAX_RATE_NAMES) dispatch(answered(name, undefined));
  }, [dispatch]);

  if (error) return <LoadFailure onRefresh={reload} />;
  if (isOpenOrder && (!data || data.isClosed)) return null;
  return step === 'detailsOne' ? <DetailsOne /> : <DetailsTwo />;
}
