/*
 * Plays the refusal of an order on a phone and then presses Refresh, for new orders and for
 * changes, under the current wizard and the earlier one. Each opener leads the wizard to where
 * Place Order can be pressed. The table pairs it with a release and, for the current wizard, with
 * the message the phone must have received last. A row without a message expects Place Order to be
 * usable again instead.
 */
import { reply } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, startLine } from '#line';
import { openWizard } from '../testing/openWizard.tsx';

// The wizard learns how its requests travel when it is loaded.
vi.hoisted(() => localStorage.setItem('proxy', 'true'));

const newSale = async () => {
  const wizard = await openWizard();
  await wizard.prepareSale();
  return wizard;
};
const change = async () => {
  const wizard = await openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=30512689');
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('9999');
  await wizard.press('Next');
  return wizard;
};
/**
 * A withdrawal has a page with bank details between the amount and the review, so Next is pressed
 * twice, the second time only once that page shows.
 */
const changeWithdrawal = async () => {
  const wizard = await openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=55120081');
  await page.getByLabelText('Amount to move (USD)').fill('12.05');
  await wizard.press('Next');
  await expect.element(page.getByText('Bank Routing Number')).toBeVisible();
  await wizard.press('Next');
  return wizard;
};
const startAnew = { action: 'openModal', value: null };
const showOrders = { action: 'closeModal', value: { url: '/activity/orders', reload: true } };
const showWithdrawals = {
  action: 'closeModal',
  value: { url: '/activity/cash-disbursements', reload: true },
};

test.each([
  { name: 'a new order opens the current wizard anew', release: current, open: newSale, message: startAnew },
  { name: 'a change shows the orders', release: current, open: change, message: showOrders },
  {
    name: 'a changed withdrawal shows the withdrawals',
    release: current,
    open: changeWithdrawal,
    message: showWithdrawals,
  },
  { name: 'a new order leads the earlier wizard back to it', release: earlier, open: newSale },
  { name: 'a change leads the earlier wizard back to it', release: earlier, open: change },
])('on a phone, Refresh after the refusal of $name', async ({ release, open, message }) => {
  startLine(release);
  // Registered before the wizard opens, so that the chosen line does not outlast a test that
  // fails.
  onTestFinished(() => startLine(current));
  const { phone, press } = await open();
  phone.answer('POST /order', reply('Not now', 500));
  await press('Place Order');
  if (open === newSale) await press('OK');
  await expect.element(page.getByText(/Please try again later/)).toBeVisible();
  await press('Refresh');
  if (message) expect(phone.messages.at(-1)).toMatchObject(message);
  else await expect.element(page.getByRole('button', { name: 'Place Order' })).toBeEnabled();
  // Refresh must not send the refused order a second time.
  expect(phone.requestsTo('POST /order')).toHaveLength(1);
});
