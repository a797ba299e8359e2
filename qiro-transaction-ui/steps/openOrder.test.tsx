/*
 * Drives the wizard in a browser through changes to open orders and reads the recorded requests to
 * see what was sent. Each case opens the wizard with an order's reference in its address;
 * changeOrder goes on until the change can be placed. From there the cases swap the phone's
 * answers, hold them back or move by the location hash, which stands for the phone's own
 * navigation.
 */
import { reply, replyWith } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openWizard } from '../testing/openWizard.tsx';

const placeButton = page.getByRole('button', { name: 'Place Order', exact: true });

/** Opens an order that waits for its price, and gives it another limit. */
async function changeOrder(reference = '30512689') {
  // The reference picks the order, so a case can start from one in another state.
  const wizard = await openWizard(`/modify?FlowIdentifier=Modify&orderRefNumber=${reference}`);
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('9999');
  await wizard.press('Next');
  // Callers change the phone's answers next, so the review has to be ready to place the order
  // first.
  await expect.element(placeButton).toBeEnabled();
  return wizard;
}

test('a change that was refused can be sent again, and replaces the order once', async () => {
  const { phone, press } = await changeOrder();
  // The function that comes back withdraws this answer, so the second attempt is taken.
  const accept = phone.answer('POST /order', reply('Not now', 500));
  await press('Place Order');
  await expect.element(page.getByText(/^Your order could not be placed/)).toBeVisible();
  accept();
  await press('Refresh');
  await press('Place Order');
  await expect.element(page.getByText(/order placed successfully/)).toBeVisible();
  // Requests are listed in the order of sending: the refused one first, the accepted one second.
  const [refused, taken] = phone.requestsTo('POST /order').map(({ body }) => Object(body).grantOrders);
  expect(taken).toMatchObject([{ modifyUniqueOrderReferenceId: '30512689', limitPrice: 9999 }]);
  // Equal details show that the second attempt repeats the first and does not build other grants.
  expect(taken[0].grantsTransactionDetailsDto).toEqual(refused[0].grantsTransactionDetailsDto);
});

// The flag says which answer comes first on the way back to the review: the changed order, or the
// prices.
test.each([
  ['since it was priced', false],
  ['while it was priced', true],
])('a change is no order where the open order has become another one %s', async (_, isPricedLast) => {
  const { phone, press } = await changeOrder();
  phone.answer('GET /transaction/order', replyWith({ sharesRequired: 1 }));
  // The answer is set before it is held, so what comes out on release is already the changed order
  // with one share.
  const release = phone.hold('GET /transaction/order');
  // The phone's Back, and forward again before the order has come.
  window.location.hash = '/modify';
  await expect.element(placeButton).not.toBeInTheDocument();
  const releasePrices = phone.hold('/review-transactions');
  window.location.hash = '/review';
  // The first request belongs to changeOrder, the second to the return. Waiting for it makes sure
  // that pricing is under way before anything is released.
  await expect.poll(() => phone.requestsTo('/review-transactions')).toHaveLength(2);
  // With true, the order comes while the prices are still held. With false, it comes after the
  // priced review has appeared.
  if (isPricedLast) release();
  releasePrices();
  await expect.element(page.getByText('Shares Exercised')).toBeInTheDocument();
  release();
  await press('Place Order');
  await expect.element(page.getByText(/^Your order could not be placed/)).toBeVisible();
  // The order is turned down before anything is sent; after Refresh the same button places it.
  expect(phone.requestsTo('POST /order')).toEqual([]);
  await press('Refresh');
  await press('Place Order');
  await expect.element(page.getByText(/order placed successfully/)).toBeVisible();
});

test('an order that was executed meanwhile takes no change', async () => {
  await changeOrder('30512318');
  window.location.hash = '/modify';
  await expect.element(page.getByText(/^This order cannot be modified/)).toBeVisible();
  // The review cannot be reached by its address either: the wizard leads back to the details.
  window.location.hash = '/review';
  await expect.poll(() => window.location.hash).toBe('#/details');
});

test.each([
  ['an order that the company keeps as it is', '30511930'],
  ['a withdrawal that was paid out', '55109930'],
])('%s takes no change', async (_, reference) => {
  await openWizard(`/modify?FlowIdentifier=Modify&orderRefNumber=${reference}`);
  await expect.element(page.getByText(/^This order cannot be modified/)).toBeVisible();
  // Without Next there is no way on from the message.
  await expect.element(page.getByRole('button', { name: 'Next' })).not.toBeInTheDocument();
});

test('a changed withdrawal replaces the one before, and leaves its form as it is', async () => {
  const { phone, press } = await openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=55120081');
  await page.getByLabelText('Amount to move (USD)').fill('12.05');
  await press('Next');
  await expect.element(page.getByText('Bank Routing Number')).toBeVisible();
  await press('Next');
  await press('Place Order');
  await expect.element(page.getByText(/order placed successfully/)).toBeVisible();
  // The list has to match in length too, so this also proves that a single order was sent.
  expect(phone.requestsTo('POST /order')).toMatchObject([
    { body: { cashDisbursement: { uniqueOrderReferenceId: '55120081', moveCashAmount: '12.05' } } },
  ]);
  // A PUT would mean that the form had been saved again, though its step was merely passed
  // through.
  expect(phone.requestsTo('PUT')).toEqual([]);
});

test('a stock swap takes a change also where the company offers nothing to transact anew', async () => {
  await openWizard('/modify?FlowIdentifier=Modify&orderRefNumber=30512689', 'everything', (phone) => {
    phone.answer(
      'GET /transaction/order',
      reply({ productIdentifier: 'ESOP', exerciseCoverCostMethod: '1' }),
    );
    // This answer names a company but lists no modes, so the change must not depend on the choices
    // of the first step.
    phone.answer('/user-preferences', reply({ companyName: 'Aldermoor' }));
  });
  await expect.element(page.getByRole('button', { name: 'Next' })).toBeVisible();
});
