/*
 * Opens a box of text beside a segment while the pointer is on it. The init handler puts a fresh
 * set of boxes into the chart's element, and the update handler ties the drawn segments to `show`
 * and `hide`. To show a segment, its content is rendered, measured in an unseen twin, placed by
 * `placeTooltip` and revealed by a class. The handlers share `boxes`, whose first set is on no
 * page until init replaces it.
 */
import { type PieSegment, pointAt } from '../ChartState.ts';
import { defineFeature } from '../component.ts';
import { pageElement, showable } from '../drawElement.ts';
import { placeTooltip, type TooltipPosition } from '../placeTooltip.ts';
import { type Reader, readerOf, setting } from '../settings.ts';

/**
 * Repeats the members of `TooltipPosition`, as types are gone at run time. A position added to the
 * type alone would be refused below.
 */
const POSITIONS = ['outside', 'inside', 'left', 'right'];

/** Shows what there is to say about the segment under the pointer. */
export const tooltips = () =>
  defineFeature('tooltips', (chart, phases, state) => {
    const position = setting<TooltipPosition>(chart, 'outside');
    const renderer = setting<(segment: PieSegment) => unknown>(chart, (segment) =>
      describe(
        segment,
        state.categoryAccessor(segment.data, segment.index),
        state.valueAccessor(segment.data, segment.index),
      ),
    );
    Object.assign(chart, {
      tooltipPosition: (...next: [TooltipPosition?]) => {
        if (next.length === 0) return position();
        if (!next[0] || !POSITIONS.includes(next[0])) {
          throw new Error('Expected "outside", "inside", "left" or "right".');
        }
        return position(next[0]);
      },
      tooltipRenderer: (...next: [Reader?, boolean?]) => {
        const [reader, wantsSegment = false] = next;
        if (next.length === 0) return renderer();
        const read = readerOf(reader ?? '');
        return renderer((segment) => read(wantsSegment ? segment : segment.data, segment.index));
      },
    });

    // Init makes new boxes, so a chart that moves to another element leaves the old ones there
    // instead of pulling them along.
    let boxes = createBoxes();
    const hide = () => boxes.container.classList.remove('is-shown');

    const show = (segment: PieSegment) => {
      const { element } = state;
      const { container, tooltip, content, measure } = boxes;
      if (!element) return;
      const shown = showable(renderer()(segment));
      // A node has one parent, so the twin gets a clone and the original goes into the visible
      // box.
      measure.replaceChildren(shown.cloneNode(true));
      content.replaceChildren(shown);

      const anchor = anchorOf(segment);
      // The anchor counts from the chart's left edge, but the room is reckoned in the window,
      // hence the sum. The twin has no set width yet and gives the content's natural one.
      const place = placeTooltip(
        { x: element.getBoundingClientRect().left + anchor.x, angle: segment.midAngle },
        measure.offsetWidth,
        position(),
      );
      measure.style.width = content.style.width = `${place.width}px`;
      content.style.overflowWrap = measure.style.overflowWrap = place.isNarrowed ? 'anywhere' : '';
      // Read after width and wrapping are set, because narrowed text takes more lines.
      const height = measure.offsetHeight;
      // Otherwise the next call would measure this width instead of the content's own.
      measure.style.width = '';

      tooltip.classList.toggle('left', place.side === 'left');
      tooltip.classList.toggle('right', place.side === 'right');
      tooltip.style.height = `${height}px`;
      // With the anchor at 150 and a box 120 wide on its left, the offset is -130 and the box
      // starts at 20.
      container.style.left = `${Math.round(anchor.x + place.offset)}px`;
      container.style.top = `${Math.round(anchor.y - height / 2)}px`;
      // A hidden tooltip jumps to its place; one that shows moves there.
      container.getBoundingClientRect();
      container.classList.add('is-shown');
    };

    const anchorOf = ({ midAngle }: PieSegment) => {
      const { innerRadius, radius, width, height } = state;
      // A ring is anchored midway: 59.5 and 85 give 72.25. Without a hole the distance grows with
      // the angle: for a radius of 85 it is 14.45 at the top and about 42.8 at half a turn.
      const distance = innerRadius
        ? innerRadius + (radius - innerRadius) / 2
        : Math.max(0.9, radius * (midAngle / (3 * Math.PI) + 0.17));
      const { x, y } = pointAt(midAngle, distance);
      return { x: width / 2 + x, y: height / 2 + y };
    };

    phases.on('init.tooltips', () => {
      boxes = createBoxes();
      state.element?.prepend(boxes.measure);
      state.element?.append(boxes.container);
    });

    phases.on('update.tooltips', () => {
      for (const segment of state.data) {
        if (!segment.group) continue;
        // Assigned as properties, so a further update replaces the handlers rather than adding to
        // them.
        segment.group.onmouseenter = () => show(segment);
        segment.group.onmouseleave = ({ relatedTarget }) => {
          const isOnTooltip =
            relatedTarget instanceof HTMLElement && relatedTarget.className.startsWith('pie-chart-tooltip');
          // Without a related target, as when the pointer leaves the window, the tooltip stays
          // open.
          if (relatedTarget && !isOnTooltip) hide();
        };
      }
    });
  });

function createBoxes() {
  const content = pageElement('div', { class: 'pie-chart-tooltip-content' });
  const tooltip = pageElement(
    'div',
    { class: 'pie-chart-tooltip' },
    content,
    pageElement('div', { class: 'pie-chart-tooltip-arrow pie-chart-tooltip-arrow-border' }),
    pageElement('div', { class: 'pie-chart-tooltip-arrow pie-chart-tooltip-arrow-fill' }),
  );
  const container = pageElement('div', { class: 'pie-chart-tooltip-container' }, tooltip);
  // It stays open while the pointer is on it, so that its link can be clicked.
  container.onmouseenter = () => container.classList.add('is-shown');
  container.onmouseleave = () => container.classList.remove('is-shown');
  /** Holds the same content unseen, and so tells how much room it needs. */
  const measure = pageElement('div', { class: 'pie-chart-tooltip-measure pie-chart-tooltip-content' });
  return { container, tooltip, content, measure };
}

/** What a tooltip says where the caller has no words of its own. */
function describe({ color, percentage }: PieSegment, category: unknown, value: unknown): Node {
  const bullet = pageElement('span', { class: 'bullet' });
  bullet.style.background = color;
  return pageElement(
    'div',
    {},
    pageElement(
      'div',
      { class: 'pie-chart-tooltip-title' },
      bullet,
      pageElement('span', { class: 'pie-chart-tooltip-title-offset' }, String(category)),
      pageElement('span', { class: 'percentage' }, `${percentage.toFixed(1)}%`),
    ),
    'Value: ',
    pageElement('span', { class: 'pie-chart-tooltip-value' }, String(value)),
  );
}
