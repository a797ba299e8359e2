/*
 * Sets the inner radius at init, for the label's init and the pie's update to read: the caller's
 * value, or else a share of the chart's.
 */
import { defineFeature } from '../component.ts';
import { setting } from '../settings.ts';

const HOLE = 0.7;

/** Makes the hole. */
export const donut = () =>
  defineFeature('donut', (chart, phases, state) => {
    const radius = setting<number | undefined>(chart, undefined, 'lazyRedraw');
    Object.assign(chart, { radius });
    let ownRadius: number | undefined;
    phases.on('init.donut', () => {
      ownRadius ??= state.radius * HOLE;
      state.innerRadius = radius() ?? ownRadius;
    });
  });
