import { useAppSelector } from '#core/app/store.ts';
import { useOrder } from '#core/order/selectOrder.ts';
import { DetailsOne } from './DetailsOne.tsx';
import { DetailsTwo } from './DetailsTwo.tsx';

/** The second step: how the proceeds are received, then what is transacted. Cash has the first view alone. */
export default function Details() {
  const { detailsView, participantType } = useAppSelector(({ order }) => order);
  const isCash = useOrder().productIdentifier === 'GETCASH';
  return (participantType === 'Modify' ? isCash : detailsView === 'one') ? <DetailsOne /> : <DetailsTwo />;
}
