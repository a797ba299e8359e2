/*
 * Takes the awards education portal through its life in the phone: opened from the menu, opened
 * directly at an article, started in windows of several widths, and cut off from its own code.
 * Some tests go through the phone's modal, others load the built page with the phone app around it
 * simulated. Recorded requests show what the portal asked for or reported, and navigation is
 * judged by the headings that appear.
 */
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { inPhoneApp } from '../browser/inPhoneApp.ts';
import { answerRequests, send } from './answerRequests.ts';
import { openPage, openPhone, preparePhones } from './openPhone.ts';

preparePhones();

/** Opens a film, and then one of another vendor, for which the portal begins anew. Gives the title of the first. */
async function watchTwoPlayers(page: Page) {
  await page.goto(
    '/dist/qiro-latest/qiro-awards-education-ui/index.html#/awardtype/RSA/rsa-start/rsa-two-minutes',
  );
  const first = page.getByRole('heading', { level: 1, name: 'Restricted stock in two minutes' });
  await first.waitFor();
  // Registered before the address changes, so that the event cannot slip by. A new fragment alone
  // loads no document, so this event proves that the portal has started afresh.
  const isLoadedAnew = page.waitForEvent('load');
  await page.evaluate(() => {
    window.location.hash = '/awardtype/RSA/rsa-after/rsa-keep-or-sell';
  });
  await isLoadedAnew;
  await page.getByRole('heading', { level: 1, name: 'Keep or sell?' }).waitFor();
  return first;
}

test('a participant opens the portal, chooses an award type, saves an article and finds it saved', async () => {
  const { modal, openFromMenu, closeModal, countMessages } = await openPhone('/holdings');
  await openFromMenu('Awards education');
  await modal.getByRole('button', { name: 'Stock Options' }).click();
  const featured = modal.getByRole('region', { name: 'Stock Options' });
  const star = featured.locator('[data-unique^="lnk_action_span"][aria-pressed=false]').first();
  // The star has to be remembered by its own mark: a locator is resolved anew at each use, and
  // after the click the one above, which asks for an unpressed star, would find a different one.
  const mark = await star.getAttribute('data-unique');
  await star.click();
  const saved = featured.locator(`[data-unique="${mark}"][aria-pressed=true]`);
  await saved.waitFor();
  expect(await countMessages('POST /participant-content/bookmarks')).toBe(1);

  // Closing and reopening shows that the bookmark outlives the modal and is not just the state of
  // a pressed button.
  await closeModal();
  await openFromMenu('Awards education');
  await modal.getByRole('button', { name: 'Stock Options' }).click();
  await saved.waitFor();
});

test.each([
  { page: 'qiro-latest/qiro-awards-education-ui/index.html', version: '5.0.2-20250505', width: 1280 },
  { page: 'yvre-stable/qiro-awards-education-ui/5.0.1.html', version: '5.0.1-20250304', width: 1280 },
  { page: 'yvre-stable/qiro-awards-education-ui/index.html', version: '2.2.0-20220825', width: 768 },
  { page: 'yvre-stable/qiro-awards-education-ui/index.html', version: '2.2.0-20220825', width: 769 },
])('$version starts in a window of $width pixels', async ({ page: address, version, width }) => {
  const page = await openPage({ width, height: 800 });
  await inPhoneApp(page);
  const asked: string[] = [];
  // Keeps the last part of each service address, in the order of asking: a path that ends in
  // "/api.do" is noted as "api.do".
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (/QIROVA|api\.do/.test(pathname)) asked.push(pathname.replace(/.*\//, ''));
  });
  // The last two rows load the same page and differ by one pixel: at 768 it first asks for the two
  // named services, at 769 twice for "api.do".
  await page.goto(`/dist/${address}`);
  await page.locator(`[data-version="${version}"]`).waitFor();
  await page.getByRole('heading', { name: 'Recommended for You' }).waitFor();
  // Parts of the page may ask for more by now.
  expect(asked.slice(0, 2)).toEqual(
    width === 769 ? ['api.do', 'api.do'] : ['company-settings', 'participant-info-aggregated'],
  );
  expect(await page.title()).toBe(version.startsWith('5') ? 'Awards Education' : 'App');
});

test.each(['qiro-latest', 'yvre-stable'])(
  'where the code of a page of %s cannot be loaded, closing the message starts anew',
  async (line) => {
    const page = await openPage({ width: 390, height: 717 });
    await inPhoneApp(page);
    const code = '**/laterParts*.js';
    // Aborts the code of the later parts while the start page still loads, so the failure appears
    // only once the link is followed.
    await page.route(code, (route) => route.abort());
    await page.goto(`/dist/${line}/qiro-awards-education-ui/index.html`);
    await page.getByRole('link', { name: /My Progress/ }).click();
    await page.getByRole('alert').waitFor();
    // Going back and following the link again shows that the start page still works after the
    // failure and that the message comes a second time.
    await page.goBack();
    await page.getByRole('heading', { name: 'Recommended for You' }).waitFor();
    await page.getByRole('link', { name: /My Progress/ }).click();
    // From here on the code could be loaded again; what fails next is due to the connection alone.
    await page.unroute(code);

    // Without a connection, the message stays in place of the browser's own error page.
    await page.context().setOffline(true);
    // The failed request proves that closing the message did try to load something. The second
    // click on "Close" further down works only if the message is still there after that.
    const isMissed = page.waitForEvent('requestfailed');
    await page.getByRole('button', { name: 'Close' }).click();
    await isMissed;
    await page.context().setOffline(false);
    // A new release may have taken the place of this one's files.
    await page.route('**/assets/*', (route) =>
      route.request().method() === 'HEAD' ? route.fulfill({ status: 404 }) : route.continue(),
    );
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('heading', { name: 'Restricted Stock' }).waitFor();
  },
);

test('an article that the phone opens by itself leads back to the dashboard', async () => {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  await page.goto(
    '/dist/qiro-latest/qiro-awards-education-ui/index.html#/awardtype/RSA/rsa-start/rsa-accept',
  );
  // The article was the first portal address opened here, so there is no earlier page of the
  // portal for the button to return to.
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('heading', { name: 'Recommended for You' }).waitFor();
});

test('an older browser also leads back to the page before once the portal has begun anew for another player', async () => {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  // Runs before the page's scripts in each new document, so the Navigation API is also gone after
  // the portal has begun anew.
  await page.addInitScript(() => Reflect.deleteProperty(window, 'navigation'));
  const first = await watchTwoPlayers(page);
  // The first step leads from the second film to the first, across the reload; the next one leaves
  // the first film for the dashboard.
  await page.getByRole('button', { name: 'Back' }).click();
  await first.waitFor();
  await page.getByRole('button', { name: 'Back' }).click();
  await page.getByRole('heading', { name: 'Recommended for You' }).waitFor();
});

test('the player of another vendor needs a new page, and only that one tells that its article was read', async () => {
  const page = await openPage();
  await inPhoneApp(page);
  // Ids of the articles reported as read, noted before the request is answered with an error, so a
  // failed report counts as well.
  const marks: string[] = [];
  await answerRequests(page, {
    async answer(route, ask, path) {
      if (!path.endsWith('/interactions')) return send(route, ask());
      marks.push(route.request().postDataJSON().id);
      await route.fulfill({ status: 500, json: {} });
    },
  });
  await watchTwoPlayers(page);
  await page.getByRole('button', { name: 'Play' }).waitFor();
  // Equal only if each film was reported once and in this order. Were the new page to report the
  // first film again, the list would never match.
  await expect.poll(() => marks).toEqual(['rsa-two-minutes', 'rsa-keep-or-sell']);
});
