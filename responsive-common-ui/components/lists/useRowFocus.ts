import { type RefObject, useLayoutEffect } from 'react';

/** Gives the focus back to the row that had it when a panel covered the list, although the row is drawn anew. */
export function useRowFocus(boxReference: RefObject<HTMLElement | null>, isCovered: boolean): void {
  useLayoutEffect(() => {
    const box = boxReference.current;
    const row = document.activeElement?.closest('li');
    if (!isCovered || !row || !box?.contains(row)) return;
    const control = `[data-testid="${row.dataset.testid}"] button`;
    return () => {
      // The row is drawn once the list has scrolled back to it.
      requestAnimationFrame(() => box.querySelector<HTMLElement>(control)?.focus({ preventScroll: true }));
    };
  }, [boxReference, isCovered]);
}
