/*
 * Describes the details of a performance award that is counted in units: an information tab, then
 * the vested and the unvested vestings. Units and shares are drawn as numbers in the information
 * tab, while the lists show most unit counts as received. Only the price and the cost basis carry
 * a currency, that of the stock, so nothing here is an amount of cash to convert.
 */
import { date, entries, number, overflowing } from '@zek/responsive-common-ui/records';
import { price, stockCurrency } from '#core/records/amounts.ts';
import type { AwardTables } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';
import { withPerformanceButton } from './performance.tsx';

/**
 * The draw decides what a gap reads as: the units, drawn with number(), read N/A, while the
 * shares, drawn with number(0, '0'), read 0. The current target wraps number() to gain the
 * performance button, so 8000 still reads 8,000. The price is rounded for display, 45.678 to
 * 45.68. In the unvested list the two restriction dates stay empty when missing, unlike the vest
 * date, which uses the default of date.
 */
export const performanceStock: AwardTables = {
  product: GRANT_PRODUCT.PSA,
  informationTab: 'holdings.awards.psa.details.tab.information',
  information: [
    { id: 'planCode', label: 'holdings.awards.psa.details.plan.code', draw: overflowing },
    { id: 'status', label: 'holdings.awards.psa.details.status', draw: grantStatus },
    { id: 'planID', label: 'holdings.awards.psa.details.plan.id' },
    { id: 'unitsGranted', label: 'holdings.awards.psa.details.original.target.award', draw: number() },
    {
      id: 'unitsCurrentTarget',
      label: 'holdings.awards.psa.details.current.target.awards.units.granted',
      draw: withPerformanceButton(number()),
    },
    { id: 'unitsPrice', label: 'holdings.awards.psa.details.awards.units.price', ...price },
    { id: 'unitsAttained', label: 'holdings.awards.psa.details.awards.units.attained', draw: number() },
    { id: 'unitsUnattained', label: 'holdings.awards.psa.details.awards.units.unattained', draw: number() },
    { id: 'unitsVested', label: 'holdings.awards.psa.details.awards.units.vested', draw: number() },
    { id: 'unitsUnvested', label: 'holdings.awards.psa.details.awards.units.unvested', draw: number() },
    { id: 'unitsCancelled', label: 'holdings.awards.psa.details.awards.units.cancelled', draw: number() },
    { id: 'sharesPending', label: 'holdings.awards.psa.details.shares.pending', draw: number(0, '0') },
    { id: 'sharesAvailable', label: 'holdings.awards.psa.details.shares.available', draw: number(0, '0') },
  ],
  lists: [
    {
      tab: 'holdings.awards.psa.details.tab.vested',
      uniqueId: 'vestingsPSAVested',
      resource: 'VESTINGS_VESTED',
      // Taxes can be shown for every vested row here, whatever its displayTaxInfo says; the cash
      // awards ask that flag for each row. The unvested list has no such function and so offers
      // none.
      hasTaxes: () => true,
      fields: [
        { id: 'vestDate', label: 'holdings.awards.psa.vestings.vest.date', draw: date() },
        {
          id: 'fmvCostBasis',
          label: 'holdings.awards.psa.vestings.fmv.cost.basis',
          draw: number(6),
          unit: stockCurrency,
        },
        { id: 'currentTargetAwardsUnits', label: 'holdings.awards.psa.vestings.current.target.awards.units' },
        {
          id: 'appliedMultiplier',
          label: 'holdings.awards.psa.vestings.applied.multiplier',
          draw: number(6),
        },
        { id: 'unitsAttained', label: 'holdings.awards.psa.vestings.units.attained' },
        { id: 'unitsUnattained', label: 'holdings.awards.psa.vestings.units.unattained' },
        { id: 'unitsVested', label: 'holdings.awards.psa.vestings.units.vested' },
        {
          id: 'shareDispositionDetail',
          label: 'holdings.awards.psa.vestings.share.disposition.detail',
          draw: entries,
        },
        { id: 'sharesPending', label: 'holdings.awards.psa.vestings.shares.pending', draw: number(0, '0') },
        {
          id: 'sharesAvailable',
          label: 'holdings.awards.psa.vestings.shares.available',
          draw: number(0, '0'),
        },
      ],
    },
    {
      tab: 'holdings.awards.psa.details.tab.unvested',
      uniqueId: 'vestingsPSAUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: [
        { id: 'vestDate', label: 'holdings.awards.psa.vestings.vest.date', draw: date() },
        { id: 'targetAwardsUnits', label: 'holdings.awards.psa.vestings.target.awards.units' },
        {
          id: 'appliedMultiplier',
          label: 'holdings.awards.psa.vestings.applied.multiplier',
          draw: number(6),
        },
        { id: 'unitsAttained', label: 'holdings.awards.psa.vestings.units.attained' },
        { id: 'unitsUnattained', label: 'holdings.awards.psa.vestings.units.unattained' },
        { id: 'actualSharesVesting', label: 'holdings.awards.psa.vestings.actual.shares.vesting' },
        {
          id: 'restrictionStartDate',
          label: 'holdings.awards.psa.vestings.restriction.start.date',
          draw: date(''),
        },
        {
          id: 'restrictionEndDate',
          label: 'holdings.awards.psa.vestings.restriction.end.date',
          draw: date(''),
        },
      ],
    },
  ],
};
