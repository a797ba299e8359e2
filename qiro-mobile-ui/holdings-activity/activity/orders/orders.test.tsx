import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { fieldsIn } from '#testing/fieldsIn.ts';
import { openApp } from '#testing/openApp.tsx';

/**
 * A locator is looked up anew at each use, so this constant follows the list as it is filtered or
 * changes its tab.
 */
const rows = page.getByTestId('item-wrapper');
const tab = (name: string) => page.getByRole('button', { name, exact: true });
/**
 * Tabs are buttons too; the second name only tells the reader which of them is meant.
 */
const button = tab;

/**
 * Non-breaking spaces become plain ones, so that the expected texts can be typed with ordinary
 * spaces.
 */
const textOf = (row: number) => rows.nth(row).element().textContent?.replaceAll('\u00a0', ' ');

// Walks through the whole path in one go, because the later steps depend on the earlier ones: the
// filter must still let through an order that can be cancelled.
test('filter the orders, open one, cancel it and find it among the cancelled', async () => {
  const { analytics } = standIn();
  await openApp('/activity');
  // The fourth row has index 3. Waiting for it makes sure that the list has loaded before the
  // filter is opened.
  await expect.element(rows.nth(3)).toBeInTheDocument();

  await page.getByTestId('activityheader-filter-wrapper').click();
  await button('Order Type').click();
  await page.getByText('Markets').click();
  await page.getByText('Other').click();
  await button('Apply').click();
  await expect.element(page.getByTestId('activityheader-filter-indicator')).toBeVisible();
  expect(rows.elements()).toHaveLength(4);

  await rows.first().click();
  await button('Cancel order').click();
  await button('Yes, Cancel').click();
  // Nothing in the test taps this tab: the app itself has to move there after the order is
  // cancelled.
  await expect.element(tab('Cancelled/Expired')).toHaveAttribute('aria-pressed', 'true');
  await expect.poll(() => textOf(0)).toContain('Limit Price (USD): 57.50');

  // The app was opened at /activity, so this also shows that orders are the list it starts with.
  expect(window.location.hash).toBe('#/activity/orders');
  // The events are compared in the order in which they were sent, and just by the property named
  // here.
  expect(analytics).toMatchObject([
    { trackEvent: 'filter' },
    { trackEvent: 'click on operations under open' },
    { trackEvent: 'click on cancel order button' },
  ]);
});

// Each case pins one group of rules from orderFields. OPN and POPN leave the execution price blank
// although it is 5, while PEXE shows its price. A limit of 0 or none reads "N/A", and -1 reads
// "TBD" for the limit as well as the quantity.
test.each([
  {
    order: { orderStatus: 'OPN', executionPrice: 5, limitPrice: 0, planType: 'espp', quantity: 12.5 },
    text: 'Entry Date: 3/5/2024Order Type: MKTExecution Price (USD): Limit Price (USD): N/AProduct Type: espp12.500Exercise Quantity',
  },
  {
    order: { orderStatus: 'PEXE', executionPrice: 1234.5, limitPrice: -1, planType: 'esop', quantity: -1 },
    text: 'Entry Date: 3/5/2024Order Type: MKTExecution Price (USD): 1,234.50Limit Price (USD): TBDProduct Type: Stock OptionsTBDExercise Quantity',
  },
  {
    order: { orderStatus: 'POPN', orderType: undefined, executionPrice: 5, quantity: 1 },
    text: 'Entry Date: 3/5/2024Order Type: N/AExecution Price (USD): Limit Price (USD): N/AProduct Type: N/A1.000Exercise Quantity',
  },
])('an order shows as $text', async ({ order, text }) => {
  // The case is spread last, so the third one can take the order type away again with undefined.
  // Months in these date arrays count from 1: [2024, 3, 5] is drawn as 3/5/2024.
  const payload = [{ entryDate: [2024, 3, 5], orderType: 'common.ordertypecode0', ...order }];
  standIn().answer('activities/all', reply(payload));
  await openApp('/activity/orders');
  await expect.poll(() => textOf(0)).toBe(text);
});

/**
 * These four stand in a row only for open orders. The other two tabs put Source after the
 * reference number, so they spell out their lists.
 */
const open = ['Reference Number', 'Entry Date', 'Order Status', 'Transaction Type'];
const totals = ['Total Fees (USD)', 'Total Taxes (USD)', 'Gross Proceeds (USD)', 'Net Proceeds (USD)'];

// Both the set of labels and their order matter. Quantity and Entered Through are each defined
// twice in orderFields, for different statuses, and must show up once, in the place that belongs
// to the tab. With the four totals, an open order has 13 fields, a completed one 17 and a
// cancelled one 13.
test.each([
  {
    name: 'Open',
    buttons: 2,
    labels: [
      ...open,
      'Entered Through',
      'Quantity',
      'Limit Price (USD)',
      'Proceeds Method',
      'Funds Available Date',
    ],
  },
  {
    name: 'Completed',
    buttons: 0,
    labels: [
      'Reference Number',
      'Source',
      'Entry Date',
      'Execution Date',
      'Quantity',
      'Order Status',
      'Order Type',
      'Transaction Type',
      'Limit Price (USD)',
      'Execution Price (USD)',
      'Entered Through',
      'Proceeds Method',
      'Funds Available Date',
    ],
  },
  {
    name: 'Cancelled/Expired',
    buttons: 0,
    labels: [
      'Reference Number',
      'Source',
      'Entry Date',
      'Quantity',
      'Order Status',
      'Order Type',
      'Transaction Type',
      'Limit Price (USD)',
      'Entered Through',
    ],
  },
])('the details under $name', async ({ name, buttons, labels }) => {
  standIn();
  await openApp('/activity/orders');
  await tab(name).click();
  await rows.first().click();
  // The labels are polled because the fields come after the totals have loaded.
  await expect.poll(() => fieldsIn('stack-content').map(([label]) => label)).toEqual([...labels, ...totals]);
  // The pattern matches the buttons whose names end in "order", which are those to cancel and to
  // modify. They belong to open orders, hence 2 and then 0.
  expect(page.getByRole('button', { name: /order$/ }).elements()).toHaveLength(buttons);
});

