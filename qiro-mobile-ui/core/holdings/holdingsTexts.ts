import { FIRM_PAGE_LINK } from '#core/lists/firmPage.ts';

/** The holdings tab: summaries, filters, record actions, statuses and dialogs. */
export const holdingsTexts = {
  'holdings.awards': 'Awards',
  'holdings.shares': 'Shares',
  'holdings.other': 'Other Holdings',

  'holdings.other.summary.record.label.source': 'Source',
  'holdings.other.summary.record.label.amount': 'Amount',
  'holdings.other.summary.record.action.request.disbursement': 'Request Disbursement',

  'holdings.awards.summary.rsa': 'Restricted Stock Awards/Units',
  'holdings.awards.summary.options': 'Stock Options',
  'holdings.awards.summary.rc': 'Restricted Cash',
  'holdings.awards.summary.sar': 'Stock Appreciation Rights',
  'holdings.awards.summary.psa': 'Performance Stock Awards/Units',
  'holdings.awards.summary.pc': 'Performance Cash',

  'holdings.shares.summary.espp': 'Employee Stock Purchase Plan',
  'holdings.shares.summary.awards': 'Awards',

  'holdings.shares.summary.record.label.shares.available': 'Shares Available',
  'holdings.shares.summary.record.label.shares.unavailable': 'Shares Unavailable',
  'holdings.shares.summary.record.label.available.value': 'Available Value',
  'holdings.shares.summary.record.label.unrealized.gain.loss': 'Unrealized Gain/Loss',

  'holdings.summary.record.label.awards.granted': 'Granted',
  'holdings.summary.record.label.awards.vested': 'Vested',
  'holdings.summary.record.label.awards.unvested': 'Unvested',
  'holdings.summary.record.label.common.shares.available': 'Shares Available',
  'holdings.summary.record.label.common.todays.value': "Today's Value",
  'holdings.summary.record.label.common.available.value': 'Available Value',

  'holdings.summary.record.label.options.granted': 'Granted',
  'holdings.summary.record.label.options.outstanding': 'Outstanding',
  'holdings.summary.record.label.options.vested': 'Vested',
  'holdings.summary.record.label.options.exercisable': 'Exercisable',

  'holdings.summary.record.label.sar.granted': 'SARs Granted',
  'holdings.summary.record.label.sar.outstanding': 'SARs Outstanding',
  'holdings.summary.record.label.sar.vested': 'Vested',
  'holdings.summary.record.label.sar.exercisable': 'Exercisable',

  'holdings.summary.record.label.psa.granted': 'Original Target Awards/Units Granted',
  'holdings.summary.record.label.psa.current.target': 'Current Target Awards/Units',
  'holdings.summary.record.label.psa.attained': 'Attained',
  'holdings.summary.record.label.psa.vested': 'Vested',
  'holdings.summary.record.label.psa.unvested': 'Unvested',

  'holdings.filter.radio.include.zero': 'Include 0',
  'holdings.filter.radio.exclude.zero': 'Exclude 0',

  'holdings.filter.section.outstanding': 'Outstanding',
  'holdings.filter.section.unvested': 'Unvested',
  'holdings.filter.section.today.value': "Today's Value",
  'holdings.filter.section.grant.date': 'Grant Date',
  'holdings.filter.section.issue.date': 'Issue Date',
  'holdings.filter.section.acquisition.date': 'Acquisitions Date',
  'holdings.filter.section.purchase.date': 'Purchase Date',
  'holdings.filter.section.shares.available': 'Shares Available',

  'holdings.actions.START_MODEL_TRANSACTION': 'Start/Model Transaction',
  'holdings.actions.VIEW_DETAILS': 'View Details',
  'holdings.actions.VIEW_AGREEMENT': 'View Agreement',
  'holdings.actions.VIEW_RESTRICTIONS': 'View Restrictions',
  'holdings.actions.ACCEPT_AGREEMENT': 'Accept Agreement',
  'holdings.actions.VIEW_UPDATE_ELECTIONS': 'View/Update Elections',
  'holdings.actions.REQUEST_DISBURSEMENT': 'Request disbursement',

  'holdings.common.grant.status.accepted': 'Accepted',
  'holdings.common.grant.status.acknowledged': 'Acknowledged',
  'holdings.common.grant.status.actionrequested': 'Action Requested',
  'holdings.common.grant.status.approved': 'Approved',
  'holdings.common.grant.status.declined': 'Declined',
  'holdings.common.grant.status.elapsed': 'Elapsed',
  'holdings.common.grant.status.no': 'No',
  'holdings.common.grant.status.pending': 'Pending',
  'holdings.common.grant.status.rejected': 'Rejected',
  'holdings.common.grant.status.yes': 'Yes',
  'holdings.common.grant.status.noactiontaken': 'No Action Taken',

  'holdings.grant.agreement.view.modal.title': 'Grant Communications',
  'holdings.grant.agreement.view.modal.content':
    'The grant has been accepted. To see the agreement, please login to your account on our website.',
  'holdings.grant.agreement.view.modal.button.done': 'Done',
  'holdings.ogc.file.download.error.title': 'Something went wrong',
  'holdings.ogc.file.download.error.text': "We couldn't retrieve the agreement file. Please try again later.",

  'holdings.tooltip.action.view.performance': 'View Performance',
  'holdings.tooltip.pc.current.target.amount.content':
    'The potential range of performance-vested awards/units is available under grant details',
  'holdings.tooltip.psa.current.target.awards.units.content':
    'The potential range of performance-vested awards/units is available under grant details',

  'holdings.view.performance.modal.title': 'Potential Value of Performance Based Grants',
  'holdings.view.performance.modal.stock.header.label.stock.price': 'Stock Price',
  'holdings.view.performance.modal.stock.label.updated': 'Updated',
  'holdings.view.performance.modal.grant.header.label.your.target.grant': 'Your Target Grant',
  'holdings.view.performance.modal.grant.label.quantity': 'Quantity of Units',
  'holdings.view.performance.modal.grant.label.value': 'Value (USD)',
  'holdings.view.performance.modal.maximum.header.label.potential.maximum': 'Potential Maximum',
  'holdings.view.performance.modal.maximum.label.quantity': 'Quantity of Units',
  'holdings.view.performance.modal.maximum.label.value': 'Value (USD)',
  'holdings.view.performance.modal.minimum.header.label.potential.minimum': 'Potential Minimum',
  'holdings.view.performance.modal.minimum.label.quantity': 'Quantity of Units',
  'holdings.view.performance.modal.minimum.label.value': 'Value (USD)',
  'holdings.view.performance.modal.paragraph.1':
    "Performance based grants can result in a range of share quantities. The table above shows the range for this grant under your company's plan agreement.",
  'holdings.view.performance.modal.paragraph.2':
    "The values shown do not include taxes, commissions or fees. They are hypothetical and based on the market price of your company's unrestricted common stock.",

  'holdings.disclosure.link': 'Disclosures',

  'holdings.disclosure.modal.title': 'Disclosures',

  'holdings.disclosure.modal.content.block1':
    "The assets and grants shown here are subject to your company's equity plan and grant documents. If your employment changes, you may forfeit unvested assets, and vesting and expiration dates may change. The values shown are illustrations. They do not include taxes, commissions or fees, and they are hypothetical for unvested assets. Your account statement from KOL Financial Services Inc. is the only official record of your account.",
  'holdings.disclosure.modal.content.block2':
    'The values shown may include shares that never become available for sale. Unvested or unexercised awards have no market price, so their value is hypothetical and does not include taxes, commissions or fees. Please visit the desktop website to learn how the values are calculated.',
  'holdings.disclosure.modal.content.block3':
    "** The value of these assets is based on the previous business day's close and will only be updated on a nightly basis.",
  'holdings.disclosure.modal.content.block4.part1':
    'Your equity plan accounts are brokerage accounts. To learn how brokerage accounts differ from advisory programs, please visit ',
  'holdings.disclosure.modal.content.block4.link': FIRM_PAGE_LINK,
  'holdings.disclosure.modal.content.block4.part2': '.',
  'holdings.disclosure.modal.content.block5':
    'The unrealized gain or loss may be based on cost basis information from outside KOL Financial Services Inc. Positions without a cost basis are not included.',

  'restrictions.creation.date': 'Restriction Entry Date',
  'restrictions.restriction.type.label': 'Restriction Type',
  'restrictions.start.date': 'Restriction Start Date',
  'restrictions.end.date': 'Restriction End Date',
  'restrictions.reason.label': 'Reason for Restriction',
  'restrictions.reason.description': 'Description',

  'taxes.cost.basis': 'Cost Basis (Awards/Units Price)(USD)',
  'taxes.tax.basis': 'Tax Basis (Awards/Units Price)(USD)',
  'taxes.tax.cost.or.other.basis': 'Cost/Other Basis (USD)',
  'taxes.settlement.payment.method': 'Settlement Payment Method',
  'taxes.federal.tax': 'Federal Tax (USD)',
  'taxes.social.security': 'Social Security (USD)',
  'taxes.medicare': 'Medicare (USD)',
  'taxes.state.tax': 'State Tax (USD)',
  'taxes.total.taxes.paid': 'Total Taxes Paid (USD)',
  'taxes.amount.overpaid.to.federal': 'Amount OverPaid to Federal (USD)',
  'taxes.shares.withheld.for.taxes': 'Shares Withheld for Taxes',

  'taxes.local.tax.1': 'Local Tax 1 (USD)',
  'taxes.local.tax.2': 'Local Tax 2 (USD)',
  'taxes.local.tax.3': 'Local Tax 3 (USD)',
  'taxes.local.tax.4': 'Local Tax 4 (USD)',
  'taxes.local.tax.5': 'Local Tax 5 (USD)',
  'taxes.local.tax.6': 'Local Tax 6 (USD)',
} as const;
