import { date, entries, number, overflowing } from '@zek/responsive-common-ui/records';
import { price, stockCurrency } from '#core/records/amounts.ts';
import { textsIn } from '#core/records/textsIn.ts';
import type { AwardTables } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';
import { withPerformanceButton } from './performanceButton.tsx';

const details = textsIn('holdings.awards.psa.details');
const vestings = textsIn('holdings.awards.psa.vestings');

export const performanceStock: AwardTables = {
  product: GRANT_PRODUCT.PSA,
  informationTab: details('tab.information'),
  information: [
    { id: 'planCode', label: details('plan.code'), draw: overflowing },
    { id: 'status', label: details('status'), draw: grantStatus },
    { id: 'planID', label: details('plan.id') },
    { id: 'unitsGranted', label: details('original.target.award'), draw: number() },
    {
      id: 'unitsCurrentTarget',
      label: details('current.target.awards.units.granted'),
      draw: withPerformanceButton(number()),
    },
    { id: 'unitsPrice', label: details('awards.units.price'), ...price },
    { id: 'unitsAttained', label: details('awards.units.attained'), draw: number() },
    { id: 'unitsUnattained', label: details('awards.units.unattained'), draw: number() },
    { id: 'unitsVested', label: details('awards.units.vested'), draw: number() },
    { id: 'unitsUnvested', label: details('awards.units.unvested'), draw: number() },
    { id: 'unitsCancelled', label: details('awards.units.cancelled'), draw: number() },
    { id: 'sharesPending', label: details('shares.pending'), draw: number(0, '0') },
    { id: 'sharesAvailable', label: details('shares.available'), draw: number(0, '0') },
  ],
  lists: [
    {
      tab: details('tab.vested'),
      uniqueId: 'vestingsPSAVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: () => true,
      fields: [
        { id: 'vestDate', label: vestings('vest.date'), draw: date() },
        { id: 'fmvCostBasis', label: vestings('fmv.cost.basis'), draw: number(6), unit: stockCurrency },
        { id: 'currentTargetAwardsUnits', label: vestings('current.target.awards.units') },
        { id: 'appliedMultiplier', label: vestings('applied.multiplier'), draw: number(6) },
        { id: 'unitsAttained', label: vestings('units.attained') },
        { id: 'unitsUnattained', label: vestings('units.unattained') },
        { id: 'unitsVested', label: vestings('units.vested') },
        { id: 'shareDispositionDetail', label: vestings('share.disposition.detail'), draw: entries },
        { id: 'sharesPending', label: vestings('shares.pending'), draw: number(0, '0') },
        { id: 'sharesAvailable', label: vestings('shares.available'), draw: number(0, '0') },
      ],
    },
    {
      tab: details('tab.unvested'),
      uniqueId: 'vestingsPSAUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: [
        { id: 'vestDate', label: vestings('vest.date'), draw: date() },
        { id: 'targetAwardsUnits', label: vestings('target.awards.units') },
        { id: 'appliedMultiplier', label: vestings('applied.multiplier'), draw: number(6) },
        { id: 'unitsAttained', label: vestings('units.attained') },
        { id: 'unitsUnattained', label: vestings('units.unattained') },
        { id: 'actualSharesVesting', label: vestings('actual.shares.vesting') },
        { id: 'restrictionStartDate', label: vestings('restriction.start.date'), draw: date('') },
        { id: 'restrictionEndDate', label: vestings('restriction.end.date'), draw: date('') },
      ],
    },
  ],
};
