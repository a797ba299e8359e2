/*
 * Describes the activity screens of the phone app as rows for `walkThrough`: where each begins,
 * what is tapped to get further, and a text that it shows. A row spells out its whole way from its
 * address, so none relies on what another has opened. The last row breaks the services on purpose.
 */
import { preparePhones } from '../openPhone.ts';
import { tap } from '../pages/tap.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

/**
 * `activity('orders')` gives `qiro-mobile-ui/index.html#/activity/orders`.
 */
const activity = (list: string) => `qiro-mobile-ui/index.html#/activity/${list}`;

walkThrough([
  { name: 'orders', at: activity('orders'), shows: 'Order Type' },
  { name: 'the kinds of activity', at: activity('orders'), open: tap('Orders'), shows: 'Cash Disbursements' },
  { name: 'the filter of orders', at: activity('orders'), open: tap('Filter', 'Entry Date'), shows: 'Apply' },
  { name: 'an open order', at: activity('orders'), open: tap('400.000'), shows: 'Net Proceeds (USD)' },
  {
    name: 'whether to cancel an order',
    at: activity('orders'),
    open: tap('400.000', 'Cancel order'),
    shows: 'Are you sure',
  },
  { name: 'disbursements', at: activity('cash-disbursements'), shows: 'Entry Date' },
  {
    name: 'a disbursement',
    at: activity('cash-disbursements'),
    open: tap('1,500.00'),
    shows: 'Modify Disbursement',
  },
  { name: 'purchase elections', at: activity('espp-elections'), shows: 'Purchase Date' },
  {
    name: 'a purchase election',
    at: activity('espp-elections'),
    open: tap('Purchase Date'),
    shows: 'Modify Elections',
  },
  {
    name: 'the sales of a purchase',
    at: activity('espp-elections'),
    open: tap('Completed', 'Purchase Date', 'View Transactions'),
    shows: 'Benefit Plan',
  },
  { name: 'tax elections', at: activity('tax-payment-elections'), shows: 'Vest Date' },
  {
    name: 'a tax election',
    at: activity('tax-payment-elections'),
    open: tap('Completed', 'Vest Date'),
    shows: 'View Transactions',
  },
  {
    name: 'the taxes of a tax election',
    at: activity('tax-payment-elections'),
    open: tap('Completed', 'Vest Date', 'View Details'),
    shows: 'Total Taxes Paid',
  },
  { name: 'no elections', at: activity('espp-elections'), participant: 'almostNothing', shows: 'no ' },
  {
    name: 'a service that fails',
    at: activity('orders'),
    // Written out instead of a single `tap`, because the requests must begin to fail between the
    // two taps.
    async open(page) {
      await tap('Orders')(page);
      // Playwright asks the route registered last first, so this one overrules earlier handlers
      // for the same addresses. Set any sooner, it could also fail the requests of the orders, and
      // the kinds of activity might not be reached.
      await page.route('**/QIROVA/**', (route) => route.abort());
      await tap('Cash Disbursements')(page);
    },
    shows: 'Refresh',
  },
]);
