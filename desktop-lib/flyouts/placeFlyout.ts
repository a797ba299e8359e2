import type { FlyoutMeasures } from './measureFlyout.ts';

export type FlyoutKind = 'area' | 'arrow' | 'box' | 'menu' | 'global' | 'warning';
export type FlyoutSide = 'top' | 'bottom' | 'left' | 'right' | 'middle-top' | 'middle-bottom';

/** Distances in pixels from the edges of the anchor or, for the global kind, of the page. */
export type FlyoutOffsets = Partial<Record<'top' | 'bottom' | 'left' | 'right', number>>;

/** The distance between anchor and panel, where the caller gives none. */
const GAP = 10;
const AREA_GAP = 20;
/** How far an area panel reaches past its anchor's corner, and up beside it, so that its arrow meets the anchor. */
const AREA_OVERHANG = 68;
const AREA_RISE = 39;
const MIDDLE_SHIFT = 19;
const MARGIN = 2;

/** Above or below, whichever has room; as requested where both sides or none have it. */
export const goesAbove = (side: FlyoutSide, { room }: FlyoutMeasures): boolean =>
  side === 'top' || side === 'middle-top' ? room.above || !room.below : room.above && !room.below;

/** Where the panel goes, seen from its anchor. */
export function placeFlyout(
  kind: FlyoutKind,
  side: FlyoutSide,
  measures: FlyoutMeasures,
  spacer?: number,
): FlyoutOffsets {
  if (kind === 'global') return placeOnPage(side, measures, spacer ?? GAP);
  if (kind === 'menu') return { ...upright(side, measures, GAP), right: -GAP };
  if (kind === 'area') return placeArea(side, measures, spacer || AREA_GAP);
  return measures.isCutOff ? placeOverText(side, measures) : placeTooltip(side, measures, spacer || GAP);
}

const upright = (side: FlyoutSide, measures: FlyoutMeasures, gap: number): FlyoutOffsets => ({
  [goesAbove(side, measures) ? 'bottom' : 'top']: measures.anchor.height + gap,
});

function placeTooltip(side: FlyoutSide, measures: FlyoutMeasures, gap: number): FlyoutOffsets {
  const { room, anchor } = measures;
  const top = MARGIN - anchor.height / 2;
  switch (side) {
    case 'left':
      return { top, [room.left ? 'right' : 'left']: anchor.width + gap };
    case 'right':
      return { top, [room.right ? 'left' : 'right']: anchor.width + gap };
    case 'middle-top':
    case 'middle-bottom':
      return { ...upright(side, measures, gap), left: -MIDDLE_SHIFT };
    default:
      return { ...upright(side, measures, gap), [room.right ? 'left' : 'right']: 0 };
  }
}

/** Over a text that is cut off, near its end. */
function placeOverText(side: FlyoutSide, { room, anchor }: FlyoutMeasures): FlyoutOffsets {
  if (side !== 'top' && side !== 'bottom') return {};
  const near = -anchor.height - 5;
  const far = -anchor.height * 2;
  const across = room.right ? { left: anchor.width - 27 } : { right: 0 };
  if (side === 'top') {
    return room.above ? { top: near, ...across } : { [room.below ? 'bottom' : 'top']: far, ...across };
  }
  if (room.below) return { bottom: far, ...across };
  return { [room.above ? 'top' : 'bottom']: near, ...across };
}

function placeArea(side: FlyoutSide, measures: FlyoutMeasures, gap: number): FlyoutOffsets {
  const { room, anchor, panel } = measures;
  switch (side) {
    case 'left':
    case 'right':
      return {
        top: -anchor.height / 2 - AREA_RISE,
        [room.right ? 'left' : 'right']: anchor.width + gap,
      };
    case 'middle-top':
    case 'middle-bottom':
      return { ...upright(side, measures, gap), left: anchor.width / 2 - panel.width / 2 };
    default:
      return { ...upright(side, measures, gap), [room.right ? 'left' : 'right']: -AREA_OVERHANG };
  }
}

/** The room of a panel that is placed on the page: below and on the right it may reach past the viewport. */
export const pageRoom = ({ room }: FlyoutMeasures) => ({
  above: room.above,
  below: room.below || !room.above,
  left: room.left,
  right: room.right || !room.left,
});

function placeOnPage(side: FlyoutSide, measures: FlyoutMeasures, gap: number): FlyoutOffsets {
  const { anchor, panel, page } = measures;
  const room = pageRoom(measures);
  const at = (top: number, left: number) => ({ top: page.top + top, left: page.left + left });

  const above = -(panel.height + gap);
  const below = anchor.height + gap;
  const along = room.right ? -MARGIN : anchor.width - panel.width;
  const onLeft = -(panel.width + gap);
  const onRight = anchor.width + gap;
  const beside = room.below ? -MARGIN : anchor.height - panel.height;
  switch (side) {
    case 'top':
      return at(room.above ? above : below, along);
    case 'bottom':
      return at(room.below ? below : above, along);
    case 'left':
      return at(beside, room.left ? onLeft : onRight);
    case 'right':
      return at(beside, room.right ? onRight : onLeft);
    default:
      return {};
  }
}
