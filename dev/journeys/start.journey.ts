/*
 * Checks what the pages show while data or code are still on their way, how often they ask the
 * services, and how they go on when code fails to load. Tests hold requests back with hold(), or
 * abort everything under /dist/ with loseConnection(), and then let go to see the page recover.
 * Either has to be in place before the request it is meant for, because a route does not touch
 * what was already sent. The listeners count a request when the page sends it, so held ones count
 * too.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { openPage, openPhone, preparePhones } from './openPhone.ts';
import { holdingsPage } from './pages/holdings.ts';
import { transactionPage } from './pages/transaction.ts';
import { wizards } from './pages/wizards.ts';

preparePhones();

test('placeholders stand for the holdings until their data are there', async () => {
  const { screen, page, turn } = await openPhone('/holdings/awards', { services: 'silent' });
  await screen.getByTestId('loading-holdings-tabs').waitFor();
  // count() does not wait for anything, so the wait above has to come first; otherwise it could
  // find 0 on a page that is not drawn yet.
  expect(await screen.getByTestId('awardssummary-preloader-container').count()).toBe(6);
  await turn('Normal');
  await page.reload();
  await holdingsPage(screen).row('Stock Options').waitFor();
  expect(await screen.getByTestId('loading-holdings-tabs').count()).toBe(0);
});

test('a participant who leaves before the data are there gets the other tab at once', async () => {
  const { screen, page } = await openPhone('/holdings', { services: 'silent' });
  await screen.getByTestId('loading-holdings-tabs').waitFor();
  expect(await screen.locator('[data-version]').count()).toBe(0);
  // This changes the hash of the phone's own page, not that of the app's frame inside it.
  await page.evaluate(() => {
    window.location.hash = '/activity';
  });
  await screen.locator('[data-version]').waitFor();
  expect(await screen.getByTestId('loading-holdings-tabs').count()).toBe(0);
});

test.each([
  { folder: 'qiro-latest', route: '/pref', shows: 'Model a transaction', requests: 6 },
  { folder: 'qiro-latest', route: '/start', shows: 'Start/Model Transaction', requests: 3 },
  { folder: 'yvre-stable', route: '/start', shows: 'Start/Model Transaction', requests: 3 },
])('the wizard of $folder asks once for what $route shows, and is drawn with it', async (start) => {
  const page = await openPage();
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/QIROVA/')) asked.push(request.url());
  });
  const answer = await hold(page, '**/QIROVA/**');
  await page.goto(`/dist/${start.folder}/qiro-transaction-ui/index.html#${start.route}`);
  // Reaching the number does not show that it stays there: with 3 expected, a fourth request could
  // still follow. The same number is therefore checked again after the page is drawn.
  await expect.poll(() => asked.length).toBe(start.requests);
  expect(await page.getByTestId('loader-spinner').count()).toBe(1);
  answer();
  await page.getByText(start.shows, { exact: true }).waitFor();
  expect(await page.getByTestId('loader-spinner').count()).toBe(0);
  expect(asked).toHaveLength(start.requests);
});

test.each([
  { at: 'qiro-mobile-ui/index.html', last: '/activities/all', shows: 'Entry Date' },
  { at: 'qiro-mobile-ui/index.html#/activity', last: '/activities/all', shows: 'Entry Date' },
  { at: wizards.purchase('start'), last: '/espp/plan-configs/', shows: 'Get Started' },
  { at: wizards.taxes('start'), last: '/election/tax-election-configuration/', shows: 'Get Started' },
])('$at asks once for what it shows, while its code is loaded', async ({ at, last, shows }) => {
  const page = await openPage();
  const asked: string[] = [];
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    // Only the path is kept, so two requests that differ just in their query count as the same
    // one.
    if (pathname.startsWith('/QIROVA/')) asked.push(pathname);
  });
  const arrive = await hold(page, '**/lifecycle-*.js');
  await page.goto(`/dist/qiro-latest/${at}`);
  // The code is still held here, so the last data request has to go out without it. If the page
  // asked for data only after its code, this poll would run out of time.
  await expect.poll(() => asked.join('\n')).toContain(last);
  arrive();
  await page.getByText(shows).first().waitFor();
  // A Set drops repeats: paths a, b, a would become a, b and no longer equal the list. The order
  // and number of different paths do not matter.
  expect(asked).toEqual([...new Set(asked)]);
});

test('an election that was left before it showed begins with its own data later', async () => {
  const page = await openPage();
  let asked = 0;
  page.on('request', (request) => {
    if (request.url().includes('/espp/plan-configs/')) asked += 1;
  });
  const arrive = await hold(page, '**/lifecycle-*.js');
  // The hash is handed over as an argument because the function runs in the page, where variables
  // of the test do not exist. A new hash keeps the document, so what the app holds in memory
  // stays.
  const goTo = (hash: string) =>
    page.evaluate((value) => {
      window.location.hash = value;
    }, hash);
  const address = wizards.purchase('start');
  await page.goto(`/dist/qiro-latest/${address}`);
  await expect.poll(() => asked).toBe(1);
  await goTo('/holdings');
  arrive();
  await holdingsPage(page).row('Stock Options').waitFor();
  // Cuts the address down to its part from the # on, such as "#/wizard/espp/…/start", as only that
  // may go into the hash.
  await goTo(address.slice(address.indexOf('#')));
  await page.getByText('Get Started').waitFor();
  // One request from the visit that was broken off and one from the return: the second visit asks
  // anew, and asks only once.
  expect(asked).toBe(2);
});

