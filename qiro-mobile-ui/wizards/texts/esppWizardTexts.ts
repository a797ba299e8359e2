/** The stock purchase election wizard. */
export const esppWizardTexts = {
  'wizard.espp.success.title.stock.purchase.completed.successfully':
    'Stock Purchase Election has been completed successfully',
  'wizard.espp.success.subtitle.email.confirmation.has.been.sent':
    'An e-mail confirmation has been sent to {{ emailAddress }}',
  'wizard.espp.success.form.label.button.done': 'Done',
  'wizard.espp.summary.purchase.elections.details.label.offering.period.start': 'Offering Period Start',
  'wizard.espp.summary.purchase.elections.details.label.offering.period.end': 'Offering Period End',

  'wizard.espp.header.title.wizard': 'Stock Purchase Election',
  'wizard.espp.header.title.contribution.elections': 'Contribution Election',
  'wizard.espp.header.title.distribution.elections': 'Distribution Election',
  'wizard.espp.header.step.label': 'Step {{stepCurrent}} of {{stepTotal}}',

  'wizard.espp.header.info.contribution.details': 'Contribution Details',
  'wizard.espp.header.info.contribution.and.election.summary.details': 'Election Details & Summary',
  'wizard.espp.header.info.landing.description':
    'This tool will help you in completing your desired Stock Purchase Election(s). Refer to the details below.',
  'wizard.espp.header.info.distribution.details': 'Distribution Details',
  'wizard.espp.header.info.distribution.and.election.summary.details': 'Election Details & Summary',

  'wizard.espp.header.tooltip.details.title.election.details': 'Election Details',

  'wizard.espp.header.tooltip.details.field.label.eligibility.date': 'Eligibility Date',
  'wizard.espp.header.tooltip.details.field.label.enrollment.period': 'Enrollment Period',
  'wizard.espp.header.tooltip.details.field.label.offering.period': 'Offering Period',
  'wizard.espp.header.tooltip.details.field.label.contribution.changes': 'No Contribution Changes after',
  'wizard.espp.header.tooltip.details.field.label.purchase.date': 'Purchase Date',
  'wizard.espp.header.tooltip.details.field.label.distribution.changes': 'No Distribution Changes after',

  'wizard.espp.header.tooltip.details.info.title.stock.purchase.election.summary':
    'Stock Purchase Election Summary',
  'wizard.espp.header.tooltip.details.info.text.stock.purchase.election.summary':
    '{{ perPaycheckValue }}{{ paycheckSymbol }} per paycheck',
  'wizard.espp.header.tooltip.details.info.text.stock.purchase.election.summary.carry.forward':
    '{{ perPaycheckValue }}{{ paycheckSymbol }} per paycheck will be maintained for all future offering periods.',
  'wizard.espp.header.tooltip.details.info.text.stock.purchase.election.changes.remaining':
    'You have {{ remainingChanges }} remaining changes to this election for this offering period',

  'wizard.espp.header.tooltip.details.info.subtitle.contribution': 'Contribution',
  'wizard.espp.header.tooltip.details.info.subtitle.distribution': 'Distribution',

  'wizard.espp.header.tooltip.details.info.subtitle.distribution.cash': 'Cash',
  'wizard.espp.header.tooltip.details.info.subtitle.distribution.shares': 'Shares',
  'wizard.espp.header.tooltip.details.info.subtitle.distribution.forms': 'Forms',

  'wizard.espp.footer.label.button.get.started': 'Get Started',
  'wizard.espp.footer.label.button.back': 'Back',
  'wizard.espp.footer.label.button.next': 'Next',
  'wizard.espp.footer.label.button.done': 'Done',

  'wizard.model.view.details.fair.market.details.election.label': 'Election {{ basePayLabel }}',
  'wizard.model.view.details.maximum.shares.purchasable.title': 'Maximum Shares Purchasable',
  'wizard.model.view.details.per.companys.terms': 'Per {{ company }}’s terms',
  'wizard.model.view.details.show.more.button.label': 'Show More',
  'wizard.model.view.details.show.less.button.label': 'Show Less',
  'wizard.model.view.details.actual.shares.purchased.title': 'Actual Shares Purchased',
  'wizard.model.view.details.potential.refund.title': 'Potential Refund',

  'wizard.espp.header.model.title.contribution.election.modeling': 'Contribution Election Modeling',

  'wizard.espp.model.confirmation.title': 'Your Stock Purchase Elections',
  'wizard.espp.model.confirmation.description':
    'You have elected to contribute the following for this offering period:',

  'wizard.espp.model.confirmation.value.deduct.title': 'Deduct',
  'wizard.espp.model.confirmation.value.deduct.description':
    'Per paycheck for the Employee Stock Purchase Plan',
  'wizard.espp.model.confirmation.value.total.title': 'Total',
  'wizard.espp.model.confirmation.value.total.description': 'Contribution for the offering period',
  'wizard.espp.model.confirmation.value.local.label': 'Local Currency',
  'wizard.espp.model.confirmation.value.us.label': 'U.S. Dollar',

  'wizard.espp.model.currency.table.title': 'Details',
  'wizard.espp.model.currency.table.us.dollar.equivalent': 'US Dollar Equivalent',
  'wizard.espp.model.currency.table.exchange.rate.at.eligibility.date': 'Exchange Rate at Eligibility Date',
  'wizard.espp.model.currency.table.per.paycheck.contribution': 'Per Paycheck Contribution',
  'wizard.espp.model.currency.table.total.contribution': 'Total Contribution',

  'wizard.espp.share.order.agreement.view.modal.title': 'Share Order Entry Agreement',
  'wizard.espp.share.order.agreement.view.button.label.cancel': 'Cancel',
  'wizard.espp.share.order.agreement.view.button.label.accept': 'Accept',
  'wizard.espp.step3.info.notice.title': 'Distribution info',
  'wizard.espp.step3.info.notice.desc':
    'Please note that only the disbursement per US Wire, Non US Wire or ACH can be processed per business day.  If multiple disbursements are entered, the payment will be combined to the latest instructions on file.  Please call KOL Financial Services for further information.',

  'wizard.espp.distribution.section.info':
    'Please indicate how you would like to receive your shares upon completion of the purchase(s) for this offering period.  If you do not make a distribution election, your company default will be applied at the time of purchase.',
  'wizard.espp.distribution.type.RETAINSHARES': 'Retain Shares',
  'wizard.espp.distribution.type.SELLSHARES': 'Sell Shares',

  'wizard.espp.distribution.method.modal.title.deposit.to.share': 'Select an account to deposit the shares.',
  'wizard.espp.distribution.method.account.selection.modal.title':
    'Select KOL Financial Service Inc. account to deposit the shares',

  'wizard.espp.distribution.method.name.PW_ACCOUNT.select': 'KOL Financial Services Inc. Account',
  'wizard.espp.distribution.method.name.TRANSFER.select': 'Electronic Share Transfer to outside account',
  'wizard.espp.distribution.method.name.DIRECT_REGISTRATION.select': 'Direct Registration System',
  'wizard.espp.distribution.method.name.CHECK.select': 'Check (U.S. Currency Only)',
  'wizard.espp.distribution.method.name.US_WIRE.select': 'U.S. Financial Institution Wire',
  'wizard.espp.distribution.method.name.INT_WIRE.select': 'Non-U.S. Financial Institution Wire',
  'wizard.espp.distribution.method.name.ACH.select': 'U.S. ACH transfer to a U.S. Financial Institution',
  'wizard.espp.distribution.method.name.PAYROLL.select': 'Payroll',
  'wizard.espp.distribution.method.name.on.certificate.label': 'Name on Certificate',

  'wizard.espp.distribution.method.desc.PW_ACCOUNT.select':
    'Shares will be deposited in your KOL Financial Services Inc. Account.',
  'wizard.espp.distribution.method.desc.PW_ACCOUNT.cash.select':
    'The funds resulting from the ZEDUZEdir will be deposited in your KOL Financial Services Inc. Account',
  'wizard.espp.distribution.method.desc.TRANSFER.select':
    'Shares will be electronically transferred to an account outside of KOL Financial Services Inc. per your instruction. You must complete the Electronic Share Transfer form in order to complete this request. ',
  'wizard.espp.distribution.method.desc.DIRECT_REGISTRATION.select':
    'Shares will be registered on the books and records of your company without the need for a physical certificate to serve as evidence of your ownership.',
  'wizard.espp.distribution.method.desc.CHECK.select':
    'The funds resulting from the ZEDUZEdir will be sent to you via a check (U.S. Currency Only).',
  'wizard.espp.distribution.method.desc.US_WIRE.select':
    '(Fed. Funds Wire Fee Applies). The funds resulting from the ZEDUZEdir will be sent to you via a U.S. Financial Institution Wire. Note: Standing instructions will be used if on file; otherwise  instructions  to the form needs to be added or updated to the website.',
  'wizard.espp.distribution.method.desc.INT_WIRE.select':
    'Wire transfer to a Non-U.S Financial Institution in U.S. dollars or select currencies(Wire Fee/Conversion Fee Applies). Note: Standing instructions will be used if on file; otherwise  instructions  to the form needs to be added or updated to the website.',
  'wizard.espp.distribution.method.desc.ACH.select':
    'Standing instructions will be used if on file; otherwise  instructions  to the form needs to be added or updated to the website.',
  'wizard.espp.distribution.method.desc.PAYROLL.select':
    "Funds will be sent to be paid through your company's payroll.",

  'wizard.espp.distribution.wire.domestic.fee':
    'A fee in the amount of ${{ minDomFee }} for requests up to ${{ maxDomAmount }} or ${{ maxDomFee }} for requests exceeding ${{ maxDomAmount }} applies and will be deducted from the Cash Requested.',
  'wizard.espp.distribution.wire.domestic.fee.free':
    'A fee in the amount of ${{ maxDomFee }} for requests exceeding ${{ maxDomAmount }} applies and will be deducted from the Cash Requested. \nThere will be no additional fee charged for wires under ${{ maxDomAmount }}.',
  'wizard.espp.distribution.wire.domestic.flat.fee':
    'A fee in the amount of ${{ wireFeeDomestic }} applies and will be deducted from the Cash Requested.',
  'wizard.espp.distribution.wire.domestic.three.level.fee':
    'A fee in the amount of ${{ middleDomFee }} for requests between ${{ minDomAmount }} and ${{ maxDomAmount }} or ${{ maxDomFee }} for requests exceeding ${{ maxDomAmount }} applies and will be deducted from the Cash Requested.',
  'wizard.espp.distribution.wire.domestic.three.level.fee.full':
    'A fee in the amount of ${{ minDomFee }} for requests up to ${{ minDomAmount }} or ${{ middleDomFee }} for requests between ${{ minDomAmount }} and ${{ maxDomAmount }} or ${{ maxDomFee }} for requests exceeding ${{ maxDomAmount }}  applies and will be deducted from the Cash Requested.',
  'wizard.espp.distribution.wire.domestic.three.level.fee.below.free':
    '\nThere will be no additional fee charged for wires under ${{ minDomAmount }}.',

  'wizard.espp.distribution.wire.intl.flat.fee':
    'A fee in the amount of ${{ wireFeesUsd }} applies and will be deducted from the Cash Requested.',

  'wizard.espp.distribution.wire.intl.three.level.fee.usd':
    'A fee will be deducted from your wire. Please see below for the fee structure. \nThe US Dollar wire fee is ${{middleUsdFee}} for wires from ${{minUsdAmountThreshold}} to ${{maxUsdAmount}}. \nThe US Dollar wire fee is ${{maxUsdFee}} for wires greater than ${{maxUsdAmount}}.',
  'wizard.espp.distribution.wire.intl.three.level.fee.usd.below.free':
    '\nThere will be no additional fee charged for wires under ${{ minUsdAmountThreshold }}.',
  'wizard.espp.distribution.wire.intl.three.level.fee.usd.below.cost':
    '\nThere will be ${{ minUsdFee }} fee charged for wires under ${{ minUsdAmountThreshold }}.',
  'wizard.espp.distribution.wire.intl.three.level.fee.fxw':
    '\n\nThe Non-US Dollar wire fee is ${{middleFxwFee}} for wires from ${{minFxwAmountThreshold}} to ${{maxFxwAmount}}. \nThe Non-US Dollar wire fee is ${{maxFxwFee}} for wires greater than ${{maxFxwAmount}}.',
  'wizard.espp.distribution.wire.intl.three.level.fee.fxw.below.free':
    '\nThere will be no additional fee charged for wires under ${{ minFxwAmountThreshold }}.',
  'wizard.espp.distribution.wire.intl.three.level.fee.fxw.below.cost':
    '\nThere will be ${{ minFxwFee }} fee charged for wires under ${{ minFxwAmountThreshold }}.',

  'wizard.espp.distribution.wire.intl.two.level.fee.usd':
    'A fee will be deducted from your wire. Please see below for the fee structure. \nThe US Dollar wire fee is ${{maxUsdFee}} for wires greater than ${{maxUsdAmount}}.',
  'wizard.espp.distribution.wire.intl.two.level.fee.usd.below.free':
    '\nThere will be no additional fee charged for wires under ${{ maxUsdAmount }}.',
  'wizard.espp.distribution.wire.intl.two.level.fee.usd.below.cost':
    '\nThere will be ${{ minUsdFee }} fee charged for wires under ${{ maxUsdAmount }}.',
  'wizard.espp.distribution.wire.intl.two.level.fee.fxw':
    '\n\nThe Non-US Dollar wire fee is ${{maxFxwFee}} for wires greater than ${{maxFxwAmount}}.',
  'wizard.espp.distribution.wire.intl.two.level.fee.fxw.below.free':
    '\nThere will be no additional fee charged for wires under ${{ maxFxwAmount }}.',
  'wizard.espp.distribution.wire.intl.two.level.fee.fxw.below.cost':
    '\nThere will be ${{ minFxwFee }} fee charged for wires under ${{ maxFxwAmount }}.',

  'wizard.espp.distribution.zeduzedir.title': 'How ZEDUZEdir works',
  'wizard.espp.distribution.zeduzedir.desc': 'The funds resulting from the ZEDUZEdir will be sent to you via',
  'wizard.espp.distribution.zeduzedir.tooltip.part1':
    'An automatic sales order that instructs KOL Financial Services Inc. to sell your shares at the close of the offering period. Your shares are generally sold on the first business day following their deposit into your KOL Financial Services Inc. account (assuming conditions allow.)',
  'wizard.espp.distribution.zeduzedir.tooltip.part2':
    'Shares are sold as part of a block trade with other participants who elect to sell their shares, and all participants receive an average price.',

  'wizard.data.grid.custom.grid.per.paycheck': '{{ value }}{{ symbol }} per paycheck',
  'wizard.data.grid.custom.grid.title.purchase.elections': 'Your Stock Purchase Elections',
  'wizard.data.grid.custom.grid.subtitle.offering.period': 'Current Offering Period',

  'wizard.data.grid.custom.grid.label.contribution': 'Contribution',

  'wizard.data.grid.custom.grid.label.distribution.share': 'Share Distribution',
  'wizard.data.grid.custom.grid.label.distribution.zeduzedir': 'ZEDUZEdir',
  'wizard.data.grid.custom.grid.label.distribution.cash': 'Cash Distribution',
  'wizard.data.grid.custom.grid.label.distribution.future.purchases':
    'Will be maintained for all future purchases.',
} as const;
