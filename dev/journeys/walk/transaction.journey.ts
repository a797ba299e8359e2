/*
 * Walks the transaction wizard through a sale, an exercise, a withdrawal and a model. The helpers
 * at the top lead to steps that several screens share: `begin` picks the mode and the product, and
 * `reviewExercise` builds on it with the agreement, the payment and the choice of grants. Every
 * `open` starts at the preferences and plays the wizard forward, because the later steps are
 * reached here by answers and not by an address. The screens at the bottom are visited in the
 * current release alone.
 */
import type { Page } from 'playwright-core';
import { preparePhones } from '../openPhone.ts';
import { tap } from '../pages/tap.ts';
import { transactionPage } from '../pages/transaction.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

const at = (route: string) => `qiro-transaction-ui/index.html#${route}`;

const chooseSale = (page: Page) => transactionPage(page).chooseSale();
const reviewSale = (page: Page) => transactionPage(page).reviewSale();

/**
 * Returns a function that still has to be given the page. The mode is tapped before the product:
 * `begin('Get Cash', 'Model a transaction')` taps 'Model a transaction', 'Get Cash', 'Next'.
 */
const begin = (product: string, mode = 'Start a transaction') => tap(mode, product, 'Next');

/** Leads to the review of an exercise of all options, as far as no question stands in the way. */
async function reviewExercise(page: Page, ...answers: string[]) {
  const wizard = transactionPage(page);
  await begin('Exercise Stock Option')(page);
  await wizard.agree();
  // The answers are tapped in the order given and 'Next' comes last: 'Cash', 'Send me a check',
  // 'Sell Shares', 'Next' for the changed tax rate.
  await tap(...answers, 'Next')(page);
  // The index counts from zero, so this picks the second option.
  await page.getByLabel('How do you want to pick which grants').selectOption({ index: 1 });
  await wizard.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
  // Some options cost more than the shares are worth.
  await tap('OK', 'Next')(page);
}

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
  {
    name: 'the restrictions of a lot',
    at: at('/pref'),
    participant: 'restricted',
    async open(page) {
      const wizard = transactionPage(page);
      await wizard.sellShares("I'll select the grants myself");
      await wizard.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
      // `*=` matches any test id that contains this text; `last()` settles on one cell, as a click
      // needs exactly one.
      await page.locator('[data-testid*=cell-restriction]').last().click();
    },
    shows: 'Restricted Grant',
  },
  { name: 'the review of a sale', at: at('/pref'), open: reviewSale, shows: 'Place Order' },
  {
    name: 'the end of a sale',
    at: at('/pref'),
    async open(page) {
      await reviewSale(page);
      // Wraps the same page that `reviewSale` worked on, so it carries on from the review.
      const wizard = transactionPage(page);
      await wizard.placeOrder();
      // The apostrophe in this text is the curly one; a straight one would make it another string.
      await wizard.confirm('you’ve elected to submit a fractional share transaction');
    },
    shows: 'order placed successfully',
  },
  {
    name: 'a tax rate that is changed',
    at: at('/pref'),
    async open(page) {
      await reviewExercise(page, 'Cash', 'Send me a check', 'Sell Shares');
      await tap('edit')(page);
      // The screen to look at is the refusal of this rate, so the value has to stay outside the
      // allowed range.
      await page.getByLabel('Federal Rate').fill('99');
    },
    shows: 'not within allowable range',
  },
  {
    name: 'the attestation of shares',
    at: at('/pref'),
    async open(page) {
      await reviewExercise(page, 'Shares', 'Deposit to my KOL', 'Swap', 'OK');
      await tap('Certificate Form')(page);
    },
    shows: 'held at least six months',
  },
  {
    name: 'the end of a model',
    at: at('/pref'),
    async open(page) {
      await begin('Get Cash', 'Model a transaction')(page);
      await tap('Include in my paycheck', 'Move all of it', 'Next', 'Done')(page);
    },
    shows: 'Finish Modeling',
  },
  {
    name: 'how to pay for an exercise',
    at: at('/pref'),
    async open(page) {
      await begin('Exercise Stock Option')(page);
      // Leaves out 'Next', so the wizard stays at the payment.
      await tap('I Agree', 'Shares', 'Deposit to my KOL', 'Swap', 'OK')(page);
    },
    shows: 'Swap',
  },
  { name: 'what is closed', at: at('/pref'), participant: 'restricted', shows: 'Blackout restriction' },
]);

walkThrough(
  [
    {
      name: 'the form for a withdrawal',
      at: at('/pref'),
      async open(page) {
        await begin('Get Cash')(page);
        await tap('ACH Transfer', 'Move all of it', 'Next')(page);
      },
      shows: 'Maya Lindqvist',
    },
    {
      name: 'whether to change the instructions for a sale',
      at: at('/pref'),
      async open(page) {
        const wizard = transactionPage(page);
        await wizard.chooseSale();
        await wizard.agree();
        await tap('ACH Transfer', 'Next')(page);
        await wizard.choose('How do you want to pick which grants to sell?', 'Sell all exercisable');
        await wizard.reviewAtMarketPrice();
        await wizard.placeOrder();
        await wizard.confirm('you’ve elected to submit a fractional share transaction');
        // The question is met behind 'Done', so the whole sale has to be placed first.
        await tap('Done')(page);
      },
      shows: 'without modifying',
    },
  ],
  { lines: ['current'] },
);
