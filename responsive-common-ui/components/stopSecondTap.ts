import type { MouseEvent } from 'react';

/** Keeps the second tap of a double tap from what the next screen has in the same place. */
export function stopSecondTap(event: MouseEvent): void {
  if (event.detail > 1) event.stopPropagation();
}
