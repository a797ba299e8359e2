import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';
import { activityPage } from './pages/activity.ts';

preparePhones();

test('an order found by its type is cancelled once and stands under the cancelled ones', async () => {
  const { screen, countMessages } = await openPhone('/activity/orders');
  const activity = activityPage(screen);
  await activity.filterBy('Product Type', 'Shares');
  await activity.record('Entry Date: 12/18').click();
  await activity.cancelOrder();

  await screen.getByText('Cancellation submited successfully').waitFor();
  await activity.waitForTab('Cancelled/Expired');
  await activity.record('Entry Date: 12/18').waitFor();
  expect(await countMessages('POST /order/cancel-order/q/30512689+Zk==')).toBe(1);
});
