import type { Order } from '../../../core/requests/replies/index.ts';
import { loadScreen } from '../../../core/screens/loadScreen.tsx';
import { useResource } from '../../../core/store/useResource.ts';
import { ActivityListScreen } from '../list/ActivityListScreen.tsx';
import type { ActivityList } from '../list/activityList.ts';
import { orderQuantity, orderRowFields } from './orderFields.ts';

const ordersList: ActivityList<Order> = {
  type: 'orders',
  resource: 'ORDERS',
  listId: 'activityOrdersSummary',
  detailsId: 'activityOrdersViewDetails',
  detailsTitle: 'activity.orders.back.button.label',
  row: {
    height: 136,
    fields: orderRowFields,
    end: orderQuantity,
    testId: 'ordersummary-renderer-container',
    arrowTestId: 'arrow-order-summary-renderer',
    preloaderTestId: 'ordersummary-preloader-container',
    bars: [
      [145, 20, 5],
      [100, 16, 6],
      [170, 16, 8],
      [160, 16, 8],
      [210, 16, 0],
    ],
  },
  recordsName: 'common.type.orders',
  showsNotifications: true,
  idOf: ({ referenceNumberEncrypted }) => referenceNumberEncrypted,
  Details: loadScreen(async () => (await import('./OrderViewDetails.tsx')).default),
};

/** What the participant has ordered, from every plan. */
export default function OrdersContainer() {
  return <ActivityListScreen list={ordersList} records={useResource('ORDERS')} />;
}
