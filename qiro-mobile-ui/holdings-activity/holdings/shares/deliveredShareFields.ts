/*
 * Defines the fields shown for shares that an award delivered: for each the column it reads, its
 * label and how its value is drawn. The share counts go through `deliveredQuantity`, which decides
 * at drawing time between whole numbers and a count that depends on the row's `type`.
 */
import { code, date, overflowing } from '@zek/responsive-common-ui/records';
import { amount, price } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { deliveredQuantity } from './deliveredQuantity.ts';

/**
 * The '0' is handed on for missing counts and matters only where whole numbers are drawn; the
 * drawing by type never receives it. The sold or withdrawn count below passes nothing, so it does
 * not share this constant.
 */
const quantity = { draw: deliveredQuantity('0') };

export const deliveredShareFields: readonly Field[] = [
  { id: 'benefitPlan', label: 'holdings.shares.awards.details.benefit.plan', draw: overflowing },
  { id: 'planID', label: 'holdings.shares.awards.details.plan.ID' },
  { id: 'date', label: 'holdings.shares.awards.details.date', draw: date() },
  { id: 'costPrice', label: 'holdings.shares.awards.details.cost.other.basis', ...price },
  {
    id: 'sharesPurchasedDeposited',
    label: 'holdings.shares.awards.details.shares.purchased.deposited',
    ...quantity,
  },
  { id: 'sharesAvailable', label: 'holdings.shares.awards.details.shares.available', ...quantity },
  { id: 'sharesUnavailable', label: 'holdings.shares.awards.details.shares.unavailable', ...quantity },
  { id: 'sharesPending', label: 'holdings.shares.awards.details.shares.pending', ...quantity },
  {
    id: 'sharesSoldWithdrawn',
    label: 'holdings.shares.awards.details.shares.sold.withdrawn',
    draw: deliveredQuantity(),
  },
  { id: 'dispositionStatus', label: 'holdings.shares.awards.details.disposition.status', draw: code },
  { id: 'availableValue', label: 'holdings.shares.awards.details.available.value', ...amount },
  { id: 'unrealizedGainLoss', label: 'holdings.shares.awards.details.unrealized.gain.loss', ...amount },
];
