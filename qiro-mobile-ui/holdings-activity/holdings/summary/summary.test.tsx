/*
 * These tests open a holdings route in a browser and compare the text of the summary rows with
 * what a participant should read. Each one first sets the service replies that matter to it, then
 * calls openApp, because the screen asks for its data once it opens. Rows fill in as replies
 * arrive, so the expectations poll until the text matches.
 */
import { reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';
import { standInWithEuros } from '#testing/standInWithEuros.ts';

const rows = () => textsOf('[data-testid=item-wrapper]');

test('awards add up by type, in the preferred currency and without what is not known yet', async () => {
  const { answer } = standInWithEuros();
  answer('POST /grants/', reply([]));
  answer('POST /grants/performance-cash', reply([{ id: 'C1', todayValue: 1000 }]));
  const grant = { optionsGranted: 1500, optionsOutstanding: 1200, optionsVested: 0, availableValue: 0 };
  const grants = [
    { ...grant, id: 'O1', pendingExercisable: 500.4, todayValue: 100 },
    { ...grant, id: 'O2', pendingExercisable: -1, todayValue: 0.1 },
  ];
  answer('POST /grants/options', reply(grants));
  await openApp('/holdings/awards');
  await expect
    .poll(rows)
    .toEqual([
      "Stock OptionsGranted: 3,000Outstanding: 2,400Vested: 0Exercisable: 500Today's Value@62.50(EUR): 125.13Available Value@62.50(EUR): 0.00",
      "Performance CashToday's Value@62.50(EUR): 1,250.00",
    ]);
});

test('a share price that is not known is not told as 0', async () => {
  const { answer } = standIn();
  answer('/stock-quote', reply({}));
  answer('POST /grants/', reply([]));
  answer('POST /grants/restricted-cash', reply([{ id: 'C1', todayValue: 1000 }]));
  await openApp('/holdings/awards');
  await expect.poll(rows).toEqual(["Restricted CashToday's Value (USD): 1,000.00"]);
});

test.each([
  { settings: [{ sofCode: '4822' }], available: '12.500', unavailable: '0.000' },
  { settings: [], available: '13', unavailable: '0' },
])('with the settings $settings, 12.5 shares read $available', async (given) => {
  const { answer } = standIn();
  const share = {
    sharesAvailable: 12.5,
    availableValue: 655,
    unrealizedGainLoss: -20,
    purchaseDate: '1/2/2024',
  };
  // Only the first of the three lots may count. Adding all of them would read 37.5 shares worth
  // 1,965.00.
  const lots = ['SHARES_ESPP', 'ESPP', 'FSS'].map((type) => ({ ...share, id: type, unitNumber: type, type }));
  answer('POST /shares/summary', reply(lots));
  answer('company-cct-settings', reply(given.settings));
  await openApp('/holdings/shares');
  const quantities = `Shares Available: ${given.available}Shares Unavailable: ${given.unavailable}`;
  const values = 'Available Value@52.40(USD): 655.00Unrealized Gain/Loss@52.40(USD): -20.00';
  await expect.poll(rows).toEqual([`Employee Stock Purchase Plan${quantities}${values}`]);
});

test('other holdings are paid out where the services allow it', async () => {
  const { answer, messages } = standIn();
  // "constructor" is also a member that plain objects inherit, so a careless lookup of its text
  // would find a function instead of falling back to the source itself. Its -1 is a real amount
  // here and is shown.
  const holdings = [
    { id: 7, source: 'homepage.moneymarketfund Plus', amount: 1234.5 },
    { id: 8, source: 'constructor', amount: -1 },
  ];
  answer('POST /other-holdings/summary', reply(holdings));
  // Being listed is enough for the button, even with no actions; holding 8 is not listed and gets
  // none.
  answer('actions/other-holdings', reply([{ id: 7, actions: [] }]));
  await openApp('/holdings/other');
  await expect
    .poll(rows)
    .toEqual([
      'KOL Bank Fund PlusAmount (USD): 1,234.50Request Disbursement',
      'constructorAmount (USD): -1.00',
    ]);
  await page.getByRole('button', { name: 'Request Disbursement' }).click();
  expect(messages).toEqual([{ appName: 'transactionUI', action: 'openModal', value: null }]);
});

test('the rows below stay where they are when a way to pay out arrives', async () => {
  const { hold } = standIn();
  const release = hold('actions/other-holdings');
  await openApp('/holdings/other');
  const row = page.getByTestId('item-wrapper').nth(1);
  await expect.element(row).toBeVisible();
  // Measured while the reply is still held back; the check that no button exists yet proves that
  // this is the position before the change.
  const { top } = row.element().getBoundingClientRect();
  const button = page.getByRole('button', { name: 'Request Disbursement' }).first();
  await expect.element(button).not.toBeInTheDocument();
  release();
  await expect.element(button).toBeVisible();
  expect(row.element().getBoundingClientRect().top).toBe(top);
});
