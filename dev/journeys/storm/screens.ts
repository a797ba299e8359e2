import type { Page } from 'playwright-core';
import { formsPage } from '../pages/forms.ts';
import { identityCheckPage } from '../pages/identityCheck.ts';
import { tap } from '../pages/tap.ts';
import { transactionPage } from '../pages/transaction.ts';
import { wizards } from '../pages/wizards.ts';

export interface Screen {
  /** The address of its page, as seen from the folder of a release line. */
  at: string;
  /** What a participant does there while all is well. */
  open?: (page: Page) => Promise<unknown>;
  /** The button that they press when the storm begins; without one, it rages from the start. */
  press?: string;
}

const app = (route: string) => `qiro-mobile-ui/index.html#${route}`;
const portal = (route: string) => `qiro-awards-education-ui/index.html#${route}`;
const order = 'qiro-transaction-ui/index.html#/pref';
const forms = 'qiro-forms-ui/index.html';

const chooseSale = (page: Page) => transactionPage(page).chooseSale();

async function placeSale(page: Page) {
  await transactionPage(page).reviewSale();
  await transactionPage(page).placeOrder();
}

const proveIdentity = (page: Page) => identityCheckPage(page).reviewPassport();

async function electTaxes(page: Page) {
  await tap('Next', 'Next')(page);
  await page.getByRole('checkbox').check();
}

export const screens: readonly Screen[] = [
  { at: app('/holdings/awards') },
  { at: app('/holdings/shares') },
  { at: app('/holdings/other') },
  { at: app('/holdings/awards/AWARDS_OPTIONS'), press: 'View Details' },
  { at: app('/holdings/awards/AWARDS_RSA'), press: 'View Details' },
  { at: app('/holdings/awards/AWARDS_PC'), press: 'View Details' },
  { at: app('/holdings/shares/SHARES_ESPP'), press: 'View Details' },
  { at: app('/holdings/shares/SHARES_AWARDS'), press: 'View Details' },
  { at: app('/activity/orders') },
  { at: app('/activity/orders'), press: '400.000' },
  { at: app('/activity/cash-disbursements') },
  { at: app('/activity/espp-elections'), press: 'Purchase Date' },
  { at: app('/activity/tax-payment-elections') },

  { at: wizards.agreement('start') },
  { at: wizards.agreement('start'), open: tap('Decline'), press: 'Yes, confirm' },
  { at: wizards.purchase('start') },
  { at: wizards.purchase('contribution-election') },
  { at: wizards.purchase('distribution-election') },
  { at: wizards.purchase('summary') },
  { at: wizards.modelledPurchase('contribution-election-model') },
  { at: wizards.modelledPurchase('summary-model') },
  { at: wizards.taxes('start') },
  { at: wizards.taxes('tax-payment-method') },
  { at: wizards.taxes('proceeds-method') },
  { at: wizards.taxes('tax-payment-method'), open: electTaxes, press: 'Submit' },

  { at: 'qiro-transaction-ui/index.html#/start' },
  { at: order },
  { at: order, press: 'View Quotes' },
  { at: order, open: chooseSale, press: 'I Agree' },
  { at: order, open: placeSale, press: 'OK' },

  { at: forms },
  { at: forms, press: 'View' },
  { at: forms, open: (page) => formsPage(page).entry('Form W-8BEN').waitFor(), press: 'Add' },
  { at: 'qiro-speedbumps-ui/index.html' },
  { at: 'qiro-speedbumps-ui/index.html', open: proveIdentity, press: 'Submit' },

  { at: portal('/') },
  { at: portal('/awardtype/RSA') },
  { at: portal('/awardtype/OPT/opt-understand') },
  { at: portal('/content/mostpopular/all') },
  { at: portal('/content/search/query?q=stock') },
  { at: portal('/myprogress') },
];
