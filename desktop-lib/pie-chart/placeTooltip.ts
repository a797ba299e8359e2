export type TooltipPosition = 'outside' | 'inside' | 'left' | 'right';

/** The distance from a segment to its tooltip, and the least from the tooltip to the window's edge. */
const GAP = 10;

interface TooltipPlace {
  side: 'left' | 'right';
  width: number;
  isNarrowed: boolean;
  /** From the anchor to the tooltip's left edge. */
  offset: number;
}

/** Puts a tooltip beside its anchor: on the wanted side, on the other where only that has room, or narrower. */
export function placeTooltip(
  anchor: { x: number; angle: number },
  width: number,
  position: TooltipPosition,
): TooltipPlace {
  const isOnRightHalf = anchor.angle < Math.PI;
  const isWantedLeft =
    position === 'left' ||
    (position === 'inside' && isOnRightHalf) ||
    (position === 'outside' && !isOnRightHalf);
  const room = { left: anchor.x, right: document.documentElement.clientWidth - anchor.x };
  const fits = (side: 'left' | 'right') => room[side] >= width + GAP;

  const wanted = isWantedLeft ? 'left' : 'right';
  const other = isWantedLeft ? 'right' : 'left';
  const wider = room.left > room.right ? 'left' : 'right';
  const side = fits(wanted) ? wanted : fits(other) ? other : wider;
  const finalWidth = fits(side) ? width : room[side] - 2 * GAP;
  return {
    side,
    width: finalWidth,
    isNarrowed: finalWidth < width,
    offset: side === 'left' ? -(finalWidth + GAP) : GAP,
  };
}
