const SIDES = ['bottom', 'top', 'left', 'right'] as const;
type Side = (typeof SIDES)[number];
const OPPOSITE = { top: 'bottom', bottom: 'top', left: 'right', right: 'left' } satisfies Record<Side, Side>;

/** A side of the anchor, and the end of that side at which the tooltip lines up instead of at its middle. */
export type Placement = Side | `${Side}-start` | `${Side}-end`;

/** Where in the view a tooltip's bubble stands. */
export interface Place {
  left: number;
  top: number;
  /** The side of the anchor that the bubble is on. */
  side: Side;
  /** How far along the bubble's edge the arrow begins, as a length for style sheets. */
  arrow: string;
}

export type Size = Pick<DOMRect, 'width' | 'height'>;

/** The arrow's width where it leaves the bubble. */
const ARROW = 16;
/** Between the bubble and its anchor, and at least between the bubble and the edges of the view. */
const GAP = 8;

/** Puts a bubble on the wanted side of its anchor, or on the opposite one where only that has room for it. */
export function placeBeside(anchor: DOMRect, bubble: Size, view: Size, placement: Placement): Place {
  const room = {
    top: anchor.top - bubble.height - GAP,
    bottom: view.height - anchor.bottom - bubble.height - GAP,
    left: anchor.left - bubble.width - GAP,
    right: view.width - anchor.right - bubble.width - GAP,
  } satisfies Record<Side, number>;
  const wanted = SIDES.find((side) => placement.startsWith(side)) ?? 'bottom';
  const side = room[wanted] < 0 && room[OPPOSITE[wanted]] >= 0 ? OPPOSITE[wanted] : wanted;

  /** Lines up along the side, but never beyond the view. */
  const align = (start: number, length: number, size: number, limit: number) => {
    const spare = length - size;
    const wantedStart =
      start + (placement.endsWith('start') ? 0 : placement.endsWith('end') ? spare : spare / 2);
    return Math.max(GAP, Math.min(wantedStart, limit - size - GAP));
  };

  if (side === 'top' || side === 'bottom') {
    const left = align(anchor.left, anchor.width, bubble.width, view.width);
    const top = side === 'top' ? room.top : anchor.bottom + GAP;
    return { left, top, side, arrow: `${anchor.left + anchor.width / 2 - left - ARROW / 2}px` };
  }
  const top = align(anchor.top, anchor.height, bubble.height, view.height);
  const left = side === 'left' ? room.left : anchor.right + GAP;
  return { left, top, side, arrow: `${anchor.top + anchor.height / 2 - top - ARROW / 2}px` };
}
