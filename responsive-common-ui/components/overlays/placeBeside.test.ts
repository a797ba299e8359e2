/*
 * Runs `placeBeside` on a 20 by 20 anchor, a 200 by 50 bubble and a 400 by 600 view, and compares
 * the whole place it returns: position, side and arrow.
 */
import { expect, test } from 'vitest';
import { type Place, type Placement, placeBeside } from './placeBeside.ts';

const view = { width: 400, height: 600 };
const bubble = { width: 200, height: 50 };
const icon = (left: number, top: number) => new DOMRect(left, top, 20, 20);

// For the anchor at top 560, the room below is 600 - 580 - 50 - 8 = -38 and above it 502, so the
// bubble goes to the top. For the one at left 380, centring would give 290, which the view's edge
// cuts to 192.
test.each<[string, DOMRect, Placement, Place]>([
  [
    'below, with the arrow at its anchor',
    icon(190, 100),
    'bottom',
    { left: 100, top: 128, side: 'bottom', arrow: '92px' },
  ],
  [
    'above where there is no room below',
    icon(190, 560),
    'bottom',
    { left: 100, top: 502, side: 'top', arrow: '92px' },
  ],
  [
    'within the view at its edge',
    icon(380, 100),
    'bottom',
    { left: 192, top: 128, side: 'bottom', arrow: '190px' },
  ],
  ['in line with the start', icon(100, 100), 'top-start', { left: 100, top: 42, side: 'top', arrow: '2px' }],
  [
    'in line with the end',
    icon(250, 100),
    'bottom-end',
    { left: 70, top: 128, side: 'bottom', arrow: '182px' },
  ],
  ['at the left', icon(300, 100), 'left', { left: 92, top: 85, side: 'left', arrow: '17px' }],
  [
    'at the right, for want of room at the left',
    icon(20, 100),
    'left',
    { left: 48, top: 85, side: 'right', arrow: '17px' },
  ],
])('stands %s', (_, anchor, placement, place) => {
  expect(placeBeside(anchor, bubble, view, placement)).toEqual(place);
});
