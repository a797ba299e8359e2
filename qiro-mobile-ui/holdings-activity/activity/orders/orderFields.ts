/*
 * Describes how an order is drawn, as data: the lines of its row in the list, the quantity at the
 * end of that row, and the fields of its details. A field reads the property named by its id
 * unless it has a value function, and draw formats the result. The names in orderTotals link the
 * two sides of the sums: OrderViewDetails adds up the rows under these names, and the last four
 * detail fields read them back from the merged record.
 */
import { code, date, number } from '@zek/responsive-common-ui/records';
import type { Order } from '#core/activity/activityResources.ts';
import { ORDER_STATUS_CODE } from '#core/activity/activityStatus.ts';
import { SHARE_PRODUCT_TYPE } from '#core/holdings/shareTypes.ts';
import type { ActivityField, Field } from '#core/records/field.ts';
import { shareQuantity } from '#core/records/shareQuantity.ts';

/**
 * Draws two decimals, so 1234.5 reads "1,234.50". A price of -1 reads "TBD", which is why the
 * value functions below must let negative numbers through.
 */
const price = number(2);
/**
 * Draws three decimals: 12.5 reads "12.500", and -1 reads "TBD".
 */
const quantity = shareQuantity(SHARE_PRODUCT_TYPE.SHARES_ESPP);

/** Orders that have no execution price yet. */
const { OPN, OPEN, POPN } = ORDER_STATUS_CODE;
/**
 * Typed as unknown so that includes accepts whatever an order carries as its status.
 */
const waiting: readonly unknown[] = [OPN, OPEN, POPN];

/** The lines of an order in its list. */
export const orderRowFields: readonly Field<Order>[] = [
  { id: 'entryDate', label: 'activity.orders.summary.entry.date', draw: date() },
  { id: 'orderType', label: 'activity.orders.summary.order.type', draw: code },
  {
    id: 'executionPrice',
    label: 'activity.orders.summary.execution.price',
    // For a waiting order this gives false, which leaves the label with nothing after it instead
    // of "N/A". An order with status OPN and a price of 5 therefore shows no price, while one with
    // status PEXE and 1234.5 shows "1,234.50".
    draw: (value, context, order) => !waiting.includes(order.orderStatus) && price(value, context, order),
  },
  {
    id: 'limitPrice',
    label: 'activity.orders.summary.limit.price',
    // A limit of 0 means that there is none and becomes null, which reads "N/A". A limit of -1 is
    // truthy, passes unchanged and reads "TBD".
    value: ({ limitPrice }) => limitPrice || null,
    draw: price,
  },
  { id: 'planType', label: 'activity.orders.summary.product.type', draw: code },
];

/**
 * Stands apart from the row's lines because the list draws it at the end of the row, with the
 * number before its label.
 */
export const orderQuantity: Field<Order> = {
  id: 'quantity',
  label: 'activity.orders.summary.exercise.quantity',
  draw: quantity,
};

/** The amounts that are added up over the parts of an order. */
export const orderTotals = ['totalFees', 'totalTaxes', 'grossProceeds', 'netProceeds'] as const;

/** A total of 0 reads "N/A". */
const total = (id: (typeof orderTotals)[number], label: Field['label']): Field<Order> => ({
  id,
  label,
  // The value is the sum that OrderViewDetails merged into the order. The test for truthiness also
  // turns a missing or NaN sum into null.
  value: (order) => order[id] || null,
  draw: price,
});

/** The fields of an order's details. Some stand in another place while the order is open. */
export const orderFields: readonly ActivityField<Order>[] = [
  { id: 'referenceNumber', label: 'activity.orders.view.details.reference.number' },
  {
    id: 'Source',
    label: 'activity.orders.view.details.source',
    draw: code,
    statuses: ['COMPLETED', 'CANCELLED'],
  },
  { id: 'entryDate', label: 'activity.orders.view.details.entry.date', draw: date() },
  {
    id: 'executionDate',
    label: 'activity.orders.view.details.execution.date',
    draw: date(),
    statuses: ['COMPLETED'],
  },
  {
    id: 'quantity',
    label: 'activity.orders.view.details.quantity',
    draw: quantity,
    statuses: ['COMPLETED', 'CANCELLED'],
  },
  { id: 'orderStatus', label: 'activity.orders.view.details.order.status' },
  {
    id: 'orderType',
    label: 'activity.orders.view.details.order.type',
    draw: code,
    statuses: ['COMPLETED', 'CANCELLED'],
  },
  { id: 'transactionType', label: 'activity.orders.view.details.transaction.type' },
  { id: 'enteredThrough', label: 'activity.orders.view.details.entered.through', statuses: ['OPEN'] },
  { id: 'quantity', label: 'activity.orders.view.details.quantity', draw: quantity, statuses: ['OPEN'] },
  {
    id: 'limitPrice',
    label: 'activity.orders.view.details.limit.price',
    // Same rule as in the row: 0 or a missing limit reads "N/A", and -1 still reaches price.
    value: ({ limitPrice }) => limitPrice || null,
    draw: price,
  },
  {
    id: 'executionPrice',
    label: 'activity.orders.view.details.execution.price',
    // The status needs no check against the waiting ones here, since this field is limited to
    // completed orders. A price of 0 reads "N/A".
    value: ({ executionPrice }) => executionPrice || null,
    draw: price,
    statuses: ['COMPLETED'],
  },
  {
    id: 'enteredThrough',
    label: 'activity.orders.view.details.entered.through',
    statuses: ['COMPLETED', 'CANCELLED'],
  },
  {
    id: 'proceedsMethod',
    label: 'activity.orders.view.details.proceeds.method',
    draw: code,
    statuses: ['OPEN', 'COMPLETED'],
  },
  {
    id: 'fundsAvailableDate',
    label: 'activity.orders.view.details.funds.available.date',
    draw: date(),
    statuses: ['OPEN', 'COMPLETED'],
  },
  total('totalFees', 'activity.orders.view.details.total.fees'),
  total('totalTaxes', 'activity.orders.view.details.total.taxes'),
  total('grossProceeds', 'activity.orders.view.details.gross.proceeds'),
  total('netProceeds', 'activity.orders.view.details.net.proceeds'),
];
