/*
 * Turns the caller's data into segments and moves their paths from the old layout to the new one.
 * The phases build on each other: preInit needs the measured size, init makes the empty drawing,
 * preUpdate replaces `state.data` with laid-out segments, and update draws them. Between the last
 * two, other features may change a segment's `radius`; after update they find its element in
 * `group`.
 */
import { arc, pie as pieLayout } from 'd3-shape';
import { animate, cubicOut, poly5Out } from '../animate.ts';
import type { PieSegment } from '../ChartState.ts';
import { defineFeature } from '../component.ts';
import { drawElement } from '../drawElement.ts';
import { type Reader, readerOf, readField, setting } from '../settings.ts';

/** How much of its square the chart fills. The rest is for segments that are lifted out of it. */
const FILL = 0.85;
const FULL_TURN = 2 * Math.PI;
const DEFAULT_COLORS = ['#427C99', '#A36650', '#E8C880', '#585148', '#919191'];

interface Shape {
  startAngle: number;
  endAngle: number;
  radius: number;
}

/**
 * `shape` is what the path shows now and changes with each frame; `target` is where it is heading.
 */
interface DrawnSegment {
  group: SVGGElement;
  path: SVGPathElement;
  shape: Shape;
  target: Shape;
}

/** Where segments come from and go to. */
const emptyShape = (radius: number): Shape => ({ startAngle: FULL_TURN, endAngle: FULL_TURN, radius });

/** Draws the segments, whose widths follow the amounts whatever their signs. */
export const pie = () =>
  defineFeature('pie', (chart, phases, state) => {
    // Colours are read at init and a path gets its fill once, when it is created, so a new palette
    // needs a redraw to show.
    const colorPalette = setting<readonly string[]>(chart, DEFAULT_COLORS, 'lazyRedraw');
    const enterAnimation = setting(chart, false);
    const category = setting<Reader>(chart, readField(0));
    const value = setting<Reader>(chart, readField(1));
    // Without a key, segments are matched to the drawn ones by index. Keys have to be distinct,
    // since a second datum with the same key would replace the first in `segments`.
    const key = setting<Reader | undefined>(chart, undefined);
    Object.assign(chart, { colorPalette, enterAnimation, category, value, key });

    let segments = new Map<unknown, DrawnSegment>();
    let isFirstDraw = true;
    let stop = () => {};
    let stopEntering = () => {};

    phases.on('preInit.pie', () => {
      // An element of 400 by 300 gives 150 * 0.85 = 127.5.
      state.radius = (Math.min(state.width, state.height) / 2) * FILL;
    });

    phases.on('init.pie', () => {
      const { width, height } = state;
      state.colors = colorPalette();
      state.svg = drawElement('svg', { width, height, 'aria-hidden': 'true' });
      state.chartGroup = drawElement('g', {
        class: 'chart-group',
        transform: `translate(${width / 2},${height / 2})`,
      });
      state.pieGroup = drawElement('g', { class: 'pie-group' });
      state.chartGroup.append(state.pieGroup);
      state.svg.append(state.chartGroup);
      state.element?.append(state.svg);
      segments = new Map();
      isFirstDraw = true;
    });

    phases.on('preUpdate.pie', () => {
      state.categoryAccessor = readerOf(category());
      state.valueAccessor = readerOf(value());
      // An amount of -30 counts as 30, and one that is not a number counts as 0.
      const amounts = state.data.map((item, index) =>
        Math.abs(Number(state.valueAccessor(item.data, index)) || 0),
      );
      const sum = amounts.reduce((total, amount) => total + amount, 0);
      // Without `sort(null)` d3 would lay out the largest amount first instead of following the
      // order of the data.
      const angles = pieLayout<number>().sort(null)(amounts);
      // Amounts of 30 and -10 add up to 40 and give 75 and 25 percent; the first segment runs from
      // 0 to 1.5π. The objects are new each time, so `radius`, `selected` and `group` have to be
      // set again after this.
      state.data = angles.map(
        ({ startAngle, endAngle, value: amount }, index): PieSegment => ({
          data: state.data[index]?.data,
          index,
          startAngle,
          endAngle,
          midAngle: (startAngle + endAngle) / 2,
          percentage: sum === 0 ? 0 : (amount / sum) * 100,
          color: state.colors[index % state.colors.length] ?? '',
        }),
      );
    });

    phases.on('update.pie', () => {
      const draw = arc<Shape>()
        .innerRadius(state.innerRadius ?? 0)
        .outerRadius(({ radius }) => radius);
      const readKey = key() === undefined ? undefined : readerOf(key() ?? '');
      // Starts with all drawn segments; those found again in the data are taken out, and the rest
      // shrink away.
      const leaving = new Map(segments);
      segments = new Map();
      for (const segment of state.data) {
        const { startAngle, endAngle, radius = state.radius, color, index, data } = segment;
        const id = readKey ? readKey(data, index) : index;
        const target = { startAngle, endAngle, radius };
        const drawn = leaving.get(id) ?? createSegment(color, isFirstDraw ? target : emptyShape(radius));
        leaving.delete(id);
        segments.set(id, { ...drawn, target });
        // Appending a group that is already there moves it to the end, so the elements follow the
        // order of the data.
        state.pieGroup?.append(drawn.group);
        segment.group = drawn.group;
      }
      for (const drawn of leaving.values()) drawn.target = emptyShape(state.radius);

      const moving = [...segments.values(), ...leaving.values()];
      // Taken from the shapes on screen, so an update in the middle of a movement goes on from
      // there without a jump.
      const from = moving.map(({ shape }) => shape);
      // Two running animations would write to the same paths in turn.
      stop();
      stop = animate(isFirstDraw ? 0 : 300, cubicOut, (share) => {
        moving.forEach((drawn, index) => {
          drawn.shape = between(from[index] ?? drawn.target, drawn.target, share);
          drawn.path.setAttribute('d', draw(drawn.shape) ?? '');
        });
        if (share === 1) for (const { group } of leaving.values()) group.remove();
      });

      if (isFirstDraw && enterAnimation()) {
        stopEntering();
        const { chartGroup, width, height } = state;
        // Has its own stop function, so that an update within these 800 milliseconds does not
        // break off the entrance.
        stopEntering = animate(800, poly5Out, (share) => {
          chartGroup?.setAttribute('transform', `translate(${width / 2},${height / 2}) scale(${share})`);
          chartGroup?.setAttribute('opacity', String(share));
        });
      }
      isFirstDraw = false;
    });
  });

/**
 * The target equals the start only until the caller puts the real one in its place.
 */
function createSegment(fill: string, shape: Shape): DrawnSegment {
  const group = drawElement('g', { class: 'segment-group' });
  const path = drawElement('path', { class: 'segment', fill });
  group.append(path);
  return { group, path, shape, target: shape };
}

const between = (from: Shape, to: Shape, share: number): Shape => ({
  startAngle: from.startAngle + (to.startAngle - from.startAngle) * share,
  endAngle: from.endAngle + (to.endAngle - from.endAngle) * share,
  radius: from.radius + (to.radius - from.radius) * share,
});
