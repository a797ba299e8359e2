import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { busyTime, compare } from './timing.ts';

const APP = 'qiro-latest/qiro-mobile-ui/index.html';

/** The built app until its first useful screen, against a bare React page with the same requests and rows. */
export async function measureStart({ build, open }: Lab): Promise<Figure[]> {
  await build('bare-holdings');
  const app = `${APP}#/holdings`;
  const bare = 'bench/bare-holdings/index.html';
  const [weight, bareWeight] = [await weigh(open, app), await weigh(open, bare)];
  const time = await compare(
    () => timeUntilSummary(open, app),
    () => timeUntilSummary(open, bare),
  );
  return [
    { name: 'compressed scripts', unit: 'KB', value: weight.script, baseline: bareWeight.script, limit: 130 },
    { name: 'compressed styles', unit: 'KB', value: weight.stylesheet },
    { name: 'time on a processor slowed four times', unit: 'ms', ...time, ratioLimit: 1.35 },
  ];
}

/** Choosing the orders of another status out of 10,000, against choosing them out of as many as fit the screen. */
export async function measureManyOrders({ open }: Lab): Promise<Figure[]> {
  const [many, few] = [await openOrders(open, 10_000), await openOrders(open, 10)];
  const choose = (page: Page) =>
    busyTime(page, async () => {
      for (const status of ['Completed', 'Open']) {
        await page.getByRole('button', { name: status, exact: true }).click();
        await page.evaluate(() => new Promise(requestAnimationFrame));
      }
    });
  // Once more than drawing the rows, filtering and sorting may take as long again.
  const time = await compare(
    () => choose(many),
    () => choose(few),
  );
  await Promise.all([many.close(), few.close()]);
  return [{ name: 'filter, sort and draw', unit: 'ms', ...time, ratioLimit: 2 }];
}

/** The compressed size in KB of what the page has loaded when the summary shows. */
async function weigh(open: Lab['open'], path: string): Promise<Record<'script' | 'stylesheet', number>> {
  const sizes = { script: 0, stylesheet: 0 };
  const measured: Promise<void>[] = [];
  const page = await open(path, async (opened) => {
    opened.on('response', (response) => {
      const type = response.request().resourceType();
      if (type !== 'script' && type !== 'stylesheet') return;
      measured.push(
        response.body().then((body) => {
          sizes[type] += gzipSync(body).length / 1000;
        }),
      );
    });
  });
  await showsSummary(page);
  await Promise.all(measured);
  await page.close();
  return sizes;
}

async function timeUntilSummary(open: Lab['open'], path: string): Promise<number> {
  const page = await open(path, async (opened) => {
    const session = await opened.context().newCDPSession(opened);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  });
  const time = await showsSummary(page);
  await page.close();
  return time;
}

/** Waits for the last row of the summary, and gives the time in ms since the page was asked for. */
async function showsSummary(page: Page): Promise<number> {
  const time = await page.waitForFunction(
    () => document.body?.textContent.includes('Performance Cash') && performance.now(),
    undefined,
    { polling: 'raf' },
  );
  return Number(await time.jsonValue());
}

async function openOrders(open: Lab['open'], count: number): Promise<Page> {
  const orders = Array.from({ length: count }, (_, index) => ({
    referenceNumber: String(index),
    referenceNumberEncrypted: `${index}==`,
    entryDate: [2024, 1 + (index % 12), 1 + (index % 28)],
    orderStatus: index % 2 ? 'OPN' : 'EXE',
    orderType: 'common.ordertypecode0',
    planType: 'shares',
    quantity: index,
  }));
  const page = await open(`${APP}#/activity/orders`, (opened) =>
    opened.route('**/activities/all*', (route) => route.fulfill({ json: orders })),
  );
  await page.getByRole('listitem').first().waitFor();
  return page;
}
