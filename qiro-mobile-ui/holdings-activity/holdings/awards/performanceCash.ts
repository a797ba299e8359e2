/*
 * Describes the details of a performance cash award: an information tab and two lists of vestings,
 * the vested before the unvested. Nearly all amounts share one definition from the records, which
 * brings the conversion and the currency in the label. The current target also gets the button
 * that opens the performance dialog.
 */
import { date, number, overflowing } from '@zek/responsive-common-ui/records';
import { amount } from '#core/records/amounts.ts';
import type { Field } from '#core/records/field.ts';
import { type AwardTables, hasTaxInfo } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';
import { withPerformanceButton } from './performance.tsx';

/**
 * Both lists start with these columns, so a change here shows in both tabs. The vested list adds
 * taxes and deliveries after them.
 */
const vestingFields: readonly Field[] = [
  { id: 'vestDate', label: 'holdings.awards.pc.vestings.vest.date', draw: date() },
  { id: 'currentTargetAmount', label: 'holdings.awards.pc.vestings.current.target.amount', ...amount },
  { id: 'appliedMultiplier', label: 'holdings.awards.pc.vestings.applied.multiplier', draw: number(6) },
  { id: 'amountAttained', label: 'holdings.awards.pc.vestings.amount.attained', ...amount },
  { id: 'amountUnattained', label: 'holdings.awards.pc.vestings.amount.unattained', ...amount },
  { id: 'amountVested', label: 'holdings.awards.pc.vestings.amount.vested', ...amount },
];

/**
 * For the current target, draw must come after the spread of amount, or the plain draw would
 * replace the one with the button. The wrapped draw still formats the value, so 2000 USD at a rate
 * of 1.25 reads 2,500.00, and an amount of -1 reads TBD. Taxes are offered only in the vested
 * list, and there only for vestings with a truthy displayTaxInfo.
 */
export const performanceCash: AwardTables = {
  product: GRANT_PRODUCT.PC,
  informationTab: 'holdings.awards.pc.details.tab.information',
  information: [
    { id: 'planCode', label: 'holdings.awards.pc.details.plan.code', draw: overflowing },
    { id: 'status', label: 'holdings.awards.pc.details.status', draw: grantStatus },
    { id: 'planID', label: 'holdings.awards.pc.details.plan.id' },
    { id: 'currencyCode', label: 'holdings.awards.pc.details.granted.in' },
    { id: 'amountGranted', label: 'holdings.awards.pc.details.original.target.amount.granted', ...amount },
    {
      id: 'currentTargetAmount',
      label: 'holdings.awards.pc.details.current.target.amount',
      ...amount,
      draw: withPerformanceButton(amount.draw),
    },
    { id: 'amountAttained', label: 'holdings.awards.pc.details.amount.attained', ...amount },
    { id: 'amountUnattained', label: 'holdings.awards.pc.details.amount.unattained', ...amount },
    { id: 'amountVested', label: 'holdings.awards.pc.details.amount.vested', ...amount },
    { id: 'amountUnvested', label: 'holdings.awards.pc.details.amount.unvested', ...amount },
    { id: 'amountCancelled', label: 'holdings.awards.pc.details.amount.cancelled', ...amount },
    { id: 'amountPending', label: 'holdings.awards.pc.details.amount.pending', ...amount },
    { id: 'amountDelivered', label: 'holdings.awards.pc.details.amount.delivered', ...amount },
  ],
  lists: [
    {
      tab: 'holdings.awards.pc.details.tab.vested',
      uniqueId: 'vestingsPCVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: hasTaxInfo,
      fields: [
        ...vestingFields,
        { id: 'totalTaxesPaid', label: 'holdings.awards.pc.vestings.total.taxes.paid', ...amount },
        { id: 'amountDelivered', label: 'holdings.awards.pc.vestings.amount.delivered', ...amount },
        { id: 'amountPending', label: 'holdings.awards.pc.vestings.amount.pending', ...amount },
        { id: 'netAmountDelivered', label: 'holdings.awards.pc.vestings.net.amount.delivered', ...amount },
      ],
    },
    {
      tab: 'holdings.awards.pc.details.tab.unvested',
      uniqueId: 'vestingsPCUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: vestingFields,
    },
  ],
};
