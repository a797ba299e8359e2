/*
 * Takes the same way through awards and shares as `holdings.journey.ts`, entry for entry, and goes
 * on to the activity of the phone app: orders, disbursements and elections. `walkThrough` turns
 * the list into tests, one for each screen and release line, and in the tests of each day keeps to
 * the current line. A text that changes on a screen of awards or shares has to change in both
 * lists. The order of the entries carries no meaning, since each loads its own address.
 */
import { preparePhones } from '../openPhone.ts';
import { holdingsPage } from '../pages/holdings.ts';
import { tap } from '../pages/tap.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

const at = (route: string) => `qiro-mobile-ui/index.html#${route}`;
const awards = (listing: string) => at(`/holdings/awards/AWARDS_${listing}`);
/**
 * `shares('ESPP')` ends in `#/holdings/shares/SHARES_ESPP`; what stands after the `#` is not sent
 * to the server, so all these routes load the same document.
 */
const shares = (listing: string) => at(`/holdings/shares/SHARES_${listing}`);
/**
 * The list stands in the route as it is, without a prefix like `AWARDS_`: `activity('orders')`
 * ends in `#/activity/orders`.
 */
const activity = (list: string) => at(`/activity/${list}`);

// Without `lines` or `views`, a screen is looked at in three phone sizes, the last with letters
// twice as large. Lost focus is looked for only in the first size, and only where there is an
// `open`. Some entries find their target by an amount, such as '400.000', and so depend on the
// order that has it.
walkThrough([
  { name: 'awards', at: at('/holdings/awards'), shows: 'Stock Options' },
  { name: 'shares', at: at('/holdings/shares'), shows: 'Employee Stock Purchase Plan' },
  { name: 'other holdings', at: at('/holdings/other'), shows: 'Request Disbursement' },
  { name: 'disclosures', at: at('/holdings/awards'), open: tap('Disclosures'), shows: 'official record' },

  { name: 'options', at: awards('OPTIONS'), shows: 'ID' },
  { name: 'an option', at: awards('OPTIONS'), open: tap('View Details'), shows: 'Exercised' },
  { name: 'stock appreciation rights', at: awards('SAR'), shows: 'ID' },
  { name: 'a stock appreciation right', at: awards('SAR'), open: tap('View Details'), shows: 'Exercised' },
  { name: 'restricted stock', at: awards('RSA'), shows: 'ID' },
  { name: 'a restricted stock award', at: awards('RSA'), open: tap('View Details'), shows: 'Vested' },
  {
    name: 'the taxes of a vesting',
    at: awards('RSA'),
    async open(page) {
      const holdings = holdingsPage(page);
      // Counts on the `RSA` listing holding a record of this number; the next two steps carry on
      // from where it leads.
      await holdings.openRecord('RA-20311');
      await holdings.showVested();
      await holdings.openTaxes();
    },
    shows: 'Total Taxes Paid',
  },
  { name: 'the actions of an award', at: awards('RSA'), open: tap('Issue Date'), shows: 'Accept Agreement' },
  {
    name: 'restrictions',
    at: awards('RSA'),
    open: tap('Issue Date: 3/5', 'View Restrictions'),
    shows: 'Restriction Type',
  },
  { name: 'restricted cash', at: awards('RC'), shows: 'ID' },
  { name: 'a restricted cash award', at: awards('RC'), open: tap('View Details'), shows: 'Vested' },
  { name: 'performance stock', at: awards('PSA'), shows: 'ID' },
  { name: 'a performance stock award', at: awards('PSA'), open: tap('View Details'), shows: 'Vested' },
  {
    name: 'what a performance award may become',
    at: awards('PSA'),
    async open(page) {
      // Several info pictures may match, and Playwright refuses a click that fits more than one
      // element.
      await page.getByAltText('info').first().click();
      await tap('View Performance')(page);
    },
    shows: 'Your Target Grant',
  },
  { name: 'performance cash', at: awards('PC'), shows: 'ID' },
  { name: 'a performance cash award', at: awards('PC'), open: tap('View Details'), shows: 'Vested' },
  { name: 'the filter of awards', at: awards('RSA'), open: tap('Filter', 'Issue Date'), shows: 'Apply' },

  { name: 'purchased shares', at: shares('ESPP'), shows: 'Shares Available' },
  { name: 'a purchase', at: shares('ESPP'), open: tap('View Details'), shows: 'Shares Available' },
  { name: 'delivered shares', at: shares('AWARDS'), shows: 'Shares Available' },
  { name: 'a delivery', at: shares('AWARDS'), open: tap('View Details'), shows: 'Shares Available' },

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
  { name: 'tax elections', at: activity('tax-payment-elections'), shows: 'Vest Date' },
  {
    name: 'a tax election',
    at: activity('tax-payment-elections'),
    open: tap('Completed', 'Vest Date'),
    shows: 'View Transactions',
  },
]);
