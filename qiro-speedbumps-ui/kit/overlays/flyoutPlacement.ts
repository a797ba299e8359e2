/** Between trigger and panel, in pixels. */
const GAP = 15;

interface Size {
  width: number;
  height: number;
}

export type FlyoutSide = 'top' | 'bottom' | 'left' | 'right';

export interface FlyoutPlacement {
  positionName: FlyoutSide;
  /** The panel's left and top edge in the view. */
  x: number;
  y: number;
  /** From the panel's left or top edge to where its arrow stands. */
  arrow: number;
}

const keepWithin = (start: number, length: number, room: number) =>
  Math.max(0, Math.min(start, room - length));

/**
 * Finds the side of `trigger` where `panel` has room: the requested one before all others. Where none has
 * room, the requested one is taken all the same.
 */
export function placeFlyout(
  requested: FlyoutSide,
  trigger: DOMRect,
  panel: Size,
  view: Size,
): FlyoutPlacement {
  const centreX = trigger.left + trigger.width / 2;
  const centreY = trigger.top + trigger.height / 2;
  const beside = centreY - panel.height / 2;
  const above = centreX - panel.width / 2;
  const needed = { width: panel.width + GAP, height: panel.height + GAP };
  const sides = {
    top: { x: above, y: trigger.top - needed.height, fits: needed.height < trigger.top && above > 0 },
    bottom: {
      x: above,
      y: trigger.bottom + GAP,
      fits: trigger.bottom + needed.height < view.height && above > 0,
    },
    left: { x: trigger.left - needed.width, y: beside, fits: needed.width < trigger.left && beside > 0 },
    right: {
      x: trigger.right + GAP,
      y: beside,
      fits: trigger.right + needed.width < view.width && beside > 0,
    },
  } satisfies Record<FlyoutSide, { x: number; y: number; fits: boolean }>;

  const inOrder: FlyoutSide[] = [requested, 'top', 'bottom', 'left', 'right'];
  const positionName = inOrder.find((side) => sides[side].fits) ?? requested;
  const x = keepWithin(sides[positionName].x, panel.width, view.width);
  const y = keepWithin(sides[positionName].y, panel.height, view.height);
  const arrow = positionName === 'top' || positionName === 'bottom' ? centreX - x : centreY - y;
  return { positionName, x, y, arrow };
}
