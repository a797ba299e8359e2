import { defineFeature } from '../component.ts';

/** Measures the element that the chart is drawn into. */
export const scaffold = () =>
  defineFeature('scaffold', (_chart, phases, state) => {
    phases.on('preInit.scaffold', () => {
      state.width = state.element?.clientWidth ?? 0;
      state.height = state.element?.clientHeight ?? 0;
    });
    phases.on('init.scaffold', () => state.element?.classList.add('pie-chart'));
  });
