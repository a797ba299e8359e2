/*
 * Measures the work of scrolling a table of 5,000 lots, once against the same wizard with 50 lots
 * and once against a bare table. All three pages are opened first and used again for every round.
 * `busyTime` counts the work of a page's thread while `scroll` moves its table.
 */
import type { Page } from 'playwright-core';
import { transactionPage } from '../journeys/pages/transaction.ts';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { busyTime, compare } from './timing.ts';

/** Scrolling through 5,000 lots to pick from, against 50 of them and against a bare table. */
export async function measureSelectionGrid({ build, open }: Lab): Promise<Figure[]> {
  await build('bare-lots');
  const [many, few] = [await openLots(open, 5_000), await openLots(open, 50)];
  const bare = await open('bench/bare-lots/index.html');
  await bare.locator('table').waitFor();
  // Gives a function and not a time, since `compare` calls it anew for each round.
  const busy = (page: Page) => () => busyTime(page, () => scroll(page));
  const againstFew = await compare(busy(many), busy(few));
  const againstBare = await compare(busy(many), busy(bare));
  await Promise.all([many, few, bare].map((page) => page.close()));
  return [
    { name: 'scrolling, against 50 lots', unit: 'ms', ...againstFew, ratioLimit: 1.2 },
    { name: 'scrolling, against a bare table', unit: 'ms', ...againstBare, ratioLimit: 1.5 },
  ];
}

/** The wizard where lots of shares are picked by hand. */
async function openLots(open: Lab['open'], count: number): Promise<Page> {
  const page = await open('qiro-latest/qiro-transaction-ui/index.html', (opened) =>
    opened.route('**/grant-share-exercises*', async (route) => {
      // Keeps the server's reply except for the lots, which become `count` copies of its first
      // one. Their purchase numbers run from "0" to "4999" for 5,000 lots, so the copies can be
      // told apart. The reply needs at least one lot to copy from.
      const reply = await route.fetch();
      const lots = await reply.json();
      const shareExercisableDto = Array.from({ length: count }, (_, index) => ({
        ...lots.shareExercisableDto[0],
        purchaseNumber: String(index),
      }));
      await route.fulfill({ json: { ...lots, shareExercisableDto } });
    }),
  );
  const wizard = transactionPage(page);
  await wizard.sellShares("I'll select the grants myself");
  await wizard.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
  await page.locator('table').waitFor();
  return page;
}

/** Scrolls through 40 lots at a finger's pace and back. */
const scroll = (page: Page): Promise<void> =>
  page.evaluate(async () => {
    // The table's direct parent has to be the element that scrolls, in the wizard as in the bare
    // page.
    const box = document.querySelector('table')?.parentElement;
    if (!box) throw new Error('There is no table');
    // Takes 48 steps, the last at 1880. Waiting for a frame after each makes the page handle every
    // step; without it the browser would see only the last offset.
    for (let offset = 0; offset <= 1900; offset += 40) {
      box.scrollTop = offset;
      await new Promise(requestAnimationFrame);
    }
    // Goes back in one jump, so that the next round starts from the top again.
    box.scrollTop = 0;
  });
