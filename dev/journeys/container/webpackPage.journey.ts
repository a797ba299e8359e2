/*
 * Checks that two apps can take turns in a single-spa page built with webpack without spoiling
 * each other's styles or those of the page. The bundles are made once per release folder, and each
 * row then serves its own from memory. A row visits one app, the other and the first again,
 * measuring styles at each stop, and at last compares the page's heading with how it looked before
 * any app came.
 */
import { beforeAll, expect, test } from 'vitest';
import { openPage, preparePhones } from '../openPhone.ts';
import { bundleWithWebpack } from './bundleWithWebpack.ts';

preparePhones();

const apps = {
  Holdings: { address: '/host/mobile#/holdings', element: 'mobile-ui', shows: 'Stock Options' },
  Transaction: { address: '/host/transaction#/', element: 'transaction-ui', shows: 'Next' },
};
type AppName = keyof typeof apps;

/** By the folder that the mobile app comes from. */
const scripts = new Map<string, Map<string, string>>();

beforeAll(async () => {
  for (const folder of ['qiro-latest', 'yvre-stable']) {
    // Only the mobile app varies by folder; the transaction app comes from the same release in
    // both bundles, so the yvre-stable rows mix two releases.
    const remotes = {
      'mobile-ui': `/dist/${folder}/qiro-mobile-ui/remoteEntry.js`,
      'transaction-ui': '/dist/qiro-latest/qiro-transaction-ui/remoteEntry.js',
    };
    scripts.set(folder, await bundleWithWebpack(remotes));
  }
});

test.each<{ folder: string; inputHeight: string; visits: AppName[] }>([
  { folder: 'qiro-latest', inputHeight: '68px', visits: ['Holdings', 'Transaction', 'Holdings'] },
  { folder: 'qiro-latest', inputHeight: '68px', visits: ['Transaction', 'Holdings', 'Transaction'] },
  { folder: 'yvre-stable', inputHeight: '62px', visits: ['Holdings', 'Transaction', 'Holdings'] },
  { folder: 'yvre-stable', inputHeight: '62px', visits: ['Transaction', 'Holdings', 'Transaction'] },
])('a webpack page with the mobile app of $folder goes from $visits.0 to $visits.1 and back', async (row) => {
  const { folder, inputHeight, visits } = row;
  const page = await openPage();
  // The path without "/host/" is looked up among the bundled scripts: "/host/main.js" finds
  // "main.js", while "/host/mobile" finds nothing and gets the HTML. Every address of an app
  // therefore opens the same page.
  await page.route(/\/host\//, (route) => {
    const { pathname } = new URL(route.request().url());
    const script = scripts.get(folder)?.get(pathname.replace('/host/', ''));
    return script
      ? route.fulfill({ contentType: 'text/javascript', body: script })
      : route.fulfill({ contentType: 'text/html', body: PAGE });
  });
  const heading = page.getByRole('heading', { name: 'Somebody else' });
  // All computed styles as one string, so that a single comparison notices a change in any of
  // them.
  const look = () =>
    heading.evaluate((element) => JSON.stringify([...Object.entries(getComputedStyle(element))]));

  await page.goto('/host/');
  const lookBefore = await look();
  for (const name of visits) {
    const { element, shows } = apps[name];
    await page.getByRole('link', { name }).click();
    await page.getByRole('button', { name: shows }).waitFor();
    const height = await page
      .locator(`#${element}`)
      .evaluate((root) => getComputedStyle(root).getPropertyValue('--kol-input-height'));
    // With yvre-stable, Holdings must read 62px and Transaction 68px, whichever came first; a
    // value left over from the other app would fail here.
    expect(height).toBe(name === 'Holdings' ? inputHeight : '68px');
    // Smaller than the kit draws such a button: the kit of the other app must not take that back.
    if (name === 'Holdings')
      expect(
        await page.getByTestId('awards-disclosures-text').evaluate((text) => getComputedStyle(text).fontSize),
      ).toBe('14px');
  }
  await page.getByRole('link', { name: 'Home' }).click();
  // No app is registered for "/host/", so both elements have to be empty before the heading is
  // compared.
  await expect.poll(() => page.locator('#mobile-ui > *, #transaction-ui > *').count()).toBe(0);
  expect(await look()).toBe(lookBefore);
});

/**
 * The heading takes its colours from variables with plain names and odd values, so an app that
 * sets "--link" or "--white" for the whole document would change its look. The links are fixed on
 * top to stay clickable over an app.
 */
const PAGE = `<!doctype html>
  <style>:root { --link: green; --white: black } h1 { color: var(--link); background: var(--white) }</style>
  <nav style="position: fixed; z-index: 9999; right: 0; bottom: 0">
    <a href="/host/">Home</a>
    ${Object.entries(apps).map(([name, { address }]) => `<a href="${address}">${name}</a>`)}
  </nav>
  <h1>Somebody else</h1>
  <script src="/host/main.js"></script>`;
