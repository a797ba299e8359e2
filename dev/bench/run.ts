/*
 * Runs the benchmarks one after another in a shared lab and prints a table for each. Every entry
 * of `benchmarks` pairs a title with a function that takes the lab and gives figures, which
 * `describe` turns into the rows of the table.
 */
import { measureDataGrid } from './dataGrid.ts';
import { describe } from './figure.ts';
import { measureEducation, measureHoldings, measureManyArticles, measurePreferences } from './firstScreen.ts';
import { withLab } from './lab.ts';
import { measureLongList } from './longList.ts';
import { measureManyOrders } from './manyOrders.ts';
import { measurePageParts } from './pageParts.ts';
import { measureSelectionGrid } from './selectionGrid.ts';
import { measureWaits } from './waits.ts';

/** What is measured, in the order of the report. */
const benchmarks = {
  'The mobile app until the holdings summary shows, against a bare React page': measureHoldings,
  'The transaction wizard until its first step shows, against a bare React page': measurePreferences,
  'The education portal until its dashboard shows, against a bare React page': measureEducation,
  'The education portal with 1,000 articles, against 20': measureManyArticles,
  "What participants wait for over a phone's connection, against the reply to one request": measureWaits,
  'Orders of another status out of 10,000, against out of 10': measureManyOrders,
  "The kit's list with 10,000 records, against a bare windowed list": measureLongList,
  'The data grid with 10,000 records, against a plain table and AG Grid': measureDataGrid,
  'Picking from 5,000 lots in the transaction wizard': measureSelectionGrid,
  'A page with a button and a list of the kit': measurePageParts,
};

await withLab(async (lab) => {
  // Object keys that are not whole numbers keep the order they were written in, so the report
  // follows `benchmarks`.
  for (const [title, measure] of Object.entries(benchmarks)) {
    // Awaited one by one, because benchmarks running together would slow each other. Each table is
    // printed before the next benchmark begins, and an error ends the loop with the earlier tables
    // already shown.
    const figures = await measure(lab);
    console.log(`\n${title}`);
    console.table(figures.map(describe));
  }
});
