/** Texts of the frame: labels and buttons, landing page, preferences, products, notices and failures. */
export const frameTexts = {
  // Shared labels and messages
  'common.pleasenote': 'Please Note',
  'common.warning': 'WARNING:',
  'common.reminder': 'REMINDER',
  'common.cobrand': 'Co-brand',
  'common.edit': 'Edit',
  'common.refresh': 'Refresh',
  'common.try_again': 'Try again',
  'common.apply': 'Apply',
  'common.validation': 'Validation',
  'common.none': 'None',
  'common.usd': 'USD',
  'common.select.default': 'Please select',
  'common.special.handling': 'Special Handling',
  'common.underwater': 'Underwater',
  'common.negative.proceeds': 'Negative Proceeds',
  'common.exchange.closed': 'Exchange currently closed',
  'common.invalid.input': 'invalid input',
  'common.invalid.date': 'Date needs to be in mm/dd/yyyy format',
  'common.certificate': 'Certificate',
  'common.shares': 'Shares',
  'common.status.notApplicable': 'N/A',
  'common.status.notapplicable': 'N/A',
  'common.status.disqualifying': 'YES',
  'common.status.qualifying': 'NO',
  'common.fa.title': 'Financial Adivisor',
  'awardinfo.amount': 'Amount',
  'common.fmvlong': 'Fair Market Value',
  'common.fmvlong.share': 'Fair Market Value / Share',
  'common.fmvlong.limitprice.share': 'Fair Market Value Limit Price / Share',
  'common.grossfmvmkt': 'Gross Fair Market Value',
  'common.totalfeeandcommissions': 'Total Fees and Commissions',
  'common.marketprice': 'Market Price',
  'common.cashdisbottomtxt1':
    'Any Cash Disbursement request submitted after 1:00PM EST will be processed on the following business day. Please note, multiple disbursements to multiple accounts cannot be entered the same day.  If entered, all funds will be sent to the first instructions submitted. Third party disbursements are not permitted and will be cancelled',
  'common.cashdisbottomtxt2':
    'If either Wire or ACH is chosen as the Cash Disbursement Method, the payment will be distributed to the corresponding standing instructions viewable through the homepage.',

  // What is only heard
  'status.loading': 'Loading',
  'status.loaded': 'Loaded',
  'status.corrected': 'The entry is valid now',
  'status.sending.order': 'Your order is being sent',
  'identity.check': 'Identity check',

  // Wizard frame, chevrons and summary panel
  'transaction.close': 'Transaction Wizard',
  'transaction.app': 'Transaction Wizard and worksheet',
  'transaction.RightRail.ME': 'Modeling Exercise',
  'common.chevron.preferences': 'Preferences',
  'common.chevron.details': 'Details',
  'common.chevron.review': 'Review',
  'common.chevron.finish': 'Finish',
  'common.chevron.step': 'Step %{step} of %{count}',
  'common.summary': 'Transaction Summary',
  'common.view.summary': 'View Summary',
  'common.view.quotes': 'View Quotes',
  'common.summary.transaction': 'Transaction',
  'common.summary.proceeds': 'Proceeds',
  'common.summary.delivery': 'Delivery',
  'common.summary.costs': 'Costs',
  'common.summary.amount': 'Amount',
  'common.summary.whentosell': 'When to Sell',
  'common.summary.whattosell': 'What to Sell',
  'common.modify.transaction': 'Modify Transaction',
  'common.modify.warningMsg':
    'Settings that cannot be modified on a submitted order are hidden or disabled. You will be able to view the complete order at the Review step.',
  'common.order.not.modifiable': 'This order cannot be modified.\nOrder reference number: %{orderRefNumber}',

  // Maker and company names used as placeholder values
  'common.kol': 'KOL',
  'common.kolfsinc': 'KOL Financial Services Inc.',
  'common.dodir': 'KOL Financial Services Inc.',
  'common.koldrav': 'KOL Qiro Participant Services',
  'common.company.name': 'QZD',

  // Contact link texts
  'contact.please.contact': 'Please contact',
  'contact.kol.financial.services': 'KOL Financial Services',
  'contact.kol.financial.services.center': 'KOL Service Center',
  'contact.kol.financial.services.fa': 'KOL Financial Advisor',
  'contact.questions': 'if you have questions.',

  // Buttons
  'button.detailsViewStep2.proceed.label': 'Proceed',
  'button.next': 'Next',
  'button.back': 'Back',
  'button.cancel': 'Cancel',
  'button.close': 'Close',
  'button.done': 'Done',
  'button.done.modelling': 'Done Modelling',
  'button.submit': 'Submit',
  'button.provide_instructions': 'Provide Instructions',
  'button.modify_instructions': 'Modify Instructions',
  'button.keep_modifying': 'Keep modifying',
  'button.ok': 'OK',
  'button.update': 'Update',
  'button.check.status': 'Check Status',
  'button.previous': 'Previous',
  'button.placeorder': 'Place Order',
  'button.agree': 'I Agree',
  'button.agree.simple': 'Agree',
  'button.notagree': 'I Dont Agree',
  'button.takesurvey': 'Take the Survey',
  'button.yesContinue': 'Yes, continue to place order',
  'button.changesNow': "No, I'll change delivery method",
  'button.okContinue': 'Ok, continue to place order',
  'button.leave_without_filling_out_form': 'Leave without filling out form',
  'button.leave_without_modifying': 'Exit without modifying Instructions',
  'button.goback': 'Go Back',
  'button.detailsViewStep2.errormodel.label': 'OK',
  'button.detailsViewStep2.errormodel.title': 'Selection Not Valid',
  'button.detailsViewStep2.errormodel.adjustgrants.title': 'Adjust grants',
  'button.detailsViewStep2.errormodel.adjustsars.title': 'Adjust SARs',
  'button.detailsViewStep2.errormodel.adjust.common.title': 'Adjustment Required',
  'button.detailsViewStep2.errormodel.adjustpricing.title': 'Adjust pricing',
  'button.next.continuetip': 'You must complete this step to continue',
  'button.next.details.continuetip': 'Please select Details view two page details',
  'button.finishmodel': 'Finish Modeling',
  'button.exit': 'Exit',
  'button.preferences.error.excercise.title': 'No transactable equity awards',

  // Landing page
  'landing.title': 'Welcome to transactions on mobile!',
  'landing.description':
    'Complete a transaction quickly and easily from your mobile device.  You can even model certain transactions to see potential results before submitting them.',
  'landing.step1': 'Review a range of transaction options and select the ones that best suit your needs.',
  'landing.step2': 'Keep track of your selections and progress with the transaction summary feature.',
  'landing.step3': 'Access real-time market quotes throughout your transaction journey.',
  'landing.button': 'Start/Model Transaction',

  // Preferences step
  'transaction.preferences.title1': 'Do you want to do a real or model a transaction?',
  'transaction.preferences.title2': 'What do you want to do?',
  'transaction.real.name': 'Start a transaction',
  'transaction.real.description':
    'Select this if you expect to place an actual order that will affect your holdings',
  'transaction.real.tooltipMsg': 'InfoMessage: Start a transaction',
  'transaction.model.name': 'Model a transaction',
  'transaction.model.description':
    'Select this to try some ideas without placing an order that would affect your holdings. (you can switch over to a real order at the end.)',
  'transaction.model.tooltipMsg': 'InfoMessage: Model a transaction',
  'transaction.exercisetype': 'Exercise Type',
  'transaction.exercise.ESOP': 'Exercise Stock Option',
  'transaction.exercise.SAR.': 'Exercise Stock Option',

  // Products
  ESOP: 'Exercise Stock Option',
  'ESOP.name': 'Exercise Stock Option',
  'ESOP.tooltipMsg':
    'You may exercise your stock options once they have vested and before they expire. When you exercise, you buy shares of your company stock at the grant price, and cover the cost with cash or with shares. You have a gain when the market price is above the grant price. You may take the gain in cash or in company stock. You will choose the options that you want to exercise in a later step.',
  CASHSETTLEDSAR: 'Exercise Cash-Settled Stock Appreciation Rights (SARs)',
  'CASHSETTLEDSAR.name': 'Exercise Cash-Settled Stock Appreciation Rights (SARs)',
  'CASHSETTLEDSAR.tooltipMsg':
    'SARs exercise proceeds that are paid in cash will be included in your regular paycheck, net of withholding for income, Social Security and Medicare taxes.',
  STOCKSETTLEDSAR: 'Exercise Stock-Settled Stock Appreciation Rights (SARs)',
  'STOCKSETTLEDSAR.name': 'Exercise Stock-Settled Stock Appreciation Rights (SARs)',
  'STOCKSETTLEDSAR.tooltipMsg':
    'SARs exercise proceeds paid in shares of stock will be deposited in your KOL Financial Services Inc. account, net of withholding for income, Social Security and Medicare taxes.',
  SELLSHARES: 'Sell Shares',
  'SELLSHARES.name': 'Sell Shares',
  'SELLSHARES.tooltipMsg':
    'You may own shares of your company stock as the result of a vesting, or an exercise of stock options or SARs. You may sell your shares and receive cash equal to their current market value (taxes and fees will be due on any gains).',
  TRANSFERSHARES: 'Transfer Shares',
  'TRANSFERSHARES.name': 'Transfer Shares',
  'TRANSFERSHARES.tooltipMsg':
    'Transfer shares to other KOL Financial Services Inc. Account or a broker-dealer account outside of KOL Financial Services Inc.',
  GETCASH: 'Get Cash',
  'GETCASH.name': 'Get Cash',
  'GETCASH.tooltipMsg':
    'If you have sold shares of your company stock in the past, or exercised stock options or SARs, you may have cash currently deposited in your KOL Financial Services Inc. account. You may keep this cash in the account, transfer it to another account, or receive a check for the proceeds.',

  // Blocks, restrictions and notices
  'TransactionType.real.tooltipMsg.1':
    'Due to your position with Company name, your account has been blocked from placing online orders. To place an order, please contact a KOL Financial Services Inc. Representative.',
  'TransactionType.real.tooltipMsg.2':
    'You are currently in a blackout set by your company from DATE to DATE (Date from CCT), ',
  'TransactionType.real.tooltipMsg.3':
    'CRDB Validations:Blocked from Transaction. What is the message shown on Mouseover of Disabled Real Transaction Radio Button',
  'TransactionType.real.tooltipMsg.4': 'Transaction Mode is Enabled',
  'TransactionType.label.tooltip.message': 'CrdbEnabled is Enable',
  'transaction.excercisetype.disable.error.msg':
    'You are currently blocked from Exercising Options. If you have any questions, please contact a KOL Financial Services Inc. Representative.',
  'transaction.excercisetype.sars.disable.error.msg':
    'You are currently blocked from Exercising SARs. Please contact KOL Financial Services Inc. if you have any questions',
  'transaction.excercisetype.sellshares.disable.error.msg': 'sell shares block message',
  'transaction.excercisetype.transfershares.disable.error.msg': 'transfer shares block message',
  'exerciseRadioDisable.tooltipMsg':
    "Your proceeds will be distributed through payroll. Please note that in China, local law requires that proceeds be processed through a local bank before going to your company's payroll for distribution. Any questions may be directed to your local human resources department.",
  'exerciseRadioDisable.sweepSettingsFlag.tooltipMsg':
    'You are currently blocked from placing a Cash Disbursement request. If you have any questions, please contact a KOL Financial Services Inc. Representative',
  'exerciseRadioDisable.transfershare.tooltipMsg': 'end with (TBD)',
  'exerciseRadioDisable.sellshare.tooltipMsg': 'end with (TBD)',
  'exerciseRadioDisable.cashsar.tooltipMsg': 'end with (TBD)',
  'exerciseRadioDisable.stocksar.tooltipMsg': 'end with (TBD)',
  'transaction.manual.blackout.info':
    'You are currently blocked from placing this type of transaction. If you have any questions, please contact a KOL Financial Services Inc. Representative.',
  'transaction.no.excercise.data':
    'You do not have any transactable equity awards or shares at this time. Please contact a KOL Financial Services Inc. Representative.',
  'transaction.alert.blockout.title': 'Blackout restriction',
  'transaction.alert.blockout.content':
    'You are currently subjected to a blockout restriction ending on %{0} and cannot perform certain transaction.',
  'transaction.alert.insider.title': 'Insider',
  'wtax.form.notification.title': 'You do not have a valid form on file',
  'wtax.form.notification.content': 'Please complete W8/W9 on website in order to place a transaction',
  'ios.wizard.disable.notification.title': 'Transaction on mobile is currently unavailable',
  'ios.wizard.disable.notification.content': 'Please visit Brenvik website in order to place a transaction',

  // Request and order failures
  'transaction.api.service.unavailable': 'Sorry, something went wrong',
  'transaction.api.failure':
    'You cannot place an order at the moment. Please contact a KOL Financial Services Inc. Representative.',
  'transaction.api.order.submit.failure': 'Your order could not be placed. \nPlease try again later.',
  'transaction.api.order.submit.REQUEST_TIMEOUT':
    'Sorry, something went wrong. \nPlease review the order here',
  'transaction.api.order.submit.REQUEST_ERROR': 'Sorry, something went wrong. \nPlease try again later.',
  'transaction.api.order.submit.form.failure':
    'Your order has been placed, but there was a problem with saving instructions. <br/><br/>Please try again by clicking button below or contact<ContactLink/>or your<ContactFA/>',
  'toastermsg.warning': 'Error from server for now',

  // Confirmation popups
  'update.confirm.popup.title': 'Modify Setting',
  'update.confirm.popup.content':
    'Making this change will remove all your previously selected options and you will have to make selection again.  Are you sure you want to do this?',
  'update.confirm.popup.cancelButtonLabel': 'Leave As Is',
  'update.confirm.popup.submitButtonLabel': 'Make the Change',
  'end.confirm.popup.title': 'End This Transaction?',
  'end.confirm.popup.content': 'Your work so far will be discarded and the Transaction Wizard will close',
  'end.confirm.popup.cancelButtonLable': 'Keep Working',
  'end.confirm.popup.submitButtonLable': 'End This Transaction',

  // Quotes
  'quotes.title': 'Quotes',
  'quotes.bid': 'Bid Change',
  'quotes.volume': 'Volume',
  'quotes.disclaimer1': 'Market info as of ',
  'quotes.disclaimer2':
    'The quote given above is not a guarantee of the price you will receive if you choose to sell your shares.',
  'quotes.index.COMP': 'NASDAQ',
  'quotes.index.DJI': 'Dow Jones',
  'quotes.index.INDU': 'Dow Jones',
  'quotes.index.SPX': 'S&P 500',
} as const;
