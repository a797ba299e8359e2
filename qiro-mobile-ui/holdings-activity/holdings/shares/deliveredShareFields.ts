import { code, date, overflowing } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { amount, price } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { textsIn } from '#core/records/textsIn.ts';
import { deliveredQuantity } from './deliveredQuantity.ts';

const details = textsIn('holdings.shares.awards.details');
const quantity = { draw: deliveredQuantity('0') };

export const deliveredShareFields: readonly Field<Row>[] = [
  { id: 'benefitPlan', label: details('benefit.plan'), draw: overflowing },
  { id: 'planID', label: details('plan.ID') },
  { id: 'date', label: details('date'), draw: date() },
  { id: 'costPrice', label: details('cost.other.basis'), ...price },
  { id: 'sharesPurchasedDeposited', label: details('shares.purchased.deposited'), ...quantity },
  { id: 'sharesAvailable', label: details('shares.available'), ...quantity },
  { id: 'sharesUnavailable', label: details('shares.unavailable'), ...quantity },
  { id: 'sharesPending', label: details('shares.pending'), ...quantity },
  { id: 'sharesSoldWithdrawn', label: details('shares.sold.withdrawn'), draw: deliveredQuantity() },
  { id: 'dispositionStatus', label: details('disposition.status'), draw: code },
  { id: 'availableValue', label: details('available.value'), ...amount },
  { id: 'unrealizedGainLoss', label: details('unrealized.gain.loss'), ...amount },
];
