import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { fieldsIn } from '#testing/fieldsIn.ts';
import { openApp } from '#testing/openApp.tsx';

/**
 * The encrypted number contains a slash and equals signs on purpose, so that a missing encoding
 * would show in the addresses the tests compare.
 */
const election = {
  awardNumber: 'A1',
  awardNumberEncrypted: 'aB/c==',
  vestDate: [2024, 1, 5],
  awardDate: [2021, 1, 5],
  eventType: 'activity.taxpaymentelections.eventtype.ra',
  taxPaymentMethod: '1284',
  electionStatus: 'Open',
};
const completed = { ...election, electionStatus: 'Complete' };
/**
 * What the details service adds to a record of the list. Seeing one of these values on screen
 * means that the details, not the list, were drawn.
 */
const details = { actionDate: [2023, 12, 1], actionMethod: '3327', electionMade: 'common.electionmade' };

/** Opens the list with these elections in it. */
async function openElections(...elections: object[]) {
  const standIns = standIn();
  standIns.answer('/tax-election-summary/', reply(elections));
  standIns.answer(
    '/tax-historical-view-election/',
    reply(elections.map((record) => ({ ...record, ...details }))),
  );
  await openApp('/activity/tax-payment-elections');
  return standIns;
}

const row = (index = 0) => page.getByTestId('item-wrapper').nth(index);
const fields = () => fieldsIn('stack-content');
/**
 * The message that asks the surrounding app to open the wizard. In the link the slash is encoded
 * but the equals signs are not, and the date [2024, 1, 5] is padded to 2024-01-05.
 */
const wizard = { appName: 'mobileUI', action: 'openModal', value: '/wizard/tax/aB%2Fc==/2024-01-05/start' };

// The three values that stand for no choice, one for each way the check in the container can fail.
test.each(['0', '', undefined])(
  'a row whose payment method is %j opens the wizard instead of details',
  async (taxPaymentMethod) => {
    const { messages, requests } = await openElections({ ...election, taxPaymentMethod });
    await expect.element(row().getByText('N/A')).toBeVisible();
    await row().click();
    expect(messages).toEqual([wizard]);
    // Neither a request for the details nor their screen may appear; the wizard is the sole result
    // of the tap.
    expect(requests.some(({ path }) => path.includes('historical'))).toBe(false);
    expect(page.getByTestId('stack-container').elements()).toHaveLength(0);
  },
);

// The answer holds an action method, yet "N/A" is expected for it, as the election is still open.
// The fields for completed elections, such as the award number, are missing too.
test('an open election shows its details and can be changed in the wizard', async () => {
  const { messages, requests } = await openElections(election);
  await row().click();
  await expect.poll(fields).toEqual([
    ['Event Type', 'Restricted Award/Unit Tax Payment'],
    ['Vest Date', '1/5/2024'],
    ['Date of Action', '12/1/2023'],
    ['Method of Action', 'N/A'],
    ['Award Date', '1/5/2021'],
    ['Tax Payment Method', 'Sell To Cover'],
  ]);
  // The address encodes the whole number, equals signs included, and gives the date as
  // milliseconds in UTC. Date.UTC counts months from 0, so January is 0 here and 1 in the record.
  expect(requests.at(-1)?.path).toBe(
    `/activities/tax-historical-view-election/${encodeURIComponent('aB/c==')}/${Date.UTC(2024, 0, 5)}`,
  );
  await page.getByRole('button', { name: 'Modify Elections' }).click();
  expect(messages).toEqual([wizard]);
});

test('without details, the records of the list for the same vesting and method show', async () => {
  // Each of these differs from the tapped election in exactly one of the three things that
  // isSameElection compares, so each must be left out.
  const others = [
    { awardNumberEncrypted: 'other==' },
    { vestDate: [2023, 1, 5] },
    { taxPaymentMethod: '1283' },
  ].map((change) => ({ ...completed, ...change }));
  const { answer } = await openElections(completed, completed, ...others);
  // Replaces the answer given by openElections. It has to come before the tap, which sends the
  // request.
  answer('/tax-historical-view-election/', reply([]));
  await row().click();
  // Two equal records match, with ten fields each for a completed election.
  await expect.poll(fields).toHaveLength(20);
});

