/*
 * Checks what a reload does to an election that is under way in the mobile app. A test opens a
 * step by its address and reloads: once answers were given, the wizard must fall back to its
 * start, and without any it must stay at the same step.
 */
import { expect, test } from 'vitest';
import { inPhoneApp } from '../browser/inPhoneApp.ts';
import { openPage, preparePhones } from './openPhone.ts';
import { tap } from './pages/tap.ts';
import { wizards } from './pages/wizards.ts';

preparePhones();

test.each<[string, string, ReturnType<typeof tap>, string]>([
  [
    'purchase election',
    wizards.purchase('contribution-election'),
    tap('Discontinue', 'Withdraw and Refund', 'Next'),
    'Confirmation',
  ],
  [
    'form of a purchase election',
    wizards.purchase('distribution-election'),
    async (page) => {
      await tap('Sell Shares', 'Accept', 'U.S. ACH', 'Next')(page);
      // The last step leads back to the form.
      await page.goto(`/dist/qiro-latest/${wizards.purchase('summary')}`);
      // The address of the summary differs from the open one only behind the #, so the document
      // and its answers outlast the goto. The wait ends when the app has moved on to the form.
      await page.waitForURL(/form\/ach$/);
    },
    'ACH Transfer',
  ],
  ['tax election', wizards.taxes('tax-payment-method'), tap('Sell All', 'Next', 'Next'), 'Verify'],
])('a %s that loses its answers in a reload begins anew', async (_, at, answer, last) => {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  await page.goto(`/dist/qiro-latest/${at}`);
  await answer(page);
  // Proves that the answers were taken before the reload drops them.
  await page.getByRole('heading', { name: last, level: 1 }).waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Get Started' }).waitFor();
  expect(page.url()).toMatch(/\/start$/);
});

test('a step of an election at which nothing was answered stays open in a reload', async () => {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  await page.goto(`/dist/qiro-latest/${wizards.purchase('distribution-election')}`);
  const step = page.getByRole('heading', { name: 'Distribution Election', level: 1 });
  await step.waitFor();
  await page.reload();
  await step.waitFor();
});
