/*
 * Runs each built app inside a foreign page that is bundled in memory and exists only as
 * intercepted answers. The query tells that page which container to load and from where, and its
 * two buttons call the app's own operations. Every row mounts and unmounts twice without a reload,
 * and checks the release, the data requests and the emptied element in each round.
 */
import { resolve } from 'node:path';
import { build, type Rolldown } from 'vite';
import { expect, test } from 'vitest';
import { openPage, preparePhones } from '../openPhone.ts';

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

/**
 * What a row needs to know of an app: the element it fills, the route it starts on and a button
 * that proves it has drawn.
 */
const mobileApp = { container: 'mobile-ui', route: '/holdings', shows: 'Stock Options' };
const wizard = { container: 'transaction-ui', route: '/', shows: 'Next' };

test.each([
  { folder: 'qiro-latest', version: '5.8.1-20250505', ...mobileApp },
  { folder: 'yvre-stable', version: '4.10.0-20240312', ...mobileApp },
  { folder: 'qiro-latest', version: '5.7.2-20250226', ...wizard },
])('another page loads $container of $folder, ends it and starts it anew', async (app) => {
  const { folder, version, container, route, shows } = app;
  const page = await openPage();
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  const script = await bundleLoadingPage();
  await page.route(/loading-page.js$/, (request) =>
    request.fulfill({ contentType: 'text/javascript', body: script }),
  );
  await page.route(/loading-page\?/, (request) =>
    request.fulfill({
      contentType: 'text/html',
      body: '<script type="module" src="loading-page.js"></script>',
    }),
  );
  // For the first row the entry ends at "/dist/qiro-latest/qiro-mobile-ui/remoteEntry.js";
  // "#/holdings" is the fragment of the whole address, so it reaches the app as its route and not
  // as part of the query.
  await page.goto(
    `/loading-page?container=${container}&entry=/dist/${folder}/qiro-${container}/remoteEntry.js#${route}`,
  );

  for (const _ of ['first', 'second']) {
    requests.length = 0;
    await page.getByText('mount', { exact: true }).click();
    await page.getByRole('button', { name: shows }).waitFor();
    expect(await page.locator(`body > #${container} [data-version="${version}"]`).count()).toBe(1);
    // Polled, since the button may show before the summary is asked for.
    await expect.poll(() => requests.filter((url) => url.includes('/participant-summary'))).toHaveLength(1);

    await page.getByText('unmount').click();
    await expect.poll(() => page.locator(`body > #${container} > *`).count()).toBe(0);
  }
});
