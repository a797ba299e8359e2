import { describe } from './figure.ts';
import { withLab } from './lab.ts';
import { measureLongList } from './longList.ts';

/** What is measured, in the order of the report. */
const benchmarks = {
  "The kit's list with 10,000 records, against a bare windowed list": measureLongList,
};

await withLab(async (lab) => {
  for (const [title, measure] of Object.entries(benchmarks)) {
    const figures = await measure(lab);
    console.log(`\n${title}`);
    console.table(figures.map(describe));
  }
});
