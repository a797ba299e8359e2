/*
 * Replacement texts by key, split into `common` for what the participant reads and `adobe` for
 * analytics. Most entries are plain literals, but four tooltips about covering costs are derived:
 * their current text is read from coverCostTexts and passed through dueLater, which swaps the
 * phrase for the day of payment. All of it is worked out once, when the module is loaded.
 */
import { coverCostTexts } from '#core/texts/coverCostTexts.ts';

/**
 * A text without the exact phrase "(1) business day" passes through dueLater unchanged and without
 * an error, so rewording it at the source would leave the old term in the tooltip.
 */
const costTexts = coverCostTexts();
/**
 * One prefix serves for reading and writing, so source and replacement share a key such as
 * "transaction.covercost.shares.3460.tooltipMsg".
 */
const COSTS = 'transaction.covercost';

/** Payments were due a day later. */
const dueLater = (text: string, words = '(2) business days') => text.replace('(1) business day', words);

/** What the earlier release words in another way. */
export const wording = {
  common: {
    'common.modify.warningMsg':
      'Settings that cannot be modified on a submitted order are hidden or disabled.You will be able to view the complete order at the Review step.',
    'transaction.transactiontype.error.msg': 'You must select a transaction type',
    'transaction.deliverymethod.shares.8.name': 'Direct registration system',
    'transaction.direct registration system.name': 'Direct registration system',
    'transaction.deliverymethod.transfer_with_account': 'Transfer to my KOL Financial Services Account',

    [`${COSTS}.shares.0.tooltipMsg`]: dueLater(
      costTexts[`${COSTS}.shares.0.tooltipMsg`],
      'two business days',
    ),
    [`${COSTS}.shares.3460.tooltipMsg`]: dueLater(costTexts[`${COSTS}.shares.3460.tooltipMsg`]),
    [`${COSTS}.cash.3460.tooltipMsg`]: dueLater(costTexts[`${COSTS}.cash.3460.tooltipMsg`]),
    'transaction.paying cash.tooltipMsg': dueLater(costTexts['transaction.paying cash.tooltipMsg']),
    [`${COSTS}.cash.2.tooltipMsg`]: '',
    [`${COSTS}.cash.5.tooltipMsg`]: '',
    [`${COSTS}.cash.6.tooltipMsg`]: '',

    'review.PlaceOrder.userDataOnfile.disclam1': 'If you want to change your instructions, you have upto ',
    'review.PlaceOrder.userDataOnfile.disclam2': '2 business days ',
    'review.PlaceOrder.notUserDataOnfile.disclam2': '2 business days ',
    'review.PlaceOrder.notUserDataOnfile.content1':
      'Are you sure you want to continue to place order or go back and change the delivery method?',
  },
  adobe: {
    'analytics.componentName': 'zek transaction',
    'analytics.modifySettings.PREFERENCES': 'order preferences',
    'analytics.modifySettings.DETAILS_ONE': 'order details step one',
    'analytics.modifySettings.DETAILS_TWO': 'order details step two',
    'analytics.modifySettings':
      'modify settings overlay %{phaseLabel} phase button click - %{submitButtonLabel}',
  },
};
