/*
 * Describes how one kind of award is laid out: the product it belongs to, the fields of its
 * information tab, and three further tabs that each list records of a resource of their own. It is
 * plain data with a few functions in it and asks for nothing itself. A field names by its id the
 * member of the record to show, by its label the text beside it, and by draw how the value is
 * formatted. The restriction dates are the exception: they take a value function, because their
 * member may go by either of two names and come in either of two forms.
 */
import { utils } from '@zek/responsive-common-ui';
import { code, date, entries, number, overflowing } from '@zek/responsive-common-ui/records';
import { stockCurrency } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { localTax } from '#core/records/taxFields.ts';
import type { TextKey } from '#core/texts/index.ts';
import { type AwardTables, hasTaxInfo } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';

/** The first or last day of the restriction period. The services have two names for each, and send dates or texts. */
const restrictionDate = (id: 'restrictionStart' | 'restrictionEnd', label: TextKey): Field => ({
  id,
  label,
  // Replaces the plain lookup by id, so that draw receives a value that is already settled. The id
  // remains the field's own name, whichever of the two members the value came from.
  value(vesting) {
    // The short name wins and the one ending in Date is the fallback: for restrictionStart this
    // reads restrictionStart, then restrictionStartDate. The operator passes over null and
    // undefined only, so a short name that holds any other value is kept even if the longer one is
    // filled too.
    const value = vesting[id] ?? vesting[`${id}Date`];
    // Texts are parsed into a date array, so that date() gets one form. Arrays pass through as
    // they are, and so does a missing value: a vesting with neither member gives undefined here,
    // not an error, and leaves the wording for that case to draw.
    return typeof value === 'string' ? utils.stringDateToArray(value) : value;
  },
  draw: date(),
});

/**
 * Amounts differ in precision on purpose of their fields: the price of a unit has two decimals and
 * the cost basis six, both with stockCurrency as their unit, while counts of units and shares use
 * none or are shown undrawn. Only the vested list sets hasTaxes, and only the one for retirement
 * eligibility is marked optional. The three uniqueId values must stay distinct, as they tell the
 * lists apart. The first local tax is an ordinary field with two decimals, whereas the second to
 * the sixth are built by localTax. Pending and available shares occur both for the whole award and
 * for each vesting, under different labels.
 */
export const restrictedStock: AwardTables = {
  product: GRANT_PRODUCT.RSA,
  informationTab: 'holdings.awards.rsa.details.tab.information',
  information: [
    { id: 'planCode', label: 'holdings.awards.rsa.details.plan.code', draw: overflowing },
    { id: 'status', label: 'holdings.awards.rsa.details.status', draw: grantStatus },
    { id: 'planID', label: 'holdings.awards.rsa.details.plan.id' },
    { id: 'settlementType', label: 'holdings.awards.rsa.details.settlement.type', draw: code },
    { id: 'awardsUnitsGranted', label: 'holdings.awards.rsa.details.awards.units.granted', draw: number() },
    {
      id: 'awardsUnitsPrice',
      label: 'holdings.awards.rsa.details.awards.units.price',
      draw: number(2, '0'),
      unit: stockCurrency,
    },
    { id: 'awardsUnitsVested', label: 'holdings.awards.rsa.details.awards.units.vested', draw: number() },
    {
      id: 'awardsUnitsUnvested',
      label: 'holdings.awards.rsa.details.awards.units.unvested',
      draw: number(0, '0'),
    },
    {
      id: 'awardsUnitsCancelled',
      label: 'holdings.awards.rsa.details.awards.units.cancelled',
      draw: number(0, '0'),
    },
    { id: 'sharesPending', label: 'holdings.awards.rsa.details.shares.pending', draw: number(0, '0') },
    { id: 'sharesAvailable', label: 'holdings.awards.rsa.details.shares.available', draw: number(0, '0') },
  ],
  lists: [
    {
      tab: 'holdings.awards.rsa.details.tab.vested',
      uniqueId: 'vestingsRSAVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: hasTaxInfo,
      fields: [
        { id: 'vestDate', label: 'holdings.awards.rsa.vestings.vest.date', draw: date() },
        {
          id: 'fmvCostBasis',
          label: 'holdings.awards.rsa.vestings.fmv.cost.basis',
          draw: number(6, '0.000000'),
          unit: stockCurrency,
        },
        { id: 'numberOfShares', label: 'holdings.awards.rsa.vestings.number.of.shares' },
        {
          id: 'shareDispositionDetail',
          label: 'holdings.awards.rsa.vestings.share.disposition.detail',
          draw: entries,
        },
        { id: 'sharesPending', label: 'holdings.awards.rsa.vestings.shares.pending', draw: number(0, '0') },
        {
          id: 'sharesAvailable',
          label: 'holdings.awards.rsa.vestings.shares.available',
          draw: number(0, '0'),
        },
      ],
    },
    {
      tab: 'holdings.awards.rsa.details.tab.unvested',
      uniqueId: 'vestingsRSAUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: [
        { id: 'vestDate', label: 'holdings.awards.rsa.vestings.vest.date', draw: date() },
        { id: 'numberOfShares', label: 'holdings.awards.rsa.vestings.number.of.shares' },
        restrictionDate('restrictionStart', 'holdings.awards.rsa.vestings.restriction.start'),
        restrictionDate('restrictionEnd', 'holdings.awards.rsa.vestings.restriction.end'),
      ],
    },
    {
      tab: 'holdings.awards.rsa.details.tab.retirement_eligibility',
      uniqueId: 'vestingsRSARetirementEligible',
      resource: 'TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS',
      isOptional: true,
      fields: [
        {
          id: 'transactionDate',
          label: 'holdings.awards.rsa.details.retirement_eligibility.transaction_date',
          draw: date(),
        },
        {
          id: 'settlementPaymentMethod',
          label: 'holdings.awards.rsa.details.retirement_eligibility.tax_payment_method',
        },
        {
          id: 'federalTax',
          label: 'holdings.awards.rsa.details.retirement_eligibility.federal_tax',
          draw: number(2),
        },
        {
          id: 'socialSecurity',
          label: 'holdings.awards.rsa.details.retirement_eligibility.social_security',
          draw: number(2),
        },
        {
          id: 'medicare',
          label: 'holdings.awards.rsa.details.retirement_eligibility.medicare',
          draw: number(2),
        },
        {
          id: 'stateTax',
          label: 'holdings.awards.rsa.details.retirement_eligibility.state_tax',
          draw: number(2),
        },
        {
          id: 'localTax1',
          label: 'holdings.awards.rsa.details.retirement_eligibility.local_tax',
          draw: number(2),
        },
        localTax('localTax2', 'holdings.awards.rsa.details.retirement_eligibility.local_tax2'),
        localTax('localTax3', 'holdings.awards.rsa.details.retirement_eligibility.local_tax3'),
        localTax('localTax4', 'holdings.awards.rsa.details.retirement_eligibility.local_tax4'),
        localTax('localTax5', 'holdings.awards.rsa.details.retirement_eligibility.local_tax5'),
        localTax('localTax6', 'holdings.awards.rsa.details.retirement_eligibility.local_tax6'),
        {
          id: 'totalTaxesPaid',
          label: 'holdings.awards.rsa.details.retirement_eligibility.total_taxes_paid',
          draw: number(2),
        },
        {
          id: 'sharesWithheldForTaxes',
          label: 'holdings.awards.rsa.details.retirement_eligibility.shares_withheld_for_taxes',
        },
      ],
    },
  ],
};
