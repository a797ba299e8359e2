/*
 * Lists the places where the storm journeys bring trouble to a page, as rows of data and short
 * scripts without any assertion. Each row of `screens` holds an address, optionally some steps
 * that lead further in, and optionally the button at which the trouble sets in. The journeys pair
 * the rows with the troubles, open the address, run `open` and then press. The helpers bring a
 * page to just before that button and leave the pressing itself to the row.
 */
import type { Page } from 'playwright-core';
import type { Line } from '../../build/lineFolders.ts';
import { formsPage } from '../pages/forms.ts';
import { holdingsPage } from '../pages/holdings.ts';
import { identityCheckPage } from '../pages/identityCheck.ts';
import { tap } from '../pages/tap.ts';
import { transactionPage } from '../pages/transaction.ts';
import { readAndSign, wizards } from '../pages/wizards.ts';

/**
 * `open` runs before `press`, so its requests are still answered calmly, and nothing that it sends
 * counts as a submission. Each row with `open` therefore has a `press` too: without one, the storm
 * would already rage during those steps. In `sendStorms`, `submits` turns the press into a double
 * click.
 */
export interface Screen {
  /** The address of its page, as seen from the folder of a release line. */
  at: string;
  /** What a participant does there while all is well. */
  open?: (page: Page) => Promise<unknown>;
  /** The button that they press when the storm begins; without one, it rages from the start. */
  press?: string;
  /** The button hands something in, which must not go out twice. */
  submits?: boolean;
  /** The only release line that has it. */
  onlyIn?: Line;
}

const app = (route: string) => `qiro-mobile-ui/index.html#${route}`;
/**
 * `awards('RSA')` gives `qiro-mobile-ui/index.html#/holdings/awards/AWARDS_RSA`; the journeys put
 * `/dist/` and the folder of a release in front of it.
 */
const awards = (listing: string) => app(`/holdings/awards/AWARDS_${listing}`);
const shares = (listing: string) => app(`/holdings/shares/SHARES_${listing}`);
const portal = (route: string) => `qiro-awards-education-ui/index.html#${route}`;
const order = 'qiro-transaction-ui/index.html#/pref';
const forms = 'qiro-forms-ui/index.html';

const chooseSale = (page: Page) => transactionPage(page).chooseSale();

/**
 * Stops at the notice about a Disqualifying Disposition and leaves it open, since its row presses
 * OK there as the storm begins.
 */
async function chooseShares(page: Page) {
  const wizard = transactionPage(page);
  await wizard.sellShares('Sell all exercisable');
  await wizard.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
  await wizard.next();
  await wizard.confirm('you’ve elected to submit a fractional share transaction');
  await page.getByText('may result in a Disqualifying Disposition').waitFor();
}

/**
 * The order is not yet handed in when this ends: the OK that the row presses does that, hence its
 * `submits`.
 */
async function placeSale(page: Page) {
  await transactionPage(page).reviewSale();
  await transactionPage(page).placeOrder();
}

const proveIdentity = (page: Page) => identityCheckPage(page).reviewPassport();

async function electTaxes(page: Page) {
  // `tap` takes the labels to press in turn and returns a function of the page, hence the second
  // call.
  await tap('Next', 'Next')(page);
  // Playwright refuses to act if several elements match, so this step must have a single checkbox.
  await page.getByRole('checkbox').check();
}

/**
 * View Details also stands on the listing itself, where another row presses it; these steps decide
 * which one meets the storm.
 */
async function showVestings(page: Page) {
  await holdingsPage(page).openRecord('RA-20311');
  await holdingsPage(page).showVested();
}

async function renewAccount(page: Page) {
  await formsPage(page).add('ACH Transfer Form');
  await page.getByRole('checkbox', { name: 'I hereby authorize' }).check();
}

/**
 * The order of the rows matters: a visit's number is its trouble's index times the number of rows,
 * plus the row's own index. With 58 rows, number 61 is the fourth row under the second trouble.
 * The numbers choose the sample of `npm test` and, for rows without `press`, the third of the
 * requests that is struck, so a row put in the middle shifts both for those after it.
 */
