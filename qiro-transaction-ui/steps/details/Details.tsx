import { useAppSelector } from '#core/app/store.ts';
import { LoadFailure } from '#core/controls/LoadFailure.tsx';
import { useResource } from '#core/requests/resources.ts';
import { DetailsOne } from './DetailsOne.tsx';
import { DetailsTwo } from './DetailsTwo.tsx';

/** The second step: how the proceeds are received, then what is transacted. Cash has the first view alone. */
export default function Details() {
  const { detailsView, participantType, orderRefNumber } = useAppSelector(({ order }) => order);
  const isOpenOrder = participantType === 'Modify';
  const { data, error, reload } = useResource('MODIFY_ORDERDETAILS', isOpenOrder ? { orderRefNumber } : null);

  if (error) return <LoadFailure onRefresh={reload} />;
  if (!isOpenOrder) return detailsView === 'one' ? <DetailsOne /> : <DetailsTwo />;
  if (!data || data.isClosed) return null;
  return data.productIdentifier === 'GETCASH' ? <DetailsOne /> : <DetailsTwo />;
}
