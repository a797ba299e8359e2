import { utils } from '@zek/responsive-common-ui';
import { code, date, entries, number, overflowing } from '@zek/responsive-common-ui/records';
import type { Row } from '@zek/responsive-common-ui/resources';
import { stockCurrency } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { isZero } from '#core/records/taxFields.ts';
import { textsIn } from '#core/records/textsIn.ts';
import type { TextKey } from '#core/texts/index.ts';
import { type AwardTables, hasTaxInfo } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';

const details = textsIn('holdings.awards.rsa.details');
const vestings = textsIn('holdings.awards.rsa.vestings');
const retirement = textsIn('holdings.awards.rsa.details.retirement_eligibility');

/** An end of the restriction period, which the services name in two ways and send as a date or as text. */
const restrictionDate = (id: 'restrictionStart' | 'restrictionEnd', label: TextKey): Field<Row> => ({
  id,
  label,
  value(vesting) {
    const value = vesting[id] ?? vesting[`${id}Date`];
    return typeof value === 'string' ? utils.stringDateToArray(value) : value;
  },
  draw: date(),
});

const localTax = (place: 2 | 3 | 4 | 5 | 6): Field<Row> => ({
  id: `localTax${place}`,
  label: retirement(`local_tax${place}`),
  draw: number(2),
  isHidden: (taxes) => isZero(taxes[`localTax${place}`]),
});

export const restrictedStock: AwardTables = {
  product: GRANT_PRODUCT.RSA,
  informationTab: details('tab.information'),
  information: [
    { id: 'planCode', label: details('plan.code'), draw: overflowing },
    { id: 'status', label: details('status'), draw: grantStatus },
    { id: 'planID', label: details('plan.id') },
    { id: 'settlementType', label: details('settlement.type'), draw: code },
    { id: 'awardsUnitsGranted', label: details('awards.units.granted'), draw: number() },
    {
      id: 'awardsUnitsPrice',
      label: details('awards.units.price'),
      draw: number(2, '0'),
      unit: stockCurrency,
    },
    { id: 'awardsUnitsVested', label: details('awards.units.vested'), draw: number() },
    { id: 'awardsUnitsUnvested', label: details('awards.units.unvested'), draw: number(0, '0') },
    { id: 'awardsUnitsCancelled', label: details('awards.units.cancelled'), draw: number(0, '0') },
    { id: 'sharesPending', label: details('shares.pending'), draw: number(0, '0') },
    { id: 'sharesAvailable', label: details('shares.available'), draw: number(0, '0') },
  ],
  lists: [
    {
      tab: details('tab.vested'),
      uniqueId: 'vestingsRSAVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: hasTaxInfo,
      fields: [
        { id: 'vestDate', label: vestings('vest.date'), draw: date() },
        {
          id: 'fmvCostBasis',
          label: vestings('fmv.cost.basis'),
          draw: number(6, '0.000000'),
          unit: stockCurrency,
        },
        { id: 'numberOfShares', label: vestings('number.of.shares') },
        { id: 'shareDispositionDetail', label: vestings('share.disposition.detail'), draw: entries },
        { id: 'sharesPending', label: vestings('shares.pending'), draw: number(0, '0') },
        { id: 'sharesAvailable', label: vestings('shares.available'), draw: number(0, '0') },
      ],
    },
    {
      tab: details('tab.unvested'),
      uniqueId: 'vestingsRSAUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: [
        { id: 'vestDate', label: vestings('vest.date'), draw: date() },
        { id: 'numberOfShares', label: vestings('number.of.shares') },
        restrictionDate('restrictionStart', vestings('restriction.start')),
        restrictionDate('restrictionEnd', vestings('restriction.end')),
      ],
    },
    {
      tab: details('tab.retirement_eligibility'),
      uniqueId: 'vestingsRSARetirementEligible',
      resource: 'TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS',
      isOptional: true,
      fields: [
        { id: 'transactionDate', label: retirement('transaction_date'), draw: date() },
        { id: 'settlementPaymentMethod', label: retirement('tax_payment_method') },
        { id: 'federalTax', label: retirement('federal_tax'), draw: number(2) },
        { id: 'socialSecurity', label: retirement('social_security'), draw: number(2) },
        { id: 'medicare', label: retirement('medicare'), draw: number(2) },
        { id: 'stateTax', label: retirement('state_tax'), draw: number(2) },
        { id: 'localTax1', label: retirement('local_tax'), draw: number(2) },
        localTax(2),
        localTax(3),
        localTax(4),
        localTax(5),
        localTax(6),
        { id: 'totalTaxesPaid', label: retirement('total_taxes_paid'), draw: number(2) },
        { id: 'sharesWithheldForTaxes', label: retirement('shares_withheld_for_taxes') },
      ],
    },
  ],
};
