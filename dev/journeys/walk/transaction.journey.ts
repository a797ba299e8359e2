import type { Page } from 'playwright-core';
import { preparePhones } from '../openPhone.ts';
import { tap } from '../pages/tap.ts';
import { transactionPage } from '../pages/transaction.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

const at = (route: string) => `qiro-transaction-ui/index.html#${route}`;

const chooseSale = (page: Page) => transactionPage(page).chooseSale();
const reviewSale = (page: Page) => transactionPage(page).reviewSale();

walkThrough([
  { name: 'the welcome', at: at('/start'), shows: 'Welcome to transactions' },
  { name: 'the preferences', at: at('/pref'), shows: 'Model a transaction' },
  { name: 'the quotes', at: at('/pref'), open: tap('View Quotes'), shows: 'Quotes' },
  { name: 'the summary', at: at('/pref'), open: tap('View Summary'), shows: 'Summary' },
  { name: 'the agreement', at: at('/pref'), open: chooseSale, shows: 'I Agree' },
  {
    name: 'the details of a sale',
    at: at('/pref'),
    async open(page) {
      await chooseSale(page);
      await transactionPage(page).agree();
    },
    shows: 'Check',
  },
  {
    name: 'the lots of a sale',
    at: at('/pref'),
    async open(page) {
      const wizard = transactionPage(page);
      await wizard.sellShares("I'll select the grants myself");
      await wizard.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
    },
    shows: 'Date (m/d/yyyy)',
  },
  { name: 'the review of a sale', at: at('/pref'), open: reviewSale, shows: 'Place Order' },
  {
    name: 'the end of a sale',
    at: at('/pref'),
    async open(page) {
      await reviewSale(page);
      const wizard = transactionPage(page);
      await wizard.placeOrder();
      await wizard.confirm('you’ve elected to submit a fractional share transaction');
    },
    shows: 'order placed successfully',
  },
]);
