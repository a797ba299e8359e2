/*
 * Supplies the labels of the proceeds-and-costs worksheet together with the messages about tax
 * rates, order entry and grants. A row label is found by appending the row's code to
 * "reviewview.table.", so code 208 gives "Gross Fair Market Value"; the codes have gaps, and 7,
 * for one, has no label here. Wordings needed under two keys are constants above the table, which
 * the lazyTexts callback refers to. Placeholders come as %{0}, as named ones such as %{valueMin},
 * and as bare {0}, so a message and the code that fills it must agree on the form. Some messages
 * contain HTML tags, which show as plain characters unless rendered as markup.
 */
import { lazyTexts } from '@zek/responsive-common-ui/text';

/**
 * Used by both 'order.summary.cashflow.field.error.outside.range' and
 * 'atw_eo13_min_max_validation_error', so the two keys give the same sentence for a rejected rate.
 * It has no placeholder and does not state the limits. Those are in
 * 'order.summary.cashflow.info.min.max', where the first percent sign of each pair belongs to the
 * placeholder and the last one is printed: valueMin 10 and valueMax 37 give "Min 10% - Max 37%".
 * The values passed there must therefore come without a percent sign of their own.
 */
const RATE_OUT_OF_RANGE =
  'The rate you have entered for increased withholding is not within allowable range. Verify the minimum/maximum allowed by your company and enter the increased rate again.';
/**
 * Stands under 'oemessage.modeling.negativeProceeds1' and 'oemessage.modeling.negativeProceeds',
 * so callers of either key must supply the same single argument, the grant to name: 1024 gives
 * "negative proceeds for Grant 1024". The sentence is written for one grant. The message about
 * negative shares is a separate literal with nearly the same words, so a change to the advice here
 * has to be repeated there. The cancel-and-replace message on negative proceeds is separate as
 * well; it names no grant and asks for a higher limit price instead.
 */
const NEGATIVE_PROCEEDS =
  'The transaction you are attempting to enter results in negative proceeds for Grant %{0}. Please return to Previous Step and change your Grant selection / exercise method or contact a KOL service representative.';
/**
 * Stands under 'orderentry.over1million' and 'orderentry.ajcaaffected', so both need the same two
 * arguments. {1} is the highest marginal rate and {0} the name of the firm that withholds; the
 * rate comes first in the sentence, so the numbers do not follow reading order, and swapped
 * arguments would put the name before the percent sign. That sign is part of the text: a rate of
 * 37 reads "37%", while "37%" would read "37%%". The $1,000,000 threshold is fixed wording. The
 * additional Medicare disclaimer has similar sentences but writes out its rate and firm, so it
 * takes no arguments and must be edited separately.
 */
const SUPPLEMENTAL_WAGES =
  'If you are a U.S. tax-paying participant and your supplemental wages exceed $1,000,000 in this calendar year, the amount above $1,000,000 is subject to withholding at the highest marginal tax rate, which is currently {1}%. The year-to-date amount of your supplemental wages is provided by your company and may not reflect the rate that actually applies to you. {0} withholds taxes on the basis of the information that your employer provides, and does not give tax advice. Please consult your tax advisor about your personal situation.';

