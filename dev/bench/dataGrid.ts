/*
 * Times the data grid at drawing, sorting, opening groups and scrolling, and returns figures that
 * pair its time with that of a rival. Drawing, groups and the sorting of the plain table come from
 * measures that the page takes itself. Scrolling and the sorting against the other grid are driven
 * from here, through `compare` and `busyTime`.
 */
import type { Page } from 'playwright-core';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { busyTime, compare, readMeasures } from './timing.ts';

/** The data grid with 10,000 records against a plain table with them, and against another grid. */
export async function measureDataGrid({ build, open }: Lab): Promise<Figure[]> {
  await build('data-grid');
  const page = await open('bench/data-grid/index.html');
  const measured = await readMeasures(page);
  // Gives a function rather than a time, because `compare` starts both sides itself.
  const scrolled = (id: string, box: string) => () => busyTime(page, () => scroll(page, `#${id} ${box}`));
  const grid = scrolled('grid', '.gc-grid-container');
  const overTable = await compare(grid, scrolled('table', 'div'));
  const overAgGrid = await compare(grid, scrolled('agGrid', '.ag-grid-viewport, .ag-body-viewport'));
  await page.close();

  const sorting = await measureSorting(open);

  // Looks up two measures by subject and action, such as "grid mount" and "table mount". At a
  // ratio limit of 1 the grid may take as long as its rival, but no longer.
  const against = (subject: string, action: string, baseline: string) => ({
    unit: 'ms' as const,
    value: measured(`${subject} ${action}`),
    baseline: measured(`${baseline} ${action}`),
    ratioLimit: 1,
  });
  // A limit of 0.8 allows 80 ms where the other grid takes 100. Scrolling against the plain table
  // has no limit, so it is reported but cannot fail.
  return [
    { name: 'first drawing, against a plain table', ...against('grid', 'mount', 'table') },
    { name: 'first drawing, against AG Grid', ...against('grid', 'mount', 'agGrid') },
    { name: 'sorting, against a plain table', ...against('grid', 'press', 'table') },
    { name: 'sorting, against AG Grid', unit: 'ms', ...sorting, ratioLimit: 0.8 },
    { name: 'opening 200 groups, against a plain table', ...against('groups', 'press', 'plainGroups') },
    { name: 'scrolling, against a plain table', unit: 'ms', ...overTable },
    { name: 'scrolling, against AG Grid', unit: 'ms', ...overAgGrid, ratioLimit: 1 },
  ];
}

/** Sorting in a page that holds the two grids alone. */
async function measureSorting(open: Lab['open']): Promise<{ value: number; baseline: number }> {
  const page = await open('bench/data-grid/index.html#grid,agGrid');
  await readMeasures(page);
  const sorted = (headings: string) => () => busyTime(page, () => sort(page, headings));
  const figures = await compare(sorted('.gc-grid-column-cell'), sorted('.ag-header-cell-label'));
  await page.close();
  return figures;
}

/** Scrolls at a finger's pace and back. */
const scroll = (page: Page, selector: string): Promise<void> =>
  page.evaluate(async (found) => {
    const box = document.querySelector(found);
    if (!box) throw new Error(`Nothing scrolls at ${found}`);
    box.scrollIntoView();
    // Makes 51 steps of 60 pixels and waits for a frame after each, so that rows are drawn along
    // the way instead of in one jump.
    for (let offset = 0; offset <= 3000; offset += 60) {
      box.scrollTop = offset;
      await new Promise(requestAnimationFrame);
    }
    box.scrollTop = 0;
  }, selector);

/** Sorts by the first column, which holds texts, and by the third, which holds numbers. */
const sort = (page: Page, headings: string): Promise<void> =>
  page.evaluate(async (found) => {
    // These are positions among all headings found, counted from 0. The function runs in the
    // browser and sees nothing of this module, so the selector is handed over as an argument.
    for (const column of [0, 2]) {
      document.querySelectorAll<HTMLElement>(found)[column]?.click();
      // Drawn is what a frame shows.
      for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
    }
  }, headings);
