/*
 * Follows whole tasks through the activity pages, from the list over a record to the changed
 * result. The first two journeys use a phone with screen and modal; the last opens the built page
 * by itself and varies what arrives first.
 */
import { expect, test } from 'vitest';
import { openInOrder, ordersOfArrival } from './openInOrder.ts';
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
  // The list would look the same after a second request, so the messages are counted as well.
  expect(await countMessages('POST /order/cancel-order/q/30512689+Zk==')).toBe(1);
});

test('an election that was changed in its wizard shows as changed below it', async () => {
  const { screen, modal } = await openPhone('/activity/espp-elections');
  // The date leaves the year open and may fit several records, while a click needs exactly one.
  await activityPage(screen).record('6/30/').first().click();
  await screen.getByText('10% per paycheck').waitFor();
  await screen.getByRole('button', { name: 'Modify Elections' }).click();
  // Exact, because a name otherwise also matches buttons that merely contain it.
  const press = (name: string) => modal.getByRole('button', { name, exact: true }).click();

  await press('Get Started');
  await modal.getByRole('spinbutton').fill('12');
  await press('Next');
  await modal.getByText('Retain Shares').click();
  await modal.getByText('Direct Registration System').click();
  await press('Next');
  await press('Done');
  // Stands between two presses of "Done", so that the second one meets the confirmation and not
  // the step before it.
  await modal.getByText('Stock Purchase Election has been completed successfully').waitFor();
  await press('Done');
  await screen.getByText('12% per paycheck').waitFor();
});

test.each(ordersOfArrival)(
  'whoever has completed orders alone finds them, in $folder with its $first first',
  async ({ folder, first }) => {
    const data = '/activities/all';
    const page = await openInOrder(`${folder}/qiro-mobile-ui/index.html#/activity/orders`, {
      first,
      data,
      // Only the list of activities is replaced, by a single order with the status EXE; other
      // requests reach the services. The test presses no tab, so the page has to come to
      // "Completed" by itself. The date [2024, 3, 5] counts months from one and shows as 3/5/2024.
      answer: (path, ask) =>
        path.endsWith(data)
          ? { status: 200, payload: [{ orderStatus: 'EXE', entryDate: [2024, 3, 5] }] }
          : ask(),
    });
    const activity = activityPage(page);
    await activity.waitForTab('Completed');
    await activity.record('Entry Date: 3/5/2024').waitFor();
  },
);
