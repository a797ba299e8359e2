import { useAppSelector } from '#core/app/store.ts';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { useResource } from '#core/requests/resources.ts';
import { useStepName } from '#core/steps/useSteps.ts';
import { DetailsOne } from './DetailsOne.tsx';
import { DetailsTwo } from './DetailsTwo.tsx';

/** How the proceeds are received, or what is transacted. */
export default function Details() {
  const { participantType, orderRefNumber } = useAppSelector(({ order }) => order);
  const step = useStepName();
  const isOpenOrder = participantType === 'Modify';
  const { data, error, reload } = useResource('MODIFY_ORDERDETAILS', isOpenOrder ? { orderRefNumber } : null);

  if (error) return <LoadFailure onRefresh={reload} />;
  if (isOpenOrder && (!data || data.isClosed)) return null;
  return step === 'detailsOne' ? <DetailsOne /> : <DetailsTwo />;
}
