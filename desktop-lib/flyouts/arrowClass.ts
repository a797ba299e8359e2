/*
 * Turns the wanted side and the measured room into the name of a class for the arrow. The arrow is
 * on the edge opposite to where the panel goes, so a panel below its anchor has it on top. The
 * choice has to agree with `placeFlyout`, which places the panel from the same measures, or the
 * arrow would point away from the anchor.
 */
import type { FlyoutMeasures } from './measureFlyout.ts';
import { type FlyoutKind, type FlyoutSide, goesAbove, pageRoom } from './placeFlyout.ts';

/** The class that puts the arrow on the edge of the panel that faces the anchor. */
export function arrowClass(kind: FlyoutKind, side: FlyoutSide, measures: FlyoutMeasures): string {
  // A menu ignores the wanted side and looks just at the room below.
  if (kind === 'menu') return measures.room.below ? 'top-right' : 'bottom-right';
  if (kind === 'global') return onPage(side, measures);
  const { room, isCutOff } = measures;
  const across = room.right ? 'left' : 'right';
  const isArea = kind === 'area';
  switch (side) {
    case 'top':
    case 'bottom': {
      // With room below and to the right, and a panel that does not go above, this gives
      // `top-left`, or `area-top-area-left` for an area.
      const edge = isBelow(side, measures) ? 'top' : 'bottom';
      return isArea ? `area-${edge}-area-${across}` : `${edge}-${across}`;
    }
    case 'left':
      if (isArea) return `area-${across}`;
      return room.left ? 'right' : 'left';
    case 'right':
      return isArea ? `area-${across}` : across;
    case 'middle-top':
      // A panel above has its arrow at the bottom. Without room above, or when cut off, the arrow
      // changes to the top; an area leaves that choice to `goesAbove`.
      return (isArea ? goesAbove(side, measures) : room.above && !isCutOff) ? 'middle-bottom' : 'middle-top';
    case 'middle-bottom':
      return (isArea ? !goesAbove(side, measures) : room.below && !isCutOff) ? 'middle-top' : 'middle-bottom';
  }
}

/** With room on neither side the arrow is at the bottom, whichever side was asked for. */
const isBelow = (side: FlyoutSide, measures: FlyoutMeasures) =>
  measures.room.below && !goesAbove(side, measures);

/**
 * Uses the room from `pageRoom` instead of `measures.room`. For the side `left` with room at the
 * left and below, it gives `right-top`.
 */
function onPage(side: FlyoutSide, measures: FlyoutMeasures): string {
  const room = pageRoom(measures);
  const across = room.right ? 'left' : 'right';
  const along = room.below ? 'top' : 'bottom';
  switch (side) {
    case 'top':
      return `${room.above ? 'bottom' : 'top'}-${across}`;
    case 'bottom':
      return `${along}-${across}`;
    case 'left':
      return `${room.left ? 'right' : 'left'}-${along}`;
    case 'right':
      return `${across}-${along}`;
    // The two middle sides serve as class names unchanged, whatever the room.
    default:
      return side;
  }
}
