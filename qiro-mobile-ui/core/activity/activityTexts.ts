import { lazyTexts } from '@zek/responsive-common-ui/text';

/** The activity tab: its filters, the four lists with their details, and the dialogs that cancel. */
export const activityTexts = lazyTexts(
  () =>
    ({
      'activity.filter.section.award.date': 'Award Date',
      'activity.filter.section.entry.date': 'Entry Date',
      'activity.filter.section.vest.date': 'Vest Date',
      'activity.filter.section.order.type': 'Order Type',
      'activity.filter.section.product.type': 'Product Type',
      'activity.filter.section.purchase.date': 'Purchase Date',
      'activity.filter.section.event.type': 'Event Type',
      'activity.filter.section.processing.date': 'Processing Date',

      'activity.filter.checkbox.limit': 'Limit',
      'activity.filter.checkbox.markets': 'Markets',
      'activity.filter.checkbox.other': 'Other',
      'activity.filter.checkbox.shares': 'Shares',
      'activity.filter.checkbox.restricted.awards.unit.vestings': 'Restricted Award/Unit Tax Payment',
      'activity.filter.checkbox.restricted.cash.vestings': 'Restricted Cash Award/Unit Tax Payment',
      'activity.filter.checkbox.performance.awards.units.vestings': 'Performance Award/Unit Tax Payment',
      'activity.filter.checkbox.performance.cash.vestings': 'Performance Cash Award/Unit Tax Payment',
      'activity.filter.checkbox.espp.contributions': 'ESPP Contributions',
      'activity.filter.checkbox.espp.distributions': 'ESPP Distributions',
      'activity.filter.checkbox.stock.option.exercises': 'Stock option exercises',
      'activity.filter.checkbox.stock.appreciation.right.exercises': 'Stock appreciation right exercises',

      'activity.orders.tab.label.open': 'Open',
      'activity.orders.tab.label.completed': 'Completed',
      'activity.orders.tab.label.cancelled': 'Cancelled/Expired',
      'activity.orders.back.button.label': 'Order Details',

      'activity.orders.summary.entry.date': 'Entry Date',
      'activity.orders.summary.order.type': 'Order Type',
      'activity.orders.summary.execution.price': 'Execution Price (USD)',
      'activity.orders.summary.limit.price': 'Limit Price (USD)',
      'activity.orders.summary.product.type': 'Product Type',
      'activity.orders.summary.exercise.quantity': 'Exercise Quantity',

      'activity.orders.view.details.reference.number': 'Reference Number',
      'activity.orders.view.details.source': 'Source',
      'activity.orders.view.details.entry.date': 'Entry Date',
      'activity.orders.view.details.execution.date': 'Execution Date',
      'activity.orders.view.details.execution.price': 'Execution Price (USD)',
      'activity.orders.view.details.order.type': 'Order Type',
      'activity.orders.view.details.order.status': 'Order Status',
      'activity.orders.view.details.transaction.type': 'Transaction Type',
      'activity.orders.view.details.entered.through': 'Entered Through',
      'activity.orders.view.details.quantity': 'Quantity',
      'activity.orders.view.details.limit.price': 'Limit Price (USD)',
      'activity.orders.view.details.proceeds.method': 'Proceeds Method',
      'activity.orders.view.details.funds.available.date': 'Funds Available Date',
      'activity.orders.view.details.total.fees': 'Total Fees (USD)',
      'activity.orders.view.details.total.taxes': 'Total Taxes (USD)',
      'activity.orders.view.details.gross.proceeds': 'Gross Proceeds (USD)',
      'activity.orders.view.details.net.proceeds': 'Net Proceeds (USD)',
      'activity.orders.view.details.view.transaction.worksheet': 'View Transaction WorkSheet',
      'activity.orders.view.details.visit.website':
        'Please visit KOL website to see details calculation of the grants used for this transaction.',
      'activity.orders.view.details.modify.order': 'Modify order',

      'activity.orders.view.details.cancel.order': 'Cancel order',

      'activity.orders.view.details.cancel.order.confirmation': 'Are you sure you want to cancel the order?',
      'activity.orders.view.details.cancel.order.success.title': 'Cancellation submited successfully',
      'activity.orders.view.details.cancel.order.success.text':
        'The Order has been entered into our system and will be sent to the exchange',
      'activity.orders.view.details.cancel.order.fail.title': 'Something went wrong',
      'activity.orders.view.details.cancel.order.fail.text':
        "We couldn't cancel your order because there was an error in completing that request",
      'activity.orders.view.details.cancel.order.unknown.text':
        "We don't know yet whether your order was cancelled. Please check its status before you try again.",

      'activity.orders.view.details.cancel.order.confirmation.fractionalSharesInformation':
        'If you are cancelling an order that is part of  a fractional share transaction, please cancel both the whole share and fractional share orders to ensure your order is cancelled completely',
      'activity.orders.view.details.cancel.order.confirmation.ok': 'Yes, Cancel',
      'activity.orders.view.details.cancel.order.confirmation.no': 'No',

      'activity.espp.eventype.contribution': 'ESPP Contribution',
      'activity.espp.eventype.distribution': 'ESPP Distribution',

      'activity.espp.elections.tab.label.open': 'Open',
      'activity.espp.elections.tab.label.completed': 'Completed',
      'activity.espp.elections.back.button.label': 'ESPP Elections Details',

      'activity.espp.elections.summary.purchase.date': 'Purchase Date',
      'activity.espp.elections.summary.method.of.election': 'Method of Election',
      'activity.espp.elections.summary.election.made': 'Election Made',
      'activity.espp.elections.summary.date.of.election': 'Date of Election',

      'activity.espp.elections.view.details.view.transactions': 'View Transactions',
      'activity.espp.elections.view.details.modify.elections': 'Modify Elections',
      'activity.espp.elections.view.details.event.type': 'Event Type',
      'activity.espp.elections.view.details.purchase.date': 'Purchase Date',
      'activity.espp.elections.view.details.election.date': 'Date of Election',
      'activity.espp.elections.view.details.election.made': 'Election Made',
      'activity.espp.elections.view.details.method.of.election': 'Method of Election',
      'activity.espp.elections.view.details.contribution.election': 'Contribution Election',
      'activity.espp.elections.view.details.share.distribution': 'Share Distribution',
      'activity.espp.elections.view.details.cash.distribution': 'Cash Distribution',
      'activity.espp.elections.view.details.carry.forward': 'Carry Forward',
      'activity.espp.elections.view.details.carry.forward.yes': 'Yes',
      'activity.espp.elections.view.details.carry.forward.no': 'No',
      'activity.espp.elections.view.details.form.used': 'Form Used',

      'activity.espp.elections.view.transactions.modal.title': 'View Transactions',
      'activity.espp.elections.view.transactions.reference.number': 'Reference Number',
      'activity.espp.elections.view.transactions.benefit.plan': 'Benefit Plan',
      'activity.espp.elections.view.transactions.settlement.type': 'Settlement Type',
      'activity.espp.elections.view.transactions.settlement.payment.method': 'Settlement Payment Method',
      'activity.espp.elections.view.transactions.entry.date': 'Entry Date',
      'activity.espp.elections.view.transactions.quantity': 'Quantity',
      'activity.espp.elections.view.transactions.transaction.type': 'Transaction Type',
      'activity.espp.elections.view.transactions.execution.price': 'Execution Price (USD)',
      'activity.espp.elections.view.transactions.proceeds.method': 'Proceeds Method',
      'activity.espp.elections.view.transactions.total.shares.delivered': 'Total Shares Delivered',

      'activity.tax.payment.elections.tab.label.open': 'Open',
      'activity.tax.payment.elections.tab.label.completed': 'Completed',
      'activity.tax.payment.elections.back.button.label': 'Tax Payment Elections Details',

      'activity.tax.payment.elections.summary.vest.date': 'Vest Date',
      'activity.tax.payment.elections.summary.award.date': 'Award Date',
      'activity.tax.payment.elections.summary.event.type': 'Event Type',
      'activity.tax.payment.elections.summary.tax.payment.method': 'Tax Payment Method',

      'activity.tax.payment.elections.view.transactions.modal.title': 'View Transactions',
      'activity.tax.payment.elections.view.transactions.total.shares.delivered': 'Total Shares Delivered',

      'activity.tax.payment.elections.view.details.view.lapses': 'View Details',
      'activity.tax.payment.elections.view.details.view.transactions': 'View Transactions',
      'activity.tax.payment.elections.view.details.modify.elections': 'Modify Elections',
      'activity.tax.payment.elections.view.details.event.type': 'Event Type',
      'activity.tax.payment.elections.view.details.vest.date': 'Vest Date',
      'activity.tax.payment.elections.view.details.date.of.action': 'Date of Action',
      'activity.tax.payment.elections.view.details.action': 'Action',
      'activity.tax.payment.elections.view.details.method.of.action': 'Method of Action',
      'activity.tax.payment.elections.view.details.award.date': 'Award Date',
      'activity.tax.payment.elections.view.details.awards.units.number': 'Awards/Units Number',
      'activity.tax.payment.elections.view.details.tax.payment.method': 'Tax Payment Method',
      'activity.tax.payment.elections.view.details.share.delivery.method': 'Share Delivery Method',
      'activity.tax.payment.elections.view.details.cash.proceeds.method': 'Cash Proceeds Method',

      'activity.tax.payment.elections.view.lapses.cost.basis': 'Cost Basis (Awards/Units Price)(USD)',
      'activity.tax.payment.elections.view.lapses.cost.or.other.basis': 'Cost/Other Basis (USD)',
      'activity.tax.payment.elections.view.lapses.tax.basis': 'Tax Basis (Awards/Units Price)(USD)',
      'activity.tax.payment.elections.view.lapses.settlement.payment.method': 'Settlement Payment Method',
      'activity.tax.payment.elections.view.lapses.federal.tax': 'Federal Tax (USD)',
      'activity.tax.payment.elections.view.lapses.social.security': 'Social Security (USD)',
      'activity.tax.payment.elections.view.lapses.medicare': 'Medicare (USD)',
      'activity.tax.payment.elections.view.lapses.state.tax': 'State Tax (USD)',
      'activity.tax.payment.elections.view.lapses.total.taxes.paid': 'Total Taxes Paid (USD)',
      'activity.tax.payment.elections.view.lapses.amoun.overpaid.to.federal':
        'Amount OverPaid to Federal (USD)',
      'activity.tax.payment.elections.view.lapses.modal.title': 'View Details',

      'activity.tax.payment.elections.view.lapses.local.tax.1': 'Local Tax 1 (USD)',
      'activity.tax.payment.elections.view.lapses.local.tax.2': 'Local Tax 2 (USD)',
      'activity.tax.payment.elections.view.lapses.local.tax.3': 'Local Tax 3 (USD)',
      'activity.tax.payment.elections.view.lapses.local.tax.4': 'Local Tax 4 (USD)',
      'activity.tax.payment.elections.view.lapses.local.tax.5': 'Local Tax 5 (USD)',
      'activity.tax.payment.elections.view.lapses.local.tax.6': 'Local Tax 6 (USD)',

      'activity.taxpaymentelections.eventtype.ra': 'Restricted Award/Unit Tax Payment',
      'activity.taxpaymentelections.eventtype.pa': 'Performance Award/Unit Tax Payment',
      'activity.taxpaymentelections.eventtype.rca': 'Restricted Cash Award/Unit Tax Payment',
      'activity.taxpaymentelections.eventtype.pca': 'Performance Cash Award/Unit Tax Payment',

      'activity.cash.disbursements.tab.label.pending': 'Pending',
      'activity.cash.disbursements.tab.label.disbursed': 'Disbursed',
      'activity.cash.disbursements.tab.label.cancelled': 'Cancelled',
      'activity.cash.disbursements.back.button.label': 'Cash Disbursements Details',
      'activity.cash.disbursements.summary.entry.date': 'Entry Date',
      'activity.cash.disbursements.summary.processing.date': 'Processing Date',
      'activity.cash.disbursements.summary.cash.requested': 'Cash Requested (USD)',

      'activity.cash.disbursements.view.details.modify.disbursement': 'Modify Disbursement',
      'activity.cash.disbursements.view.details.reference.number': 'Reference Number',
      'activity.cash.disbursements.view.details.entry.date': 'Entry Date',
      'activity.cash.disbursements.view.details.processing.date': 'Processing Date',
      'activity.cash.disbursements.view.details.status': 'Status',
      'activity.cash.disbursements.view.details.entered.through': 'Entered Through',
      'activity.cash.disbursements.view.details.cash.requested': 'Cash Requested (USD)',
      'activity.cash.disbursements.view.details.proceeds.method': 'Proceeds Method',

      'activity.cash.disbursements.view.details.cancel.disbursement': 'Cancel Disbursement',

      'activity.cash.disbursements.view.details.cancel.disbursement.confirmation':
        'Are you sure you want to cancel this cash disbursement?',
      'activity.cash.disbursements.view.details.cancel.disbursement.confirmation.ok': 'Yes, Cancel',
      'activity.cash.disbursements.view.details.cancel.disbursement.confirmation.no': 'No',
      'activity.cash.disbursements.view.details.cancel.disbursement.success.title':
        'Cancellation submited successfully',
      'activity.cash.disbursements.view.details.cancel.disbursement.success.text':
        'This Cash Disbursement has been entered into our system and will be sent to the exchange',
      'activity.cash.disbursements.view.details.cancel.disbursement.fail.title': 'Something went wrong',
      'activity.cash.disbursements.view.details.cancel.disbursement.fail.text':
        'We couldn’t cancel your disbursement because there was an error in completing that request',
      'activity.cash.disbursements.view.details.cancel.disbursement.unknown.text':
        'We don’t know yet whether your disbursement was cancelled. Please check its status before you try again.',

      'activity.disclosure.modal.content.block1':
        "The assets and grants shown here are subject to your company's equity plan and grant documents. If your employment changes, you may forfeit unvested assets, and vesting and expiration dates may change. The values shown are illustrations. They do not include taxes, commissions or fees, and they are hypothetical for unvested assets. Your account statement from KOL Financial Services Inc. is the only official record of your account.",
      'activity.disclosure.modal.content.block2':
        'The unrealized gain or loss may be based on cost basis information from outside KOL Financial Services Inc. Positions without a cost basis are not included.',
    }) as const,
);
