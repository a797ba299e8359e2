import { useEffect } from 'react';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { useResource } from '#core/offer/resources.ts';
import { answered } from '#core/order/answers.ts';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { useStepName } from '#core/steps/useSteps.ts';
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
    dispatch(answered('federalTaxRate', undefined));
    dispatch(answered('stateTaxRate', undefined));
  }, [dispatch]);

  if (error) return <LoadFailure onRefresh={reload} />;
  if (isOpenOrder && (!data || data.isClosed)) return null;
  return step === 'detailsOne' ? <DetailsOne /> : <DetailsTwo />;
}
