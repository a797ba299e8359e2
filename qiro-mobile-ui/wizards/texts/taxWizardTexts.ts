/** The tax payment election wizard. */
export const taxWizardTexts = {
  'wizard.tax.header.title.wizard': 'Tax Payment Election',
  'wizard.tax.header.info.landing.description':
    'This tool will help you in completing your Tax Payment Elections. Refer to the details below.',
  'wizard.tax.success.title': 'Your request has been submitted successfully.',
  'wizard.tax.success.subtitle':
    'Please visit website to add/update your form if you have requested your proceeds via Wire, ACH Transfer or Electronic Share Transfer',

  'wizard.tax.details.header.grant.details': 'Grant Details',

  'wizard.tax.details.field.id': 'ID',
  'wizard.tax.details.field.vest.date': 'Vest Date',
  'wizard.tax.details.field.psa.vest.date': 'Vest Date (m/d/yyyy)',
  'wizard.tax.details.field.psa.total.amount.attained': 'Total Amount Attained (USD)',
  'wizard.tax.details.field.psa.amount.vesting.shares': 'Amount Vesting in Shares (USD)',
  'wizard.tax.details.field.shares.vesting': 'Shares Vesting',
  'wizard.tax.details.field.award.unit.price': 'Award / Unit Price',
  'wizard.tax.details.field.settlement.payment.method': 'Settlement Payment Method',
  'wizard.tax.details.field.share.delivery.method': 'Share Delivery Method',
  'wizard.tax.details.field.cash.proceeds.method': 'Cash Proceeds Method',

  'wizard.tax.common.label.default': '(default)',

  'wizard.tax.common.button.label.apply': 'Apply',
  'wizard.tax.common.button.label.back': 'Back',
  'wizard.tax.common.button.label.done': 'Done',
  'wizard.tax.common.button.label.next': 'Next',
  'wizard.tax.common.button.label.submit': 'Submit',

  'wizard.tax.step1.title.choose.tax.payment.method': 'Choose Tax Payment Method',
  'wizard.tax.step1.subtitle.info': 'See your Grant details and tax payment election',
  'wizard.tax.step1.accordion.title': 'Why is there a default selection?',
  'wizard.tax.step1.accordion.notice':
    "If you do not make a selection, your company's default Settlement Payment Method will be applied. If a sale transaction is elected, and your company will be in blackout at time of lapse, then the backup method of {{ blackoutMethod }} will be utilized.",

  'wizard.tax.step1.payment.method.title.WITHHOLD': 'Withhold',
  'wizard.tax.step1.payment.method.title.CASH': 'Cash',
  'wizard.tax.step1.payment.method.title.SELL_TO_COVER': 'Sell to Cover',
  'wizard.tax.step1.payment.method.title.PAYROLL': 'Payroll',
  'wizard.tax.step1.payment.method.title.SELL_ALL': 'Sell All',

  'wizard.tax.step1.payment.method.desc.WITHHOLD':
    'At vest, a portion of your shares will be withheld for taxes, based on the Fair Market Value defined in your stock plan. The net number of shares will be delivered to you by the method you choose on the next page.',
  'wizard.tax.step1.payment.method.desc.CASH':
    'Reminder: If you pay the taxes out of pocket, payment is due to KOL Financial Services Inc. within one business day after the vest date. If payment is not received in time, your shares may be sold to cover the debit and Late Payment Interest may be charged. You will be required to send a check or wire to KOL Financial Services Inc. to cover the tax liability due at vest. You will be notified of the actual amount due when you log in the day after vest date.',
  'wizard.tax.step1.payment.method.desc.SELL_TO_COVER':
    'At vest, a portion of your shares will be sold to cover taxes as well as applicable fees and commissions. The shares will be sold as part of a block trade with other awardees who elect to sell their shares, and all participants receive an average price. Due to market fluctuations and whole shares rounding, it is likely extra shares will be sold.',
  'wizard.tax.step1.payment.method.desc.PAYROLL':
    'Your company will withhold the taxes due associated with your vesting.  Unless directed otherwise by your company, your shares will be made available to you upon collection of the total taxes.',
  'wizard.tax.step1.payment.method.desc.SELL_ALL':
    'At vest, all of your shares will be sold. Funds will be deducted from your proceeds in order to cover taxes, commissions and fees. Your net proceeds will then be delivered to you according to the method you choose on the next page. Shares will be sold as part of a block trade with other awardees who elect to sell their shares, and all participants receive an average price.',

  'wizard.tax.step2.title.choose.share.delivery.method': 'Choose Proceeds Method',
  'wizard.tax.step2.proceeds.method.modal.title.deposit.to.share': 'Select an account to deposit the shares',
  'wizard.tax.step2.account.selection.modal.title':
    'Select KOL Financial Services Inc. account to deposit the shares',
  'wizard.tax.step2.desc.form_on_website':
    'Note: Standing instructions will be used if on file; otherwise instructions to the form needs to be added or updated to the website.',
  'wizard.tax.step2.desc.form_on_mobile':
    'Note: Standing instructions will be used if on file; otherwise instructions to the form needs to be added or updated.',

  'wizard.tax.step2.share.method.title.PW_ACCOUNT': 'KOL-FinSvc Account',
  'wizard.tax.step2.share.method.title.CERTIFICATE': 'Physical Certificate',
  'wizard.tax.step2.share.method.title.TRANSFER': 'Electronic Share Transfer',
  'wizard.tax.step2.share.method.title.DIRECT_REGISTRATION_SYSTEM': 'Direct Registration System',
  'wizard.tax.step2.share.method.title.SELL_REMAINING': 'Sell Remaining',

  'wizard.tax.step2.share.method.desc.PW_ACCOUNT':
    'KOL Financial Services Inc. Account. Shares will be deposited in your KOL Financial Services Inc. Account.',
  'wizard.tax.step2.share.method.desc.CERTIFICATE': 'A physical certificate will be issued.',
  'wizard.tax.step2.share.method.desc.TRANSFER': 'Shares will be transferred to the account indicated.',
  'wizard.tax.step2.share.method.desc.DIRECT_REGISTRATION_SYSTEM':
    'Shares will be registered on the books of the transfer agent or issuer without the need for a paper stock certificate to serve as evidence of your ownership.',
  'wizard.tax.step2.share.method.desc.SELL_REMAINING':
    'The shares resulting from the vest, minus the number withheld for taxes(if applicable), will be sold on the open market.',
  'wizard.tax.step2.share.method.desc.SELL_REMAINING.select':
    "Select Cash Proceeds method to apply to the grant(s) from the choices below. If you do not make a selection, your company's default Cash Proceeds Method will be applied.",

  'wizard.tax.step2.cash.method.title.PW_ACCOUNT': 'KOL-FinSvc Account',
  'wizard.tax.step2.cash.method.title.CHECK': 'Check (U.S. Currency Only)',
  'wizard.tax.step2.cash.method.title.INT_WIRE': 'Non - U.S. Financial Institution Wire',
  'wizard.tax.step2.cash.method.title.US_WIRE': 'U.S. Financial Institution Wire',
  'wizard.tax.step2.cash.method.title.PAYROLL': 'Payroll',
  'wizard.tax.step2.cash.method.title.ACH_TRANSFER': 'U.S. ACH transfer to a U.S. Financial Instituion',

  'wizard.tax.step2.cash.method.desc.PW_ACCOUNT':
    'KOL Financial Services Inc. Account. Cash will be deposited in your KOL Financial Services Inc. Account.',
  'wizard.tax.step2.cash.method.desc.CHECK':
    'Checks are typically mailed one day after the lapse has settled. In the U.S., expect to receive a check in 5-10 business days. Outside the U.S., expect to receive a check in 10-14 business days.',
  'wizard.tax.step2.cash.method.desc.INT_WIRE':
    'Wire transfer to a Non-U.S Financial Institution in U.S. dollars or select currencies(Wire Fee/Conversion Fee Applies).',
  'wizard.tax.step2.cash.method.desc.US_WIRE':
    'U.S. Financial Institution Wire(Fed. Funds Wire Fee Applies).',
  'wizard.tax.step2.cash.method.desc.PAYROLL':
    "Funds will be sent to be paid through your company's payroll.",

  'wizard.tax.step3.header.title': 'Verify your selections',
  'wizard.tax.step3.carry.forward.description':
    'Check this box to maintain these Tax, Share and/or Cash delivery methods toward all future elections.',
  'wizard.tax.step3.summary.payment.settlement.payment.method': 'Settlement Payment Method',
  'wizard.tax.step3.summary.payment.share.delivery.method': 'Share Delivery Method',
  'wizard.tax.step3.summary.payment.cash.proceeds.method': 'Cash Proceeds Method',

  'wizard.tax.step3.info.notice.title': 'Tax withholding information',
  'wizard.tax.step3.info.notice.rsa':
    'If your supplemental wages, including the value of your restricted stock awards, exceed one million dollars in the calendar year, taxes on the excess may be withheld at the highest marginal rate (currently {{taxRate}}%). KOL Financial Services Inc. bases withholding on the information that your employer provides and does not give tax advice. Please consult your tax advisor.',
  'wizard.tax.step3.info.notice.psa':
    'If your supplemental wages, including the value of your performance stock awards, exceed one million dollars in the calendar year, taxes on the excess may be withheld at the highest marginal rate (currently {{taxRate}}%). KOL Financial Services Inc. bases withholding on the information that your employer provides and does not give tax advice. Please consult your tax advisor.',
  'wizard.tax.step3.info.notice.rca':
    'If your supplemental wages, including the value of your restricted cash awards, exceed one million dollars in the calendar year, taxes on the excess may be withheld at the highest marginal rate (currently {{taxRate}}%). KOL Financial Services Inc. bases withholding on the information that your employer provides and does not give tax advice. Please consult your tax advisor.',
  'wizard.tax.step3.info.notice.pca':
    'Supplemental wages over one million dollars in the calendar year may be subject to withholding at the highest marginal rate (currently {{taxRate}}%). KOL Financial Services Inc. bases withholding on the information that your employer provides and does not give tax advice.',

  'wizard.tax.step3.vesting.information.title': 'Vesting Information',
  'wizard.tax.step3.vesting.information.issue.date': 'Issue Date (m/d/yyyy)',
  'wizard.tax.step3.vesting.information.id': 'ID',
  'wizard.tax.step3.vesting.information.plan.code': 'Plan Code',
  'wizard.tax.step3.vesting.information.vest.date': 'Vest Date (m/d/yyyy)',
  'wizard.tax.step3.vesting.information.shares.vesting': 'Shares Vesting',
  'wizard.tax.step3.vesting.information.no.changes.on.or.after': 'No changes on or after',
  'wizard.tax.step3.vesting.information.awards.units.price': 'Awards/units price (USD)',
} as const;
