/*
 * Holds the indices of the selected segments and turns them into a larger radius, an offset and
 * classes. It has to be added after the pie feature: its preUpdate changes the segments that the
 * pie has just laid out, and its update needs the groups that the pie has assigned.
 */
import { pointAt } from '../ChartState.ts';
import { type Component, defineFeature } from '../component.ts';
import { setting } from '../settings.ts';

/** Lets segments be selected by click. They then grow and stand out of the chart. */
export const selectable = () =>
  defineFeature('selectable', (chart, phases, state) => {
    const indices = setting<number[]>(chart, []);
    let scale = 0;

    const report = (event: string) => {
      if (state.data.length === 0) return;
      const chosen = indices();
      chart.emit(
        event,
        chosen.map((index) => state.data[index]?.data),
        chosen,
      );
    };
    const select = (next: readonly number[]): Component => {
      // Sorted as texts, 10 before 2: listeners know it so.
      indices([...next].sort());
      report('selectionChange');
      return chart;
    };
    const toggleIndex = (index: number) =>
      select(
        indices().includes(index) ? indices().filter((other) => other !== index) : [...indices(), index],
      );
    // An empty list counts as given and clears the selection; without an argument the current
    // indices are returned.
    const selectedIndices = (...next: [(readonly number[])?]) => (next[0] ? select(next[0]) : indices());
    Object.assign(chart, { selectedIndices, toggleIndex });

    phases.on('init.selectable', () => {
      state.element?.classList.add('selectable');
      // Growth and lift are measured for a radius of 80; at 160 they double.
      scale = state.radius / 80;
    });

    phases.on('preUpdate.selectable', () => {
      // After the data shrink, indices past the end are dropped without a call of `report`.
      if (indices().some((index) => index >= state.data.length)) {
        indices(indices().filter((index) => index < state.data.length));
      }
      for (const segment of state.data) {
        segment.selected = indices().includes(segment.index);
        // A quarter of the pie has a half angle of π/4, so at scale 1 it grows by about 6.4 and is
        // lifted by about 4.8. A thin segment hardly grows but is lifted by nearly 9.
        const growth = segment.selected ? Math.sin(segment.midAngle - segment.startAngle) * 9 * scale : 0;
        segment.radius = state.radius + growth;
      }
    });

    phases.on('update.selectable', () => {
      const { element, data } = state;
      element?.classList.toggle(
        'some-selected',
        data.some(({ selected }) => selected),
      );
      const legend = element?.querySelectorAll('.legend-item');
      for (const { group, index, selected = false, midAngle, startAngle } of data) {
        legend?.[index]?.classList.toggle('is-selected', selected);
        if (!group) continue;
        group.firstElementChild?.classList.toggle('is-selected', selected);
        // Assigned rather than added, so repeated updates leave one handler. A click reports
        // `selectionChange` first, then `clickSelectionChange`.
        group.onclick = () => {
          toggleIndex(index);
          report('clickSelectionChange');
        };
        const lift = selected ? (3 + (1 - Math.sin(midAngle - startAngle)) * 6) * scale : 0;
        const { x, y } = pointAt(midAngle, lift);
        group.style.transform = `translate(${x}px, ${y}px)`;
      }
    });
  });
