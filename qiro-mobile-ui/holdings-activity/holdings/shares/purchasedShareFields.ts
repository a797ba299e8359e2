/*
 * Defines the fields of the three tabs about a purchased lot: the purchase, its offering periods
 * and its transactions. Share counts take their precision from a type column of the same record,
 * and that column has a different name in purchases and in transactions, hence the two quantity
 * drawers.
 */
import { code, date } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { amount, atSharePrice, price } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { shareQuantityBy } from '#core/records/shareQuantity.ts';

/**
 * Reads `shareType` of the purchase: 2.5 shares show as 2.500 for the type ESPP, even with spaces
 * after it, but as 3 for LOT.
 */
const quantity = { draw: shareQuantityBy('shareType') };
/**
 * Transactions carry no `shareType` among their fields; their `orderType` decides instead, so 2.5
 * with the order type ESPP shows as 2.500.
 */
const orderQuantity = { draw: shareQuantityBy('orderType') };

export const purchaseFields: readonly Field<Partial<Row>>[] = [
  { id: 'planID', label: 'holdings.shares.espp.details.plan.number' },
  { id: 'purchasePrice', label: 'holdings.shares.espp.details.purchase.price', ...price },
  { id: 'shareType', label: 'holdings.shares.espp.details.share.type' },
  { id: 'sharesPurchased', label: 'holdings.shares.espp.details.shares.purchased', ...quantity },
  { id: 'sharesSold', label: 'holdings.shares.espp.details.shares.sold', ...quantity },
  { id: 'sharesWithdrawn', label: 'holdings.shares.espp.details.shares.withdrawn', ...quantity },
  { id: 'sharesUnavailable', label: 'holdings.shares.espp.details.shares.unavailable', ...quantity },
  { id: 'pendingSale', label: 'holdings.shares.espp.details.pending.sale', ...quantity },
  { id: 'sharesAvailable', label: 'holdings.shares.espp.details.shares.available', ...quantity },
  { id: 'dateSharesAvailable', label: 'holdings.shares.espp.details.date.shares.available', draw: date() },
  {
    id: 'unrealizedGainLoss',
    label: 'holdings.shares.espp.details.unrealized.gain.loss',
    ...amount,
    unit: atSharePrice((price, currency) => ` @${price}(${currency})`),
  },
];

/**
 * The market values are prices and the contributions are amounts, so only the latter follow the
 * preferred currency: 400 contributed shows as 500.00 EUR at 1.25.
 */
export const offeringPeriodFields: readonly Field[] = [
  { id: 'offeringStartDate', label: 'holdings.shares.espp.details.offering.period.start.date', draw: date() },
  { id: 'purchaseDate', label: 'holdings.shares.espp.details.purchase.date', draw: date() },
  {
    id: 'fmvOnOfferingStartDate',
    label: 'holdings.shares.espp.details.fmv.on.offering.start.date',
    ...price,
  },
  { id: 'fmvOnPurchaseDate', label: 'holdings.shares.espp.details.fmv.on.purchase.date', ...price },
  { id: 'totalContributions', label: 'holdings.shares.espp.details.total.contributions', ...amount },
  {
    id: 'contributionsUsedToPurchaseShares',
    label: 'holdings.shares.espp.details.contributions.used.to.purchase.shares',
    ...amount,
  },
  { id: 'residualAmount', label: 'holdings.shares.espp.details.residual.amount', ...amount },
];

/**
 * `orderType` is shown as a field and also sets the precision of `quantity` and `sharesDelivered`.
 */
export const transactionFields: readonly Field[] = [
  { id: 'referenceNumber', label: 'holdings.shares.espp.details.reference.number' },
  { id: 'entryDate', label: 'holdings.shares.espp.details.entry.date', draw: date() },
  { id: 'quantity', label: 'holdings.shares.espp.details.quantity', ...orderQuantity },
  { id: 'transactionType', label: 'holdings.shares.espp.details.transaction.type' },
  { id: 'orderType', label: 'holdings.shares.espp.details.order.type' },
  { id: 'limitPrice', label: 'holdings.shares.espp.details.limit.price', ...price },
  { id: 'executionPrice', label: 'holdings.shares.espp.details.execution.price', ...price },
  { id: 'executionDate', label: 'holdings.shares.espp.details.execution.date', draw: date() },
  { id: 'proceedsMethod', label: 'holdings.shares.espp.details.proceeds.mothod', draw: code },
  { id: 'sharesDelivered', label: 'holdings.shares.espp.details.shares.delivered', ...orderQuantity },
];
