/*
 * Lays a square box over the hole at init and fills it anew at each update.
 */
import { defineFeature } from '../component.ts';
import { pageElement, showable } from '../drawElement.ts';
import { setting } from '../settings.ts';

/** Shows a text in the hole that the donut feature made before. */
export const label = () =>
  defineFeature('label', (chart, phases, state) => {
    const text = setting<() => unknown>(chart, () => 'Donut Chart');
    Object.assign(chart, { label: text });
    let box: HTMLElement | undefined;
    phases.on('init.label', () => {
      // The largest square in a circle of radius r has the side 2r/√2, so a hole of 70 gives about
      // 99.
      const side = (2 * (state.innerRadius ?? 0)) / Math.SQRT2;
      box = pageElement('div', { class: 'pie-chart-label-container' });
      Object.assign(box.style, {
        width: `${side}px`,
        height: `${side}px`,
        left: `${(state.width - side) / 2}px`,
        top: `${(state.height - side) / 2}px`,
      });
      state.element?.append(box);
    });
    // The first call reads the setting and the second runs the caller's function.
    phases.on('update.label', () => box?.replaceChildren(showable(text()())));
  });