// Opens an order with totals first and then one that has no query. If the panel kept the earlier
// result, the fees of 29.95 would appear again under the second order.
test('an order without totals does not show those of the last one', async () => {
  const { requests } = standIn();
  // The totals close the list of fields in orderFields, so the last four entries are theirs.
  const lastTotals = () => fieldsIn('stack-content').slice(-4);
  await openApp('/activity/orders');
  await tab('Completed').click();
  await rows.filter({ hasText: '300.000' }).click();
  await expect.poll(lastTotals).toContainEqual(['Total Fees (USD)', '29.95']);
  await page.getByTestId('header-backbutton').click();

  // Counted after the first order's totals have arrived, so that a request for the second would be
  // the one to change the number.
  const before = requests.length;
  await rows.filter({ hasText: 'Performance Cash' }).click();
  await expect.poll(lastTotals).toEqual(totals.map((label) => [label, 'N/A']));
  expect(requests).toHaveLength(before);
});

// The parts share one reference and differ in status and quantity. Looking the order up by its
// reference alone would open the same part each time, so the test opens both open parts and
// compares their quantities.
test('of an order that was split, the part that was tapped opens', async () => {
  const part = { referenceNumberEncrypted: 'R1==', entryDate: [2024, 3, 5], planType: 'pca' };
  const { answer } = standIn();
  answer(
    '/activities/all',
    reply([
      { ...part, orderStatus: 'EXE', quantity: 3 },
      { ...part, orderStatus: 'OPN', quantity: 0.5, cancelOrderFlag: true },
      { ...part, orderStatus: 'OPN', quantity: 4 },
    ]),
  );
  await openApp('/activity/orders');
  // Both parts can be cancelled, for different reasons: 0.5 is less than one share but has the
  // flag set, and 4 is not less than one.
  for (const quantity of ['0.500', '4.000']) {
    await rows.filter({ hasText: quantity }).click();
    await expect.poll(() => fieldsIn('stack-content')).toContainEqual(['Quantity', quantity]);
    await expect.element(button('Cancel order')).toBeEnabled();
    await page.getByTestId('header-backbutton').click();
  }
});

// The plan type decides which service is asked for the totals. An answer is given for the expected
// address alone, with the reference R1== encoded as R1%3D%3D, and the two rows of 5 and 2.5 have
// to be added up to 7.50.
test.each([
  { planType: 'esop', source: '/order/grant-order' },
  { planType: 'sar', source: '/order/grant-order' },
  { planType: 'espp', source: '/activities/share-order-summary' },
  { planType: 'mult', source: '/activities/share-order-summary' },
  { planType: 'rsa', source: '/activities/share-order-summary' },
  { planType: 'shares', source: '/activities/share-order-summary' },
])('the totals of an order of the plan $planType come from $source', async ({ planType, source }) => {
  const { answer } = standIn();
  answer('/activities/all', reply([{ planType, orderStatus: 'OPN', referenceNumberEncrypted: 'R1==' }]));
  answer(`GET ${source}/R1%3D%3D`, reply([{ totalFees: 5 }, { totalFees: 2.5 }]));
  await openApp('/activity/orders');
  await rows.click();
  await expect.poll(() => fieldsIn('stack-content')).toContainEqual(['Total Fees (USD)', '7.50']);
});

// The second sum leaves about 5.6e-17, which is truthy. The test for truthiness in orderFields
// would let it through, so it must already be 0 by the time it gets there for "N/A" to show.
test.each([
  ['the services leave out', null],
  // In floating-point numbers, this sum is not quite 0.
  ['come to nothing', [{ totalFees: 0.1 }, { totalFees: 0.2 }, { totalFees: -0.3 }]],
])('an order whose totals %s can be cancelled', async (_, payload) => {
  standIn().answer('grant-order', reply(payload));
  await openApp('/activity/orders');
  await rows.first().click();
  await expect.element(button('Cancel order')).toBeEnabled();
  expect(fieldsIn('stack-content').slice(-4)).toEqual(totals.map((label) => [label, 'N/A']));
});

test('where the totals fail, Refresh asks for them again', async () => {
  const { requests } = standIn();
  await openApp('/activity/orders');
  await tab('Cancelled/Expired').click();
  await rows.filter({ hasText: '500.000' }).click();
  await expect.element(button('Refresh')).toBeVisible();
  // The error screen takes the place of the panel, so not even the order's own fields are left.
  expect(fieldsIn('stack-content')).toEqual([]);
  await button('Refresh').click();
  const isForTotals = ({ path }: { path: string }) => path.includes('grant-order');
  // One request comes from opening the order and the other from Refresh.
  await expect.poll(() => requests.filter(isForTotals)).toHaveLength(2);
});

// The counterpart of the split order above, whose part of 0.5 has the flag and can be cancelled.
test('less than a share can be cancelled only where the services say so', async () => {
  standIn();
  await openApp('/activity/orders');
  await rows.filter({ hasText: '0.500' }).click();
  // Missing buttons prove nothing while the panel is still loading, so the test waits for a field
  // first.
  await expect.element(page.getByText('Total Fees (USD)')).toBeVisible();
  expect(page.getByRole('button', { name: /order$/ }).elements()).toHaveLength(0);
});
