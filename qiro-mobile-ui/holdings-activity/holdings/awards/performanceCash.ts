import { date, number, overflowing } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { amount } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { textsIn } from '#core/records/textsIn.ts';
import { type AwardTables, hasTaxInfo, payoutFields } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';
import { withPerformanceButton } from './performanceButton.tsx';

const details = textsIn('holdings.awards.pc.details');
const vestings = textsIn('holdings.awards.pc.vestings');

const vestingFields: readonly Field<Row>[] = [
  { id: 'vestDate', label: vestings('vest.date'), draw: date() },
  { id: 'currentTargetAmount', label: vestings('current.target.amount'), ...amount },
  { id: 'appliedMultiplier', label: vestings('applied.multiplier'), draw: number(6) },
  { id: 'amountAttained', label: vestings('amount.attained'), ...amount },
  { id: 'amountUnattained', label: vestings('amount.unattained'), ...amount },
  { id: 'amountVested', label: vestings('amount.vested'), ...amount },
];

export const performanceCash: AwardTables = {
  product: GRANT_PRODUCT.PC,
  informationTab: details('tab.information'),
  information: [
    { id: 'planCode', label: details('plan.code'), draw: overflowing },
    { id: 'status', label: details('status'), draw: grantStatus },
    { id: 'planID', label: details('plan.id') },
    { id: 'currencyCode', label: details('granted.in') },
    { id: 'amountGranted', label: details('original.target.amount.granted'), ...amount },
    {
      id: 'currentTargetAmount',
      label: details('current.target.amount'),
      ...amount,
      draw: withPerformanceButton(amount.draw),
    },
    { id: 'amountAttained', label: details('amount.attained'), ...amount },
    { id: 'amountUnattained', label: details('amount.unattained'), ...amount },
    { id: 'amountVested', label: details('amount.vested'), ...amount },
    { id: 'amountUnvested', label: details('amount.unvested'), ...amount },
    { id: 'amountCancelled', label: details('amount.cancelled'), ...amount },
    { id: 'amountPending', label: details('amount.pending'), ...amount },
    { id: 'amountDelivered', label: details('amount.delivered'), ...amount },
  ],
  lists: [
    {
      tab: details('tab.vested'),
      uniqueId: 'vestingsPCVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: hasTaxInfo,
      fields: [...vestingFields, ...payoutFields('pc')],
    },
    {
      tab: details('tab.unvested'),
      uniqueId: 'vestingsPCUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: vestingFields,
    },
  ],
};
