/*
 * Checks that a wizard whose page is reloaded, or left and come back to, starts over without
 * anything being handed in on the way. Each wizard says how to reach its binding step and which
 * texts mark its last and first screens; each way says how the page is lost and regained. One test
 * runs for every pair, and a further one covers an election step that has no answers to lose and
 * stays where it was.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { inPhoneApp } from '../browser/inPhoneApp.ts';
import { answerRequests } from './answerRequests.ts';
import { openPage, preparePhones } from './openPhone.ts';
import { formsPage } from './pages/forms.ts';
import { identityCheckPage } from './pages/identityCheck.ts';
import { tap } from './pages/tap.ts';
import { transactionPage } from './pages/transaction.ts';
import { readAndSign, wizards } from './pages/wizards.ts';

preparePhones();

interface Wizard {
  name: string;
  /**
   * Relative to the release folder, which the test puts in front, so it takes no leading slash.
   */
  at: string;
  /** Leads to the step that binds. */
  answer: (page: Page) => Promise<unknown>;
  /** What that step shows, and what the first one does. */
  last: string;
  first: string;
}

const WIZARDS: readonly Wizard[] = [
  {
    name: 'an order',
    at: 'qiro-transaction-ui/index.html#/pref',
    answer: (page) => transactionPage(page).reviewSale(),
    last: 'Place Order',
    first: 'Start a transaction',
  },
  {
    name: 'a purchase election',
    at: wizards.purchase('contribution-election'),
    answer: tap('Discontinue', 'Withdraw and Refund', 'Next'),
    last: 'Confirmation',
    first: 'Get Started',
  },
  {
    name: 'the form of a purchase election',
    at: wizards.purchase('distribution-election'),
    answer: async (page) => {
      await tap('Sell Shares', 'Accept', 'U.S. ACH', 'Next')(page);
      // The last step leads back to the form.
      await page.goto(`/dist/qiro-latest/${wizards.purchase('summary')}`);
      // The test may go on only once the wizard is back at the form, or the reload could come too
      // early, at the address of the summary.
      await page.waitForURL(/form\/ach$/);
    },
    last: 'ACH Transfer',
    first: 'Get Started',
  },
  {
    name: 'a tax election',
    at: wizards.taxes('tax-payment-method'),
    answer: tap('Sell All', 'Next', 'Next'),
    last: 'Verify',
    first: 'Get Started',
  },
  {
    name: "a grant's agreement",
    at: wizards.agreement('start'),
    answer: readAndSign,
    last: 'Yes, confirm',
    first: 'Sign & Accept',
  },
  {
    name: 'a tax form',
    at: 'qiro-forms-ui/index.html',
    answer: async (page) => {
      await formsPage(page).add('Form W-9');
      await formsPage(page).enterAddress();
    },
    last: 'I am a U.S. Citizen',
    first: 'Personal information',
  },
  {
    name: 'an identity check',
    at: 'qiro-speedbumps-ui/index.html',
    answer: (page) => identityCheckPage(page).reviewPassport(),
    last: 'Submit',
    first: 'Select Your Identifier',
  },
];

const WAYS: readonly [name: string, comeBack: (page: Page) => Promise<unknown>][] = [
  ['a reload', (page) => page.reload()],
  [
    'another page',
    async (page) => {
      await page.goto('/dist/qiro-latest/host-pages/pfm.html');
      await page.goBack();
    },
  ],
];

// Seven wizards and two ways make fourteen tests.
test.each(WIZARDS.flatMap((wizard) => WAYS.map(([way, comeBack]) => ({ ...wizard, way, comeBack }))))(
  '$name that loses its answers by $way begins anew, and nothing is handed in',
  async ({ at, answer, last, first, comeBack }) => {
    const page = await openPage({ width: 390, height: 717 });
    await inPhoneApp(page);
    await answerRequests(page);
    const submissions: string[] = [];
    // Listens before the page loads, so that a request sent while answering counts as well.
    page.on('request', (request) => {
      // Counts a PUT to any address, and any method whose path ends in `/order`: a POST to
      // `/a/order?x=1` counts, one to `/a/orders` does not.
      if (request.method() === 'PUT' || /\/order$/.test(new URL(request.url()).pathname))
        submissions.push(request.url());
    });
    await page.goto(`/dist/qiro-latest/${at}`);
    await answer(page);
    await page.getByText(last).first().waitFor();
    await comeBack(page);
    // `expect` compares once and does not wait, so the first screen has to be there before.
    await page.getByText(first).first().waitFor();
    expect(submissions).toEqual([]);
  },
);

test('a step of an election at which nothing was answered stays open in a reload', async () => {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  await page.goto(`/dist/qiro-latest/${wizards.purchase('distribution-election')}`);
  // A locator looks its element up anew at each use, so the same one finds the heading after the
  // reload.
  const step = page.getByRole('heading', { name: 'Distribution Election', level: 1 });
  await step.waitFor();
  await page.reload();
  await step.waitFor();
});
