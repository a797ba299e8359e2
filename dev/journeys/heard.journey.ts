/*
 * Walks through the wizards and the education portal with nothing but keys, judging by what a
 * screen reader would say. The helpers press Tab or an arrow key until the focus reads as wanted
 * and then act on it, while "hear" presses nothing and so proves that the page moved the focus by
 * itself. Announcements are gathered in "said", and replies to what is handed in are held back
 * until the matching one was made.
 */
import { expect, test } from 'vitest';
import { openByEar } from './openByEar.ts';
import { preparePhones } from './openPhone.ts';
import { wizards } from './pages/wizards.ts';

preparePhones();

const WIZARD = 'qiro-transaction-ui/index.html';
/**
 * Matched against the end of the request's path. Any such request other than a GET gets its reply
 * only after this text was said, so an order without its announcement would hang and fail the
 * test.
 */
const ORDER = { '/order': 'Your order is being sent' };

test.each(['qiro-mobile-ui/index.html#/holdings', WIZARD, 'qiro-awards-education-ui/index.html'])(
  'who waits for the data of %s hears that it loads',
  async (at) => {
    // Every reply waits until "Loading" was said, so the page cannot finish before it has spoken.
    const { said } = await openByEar(at, {}, 'Loading');
    await expect.poll(() => said).toContain('Loading');
  },
);

test('shares are sold at a limit by keyboard and ear', async () => {
  const { said, hear, press, pick, choose, type } = await openByEar(WIZARD, ORDER);
  // Tabs to the group of radio buttons, moves down to the answer with the arrow key and selects it
  // with the space bar.
  await pick('Do you want to do a real or model a transaction?', 'Start a transaction');
  await hear('(Select this if you expect to place an actual order');
  await pick('What do you want to do?', 'Sell Shares');
  await press('Next');
  // The text stops in the middle because the focus only has to contain it; the rest of the
  // dialog's wording is free to change.
  await hear('dialog "Order Agreement" (To Continue with the transaction please affirm');
  await press('I Agree');

  await hear('heading "Sell Shares" (Step 2 of 4)');
  await pick('I want my proceeds delivered via the following method:', 'Check');
  await press('Next');
  await hear('heading "Sell Shares" (Step 3 of 4)');
  await choose('How do you want to pick which grants to sell?', 'Sell all exercisable');
  await choose('Do you want to sell now or set a limit?', 'Sell if target price is reached today');
  await hear('dialog "Fractional Shares" (This transaction requires whole shares');
  await press('OK');
  await type('Limiting Price (Lowest to Sell)', '60.5');
  // All announcements are joined, so the warning would be found even as part of a longer one.
  expect(said.join()).not.toContain('below the current market price');
  await press('Next');
  await hear(
    'dialog "Selection Not Valid" (The transaction you have selected contains some shares that, when sold',
  );
  await press('OK');

  await hear('heading "Sell Shares" (Step 4 of 4)');
  await press('Place Order');
  await hear('heading "Sell Shares order placed successfully"');
  expect(said).toContain('Your order is being sent');
});

test('cash is withdrawn with its form by keyboard and ear', async () => {
  const { said, hear, press, pick, type, tick } = await openByEar(WIZARD, {
    ...ORDER,
    '/ach-transfer': 'Your form is being sent',
  });
  await pick('Do you want to do a real or model a transaction?', 'Start a transaction');
  await pick('What do you want to do?', 'Get Cash');
  await press('Next');
  await hear('heading "Get Cash" (Step 2 of 3)');
  await pick(
    'I want my proceeds delivered via the following method:',
    'ACH Transfer to a Bank in the United States',
  );
  await type('Amount to move (USD)', '100');
  await press('Next');

  await hear('heading "ACH Transfer to a U.S. Financial Institution"');
  // Sent without the consent on purpose: the form must stay and move the focus to the checkbox.
  await press('Next');
  // What is missing has the focus.
  await hear('checkbox "I hereby authorize');
  await tick('I hereby authorize the transfer of proceeds ACH');
  await press('Next');
  await hear('heading "Get Cash" (Step 3 of 3)');
  await press('Place Order');
  await hear('order placed successfully"');
  // Both texts must have been said, in whatever order and among others, since the form and the
  // order are handed in separately.
  expect(said).toEqual(expect.arrayContaining(['Your form is being sent', 'Your order is being sent']));
});

test('a purchase is elected by keyboard and ear', async () => {
  const { said, hear, press, type } = await openByEar(wizards.purchase('start'), {
    '/contribution-distribution': 'Your request is being sent',
  });
  await press('Get Started');
  await hear('heading "Contribution Election" (Step 1 of 3)');
  await type('Enter percentage per paycheck', '5');
  await press('Next');
  await hear('heading "Distribution Election" (Step 2 of 3)');
  await press('Next');
  await hear('(Step 3 of 3)');
  await press('Done');
  await hear('successfully');
  expect(said).toContain('Your request is being sent');
});

test('an article is found, read and left by keyboard and ear', async () => {
  const { hear, press, follow } = await openByEar('qiro-awards-education-ui/index.html');
  await press('Stock Options');
  // The name is matched from its start without a closing quote, so a link that reads "Read
  // article" and goes on with a title is found too.
  await follow('Read article');
  await hear('heading "Options under water"');
  await press('Back');
  await hear('heading "Awards Education"');
});
