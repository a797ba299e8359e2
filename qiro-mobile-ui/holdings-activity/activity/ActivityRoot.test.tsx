import { reply, standIn } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';

/**
 * A function, so that `expect.poll` reads the hash anew with each try.
 */
const address = () => window.location.hash;

// In the first two cases the cash disbursements come first in the reply, yet the other list opens:
// the order of the reply doesn't decide.
test.each([
  { types: ['CASH_DISBURSEMENTS', 'ORDERS'], route: '#/activity/orders' },
  { types: ['CASH_DISBURSEMENTS', 'TAX_PAYMENT_ELECTIONS'], route: '#/activity/tax-payment-elections' },
  { types: ['PARTICIPANT_ESPP_ELECTIONS'], route: '#/activity/espp-elections' },
])('a participant with $types starts at $route', async ({ types, route }) => {
  standIn().answer('available-types', reply(types));
  await openApp('/activity');
  await expect.poll(address).toBe(route);
});

// Both cases show the same message. Only a participant with some type, even one that leads to no
// list, gets the wrapper around it.
test.each([
  { types: [], hasBanner: false },
  { types: ['LOANS'], hasBanner: true },
])('a participant with $types has no activity', async ({ types, hasBanner }) => {
  standIn().answer('available-types', reply(types));
  await openApp('/activity');
  await expect.element(page.getByText('No Activity Data Available for the user')).toBeVisible();
  expect(page.getByTestId('activity-wrapper').elements()).toHaveLength(hasBanner ? 1 : 0);
});

// The third failure comes with status 200: a reply can also fail by its content.
test.each([
  ['available-types', { status: 500, payload: 'down' }],
  ['participant-summary', { status: 500, payload: 'down' }],
  ['asset-value', { status: 200, payload: 'closed' }],
])('where %s brings %j, Refresh asks for everything again', async (path, failure) => {
  const { answer, requests } = standIn();
  let isDown = true;
  // Reads `isDown` with each request, so the same path recovers later without a new answer being
  // set.
  answer(path, (request, respond) => (isDown ? failure : respond(request)));
  await openApp('/activity');
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await expect.element(refresh).toBeVisible();

  // `splice(0)` also empties the log, so what is found there afterwards was asked for by Refresh.
  const before = requests.splice(0).map((request) => request.path);
  isDown = false;
  await refresh.click();
  // Every earlier path has to come again, in whatever order; further requests do no harm.
  await expect.poll(() => requests.map((request) => request.path)).toEqual(expect.arrayContaining(before));
  await expect.element(refresh).not.toBeInTheDocument();
});

test('another list is chosen at once and opens after a moment', async () => {
  const { analytics } = standIn();
  await openApp('/activity/orders');
  await page.getByTestId('selector-container').click();
  await page.getByTestId('activity-selector-listitem-cashDisbursements').click();

  await expect.element(page.getByTestId('selector-placeholder')).toHaveTextContent('Cash Disbursements');
  // The choice already shows while the address is still the old one. This check can't be polled,
  // as it would miss that moment.
  expect(address()).toBe('#/activity/orders');
  await expect.poll(address).toBe('#/activity/cash-disbursements');
  await expect.element(page.getByRole('dialog')).not.toBeInTheDocument();
  await expect.element(page.getByRole('heading', { name: 'Activity' })).toHaveFocus();
  // The whole log is compared, so a second event for the same choice would fail the test.
  expect(analytics).toEqual([
    {
      trackEvent: 'activity type selected - cash disbursements',
      event: 'componentClick',
      details: {
        'app.componentName': 'zek activity',
        'app.componentClickName': 'activity type selected - cash disbursements',
      },
    },
  ]);
});

test('who leaves the tab right after the choice is not brought back', async () => {
  standIn();
  await openApp('/activity/orders');
  await page.getByTestId('selector-container').click();
  // Faked only after the app is open, so that it loads with real timers. The delayed change of
  // address now waits until the test lets it run.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await page.getByTestId('activity-selector-listitem-cashDisbursements').click();
  await expect.element(page.getByTestId('selector-placeholder')).toHaveTextContent('Cash Disbursements');
  // Leaves while the change to the chosen list is still pending.
  window.location.hash = '/form/ach';
  // Runs what is pending at once. If the choice still had its timer, the address would now change
  // to the cash disbursements.
  vi.runAllTimers();
  expect(address()).toBe('#/form/ach');
});