export const screens: readonly Screen[] = [
  { at: app('/holdings/awards') },
  { at: app('/holdings/shares') },
  { at: app('/holdings/other') },
  { at: awards('OPTIONS'), press: 'View Details' },
  { at: awards('RSA'), press: 'View Details' },
  { at: awards('PC'), press: 'View Details' },
  { at: awards('RSA'), open: tap('View Details'), press: 'Vested' },
  { at: awards('RSA'), open: showVestings, press: 'View Details' },
  { at: awards('RSA'), open: tap('Issue Date: 3/5'), press: 'View Restrictions' },
  { at: shares('ESPP'), press: 'View Details' },
  { at: shares('ESPP'), open: tap('View Details'), press: 'Offering Period Detail' },
  { at: shares('ESPP'), open: tap('View Details'), press: 'Share Transaction History' },
  { at: shares('AWARDS'), press: 'View Details' },
  { at: app('/activity/orders') },
  { at: app('/activity/orders'), press: '400.000' },
  { at: app('/activity/orders'), open: tap('400.000', 'Cancel order'), press: 'Yes, Cancel', submits: true },
  { at: app('/activity/cash-disbursements') },
  {
    at: app('/activity/cash-disbursements'),
    open: tap('1,500.00', 'Cancel Disbursement'),
    press: 'Yes, Cancel',
    submits: true,
  },
  { at: app('/activity/espp-elections'), press: 'Purchase Date' },
  { at: app('/activity/tax-payment-elections') },
  { at: app('/activity/tax-payment-elections'), open: tap('Completed'), press: 'Vest Date' },

  { at: wizards.agreement('start') },
  { at: wizards.agreement('start'), open: tap('Decline'), press: 'Yes, confirm', submits: true },
  { at: wizards.agreement('start'), open: readAndSign, press: 'Yes, confirm', submits: true },
  { at: wizards.purchase('start') },
  { at: wizards.purchase('contribution-election') },
  { at: wizards.purchase('distribution-election') },
  { at: wizards.purchase('summary') },
  { at: wizards.purchase('summary'), press: 'Done', submits: true },
  { at: wizards.modelledPurchase('contribution-election-model') },
  { at: wizards.modelledPurchase('contribution-election-model'), press: 'View Model' },
  { at: wizards.modelledPurchase('summary-model') },
  { at: wizards.taxes('start') },
  { at: wizards.taxes('tax-payment-method') },
  { at: wizards.taxes('proceeds-method') },
  { at: wizards.taxes('tax-payment-method'), open: electTaxes, press: 'Submit', submits: true },

  { at: 'qiro-transaction-ui/index.html#/start' },
  { at: order },
  { at: order, press: 'View Quotes' },
  { at: order, open: chooseSale, press: 'I Agree' },
  { at: order, open: chooseShares, press: 'OK' },
  { at: order, open: placeSale, press: 'OK', submits: true },

  { at: forms, onlyIn: 'current' },
  { at: forms, press: 'View', onlyIn: 'current' },
  {
    at: forms,
    // Presses nothing, but holds the storm back until this form is listed; waiting for the Add
    // button alone would not ensure that.
    open: (page) => formsPage(page).entry('Form W-8BEN').waitFor(),
    press: 'Add',
    onlyIn: 'current',
  },
  { at: forms, open: renewAccount, press: 'Next', submits: true, onlyIn: 'current' },
  { at: 'qiro-speedbumps-ui/index.html' },
  { at: 'qiro-speedbumps-ui/index.html', open: proveIdentity, press: 'Submit', submits: true },

  { at: portal('/') },
  { at: portal('/'), press: 'Favorites:', submits: true },
  { at: portal('/'), press: 'Read article' },
  { at: portal('/awardtype/RSA') },
  { at: portal('/awardtype/OPT/opt-understand') },
  { at: portal('/awardtype/RSA/rsa-start/rsa-two-minutes') },
  { at: portal('/content/mostpopular/all') },
  { at: portal('/content/new/all') },
  { at: portal('/content/search/query?q=stock') },
  { at: portal('/myprogress') },
];
