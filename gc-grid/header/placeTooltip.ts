import type { CSSProperties } from 'react';

/** Where the tooltips of a heading stand: below its cell, against the right edge where the cell is there. */
export function placeTooltip(cell: HTMLElement, isLocked: boolean, isLast: boolean): CSSProperties {
  const grid = cell.closest('.gc-grid');
  // Offsets count from the nearest positioned element: for a locked cell that is the cell itself.
  const origin = isLocked ? cell : cell.closest('.gc-grid-outer-wrapper');
  if (!grid || !origin) return {};
  const [box, originBox] = [cell.getBoundingClientRect(), origin.getBoundingClientRect()];
  const top = box.bottom - originBox.top - 10;
  const isAtEdge = grid.getBoundingClientRect().right - box.right < 1;
  return isLast || isAtEdge ? { top, right: 2 } : { top, left: box.left - originBox.left + 20 };
}
