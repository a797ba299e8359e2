import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';

preparePhones();

test('an order found by its type is cancelled once and stands under the cancelled ones', async () => {
  const { screen, countMessages } = await openPhone('/activity/orders');
  await screen.getByText('Filter').click();
  await screen.getByRole('button', { name: 'Product Type', exact: true }).click();
  await screen.getByText('Shares', { exact: true }).click();
  await screen.getByText('Apply').click();

  const order = screen.getByRole('button', { name: 'Entry Date: 12/18' });
  await order.click();
  await screen.getByRole('button', { name: 'Cancel order' }).click();
  await screen.getByRole('button', { name: 'Yes, Cancel' }).dblclick();

  await screen.getByText('Cancellation submited successfully').waitFor();
  const cancelled = screen.getByRole('button', { name: 'Cancelled/Expired' });
  await expect.poll(() => cancelled.getAttribute('aria-pressed')).toBe('true');
  await order.waitFor();
  expect(await countMessages('POST /order/cancel-order/q/30512689+Zk==')).toBe(1);
});
