/*
 * Renders ChartDonut in a real browser page and reads back what a user would see: the total, the
 * figures in the list and the path of each drawn segment. The helpers build entries from bare
 * amounts and query the document afresh at each call, so they also work after a rerender has
 * replaced the ring.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { ChartDonut } from './ChartDonut.tsx';
import { colorPalette } from './colorPalette.ts';
import type { ChartEntry } from './donutFigures.ts';

const entries = (...values: ChartEntry['value'][]): ChartEntry[] =>
  values.map((value, index) => ({ type: `Award ${index}`, value, link: '#' }));

const donut = (data: ChartEntry[], rest = {}) => (
  <ChartDonut id="available" code="BRL" data={data} colorPalette={colorPalette} {...rest} />
);
const total = () => document.querySelector('[data-unique="homepage-donut-available-chart-total-value"]');
const shapes = () => [...document.querySelectorAll('.segment')].map((path) => path.getAttribute('d'));

test('segments and total follow every change of an amount', async () => {
  const screen = await render(donut(entries(30, 70)));
  await expect.poll(shapes).toHaveLength(2);
  const before = shapes();
  await screen.rerender(donut(entries(1030, 70)));
  // The ring is drawn in an effect, so the paths are polled. The first share grows from 30% to
  // about 93.6% (1030 of 1100), which must give another path.
  await expect.poll(() => shapes().length === 2 && shapes()[0] !== before[0]).toBe(true);
  expect(total()?.textContent).toBe('1.100,00');
});

test.each([
  [entries(30, 70), {}, 'Award 0: 30.00%, 30,00 BRL'],
  [entries(30, 70), { multiplier: 2 }, 'Award 0: 30.00%, 60,00 BRL'],
  [entries(100, -60), {}, 'Award 0: 250.00%, 100,00 BRL'],
  [entries(0.3, -0.1, -0.2), {}, 'Award 0: 0.00%, 0,30 BRL'],
])('%j with %j is read as figures', async (data, rest, text) => {
  const screen = await render(donut(data, rest));
  expect(screen.getByRole('listitem').first().element().textContent).toBe(text);
});

test('hidden amounts are neither added nor drawn', async () => {
  await render(donut(entries(30, '*****'), { isMasked: true }));
  expect(total()?.textContent).toBe('*****');
  await new Promise(requestAnimationFrame);
  expect(shapes()).toEqual([]);
});
