/*
 * Describes the details of a restricted cash award: an information tab and the lists of vested and
 * unvested vestings. The amounts share one definition that converts them and puts the currency
 * into the label, while the currency of the grant has a field of its own.
 */
import { date, overflowing } from '@zek/responsive-common-ui/records';
import { amount } from '#core/records/amounts.ts';
import { type AwardTables, hasTaxInfo } from './awardTables.ts';
import { GRANT_PRODUCT } from './awardTypes.ts';
import { grantStatus } from './grantStatus.ts';

/**
 * The tabs show the vested list first, but requests asks for the unvested one first, so both
 * orders need care when a list is added or moved. The currency code stays that of the grant: an
 * award of 1000 USD shown in euros reads "Granted In" USD beside 1,250.00 in EUR. Unvested rows
 * hold their value under amount, not amountVested or amountGranted.
 */
export const restrictedCash: AwardTables = {
  product: GRANT_PRODUCT.RC,
  informationTab: 'holdings.awards.rc.details.tab.information',
  information: [
    { id: 'planCode', label: 'holdings.awards.rc.details.plan.code', draw: overflowing },
    { id: 'status', label: 'holdings.awards.rc.details.status', draw: grantStatus },
    { id: 'planID', label: 'holdings.awards.rc.details.plan.id' },
    { id: 'currencyCode', label: 'holdings.awards.rc.details.granted.in' },
    { id: 'amountGranted', label: 'holdings.awards.rc.details.amount.granted.in', ...amount },
    { id: 'amountVested', label: 'holdings.awards.rc.details.amount.vested', ...amount },
    { id: 'amountUnvested', label: 'holdings.awards.rc.details.amount.unvested', ...amount },
    { id: 'amountCancelled', label: 'holdings.awards.rc.details.amount.cancelled', ...amount },
    { id: 'amountPending', label: 'holdings.awards.rc.details.amount.pending', ...amount },
    { id: 'amountDelivered', label: 'holdings.awards.rc.details.amount.delivered', ...amount },
  ],
  requests: ['VESTINGS_UNVESTED', 'VESTINGS_VESTED'],
  lists: [
    {
      tab: 'holdings.awards.rc.details.tab.vested',
      uniqueId: 'vestingsRCVested',
      resource: 'VESTINGS_VESTED',
      hasTaxes: hasTaxInfo,
      fields: [
        { id: 'vestDate', label: 'holdings.awards.rc.vestings.vest.date', draw: date() },
        { id: 'amountGranted', label: 'holdings.awards.rc.vestings.amount.granted', ...amount },
        { id: 'amountVested', label: 'holdings.awards.rc.vestings.amount.vested', ...amount },
        { id: 'totalTaxesPaid', label: 'holdings.awards.rc.vestings.total.taxes.paid', ...amount },
        { id: 'amountDelivered', label: 'holdings.awards.rc.vestings.amount.delivered', ...amount },
        { id: 'amountPending', label: 'holdings.awards.rc.vestings.amount.pending', ...amount },
        { id: 'netAmountDelivered', label: 'holdings.awards.rc.vestings.net.amount.delivered', ...amount },
      ],
    },
    {
      tab: 'holdings.awards.rc.details.tab.unvested',
      uniqueId: 'vestingsRCUnvested',
      resource: 'VESTINGS_UNVESTED',
      fields: [
        { id: 'vestDate', label: 'holdings.awards.rc.vestings.vest.date', draw: date() },
        { id: 'amount', label: 'holdings.awards.rc.vestings.amount', ...amount },
      ],
    },
  ],
};
