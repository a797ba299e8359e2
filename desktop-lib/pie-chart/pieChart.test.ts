/*
 * Draws charts into a real page and checks the paths, classes and callbacks that come out. Tests
 * that use `forceUpdate` look at the drawing at once, while those that rely on the lazy `update`
 * or on a later redraw poll for it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { pieChart } from './pieChart.ts';

/** Its own for each test: charts may still draw after their test. */
let selector = '#chart';
// The name grows by a letter, "#chartx", then "#chartxx", so a late drawing finds no element of a
// later test. The fixed size makes the expected coordinates hold.
beforeEach(() => {
  selector += 'x';
  document.body.innerHTML = `<div id="${selector.slice(1)}" style="width: 200px; height: 200px"></div>`;
});

const segments = () => document.querySelectorAll<SVGPathElement>('.segment');
/**
 * The negative amount has to give a segment too: the first test counts two.
 */
const awards = [
  { type: 'Options', value: 30 },
  { type: 'Shares', value: -70 },
];

test('settings and data of one turn are drawn once, with the last data', async () => {
  const draw = vi.fn();
  const chart = pieChart(selector).colorPalette(['#111111', '#222222']);
  chart.use((_chart, phases) => phases.on('update.count', draw));
  // Nothing is awaited between these calls, so they fall into one turn. The fields are named after
  // the first data are given and must still apply.
  chart.update([]).update([awards[0]]);
  chart.category('type').value('value').update(awards);
  await expect.poll(() => segments().length).toBe(2);
  expect(draw).toHaveBeenCalledOnce();
  expect([...segments()].map((path) => path.getAttribute('fill'))).toEqual(['#111111', '#222222']);

  // A changed setting draws again without new data, and a palette of one colour serves the second
  // segment as well.
  chart.colorPalette(['#333333']);
  await expect.poll(() => segments()[1]?.getAttribute('fill')).toBe('#333333');
});

test('equal amounts make quarters from the top, clockwise, with lines between them', () => {
  pieChart(selector)
    .use(['divider', 'donut'])
    .forceUpdate([1, 1, 1, 1].map((value) => ({ type: '', value })));
  // The first quarter runs from the top, (0,-85), to the right, (85,0), and back along the inner
  // radius of 59.5, which is 0.7 of 85.
  expect(segments()[0]?.getAttribute('d')).toMatch(
    /^M0,-85A85,85,0,0,1,85,0L59\.5,0A59\.5,59\.5,0,0,0,0,-59\.5Z$/,
  );
  const line = document.querySelector('.divider-line');
  // The line starts 2 inside the ring's inner edge of 59.5.
  expect(Number(line?.getAttribute('x1'))).toBeCloseTo(57.5);
});

test.each([
  [[{ type: 'Options', value: 5 }], true],
  [[{ type: 'Options', value: 0 }], false],
])('%j shows a segment: %s', (data, isShown) => {
  pieChart(selector).use('donut').forceUpdate(data);
  // A whole circle is about 170 wide. A missing segment counts as width 0, so it passes as not
  // shown, just like an empty one.
  const box = segments()[0]?.getBoundingClientRect();
  expect((box?.width ?? 0) > 100).toBe(isShown);
});

test('a tooltip shows texts as they are written', async () => {
  pieChart(selector)
    .use('tooltips')
    .forceUpdate([{ type: '<img src=x onerror="alert(1)">', value: 5 }]);
  await userEvent.hover(document.querySelector('.segment') as Element);
  // The unseen measuring box holds a copy of the title, so the search goes through the container.
  // Markup that had been parsed would leave no such text.
  const title = document.querySelector('.pie-chart-tooltip-container .pie-chart-tooltip-title-offset');
  expect(title?.textContent).toBe('<img src=x onerror="alert(1)">');
});

test('a chart that goes on to another element leaves what it drew whole', () => {
  const chart = pieChart(selector).use(['donut', 'divider', 'label', 'tooltips']);
  chart.forceUpdate(awards);
  const first = document.querySelector(selector);
  const next = document.createElement('div');
  document.body.append(next);
  chart({ node: () => next });
  for (const element of [first, next])
    for (const part of ['.divider-line', '.pie-chart-label-container', '.pie-chart-tooltip-container'])
      expect(element?.querySelector(part), part).not.toBeNull();
});

test('a click selects a segment', async () => {
  const onChange = vi.fn();
  const chart = pieChart(selector).use('selectable').on('clickSelectionChange', onChange);
  chart.forceUpdate(awards);
  await userEvent.click(document.querySelector('.segment-group:last-child') as Element);
  expect(onChange).toHaveBeenCalledExactlyOnceWith([awards[1]], [1]);
  await expect.poll(() => segments()[1]?.classList.contains('is-selected')).toBe(true);
  // The new list replaces the clicked index. It comes back with 10 before 2, as when numbers are
  // compared as texts.
  expect(chart.selectedIndices([2, 10]).selectedIndices()).toEqual([10, 2]);
});

test('what is no feature cannot be used', () => {
  expect(() => pieChart(selector).use('waffle')).toThrow('Expected a function, string or object.');
});
