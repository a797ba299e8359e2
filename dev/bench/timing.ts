import type { Page } from 'playwright-core';

const ROUNDS = 9;

/** Takes both measurements in turn, so that what slows the machine slows both, and gives their medians. */
export async function compare(
  subject: () => Promise<number>,
  baseline: () => Promise<number>,
): Promise<{ value: number; baseline: number }> {
  const values: number[] = [];
  const baselines: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    values.push(await subject());
    baselines.push(await baseline());
  }
  return { value: median(values), baseline: median(baselines) };
}

function median(values: readonly number[]): number {
  const middle = values.toSorted((one, other) => one - other)[values.length >> 1];
  if (middle === undefined) throw new Error('Nothing was measured');
  return middle;
}

/** The medians in ms of what the page has measured itself by `performance.measure`, once it marks "finished". */
export async function readMeasures(page: Page): Promise<(name: string) => number> {
  await page.waitForFunction(() => performance.getEntriesByName('finished').length > 0, undefined, {
    timeout: 120_000, // Plain tables take long on a busy machine.
  });
  const entries = await page.evaluate(() =>
    performance.getEntriesByType('measure').map(({ name, duration }) => ({ name, duration })),
  );
  return (name) => median(entries.filter((entry) => entry.name === name).map(({ duration }) => duration));
}

/** How long the page's thread works, in ms, while `act` runs. What else the machine does hardly counts. */
export async function busyTime(page: Page, act: () => Promise<unknown>): Promise<number> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  const read = async () => readWork(await session.send('Performance.getMetrics'));
  const before = await read();
  await act();
  const after = await read();
  await session.detach();
  return after - before;
}

/** How long a page's thread has worked, in ms, as the browser reports it. */
export function readWork(report: object): number {
  const { metrics } = report as { metrics: { name: string; value: number }[] };
  return 1000 * (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN);
}