test('code that was lost on the way comes with Refresh', async () => {
  const page = await openPage({ width: 390, height: 844 });
  await page.goto('/dist/qiro-latest/qiro-mobile-ui/index.html#/holdings');
  await holdingsPage(page).row('Stock Options').waitFor();
  const code = '**/laterPages*.js';
  // The route is set only after the summary is drawn, so that the first view loads undisturbed and
  // just the code wanted by the next tap is lost.
  await page.route(code, (route) => route.abort());
  await holdingsPage(page).row('Stock Options').click();
  await page.getByRole('button', { name: 'Refresh' }).waitFor();
  await page.unroute(code);
  await holdingsPage(page).refresh();
  await holdingsPage(page).record('Grant Date').first().waitFor();
});

test.each(['activity', 'wizard/ogc/RC-3377/start'])(
  'the app ends where the code of %s is lost',
  async (route) => {
    const page = await openPage({ width: 390, height: 844 });
    // One pattern serves both cases: whichever of the two chunks the route needs is aborted. The
    // test expects an error message here, not a Refresh button as for the later pages.
    await page.route(/(ActivityRoot|WizardRoutes)-.*js/, (request) => request.abort());
    await page.goto(`/dist/qiro-latest/qiro-mobile-ui/index.html#/${route}`);
    await page.getByText('Error occurred:').waitFor();
  },
);

test('a transaction whose form was lost on the way goes on with it, or can begin anew', async () => {
  const page = await openPage({ width: 390, height: 844 });
  const code = '**/FormRoutes*.js';
  await page.route(code, (route) => route.abort());
  await page.goto('/dist/qiro-latest/qiro-transaction-ui/index.html#/pref');
  const wizard = transactionPage(page);
  await wizard.pick('Start a transaction');
  await wizard.pick('Get Cash');
  await wizard.next();
  await wizard.pick('ACH Transfer to a Bank in the United States');
  await page.getByRole('button', { name: 'Move all of it' }).click();
  await wizard.next();
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.waitFor();
  await page.unroute(code);
  await refresh.click();
  // Some browsers keep a module that has failed for as long as the page lives: only a new page brings it there.
  const form = page.getByRole('heading', { name: 'ACH Transfer to a U.S. Financial Institution' });
  // Either outcome passes: the form itself, or the first question of a transaction that begins
  // anew.
  await form.or(page.getByRole('radio', { name: 'Start a transaction' })).waitFor();
});

test('a transaction goes on with its form once the connection is back', async () => {
  const page = await openPage({ width: 390, height: 844 });
  await page.goto('/dist/qiro-latest/qiro-transaction-ui/index.html#/pref');
  const wizard = transactionPage(page);
  await wizard.pick('Start a transaction');
  await wizard.pick('Get Cash');
  await wizard.next();
  // The connection goes only after the first step was answered, so the wizard is already running,
  // and what it still has to load from /dist/ fails.
  const reconnect = await loseConnection(page);
  await wizard.pick('ACH Transfer to a Bank in the United States');
  await page.getByRole('button', { name: 'Move all of it' }).click();
  await wizard.next();
  const refresh = page.getByRole('button', { name: 'Refresh' });
  await refresh.waitFor();
  // The files must be within reach again before the tap on Refresh, or the new attempt would be
  // aborted like the first.
  await reconnect();
  await refresh.click();
  await page.getByRole('heading', { name: 'ACH Transfer to a U.S. Financial Institution' }).waitFor();
});

test('a placed order says so where the connection is lost, also to those who save data', async () => {
  const page = await openPage({ width: 390, height: 844 });
  // An init script runs before the scripts of the page, so the app finds saveData set from its
  // first look at it.
  await page.addInitScript(() =>
    Object.defineProperty(navigator, 'connection', { value: { saveData: true } }),
  );
  await page.goto('/dist/qiro-latest/qiro-transaction-ui/index.html#/pref');
  const wizard = transactionPage(page);
  await wizard.reviewSale();
  await page.getByRole('button', { name: 'Place Order' }).waitFor();
  // Requests to the services lie outside /dist/ and still get through, so the order can be placed.
  // What shows the result has to be loaded by now, as no more files arrive.
  await loseConnection(page);
  await wizard.placeOrder();
  await wizard.confirm('you’ve elected to submit a fractional share transaction');
  await page.getByText('order placed successfully').waitFor();
});

/** Keeps what the page asks for on its way, until the returned function is called. */
async function hold(page: Page, address: string): Promise<() => void> {
  // The promise runs its function at once, so release is already the real resolve when it is
  // returned. Once it was called, later requests to the address pass without delay, as the route
  // stays in place.
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, async (route) => {
    await isReleased;
    await route.continue();
  });
  return release;
}

/** Takes the files of the pages away, until the returned function is called. */
async function loseConnection(page: Page): Promise<() => Promise<void>> {
  const files = '**/dist/**';
  const setOnline = (isOnline: boolean) =>
    page.evaluate((value) => {
      // Without configurable, the second call could not change the value from false to true and
      // would throw. The property belongs to the current document, so a reload would bring back
      // the browser's own value.
      Object.defineProperty(navigator, 'onLine', { value, configurable: true });
    }, isOnline);
  await page.route(files, (route) => route.abort());
  await setOnline(false);
  return async () => {
    await page.unroute(files);
    await setOnline(true);
  };
}
