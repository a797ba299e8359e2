/*
 * Pins `placeFlyout` to worked positions in a small view, with a gap of 15 pixels between trigger
 * and panel.
 */
import { expect, test } from 'vitest';
import { type FlyoutSide, placeFlyout } from './flyoutPlacement.ts';

const VIEW = { width: 400, height: 800 };
const PANEL = { width: 100, height: 60 };
const triggerAt = (left: number, top: number) => new DOMRect(left, top, 40, 20);

// First row: the trigger's centre is at height 310, so x = 200 - 100 - 15 = 85 and y = 310 - 30 =
// 280.
test.for<[where: string, requested: FlyoutSide, trigger: DOMRect, side: FlyoutSide, x: number, y: number]>([
  ['on the requested side', 'left', triggerAt(200, 300), 'left', 85, 280],
  ['below where there is no room above', 'top', triggerAt(200, 40), 'bottom', 170, 75],
  ['beside a trigger at the edge', 'top', triggerAt(0, 300), 'right', 55, 280],
  ['within the view where no side has room', 'top', triggerAt(0, 10), 'top', 0, 0],
])('the panel stands %s', ([, requested, trigger, positionName, x, y]) => {
  expect(placeFlyout(requested, trigger, PANEL, VIEW)).toMatchObject({ positionName, x, y });
});

test('the arrow points at the trigger even when the panel had to move', () => {
  expect(placeFlyout('top', triggerAt(200, 300), PANEL, VIEW).arrow).toBe(50);
  // Centred, the panel would start at 370 - 50 = 320; the view allows 400 - 100 = 300, so the
  // arrow moves to 370 - 300 = 70.
  expect(placeFlyout('top', triggerAt(350, 300), PANEL, VIEW)).toMatchObject({ x: 300, arrow: 70 });
});
