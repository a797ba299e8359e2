import { reply, standIn } from '@zek/dev/testing';
import { describe, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { mobileStore } from '#app/store.ts';
import { resources } from '#core/resources.ts';
import { openApp } from '#testing/openApp.tsx';
import { loadActivity } from '../activityData.ts';

/**
 * Exact, because names otherwise match by substring and in any case. It finds buttons in general,
 * so it serves for Refresh as well as for the tabs.
 */
const tab = (name: string) => page.getByRole('button', { name, exact: true });
const empty = (label: string) =>
  page.getByText(`You currently do not have any\u00a0${label}`, { exact: true });

test('whoever leaves before it is known which list they have is not sent one', async () => {
  const { hold, requestsTo } = standIn();
  const release = hold('available-types');
  const { dispatch, getState } = mobileStore.getStore();
  dispatch(loadActivity('#/activity'));
  // The address itself stays the same; the bare event is what stands for leaving. It has to come
  // while the reply with the types is still held back.
  window.dispatchEvent(new Event('hashchange'));
  release();
  // Without this wait the next check would pass simply because the types had not arrived yet.
  await expect.poll(() => resources.select(getState(), 'AVAILABLE_TYPES').data).not.toEqual([]);
  expect(requestsTo('activities/all')).toEqual([]);
});

describe.each([
  { moment: 'before its screen', loadsAhead: true },
  { moment: 'with its screen', loadsAhead: false },
])('loaded $moment,', ({ loadsAhead }) => {
  const openList = async (route: string) => {
    if (loadsAhead) {
      // The event follows the assignment only later, so the listener is set first and the event
      // awaited. If loading began before it, the change to the list's own address could pass for
      // leaving, as in the test above.
      const isThere = new Promise((resolve) =>
        window.addEventListener('hashchange', resolve, { once: true }),
      );
      window.location.hash = route;
      await isThere;
      await mobileStore.getStore().dispatch(loadActivity(`#${route}`));
    }
    await openApp(route);
  };

  test.each([
    { list: 'orders', path: 'activities/all', record: { orderStatus: 'EXE' }, opens: 'Completed' },
    {
      list: 'cash-disbursements',
      path: 'cash-disbursement',
      record: { status: 'Cancel' },
      opens: 'Cancelled',
      first: 'Pending',
    },
    {
      list: 'espp-elections',
      path: 'espp-election',
      record: { electionStatus: 'Complete' },
      opens: 'Completed',
    },
    {
      list: 'tax-payment-elections',
      path: 'tax-election-summary',
      record: { electionStatus: 'Complete' },
      opens: 'Completed',
    },
  ])(
    '$list open on the first tab that has records, and on the first of all when they are opened again',
    async ({ list, path, record, opens, first = 'Open' }) => {
      // With a single record just one tab has something to show. For cash disbursements, the
      // cancelled one makes the search pass over Pending and stop at Cancelled.
      standIn().answer(path, reply([record]));
      await openList(`/activity/${list}`);
      await expect.element(page.getByTestId('item-wrapper')).toBeVisible();
      await expect.element(tab(opens)).toHaveAttribute('aria-pressed', 'true');
      await expect.element(page.getByTestId('awards-disclosures-row')).toBeVisible();

      // Leaving unmounts the list but keeps its loaded records. Coming back finds the same array,
      // which counts as shown before, so no search for a filled tab takes place.
      window.location.hash = '/holdings';
      await expect.element(page.getByText('Stock Options')).toBeVisible();
      window.location.hash = `/activity/${list}`;
      await expect.element(tab(first)).toHaveAttribute('aria-pressed', 'true');
      // The disclosures row is drawn only below at least one shown record, and the single record
      // stands under another tab.
      expect(page.getByTestId('awards-disclosures-row').elements()).toHaveLength(0);
    },
  );

  test('a list that fails is asked for once, until it is asked for again or opened anew', async () => {
    const { answer, requestsTo } = standIn();
    answer('activities/all', reply('down', 500));
    await openList('/activity/orders');
    await expect.element(tab('Refresh')).toBeVisible();
    // Holds for both ways of loading: a failure that came from loading ahead must not make the
    // screen ask a second time when it mounts.
    expect(requestsTo('activities/all')).toHaveLength(1);
    await tab('Refresh').click();
    await expect.poll(() => requestsTo('activities/all')).toHaveLength(2);
    // Waits until the second failure is on the page, so that the third request can only stem from
    // opening the list anew.
    await expect.element(tab('Refresh')).toBeVisible();

    window.location.hash = '/activity/cash-disbursements';
    await expect.element(tab('Pending')).toBeVisible();
    window.location.hash = '/activity/orders';
    await expect.poll(() => requestsTo('activities/all')).toHaveLength(3);
  });
});

// One name set behind each tab's name could not yield all three labels, so the list has to name
// its records separately under some tabs.
test.each([
  { status: 'Pending', label: 'Pending Cash Disbursements' },
  { status: 'Disbursed', label: 'Cash Disbursements' },
  { status: 'Cancelled', label: 'Cancelled Disbursements' },
])('without records the tab $status says so', async ({ status, label }) => {
  standIn('almostNothing').answer('cash-disbursement', reply([]));
  await openApp('/activity/cash-disbursements');
  await tab(status).click();
  await expect.element(empty(label)).toBeVisible();
});

test('what details cover is out of reach until they close', async () => {
  standIn();
  await openApp('/activity/orders');
  const logo = page.getByAltText('company logo');
  await expect.element(logo).toBeVisible();
  await page.getByTestId('item-wrapper').first().click();
  await expect.element(page.getByRole('region', { name: 'Order Details' })).toHaveFocus();
  // The list is hidden as soon as details are open and shown again once they begin to close, not
  // only when the panel is gone.
  await expect.element(logo).not.toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.element(logo).toBeVisible();
});

test.each([
  { moment: 'while the last one slides away', wait: () => Promise.resolve() },
  {
    moment: 'at the very end of the slide',
    // Waits for every animation now running. A cancelled animation rejects its promise, which
    // allSettled tolerates and Promise.all would not.
    wait: () => Promise.allSettled(document.getAnimations().map(({ finished }) => finished)),
  },
])('a record that is chosen $moment shows its details', async ({ wait }) => {
  standIn();
  await openApp('/activity/orders');
  const row = (text: string) => page.getByTestId('item-wrapper').filter({ hasText: text });
  const details = page.getByRole('region', { name: 'Order Details' });
  await row('400.000').click();
  await expect.element(details.getByText('400.000')).toBeInViewport();
  await page.getByTestId('header-backbutton').click();
  await expect.element(row('120.000')).toBeInTheDocument();
  // Looked up before the wait, so that the click follows at once and no query moves it past the
  // moment under test.
  const next = row('120.000').element();
  await wait();
  // Sent straight to the element, since a click through the locator would first wait for the row
  // to hold still and be reachable.
  next.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  await expect.element(details.getByText('120.000')).toBeInViewport();
  await Promise.allSettled(document.getAnimations().map(({ finished }) => finished));
  // Checked again after the slide: the old panel's dismissal must not take the new details along.
  // If panel 0 is still closing, the new record gets panel 1, and dismissing 0 leaves 1 open.
  await expect.element(details.getByText('120.000')).toBeInViewport();
});

test('a list that fails leaves its head in view and can be asked for again', async () => {
  const { answer } = standIn();
  let isDown = true;
  // A function, so that isDown is read at each request and the same address can fail first and
  // succeed later.
  answer('cash-disbursement', () =>
    isDown ? { status: 500, payload: 'down' } : { status: 200, payload: [] },
  );
  await openApp('/activity/cash-disbursements');
  await expect.element(tab('Refresh')).toBeVisible();
  await expect.element(tab('Disbursed')).toBeVisible();
  isDown = false;
  await tab('Refresh').click();
  await expect.element(empty('Pending Cash Disbursements')).toBeVisible();
});
