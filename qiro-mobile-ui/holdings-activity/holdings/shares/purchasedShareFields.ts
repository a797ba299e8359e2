import { code, date } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { amount, atSharePrice, price } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { shareQuantityBy } from '#core/records/shareQuantity.ts';
import { textsIn } from '#core/records/textsIn.ts';

const details = textsIn('holdings.shares.espp.details');
const quantity = { draw: shareQuantityBy('shareType') };
const orderQuantity = { draw: shareQuantityBy('orderType') };

export const purchaseFields: readonly Field<Partial<Row>>[] = [
  { id: 'planID', label: details('plan.number') },
  { id: 'purchasePrice', label: details('purchase.price'), ...price },
  { id: 'shareType', label: details('share.type') },
  { id: 'sharesPurchased', label: details('shares.purchased'), ...quantity },
  { id: 'sharesSold', label: details('shares.sold'), ...quantity },
  { id: 'sharesWithdrawn', label: details('shares.withdrawn'), ...quantity },
  { id: 'sharesUnavailable', label: details('shares.unavailable'), ...quantity },
  { id: 'pendingSale', label: details('pending.sale'), ...quantity },
  { id: 'sharesAvailable', label: details('shares.available'), ...quantity },
  { id: 'dateSharesAvailable', label: details('date.shares.available'), draw: date() },
  {
    id: 'unrealizedGainLoss',
    label: details('unrealized.gain.loss'),
    ...amount,
    unit: atSharePrice((price, currency) => ` @${price}(${currency})`),
  },
];

export const offeringPeriodFields: readonly Field<Row>[] = [
  { id: 'offeringStartDate', label: details('offering.period.start.date'), draw: date() },
  { id: 'purchaseDate', label: details('purchase.date'), draw: date() },
  { id: 'fmvOnOfferingStartDate', label: details('fmv.on.offering.start.date'), ...price },
  { id: 'fmvOnPurchaseDate', label: details('fmv.on.purchase.date'), ...price },
  { id: 'totalContributions', label: details('total.contributions'), ...amount },
  {
    id: 'contributionsUsedToPurchaseShares',
    label: details('contributions.used.to.purchase.shares'),
    ...amount,
  },
  { id: 'residualAmount', label: details('residual.amount'), ...amount },
];

export const transactionFields: readonly Field<Row>[] = [
  { id: 'referenceNumber', label: details('reference.number') },
  { id: 'entryDate', label: details('entry.date'), draw: date() },
  { id: 'quantity', label: details('quantity'), ...orderQuantity },
  { id: 'transactionType', label: details('transaction.type') },
  { id: 'orderType', label: details('order.type') },
  { id: 'limitPrice', label: details('limit.price'), ...price },
  { id: 'executionPrice', label: details('execution.price'), ...price },
  { id: 'executionDate', label: details('execution.date'), draw: date() },
  { id: 'proceedsMethod', label: details('proceeds.mothod'), draw: code },
  { id: 'sharesDelivered', label: details('shares.delivered'), ...orderQuantity },
];
