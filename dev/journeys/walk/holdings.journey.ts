/*
 * Walks through the listings of awards and shares in the phone app, and through the dialogs behind
 * them. Each entry is data for `walkThrough`, which makes a test of it for every release line of
 * the run: load `at`, run `open` if there is one, wait for `shows`, then collect faults at each
 * phone size. No entry carries on from another, so an `open` makes all its steps from the address.
 * The screen at the bottom is kept to the earlier line and adds a test only in the whole walk.
 */
import { preparePhones } from '../openPhone.ts';
import { holdingsPage } from '../pages/holdings.ts';
import { tap } from '../pages/tap.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

/**
 * Has no leading slash, so that `walkThrough` puts the folder of the release line in front.
 */
const at = (route: string) => `qiro-mobile-ui/index.html#${route}`;
/**
 * `awards('RSA')` comes to `qiro-mobile-ui/index.html#/holdings/awards/AWARDS_RSA`.
 */
const awards = (listing: string) => at(`/holdings/awards/AWARDS_${listing}`);
const shares = (listing: string) => at(`/holdings/shares/SHARES_${listing}`);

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
      // A click on a locator that matches several elements fails, hence `first()`.
      await page.getByAltText('info').first().click();
      // `tap` only returns a function; nothing is tapped until that is given the page.
      await tap('View Performance')(page);
    },
    shows: 'Your Target Grant',
  },
  { name: 'performance cash', at: awards('PC'), shows: 'ID' },
  { name: 'a performance cash award', at: awards('PC'), open: tap('View Details'), shows: 'Vested' },
  { name: 'the filter of awards', at: awards('RSA'), open: tap('Filter', 'Issue Date'), shows: 'Apply' },

  {
    name: 'the calendar of a filter',
    at: awards('RSA'),
    async open(page) {
      await tap('Filter', 'Issue Date', 'From')(page);
      // 'From' is also what was tapped last, so waiting for that text does not prove that the
      // calendar is there; its grid does.
      await page.getByRole('grid').waitFor();
    },
    shows: 'From',
  },

  { name: 'purchased shares', at: shares('ESPP'), shows: 'Shares Available' },
  { name: 'a purchase', at: shares('ESPP'), open: tap('View Details'), shows: 'Shares Available' },
  { name: 'delivered shares', at: shares('AWARDS'), shows: 'Shares Available' },
  { name: 'a delivery', at: shares('AWARDS'), open: tap('View Details'), shows: 'Shares Available' },
]);

// Now the phone app opens the agreement itself.
walkThrough(
  [
    {
      name: 'where to read an agreement',
      at: awards('OPTIONS'),
      open: tap('View Details', 'View/Accept Agreement'),
      shows: 'Done',
    },
  ],
  { lines: ['earlier'] },
);
