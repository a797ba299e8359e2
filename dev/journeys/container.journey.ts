/*
 * Builds the script of a host page in memory, answers the page's requests with it, and drives the
 * app of each release folder through the buttons that the page offers. Both rounds run in the same
 * page without a reload, so whatever the first unmount leaves behind meets the second mount.
 */
import { resolve } from 'node:path';
import { build, type Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { openPage, preparePhones } from './openPhone.ts';

preparePhones();

/** The script of the page that loads the app, with React as pages in use have it. */
async function bundleLoadingPage(): Promise<string> {
  const { output } = (await build({
    configFile: false,
    logLevel: 'warn',
    define: { 'process.env.NODE_ENV': '"production"' },
    build: {
      write: false,
      target: 'es2022',
      rolldownOptions: { input: resolve(import.meta.dirname, 'loadingPage.ts') },
    },
  })) as Rolldown.RolldownOutput;
  return output[0].code;
}

test.each([
  ['qiro-latest', '5.8.1-20250505'],
  ['yvre-stable', '4.10.0-20240312'],
])('another page loads the app of %s, ends it and starts it anew', async (folder, version) => {
  const page = await openPage();
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  const script = await bundleLoadingPage();
  await page.route(/loading-page.js$/, (route) =>
    route.fulfill({ contentType: 'text/javascript', body: script }),
  );
  await page.route(/loading-page\?/, (route) =>
    route.fulfill({
      contentType: 'text/html',
      body: '<script type="module" src="loading-page.js"></script>',
    }),
  );
  await page.goto(`/loading-page?entry=/dist/${folder}/qiro-mobile-ui/remoteEntry.js#/holdings`);

  for (const _ of ['first', 'second']) {
    // Emptied in place because the request listener holds on to this very array; the count below
    // then covers one round and not the sum of both.
    requests.length = 0;
    // Text is matched by substring unless it is exact, and "unmount" contains "mount", so a loose
    // match would find both buttons.
    await page.getByText('mount', { exact: true }).click();
    await page.getByRole('button', { name: 'Stock Options' }).waitFor();
    expect(await page.locator(`body > #mobile-ui [data-version="${version}"]`).count()).toBe(1);
    expect(requests.filter((url) => url.includes('/participant-summary'))).toHaveLength(1);

    await page.getByText('unmount').click();
    await expect.poll(() => page.locator('body > #mobile-ui > *').count()).toBe(0);
  }
});