test('a completed election shows the taxes and the orders that paid them', async () => {
  const { answer, requests } = await openElections(completed);
  answer(
    '/taxes/',
    reply([
      { stateTax: '0.00', localTax1: 0, localTax3: null, federalTax: 12.5, amountOverpaidToFederal: 'none' },
    ]),
  );
  const order = (referenceNumber: string, planType: string, transactionType?: string) => ({
    referenceNumber,
    planType,
    transactionType,
  });
  // Covers each branch of isTaxTransaction: no type with RCA and with RSA, the two tax types, and
  // SALE under both plans. The first three orders are the ones that pass.
  answer(
    '/order-by-grant',
    reply([
      order('1', 'RCA'),
      order('2', 'RSA', 'TAX'),
      order('3', 'RSA', 'SELL REM'),
      order('4', 'RSA', 'SALE'),
      order('5', 'RCA', 'SALE'),
      order('6', 'RSA'),
    ]),
  );
  await row().click();

  await page.getByTestId('view-lapses-button').click();
  const dialogFields = () => fieldsIn('modal-container');
  // Waiting for the full number of fields lets the next two lines read them without polling.
  await expect.poll(dialogFields).toHaveLength(12);
  expect(dialogFields()).toContainEqual(['Federal Tax (USD)', '12.50']);
  expect(dialogFields()).toContainEqual(['Local Tax 3 (USD)', 'N/A']);
  // The first dialog has to be closed, as the button for the second lies on the panel beneath it.
  await page.getByTestId('modal-header-close-button').click();

  await page.getByTestId('view-transactions-button').click();
  // Keeps the value of each reference field and drops the others, which leaves one entry for each
  // order shown.
  const references = () =>
    dialogFields().flatMap(([label, value]) => (label === 'Reference Number' ? value : []));
  await expect.poll(references).toEqual(['1', '2', '3']);
  expect(requests.at(-1)?.body).toEqual({ grantId: 'aB/c==', vestDate: Date.UTC(2024, 0, 5) });
});

// Without a price there is nothing to request the elections with, so the screen offers Refresh
// after a single quote. Refresh must then do both steps: a second quote, and the elections with
// the price of 52.4 in their address.
test('a quote without a price is asked for once; Refresh asks again and then for the elections', async () => {
  const { answer, requests } = standIn();
  // Lists the addresses requested so far that contain this part, in order.
  const asked = (part: string) => requests.filter(({ path }) => path.includes(part)).map(({ path }) => path);
  answer('/stock-quote', reply({ stockPrice: null }));
  await openApp('/activity/tax-payment-elections');

  const refresh = page.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();
  expect(asked('/stock-quote')).toHaveLength(1);
  expect(asked('/tax-election-summary')).toEqual([]);

  // Changed before the click, so that the second quote is the first one with a price.
  answer('/stock-quote', reply({ stockPrice: 52.4 }));
  await refresh.click();
  await expect.element(row()).toBeVisible();
  expect(asked('/stock-quote')).toHaveLength(2);
  expect(asked('/tax-election-summary')).toEqual(['/activities/tax-election-summary/52.4']);
});

// The quote arrives here and the elections fail, the reverse of the test above.
test('Refresh asks for elections that failed once the quote has come', async () => {
  const { answer, requests } = standIn();
  answer('/tax-election-summary/', reply('down', 500));
  await openApp('/activity/tax-payment-elections');
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();

  answer('/tax-election-summary/', reply([election]));
  // Empties the record of requests, so that what follows counts only those that Refresh sends.
  requests.length = 0;
  await refresh.click();
  await expect.element(row()).toBeVisible();
  // The third piece of a split address names the service: "/activities/tax-election-summary/52.4"
  // gives "tax-election-summary". The quote is asked for again although it had not failed, and it
  // comes first.
  expect(requests.map(({ path }) => path.split('/')[2])).toEqual(['stock-quote', 'tax-election-summary']);
});