/** Rows of the worksheet by their codes, and the messages that the review service names. */
export const worksheetTexts = lazyTexts(() => ({
  // Worksheet frame
  'review.worksheet.summary.title': 'Proceeds and Costs Worksheet Summary',
  'review.worksheet.summary.exerciseStockOption': 'Exercise Stock Option',
  'review.worksheet.summary.label':
    'Please visit KOL website to see details calculation of the grants used for this transaction.',
  'review.worksheet.grantdetails': 'See Grant Details',
  'review.worksheet.endnote': 'Tax and/or fees and commision are approximate.',
  'review.worksheet.disclaimerTitle': 'Important Legal Disclaimer',
  'review.worksheet.disclaimer':
    'The products, services, information and materials that are described on these pages may not be available to residents of certain jurisdictions. Please consult the sales restrictions of the products and services for further information. © KOL. All rights reserved. KOL Financial Services Inc. is a member of SIPC.',
  'review.workSheet.column.total': 'Total - All Grants',
  'transaction.review.summarydetails.grossfair': 'Gross Fair Market Value (USD)',
  'transaction.review.summarydetails.optioncost': 'Option Cost (USD)',
  'transaction.review.summarydetails.taxablecompensation': 'Taxable Compensation (USD)',
  'transaction.review.summarydetails.taxtotal': 'Tax - Total (USD)',
  'transaction.review.summarydetails.taxrate': 'Federal Tax Rate',
  'transaction.review.summarydetails.state tax': 'State Tax Rate',

  // Worksheet rows
  'reviewview.table.1': 'Tax - Federal',
  'reviewview.table.2': 'Tax - State',
  'reviewview.table.3': 'Tax Local 1',
  'reviewview.table.4': 'Tax Local 2',
  'reviewview.table.5': 'SSN (FICA)',
  'reviewview.table.6': 'Medicare',
  'reviewview.table.8': 'Other Tax',
  'reviewview.table.10': 'Tax Local 3',
  'reviewview.table.11': 'Tax Local 4',
  'reviewview.table.12': 'Tax Local 5',
  'reviewview.table.13': 'Tax Local 6',
  'reviewview.table.14': 'Additional Tax WithHold',
  'reviewview.table.21': 'Fed Supplemental Tax',
  'reviewview.table.22': 'Additional Medicare',
  'reviewview.table.100': 'Commission',
  'reviewview.table.101': 'Transaction Fee',
  'reviewview.table.102': 'Processing / Handling',
  'reviewview.table.103': 'Trading Exercise Fee',
  'reviewview.table.203': 'Cash Requested',
  'reviewview.table.204': 'Shares Requested',
  'reviewview.table.205': 'Volatility Adjustment',
  'reviewview.table.206': 'Shares Exercised',
  'reviewview.table.207': 'Shares Retained',
  'reviewview.table.208': 'Gross Fair Market Value',
  'reviewview.table.209': 'Option Cost',
  'reviewview.table.210': 'Total Amount Due',
  'reviewview.table.212': 'Grant Type',
  'reviewview.table.217': 'Shares Attested to Cover Option Cost',
  'reviewview.table.218': 'Shares Withheld to Cover Taxes ',
  'reviewview.table.219': 'Amount Due to KOL',
  'reviewview.table.220': 'Residual',
  'reviewview.table.222': 'Option Price',
  'reviewview.table.223': 'Shares Sold',
  'reviewview.table.224': 'Company Shares Retained',
  'reviewview.table.230': 'Total Shares Withheld for Option Cost',
  'reviewview.table.231': 'Total Shares Withheld for Taxes',
  'reviewview.table.233': 'Taxable Compensation Shares',
  'reviewview.table.234': 'Taxable Compensation',
  'reviewview.table.235': 'Allocation Percent',
  'reviewview.table.237': 'Allocated Taxable Compensation',
  'reviewview.table.400': 'Estimated Total Amount Due',
  'reviewview.table.401': 'Gross Proceeds',
  'reviewview.table.402': 'Fees',
  'reviewview.table.403': 'Net Proceeds',
  'reviewview.table.404': 'Shares Transferred',
  'reviewview.table.405': 'Cost/Other Basis',
  'reviewview.table.406': 'Taxes (Total)',
  'reviewview.table.407': 'Federal Rate',
  'reviewview.table.408': 'State Rate',
  'reviewview.table.409': 'Fair Market Value',
  'reviewview.table.410': 'Current Market Price',
  'reviewview.table.411': 'Limit Price',
  'reviewview.table.1002': 'Jurisdiction Total Tax',
  'reviewview.table.2000': 'Total Fee and Commission',
  'reviewview.table.2001': 'Total Tax, Fee and Commission',
  'reviewview.table.2002': 'Total Shares Due to Participant',
  'reviewview.table.2003': 'Total Cash Due for Option Cost**',
  'reviewview.table.2004': 'Total Cash Due for Taxes**',
  'reviewview.table.2005': 'Total Option Cost and Tax Cost Due**',
  'reviewview.table.2006': 'Estimated Proceeds**',

  // Tax-rate editing
  'order.summary.cashflow.info.min.max': 'Min %{valueMin}% - Max %{valueMax}%',
  'order.summary.cashflow.field.error.outside.range': RATE_OUT_OF_RANGE,
  'order.summary.cashflow.modal.title': 'Confirm %{0} Tax Rate',
  'order.summary.cashflow.federal': 'Federal',
  'order.summary.cashflow.state': 'State',
  'order.summary.cashflow.amount': 'Amount (USD)',
  'order.summary.cashflow.modal.content.part1':
    'Are you sure you want your taxes recalculated based on the election(s) made?',
  'order.summary.cashflow.modal.content.part2':
    '\n\nOnce you place your order for execution, you cannot change or revoke your tax withholding election on that order.',
  'order.summary.cashflow.modal.button.cancel': 'Cancel',
  'order.summary.cashflow.modal.button.confirm': 'Confirm',
  atw_eo13_min_max_validation_error: RATE_OUT_OF_RANGE,

  // Review-reply messages
  'order.summary.order.entry.notification.title': 'Order Entry Message',
  'oemessage.unauthorizederrorP1':
    'Our records indicate you do not have a signed authorization/enrollment form on file with %{0}.',
  'oemessage.ordertypeerrorP1':
    'Sorry, you can not place a trade since you have no order types available. Please contact a %{0} at one of the numbers listed below.',
  'oemessage.unauthorizederrorP2': 'Please %{0}sign authorization/enrollment form%{1}',
  'oemessage.modeling.sharenegativeProceeds1':
    'The transaction you are attempting to enter results in negative shares for Grant %{0}. Please return to Previous Step and change your Grant selection / exercise method or contact a KOL service representative.',
  'oemessage.modeling.cancelreplacenegativeproceedsintranet':
    'The transaction you are attempting to enter results in negative proceeds. Please click the OK button to return to the Cancel and Replace screen and enter a higher limit price to avoid negative proceeds.',
  'oemessage.currentbidpricefor': 'current bid price for the market order',
  'oemessage.modeling.negativeProceeds1': NEGATIVE_PROCEEDS,
  'oemessage.modeling.negativeProceeds': NEGATIVE_PROCEEDS,
  'oemessage.modeling.pleaseselectlimitorder': 'Please select a limit order with an appropriate limit price.',
  'oemessage.retailaccterrorP1':
    'All shares resulting from this vesting should have been deposited to your %{0}. If this is not the case, please contact a %{1} and they will be able to assist you.',
  'oemessage.modeling.nsezerowithheld':
    'The Net Settled exercise you have submitted does not result in any shares being withheld for taxes. Please select another exercise.',
  'oemessage.modeling.invalidnumberofshares':
    'Your exercise request has resulted in an invalid number of shares retained. To continue, please increase the number of shares to exercise.',
  'oemessage.modeling.allgrantsunderwaterfmv':
    'All selected grants are underwater at a fair market value of %{0}.',
  'oemessage.modeling.allgrantsunderwaterlmt': 'All selected grants are underwater at a limit price of %{0}.',
  'oemessage.modeling.allgrantsunderwatermkt':
    'All selected grants are underwater at a market price of %{0}.',
  'oemessage.modeling.zeroretainedshares':
    'Your exercise request has resulted in zero shares retained {0}. To continue, please increase the number of shares to exercise or select another grant.',
  'oemessage.sargrantsabovefmv':
    'Grant Number(s) {0} contain SAR grant price(s) that are above the Fair Market Value.',
  'oemessage.grantsabovefmv':
    'Grant Number(s) {0} contain option price(s) that are above the Fair Market Value.',
  'orderentry.recproceedsP1':
    'If you have requested your proceeds via Wire, ACH Transfer or Electronic Share Transfer we must have a completed form on file to process your transaction.  If you do not have a completed form on file, please fill out the appropriate form on the Confirmation Page.',
  'orderentry.byclicking1':
    'By clicking on <B class=negative> Place Order </B> you will cause your trade to be sent for execution. ONCE SENT, THIS ORDER MAY NOT BE REVERSED',
  'orderentry.aftermkhrs1':
    "The exchange is currently closed. If you enter a trade now, it will be held and processed at the start of the next trading day. You may cancel the trade before then. After 7:00 a.m. Eastern Time, a market order can be cancelled only by contacting a KOL Financial Services Inc. Representative. Please note that the next trading day's price may vary from the previous day's closing price quoted on this System.",
  'orderentry.aftermkhrs2':
    "Please note that the next trading day's price may vary from the previous day's closing price quoted on this System.",
  'orderentry.amountexceedstotalgrants': 'This amount exceeds the total number of exercisable grants',
  'orderentry.sharesexceedstotalgrants':
    'This number of shares entered exceeds the total number of exercisable shares',
  'orderentry.affirm.msg':
    'To Continue with the transaction please affirm that you agree with the terms and conditions below.',
  'orderentry.button.notagree': "I Don't Agree",
  'orderentry.popup.title': 'Order Agreement',
  'orderentry.popup.future': 'If the purchase date entered by user is in the future of exercise date',
  'orderentry.orderaftermarket':
    'You are attempting to submit an order while the stock market is closed. If you submit your order, the earliest it will execute is the next business day, when the market opens.  If the market price declines, you will receive a lesser amount as the proceeds of your sale.  If the proceeds of sale are insufficient to cover your option exercise costs and taxes, you will owe the amount of the resulting debit to %{0}. Do you wish to continue?',
  'orderentry.taxandfeeapprox': 'Taxes and/or fees and commission are approximate.',
  'orderentry.feeapprox': 'Total fees and commission are approximate.',
  'orderentry.taxandfee':
    'This model uses the current {2} of your company\'\'s stock to compute "{0}" and "{1}". "Total Taxes" are computed from the same price and from your company\'\'s tax profiles, and may differ from your own tax liability. The tax profile and the withholding rates are provided to {3} by your employer.',
  'orderentry.over1million': SUPPLEMENTAL_WAGES,
  'orderentry.ajcaaffected': SUPPLEMENTAL_WAGES,
  'orderentry.additionalMedicareDisclaimer':
    ' * If you are a U.S. tax-paying participant and your wages exceed $200,000 in this calendar year, additional Medicare tax is withheld on the amount above $200,000, besides the regular Medicare tax (2.35% in total). The year-to-date amount of your wages is provided by your company and may not reflect the rate that actually applies to you. KOL Financial Services Inc. withholds taxes on the basis of the information that your employer provides, and does not give tax advice. Please consult your tax advisor about your personal situation.',
  'orderentry.isograntsellingdesposing':
    'If you are selling/disposing of an ISO grant prior to two years from grant and one-year from exercise the holding requirements have not been met and you are subject to ordinary income and alternative minimum tax (AMT) may apply.',
  'orderentry.byclicking':
    'By clicking on <B class=negative> {0} </B> you will cause your trade to be sent for execution. ONCE SENT, THIS ORDER MAY NOT BE REVERSED.',
  'orderentry.underwater.market':
    'The following grant number(s) contain an option price which is above the current bid price for the market order. Please select a limit order with a limit price above the option price for the grant(s)',
  'orderentry.underwater.otherwise': 'Otherwise, please do not use shares from this grant(s).',
  'orderentry.underwater.nonmarket':
    'This grant contains an option price which is above the limit price you selected. Please select a limit price above the option price for this grant. Otherwise, please do not use shares from this grant(s).',
  'orderentry.underwatergrant.limit':
    'The following grant number(s) contain an grant price which is above the limit price you selected. Please select a limit price above the grant price for the grant(s). Otherwise, please do not use shares from this grant(s).',
  alert_auto_check_msg:
    'The number of shares to be sold in the automated order you are attempting to place must range between {0} and {1} , as set by your company. Please contact a KOL Financial Services Representative at the number below to place an order for a greater number of shares.',
  'reviewpage.disclaimer.fedmax': 'Federal Maximum = {0}%',
  'reviewpage.disclaimer.fedmin': 'Federal Minimum = {0}%',
  'reviewpage.disclaimer.statemax': 'State Maximum = {0}%',
  'reviewpage.disclaimer.statemin': 'State Minimum = {0}%',
  'reviewpage.disclaimer.usfedsuppmax': 'US Fed Supplemental Maximum = {0}%',
  'reviewpage.disclaimer.usfedsuppmin': 'US Fed Supplemental Minimum = {0}%',
}));
