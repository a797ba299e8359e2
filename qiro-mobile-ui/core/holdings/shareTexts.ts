import { lazyTexts } from '@zek/responsive-common-ui/text';

/** Listings and details of shares. */
export const shareTexts = lazyTexts(
  () =>
    ({
      'holdings.shares.espp.listing.label.purchase.date': 'Purchase Date',
      'holdings.shares.espp.listing.label.shares.available': 'Shares Available',
      'holdings.shares.espp.listing.label.shares.unavailable': 'Shares Unavailable',
      'holdings.shares.espp.listing.label.cost.other.basis': 'Cost/Other Basis',
      'holdings.shares.espp.listing.label.available.value': 'Available Value',
      'holdings.shares.espp.listing.label.unrealized.gain.loss': 'Unrealized Gain/Loss',

      'holdings.shares.espp.details.tab.information': 'Purchase Information',
      'holdings.shares.espp.details.tab.offering.period.detail': 'Offering Period Detail',
      'holdings.shares.espp.details.tab.share.transaction.history': 'Share Transaction History',
      'holdings.shares.espp.details.id': 'Plan ID',
      'holdings.shares.espp.details.purchase.date': 'Purchase Date',
      'holdings.shares.espp.details.purchase.price': 'Purchase Price',
      'holdings.shares.espp.details.plan.number': 'Plan Number',
      'holdings.shares.espp.details.share.type': 'Share Type',
      'holdings.shares.espp.details.pending.sale': 'Pending Sale',
      'holdings.shares.espp.details.date.shares.available': 'Date Shares Available',
      'holdings.shares.espp.details.unrealized.gain.loss': 'Unrealized Gain/Loss',
      'holdings.shares.espp.details.offering.period.start.date': 'Offering Start Date',
      'holdings.shares.espp.details.fmv.on.offering.start.date': 'FMV on Offering Start Date',
      'holdings.shares.espp.details.fmv.on.purchase.date': 'FMV on Purchase Date',
      'holdings.shares.espp.details.total.contributions': 'Total Contributions',
      'holdings.shares.espp.details.contributions.used.to.purchase.shares':
        'Contributions used to Purchase Shares',
      'holdings.shares.espp.details.residual.amount': 'Residual Amount',
      'holdings.shares.espp.details.reference.number': 'Reference Number',
      'holdings.shares.espp.details.entry.date': 'Entry Date',
      'holdings.shares.espp.details.quantity': 'Quantity',
      'holdings.shares.espp.details.transaction.type': 'Transaction Type',
      'holdings.shares.espp.details.order.type': 'Order Type',
      'holdings.shares.espp.details.limit.price': 'Limit Price',
      'holdings.shares.espp.details.execution.price': 'Execution Price',
      'holdings.shares.espp.details.execution.date': 'Execution Date',
      'holdings.shares.espp.details.proceeds.mothod': 'Proceeds Method',

      'holdings.shares.espp.details.shares.purchased': 'Shares Purchased',
      'holdings.shares.espp.details.shares.sold': 'Shares Sold',
      'holdings.shares.espp.details.shares.withdrawn': 'Shares Withdrawn',
      'holdings.shares.espp.details.shares.unavailable': 'Shares Unavailable',
      'holdings.shares.espp.details.shares.available': 'Shares Available',
      'holdings.shares.espp.details.shares.delivered': 'Shares Delivered',

      'holdings.shares.awards.listing.cost.other.basis': 'Cost/Other Basis',

      'holdings.shares.awards.listing.label.acquisition.date': 'Acquisition Date',
      'holdings.shares.awards.listing.label.available.value': 'Available Value',
      'holdings.shares.awards.listing.label.source': 'Source',
      'holdings.shares.awards.listing.label.shares.available': 'Shares Available',
      'holdings.shares.awards.listing.label.shares.unavailable': 'Shares Unavailable',

      'holdings.shares.awards.details.id': 'Awards/Units Number',
      'holdings.shares.awards.details.acquisitions.date': 'Acquisitions Date',
      'holdings.shares.awards.details.benefit.plan': 'Benefit Plan',
      'holdings.shares.awards.details.plan.ID': 'Plan ID',
      'holdings.shares.awards.details.date': 'Date',
      'holdings.shares.awards.details.cost.other.basis': 'Cost/Other Basis',
      'holdings.shares.awards.details.disposition.status': 'Disposition Status',
      'holdings.shares.awards.details.available.value': 'Available Value',
      'holdings.shares.awards.details.unrealized.gain.loss': 'Unrealized Gain/Loss',

      'holdings.shares.awards.details.shares.purchased.deposited': 'Shares Purchased/Deposited',
      'holdings.shares.awards.details.shares.available': 'Shares Available',
      'holdings.shares.awards.details.shares.unavailable': 'Shares Unavailable',
      'holdings.shares.awards.details.shares.pending': 'Shares Pending',
      'holdings.shares.awards.details.shares.sold.withdrawn': 'Shares Sold/Withdrawn',
    }) as const,
);
