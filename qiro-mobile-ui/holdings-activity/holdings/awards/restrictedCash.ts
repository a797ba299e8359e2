import { date, overflowing } from '@zek/responsive-common-ui/records';
import { amount } from '#core/records/amounts.ts';
import { textsIn } from '#core/records/textsIn.ts';
import { type AwardTables, hasTaxInfo, payoutFields } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';

const details = textsIn('holdings.awards.rc.details');
const vestings = textsIn('holdings.awards.rc.vestings');

export const restrictedCash: AwardTables = {
  product: GRANT_PRODUCT.RC,
  informationTab: details('tab.information'),
  information: [
    { id: 'planCode', label: details('plan.code'), draw: overflowing },
    { id: 'status', label: details('status'), draw: grantStatus },
    { id: 'planID', label: details('plan.id') },
    { id: 'currencyCode', label: details('granted.in') },
    { id: 'amountGranted', label: details('amount.granted.in'), ...amount },
    { id: 'amountVested', label: details('amount.vested'), ...amount },
    { id: 'amountUnvested', label: details('amount.unvested'), ...amount },
    { id: 'amountCancelled', label: details('amount.cancelled'), ...amount },
    { id: 'amountPending', label: details('amount.pending'), ...amount },
    { id: 'amountDelivered', label: details('amount.delivered'), ...amount },
  ],
  requests: ['VESTINGS_UNVESTED', 'VESTINGS_VESTED'],
  lists: [
    {
      tab: details('tab.vested'),
      uniqueId: 'vestingsRCVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: hasTaxInfo,
      fields: [
        { id: 'vestDate', label: vestings('vest.date'), draw: date() },
        { id: 'amountGranted', label: vestings('amount.granted'), ...amount },
        { id: 'amountVested', label: vestings('amount.vested'), ...amount },
        ...payoutFields('rc'),
      ],
    },
    {
      tab: details('tab.unvested'),
      uniqueId: 'vestingsRCUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: [
        { id: 'vestDate', label: vestings('vest.date'), draw: date() },
        { id: 'amount', label: vestings('amount'), ...amount },
      ],
    },
  ],
};
