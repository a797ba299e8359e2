/*
 * Keeps a group of lines on top of the pie, made at init and refilled at each update. It has to be
 * added after the pie feature, whose init makes `chartGroup`.
 */
import { pointAt } from '../ChartState.ts';
import { defineFeature } from '../component.ts';
import { drawElement } from '../drawElement.ts';

/** Draws white lines between the segments. */
export const divider = () =>
  defineFeature('divider', (_chart, phases, state) => {
    let group: SVGGElement | undefined;
    phases.on('init.divider', () => {
      group = drawElement('g', { class: 'divider-group' });
      state.chartGroup?.append(group);
    });
    phases.on('update.divider', () => {
      const lines = state.data.map(({ endAngle }) => {
        // With a hole of 70 the line starts at 68, just inside the edge; without one it starts 1
        // beyond the middle.
        const from = pointAt(endAngle, state.innerRadius ? state.innerRadius - 2 : -1);
        const to = pointAt(endAngle, state.radius);
        return drawElement('line', {
          class: 'divider-line',
          stroke: '#fff',
          'stroke-width': 2,
          x1: from.x,
          y1: from.y,
          x2: to.x,
          y2: to.y,
        });
      });
      group?.replaceChildren(...lines);
    });
  });
