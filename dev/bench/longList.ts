import type { Page } from 'playwright-core';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { busyTime, compare, readMeasures } from './timing.ts';

/** The kit's list with 10,000 records against a bare one with the same rows. */
export async function measureLongList({ build, open }: Lab): Promise<Figure[]> {
  await build('long-list');
  const page = await open('bench/long-list/index.html');
  const mount = await readMeasures(page);
  const rows = await scroll(page, '#kit');
  const scrolling = await compare(
    () => busyTime(page, () => scroll(page, '#kit')),
    () => busyTime(page, () => scroll(page, '#bare')),
  );
  await page.close();
  return [
    { name: 'mount', unit: 'ms', value: mount('kit'), baseline: mount('bare'), ratioLimit: 1.2 },
    { name: 'scroll by 100 rows', unit: 'ms', ...scrolling, ratioLimit: 1.2 },
    { name: 'most rows drawn at once', unit: 'rows', value: rows, limit: 11 },
  ];
}

/** Scrolls the list at a finger's pace and back, and gives the most rows that it ever had. */
const scroll = (page: Page, list: string): Promise<number> =>
  page.evaluate(async (selector) => {
    const box = document.querySelector(selector)?.firstElementChild;
    if (!box) throw new Error(`There is no list ${selector}`);
    let rows = 0;
    for (let offset = 0; offset <= 8800; offset += 60) {
      box.scrollTop = offset;
      await new Promise(requestAnimationFrame);
      rows = Math.max(rows, box.querySelectorAll('li').length);
    }
    box.scrollTop = 0;
    return rows;
  }, list);
