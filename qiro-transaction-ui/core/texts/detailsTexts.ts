/*
 * Builds one table that maps message keys to the English wording of the details step, from
 * headings and grid columns to restriction labels, validation messages and third-party transfer
 * notices. The table is handed to lazyTexts as a function that returns the object, not as a
 * finished object, and two wordings used under more than one key are constants declared ahead of
 * it. Keys are plain property names, so case and spelling count: the sellShares and sellshares
 * forms of product.blocked are separate entries with different texts. Marks such as %{0}, %{1},
 * %{fractionalPart} and the bold tags are part of the strings and must survive any rewording.
 */
import { lazyTexts } from '@zek/responsive-common-ui/text';

/**
 * Shared by detailsViewStep2.sars.notvalid and detailsViewStep2.shares.notvalid, so an edit here
 * changes both messages at once; to make them differ, give one key its own literal. The
 * esop.notvalid entry beside them has separate wording about the combination of exercise and
 * proceeds methods and does not follow this constant. The sentence has no %{...} mark, so it
 * cannot show the share count that was rejected. It is declared above the table because a const
 * cannot be read before its declaration has run, which would matter if the table function were
 * called straight away.
 */
const NO_SHARES_RETAINED =
  'Your exercise request has resulted in an invalid number of shares retained. To continue, please increase the number of shares to exercise.';
/**
 * Used for both detailsView.limitPrice.underWaterFlow and detailsView.limit.underWaterFlow, which
 * therefore stay identical. It describes a single grant: with an option price of 50 and a limit
 * price of 45, it asks for a limit above 50 or for leaving that grant out. No price is filled in,
 * unlike the All.underWaterFlow messages, which take one through %{0}. The entries
 * detailsViewStep2.infoMessage.optiongraterlimit and detailsView.stockPrice.underWaterFlow hold
 * their own literals, with the same sentences and one more at the end, so a change here does not
 * reach them.
 */
const ABOVE_LIMIT =
  'This grant contains an option price which is above the limit price you selected. Please select a limit price above the option price for this grant. Otherwise, please do not use shares from this grant(s).';

