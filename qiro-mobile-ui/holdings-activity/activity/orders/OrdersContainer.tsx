/*
 * Shows the list of orders and connects it to the details of the one that is tapped. A constant
 * description tells ActivityListScreen how to draw a row and which component shows the details,
 * while the container supplies the records and their reload. Selecting an order starts the request
 * for its totals, which OrderViewDetails then reads under the same query.
 */
import { type Order, totalsQuery } from '#core/activity/activityResources.ts';
import { resources, useResource } from '#core/resources.ts';
import { useAppDispatch } from '#core/state.ts';
import { ActivityListScreen } from '../list/ActivityListScreen.tsx';
import type { ActivityList } from '../list/activityList.ts';
import OrderViewDetails from './OrderViewDetails.tsx';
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
  // The parts of a split order can share this reference, so it does not tell two rows apart by
  // itself.
  referenceOf: ({ referenceNumberEncrypted }) => referenceNumberEncrypted,
  Details: OrderViewDetails,
};

/** What the participant has ordered, from every plan. */
export default function OrdersContainer() {
  const dispatch = useAppDispatch();
  const orders = useResource('ORDERS');
  return (
    <ActivityListScreen
      list={ordersList}
      records={orders}
      handleOnError={orders.reload}
      handleSelect={(order) => {
        // This has to be the query that OrderViewDetails builds, or the details would wait for a
        // different request from the one started here.
        const query = totalsQuery(order);
        if (query) dispatch(resources.fetch('ORDERS_VIEW_DETAILS', query));
      }}
    />
  );
}
