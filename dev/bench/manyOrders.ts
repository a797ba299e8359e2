import type { Page } from 'playwright-core';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { busyTime, compare } from './timing.ts';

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
  const page = await open('qiro-latest/qiro-mobile-ui/index.html#/activity/orders', (opened) =>
    opened.route('**/activities/all*', (route) => route.fulfill({ json: orders })),
  );
  await page.getByRole('listitem').first().waitFor();
  return page;
}