/** Texts of the details step and its grid. */
export const detailsTexts = lazyTexts(() => ({
  // Details step: headings, questions and inputs
  'transaction.details.title.default': 'How would you like to receive proceeds and handle costs?',
  'transaction.details.title.sellshares': 'How would you like to receive proceeds?',
  'transaction.details.title.transfershares': 'How would you like to transfer shares?',
  'transaction.details.title.getcash': 'How much cash do you want to move?',
  'transaction.details.proceeds.title': 'I want to receive the proceeds as:',
  'transaction.details.proceeds.helpmedecide': ' Help me decide',
  'transaction.details.proceeds.covercosts': 'I want to cover the costs by:',
  'detailView2.htag.part1': 'Details Part 2 of 2:',
  'detailView2.htag.part2.shares': 'What do you want to sell, and when?',
  'detailView2.htag.part2.exercise': 'What do you want to exercise?',
  'detailView2.htag.grant.details': 'Grant details',
  'detailView2.dropdownlabel1.shares': 'How do you want to pick which grants to sell?',
  'detailView2.dropdownlabel1.exercise': 'How do you want to pick which grants to exercise?',
  'detailView2.dropdownlabel2': 'Do you want to sell now or set a limit?',
  'detailView2.exersisablegrants': 'Exercisable Grants',
  'detailView2.whattosell': 'What to Sell',
  'detailView2.limitprice': 'Limiting Price (Lowest to Sell)',
  'detailView2.whattosell.share.placeHolder': 'Enter target number of shares',
  'detailView2.whattosell.cash.placeHolder': 'Enter target cash amount',
  'detailView2.whattosell.too.big.amount':
    "The 'What to sell' amount exceeds the exercisable grants. Please enter a valid amount.",
  'detailView2.limitprice.placeHolder': 'Enter the Limiting Price',
  'detailView2.contact.info': 'Please contact KOL Financial Services Inc. if you have any questions',
  'detailView2.grant.details.what.to.sell': 'What to sell',
  'detailView2.grant.exercisable.grants': 'Exercisable Grants',
  'esopmodeling.label.edit': 'Edit',
  'WHATTOSELL.sell.selectBelow': '(Select Below)',
  'WHATTOSELL.limitingPrice.title': 'Limiting Price (Lowest to Sell)',
  'WHATTOSELL.grants.title': 'Exercisable Grants',
  'WHATTOSELL.sell.title': 'What to Sell',

  // Grant and share grid
  'detailView2.detailsGrid.column.sell': 'Sell',
  'detailView2.detailsGrid.column.grantId': 'Grant ID',
  'detailView2.detailsGrid.column.grantDate': 'Grant Date (m/d/yyyy)',
  'detailView2.detailsGrid.column.grantType': 'Grant Type',
  'detailView2.detailsGrid.column.grantPrice': 'Grant Price (USD)',
  'detailView2.detailsGrid.column.expirationDate': 'Expiration Date (m/d/yyyy)',
  'detailView2.detailsGrid.column.exercisable': 'Exercisable',
  'detailView2.detailsGrid.column.shares_exerciseAmount': 'Exercise Amount',
  'detailView2.detailsGrid.column.esop_exercisable': 'Options Exercisable',
  'detailView2.detailsGrid.column.esop_exerciseAmount': 'Options to be Exercised',
  'detailView2.detailsGrid.column.sars_exercisable': 'SARs Exercisable',
  'detailView2.detailsGrid.column.sars_exerciseAmount': 'SARs to be Exercised',
  'detailView2.detailsGrid.column.benefit_plan': 'Benefit Plan',
  'detailView2.detailsGrid.column.date': 'Date (m/d/yyyy)',
  'detailView2.detailsGrid.column.date.short': 'Date',
  'detailView2.detailsGrid.column.cost_other_basis': 'Cost / Other Basis (USD)',
  'detailView2.detailsGrid.column.shares_available': 'Shares Available',
  'detailView2.detailsGrid.column.deposition_status': 'Disposition Status',
  'detailView2.detailsGrid.column.number_shares': 'Number of Shares',
  'detailView2.detailsGrid.column.number_shares.short': 'No. of Shares',
  'detailView2.detailsGrid.column.total': 'Total',
  'deailsView2.detailsGrid.expirationLabel': 'Expiring Soon',
  'deailsView2.detailsGrid.expirationMessage':
    'This grant is expiring soon. You will not be able to exercise this grant after the expiration date.',

  // Restrictions
  'detailView2.restrictionGrid.title': 'Restrictions Table',
  'detailView2.restrictionGrid.header': 'Current Restriction Table',
  'detailView2.restrictionGrid.column.grantNumber': 'Grant Number',
  'detailView2.restrictionGrid.column.optionsVested': 'Options Vested',
  'detailView2.restrictionGrid.column.optionsCancelled': 'Options Cancelled',
  'detailView2.restrictionGrid.column.optionsOutStanding': 'Options Outstanding',
  'detailView2.restrictionGrid.column.sharesHeld': 'Shares Held',
  'detailView2.restrictionGrid.column.holding_period_enddate': 'Holding Peroid End Date',
  'detailView2.restrictionGrid.column.restrictionDate': 'Restriction Entry Date (m/d/yyyy)',
  'detailView2.restrictionGrid.column.restrictionType': 'Restriction Type',
  'detailView2.restrictionGrid.column.restriction_enddate': 'Restriction End Date (m/d/yyyy)',
  'detailView2.restrictionGrid.column.restriction_startdate': 'Restriction Start Date (m/d/yyyy)',
  'detailView2.restrictionGrid.column.restriction_reason': 'Reason for Restriction',
  'detailView2.restrictionGrid.column.description': 'Description',
  'detailView2.restrictionGrid.restrictions': 'Restrictions',
  'grid.modal.restrictions.modal.title': 'Restricted Grant',
  'grid.modal.restrictions.field.restriction.entry.date': 'Restriction Entry Date',
  'grid.modal.restrictions.field.restriction.type': 'Restriction Type',
  'grid.modal.restrictions.field.restriction.start.date': 'Restriction Start Date',
  'grid.modal.restrictions.field.restriction.end.date': 'Restriction End Date',
  'grid.modal.restrictions.field.reason.for.restriction': 'Reason for Restriction',
  'grid.modal.restrictions.field.description': 'Description',

  // Details step: validation messages and notices
  'detailsViewGrid.invalid.grants': 'The grants requested is invalid number and cannot be processed',
  'detailsViewGrid.exceeds.max.grants': 'You can not exceed this maximum number',
  'detailsViewGrid.fractionalShares.invalidQuantity':
    'Invalid fractional share quantity entered. Please enter the entire fractional value',
  'detailsViewGrid.fractionalShares.wholeNumber':
    'Please enter a whole number for share quantities for this transaction',
  'detailsViewGrid.fractionalShares.wholeSharesNotice.title': 'Fractional Shares',
  'detailsViewGrid.fractionalShares.wholeSharesNotice':
    'This transaction requires whole shares, please select a different type of transaction to use fractional shares (TBD)',
  'detailsViewGrid.fractionalShares.completeModal.title': 'Fractional Share Transaction',
  'detailsViewGrid.fractionalShares.completeModalMessage':
    'Please note, you’ve elected to submit a fractional share transaction. Since the stock market does not recognize fractional share sales (<bold>%{fractionalPart}</bold>) your order will be processed separately. Proceeds from the fractional shares sale will be deposited to your KOL Account. Whole share sales (<bold>%{fullPart}</bold>) will be processed in the market.',
  'detailsViewStep2.notvalid': 'Your selection is not valid please select different delivery method',
  'detailsViewStep2.esop.notvalid':
    'You do not have any grants that can be exercised using the exercise method and proceeds method combination that you selected. Please try another combination or contact a KOL representative for assistance.',
  'detailsViewStep2.sars.notvalid': NO_SHARES_RETAINED,
  'detailsViewStep2.shares.notvalid': NO_SHARES_RETAINED,
  'detailsViewStep2.entergrant': 'Please Enter Grant',
  'detailsViewStep2.infoMessage.limitorderbelow':
    'You have entered a limit order below the current market price. Please confirm the entered price before proceeding',
  'detailsViewStep2.infoMessage.limitPriceDecimalError':
    'The decimal portion of the limit price must be entered in increments of 0.01.',
  'detailsViewStep2.infoMessage.optiongraterlimit':
    'This grant contains an option price which is above the limit price you selected. Please select a limit price above the option price for this grant. Otherwise, please do not use shares from this grant(s). The interaction is correct',
  'detailsViewStep2.infoMessage.pick.grant':
    'You can select grants by yourself or have system select it for you.',
  'detailsViewStep2.infoMessage.sell.now':
    "A market order is executed as promptly as possible at the best available price. After market hours or in a volatile market, this price may differ much from the bid that is shown or quoted. A day limit order sells your shares at the price that you set, or at a better one, for the rest of the trading day. A limit order sells your shares at the price that you set until it is executed, until you cancel it, until it is cancelled because your grant expires, or until it is cancelled on your company's instructions to KOL Financial Services Inc.",
  'detailsViewStep2.infoMessage.nextDisable':
    'You must complete this step to continue to place this transaction.',
  'detailsViewStep2.infoMessage.exercisable.grants':
    'ESOP - Outsanding stock options that have been vested but not cancelled.  This includes options that are restricted and does not include pending orders.SAR --Outsanding stock appreciation rights that have been vested but not cancelled.  This includes SASRs that are restricted and does not include pending orders.TransactShares - Number of shares available for sale.',
  'detailsViewStep2.errorMessage.input': 'You cannot exceed this maximum number:',
  'detailsViewStep2.errorMessage.negativeInput': 'Currency value must be a whole positive dollar amount',
  'detailsViewStep2.errorMessage.limitPrice.invalidInput':
    'Invalid Stock Price, The price specified contains invalid characters',
  'details.invalid.dropdown.title': 'Wrong Combination Selected',
  'details.invalid.dropdown.msg':
    'You do have any grants that can be exercised using the combination you’ve selected. Please try another combination or contact a KOL Service Inc. representative for assistance.',
  'detailsView.stockPrice.All.underWaterFlow':
    'All selected grants are underwater at a market price of %{0}.',
  'detailsView.limitPrice.All.underWaterFlow': 'All selected grants are underwater at a limit price of %{0}.',
  'detailsView.fairMarket.All.underWaterFlow':
    'All selected grants are underwater at a fair market value of %{0}.',
  'detailsView.stockPrice.underWaterFlow':
    'This grant contains an option price which is above the limit price you selected. Please select a limit price above the option price for this grant. Otherwise, please do not use shares from this grant(s). The interaction is correct.',
  'detailsView.limitPrice.underWaterFlow': ABOVE_LIMIT,
  'detailsView.fairmarket.underWaterFlow':
    'This grant contains an option price(s) that are above the Fair Market Value.',
  'detailsView.limit.underWaterFlow': ABOVE_LIMIT,
  'detailsView.sellBack.restriction.title': 'Restricted Stock',
  'detailsView.sellBack.restriction.notification':
    'The Sell-Back Transaction order type is only applicable to Restricted Stock. Please select only Restricted Stock shares with this order type.',
  'detailsView.grants.restrictions.option.not.selected':
    'Grants with restriction and/or option price less than market/limit price are not selected',
  'detailsView.esopShare.notification':
    'If I exercise my options by means of a cash exercise, I understand that payment to cover the option cost, taxes and fees is due to KOL Financial Services Inc. within (1) business day of the exercise date. If payment is not received within the prescribed time, shares may be liquidated to cover the debit, in accordance with the applicable rules and regulations. A Late Payment Interest (LPI) charge may result due to any delay of payment.',
  'detailsView2.blockTrade.validation.notification':
    'This transaction could benefit from special handling by the KOL Block Trading Desk. If you would like to have your transaction processed as a block trade, please select cancel this transaction and contact a KOL representative during regular business hours. To continue with this transaction without further assistance, please select "OK".',
  'detailsView2.maxShares.validation.msg':
    'This trade requires special handling by the KOL Block Trading Desk. To continue with this transaction, please contact a KOL representative during regular business hours.',
  'detailsView2.minShares.validation.msg':
    'The requested number of SARs to be exercised is below the minimum of %{0}, as set by your company. Please re-enter your order based on this amount.',
  'detailsView2.minMaxShares.validation.msg':
    'Your company has set a minimum quantity of %{0} and a maximum quantity of %{1} shares to be sold for this transaction.  To submit this transaction, please adjust the quantity of shares to be sold so that it falls within this range.',
  'transaction.proceedstype.error.msg': 'Please choose the Proceed Method.',
  'transaction.deliverymethod.error.msg': 'Please choose the delivery method.',
  'transaction.deliverymethodsuboption.error.msg': 'Please choose the delivery method suboption type',
  'transaction.coverCost.error.msg': 'Please choose the Tax Payment Method',
  'transaction.coverCostSuboption.error.msg': 'Please choose the Tax Payment Method',
  'transaction.sellshares.hasdisposition.notification':
    'The transaction you have selected contains some shares that, when sold, may result in a Disqualifying Disposition with additional tax consequences. U.S. and Non-U.S. participants should consult their tax advisor. Refer to the Glossary in the Help section for additional information about Disqualifying Dispositions. Select OK if you want to Continue',
  'transaction.sellshares.hasdisposition.restrictionInfo':
    'Your Company does not permit Disqualifying Dispositions with this Transaction Type. Please select a different Transaction Type or different shares.',
  // The grid's own wording of the next one.
  'transaction.sellShares.product.blocked':
    'You are currently blocked from Performing a transaction on these shares. Please contact KOL Financial Services Inc. if you have any questions.',
  'transaction.sellshares.product.blocked':
    '* You are currently blocked from Performing a transaction on these shares. Please contact KOL Financial Services Inc. if you have any questions.',
  'cash.flow.proceeds.method.disabled.option':
    'This delivery method is not available because KOL does not have instructions on file for you.\u00a0Please visit the KOL Brenvik website or contact a KOL Financial Services representative to continue with this selection.',
  'cash.flow.proceeds.method.form.warning':
    'You can review and complete instructions after placing an order.',
  'cash.flow.proceeds.method.form.warning.next.step':
    'You can review and complete instructions in the next step.',
  'thirdPartyTransfer.title': 'Shares Require Transfer to a Third Party',
  'thirdPartyTransfer.content':
    'Although you have selected %{0} for your delivery method, the shares listed below require transfer to a third party.',
  'thirdPartyTransfer.disclaimer':
    'By clicking "Agree" below you consent to having proceeds from these shares sent to %{0}.',
  'thirdPartyTransfer.cancel': '(Click Cancel to select different shares)',
}));
