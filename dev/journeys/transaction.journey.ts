/*
 * Sells shares through the wizard as a participant does, and checks the outcome twice: in the
 * activity list and by the number of `POST /order` messages. `openWizard` starts both tests from
 * the holdings. The wizard is driven in the phone's `modal` and the activity in its `screen`, so a
 * test moves between them by leaving the wizard with Check Status.
 */
import { expect, test } from 'vitest';
import { today } from '../services/dates.ts';
import { openPhone, preparePhones } from './openPhone.ts';
import { activityPage } from './pages/activity.ts';
import { transactionPage } from './pages/transaction.ts';

preparePhones();

/** Leads from the holdings to the first step of the wizard. */
async function openWizard(situation?: Parameters<typeof openPhone>[1]) {
  const phone = await openPhone('/holdings/other', situation);
  await phone.screen.getByRole('button', { name: 'Request Disbursement' }).first().click();
  const wizard = transactionPage(phone.modal);
  await wizard.start();
  return { ...phone, wizard };
}

// `as const` keeps the two names as literal types, so that `line` is not widened to any string.
test.each(['current', 'earlier'] as const)(
  'shares that are sold in the %s wizard are one order in the activity',
  async (line) => {
    const { screen, wizard, countMessages } = await openWizard({ line });
    await wizard.sellShares('Sell all exercisable');
    await wizard.choose('Do you want to sell now or set a limit?', 'Sell if target price is reached today');
    await wizard.confirm('This transaction requires whole shares');
    await wizard.reviewAtMarketPrice();
    await wizard.placeOrder();
    await wizard.confirm('you’ve elected to submit a fractional share transaction');
    await wizard.leave('Check Status');

    const [, month, day] = today();
    // Other orders may bear the same date, so `first()` settles for one of them; that the sale
    // went out once is proved by the count of messages below.
    await activityPage(screen).record(`Entry Date: ${month}/${day}`).first().waitFor();
    expect(await countMessages('POST /order')).toBe(1);
  },
);

test('an order that waits for its price can be given another one from the activity', async () => {
  const { screen, wizard, countMessages } = await openWizard();
  await wizard.sellShares("I'll select the grants myself");
  await wizard.choose('Do you want to sell now or set a limit?', 'Sell if target price is reached today');
  await wizard.confirm('This transaction requires whole shares');
  await wizard.limit('60.5');
  await wizard.take('10', 1);
  await wizard.next();
  await wizard.placeOrder();
  await wizard.leave('Check Status');

  const activity = activityPage(screen);
  // The limit was entered as 60.5, but the activity writes it with two decimals.
  await activity.record('60.50').click();
  await activity.modifyOrder();
  // Modifying an order leads back into the wizard in the same `modal`, so the page object from the
  // start still serves.
  await wizard.limit('61');
  await wizard.next();
  await wizard.placeOrder();
  // The details of the order that was replaced are gone, and with them their buttons.
  await wizard.leave('Check Status');
  await activity.record('61.00').waitFor();
  // `count()` does not wait, so the new price has to be there first; otherwise a list not yet
  // renewed could still show the old one.
  expect(await activity.record('60.50').count()).toBe(0);
  // One message for the first order and one for its replacement.
  expect(await countMessages('POST /order')).toBe(2);
});
