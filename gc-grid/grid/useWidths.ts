import { type RefObject, useLayoutEffect, useState } from 'react';

interface Widths {
  /** The width that the columns share, as it was when they last changed. */
  available: number;
  parent: number;
  /** False in a closed tab, for example, where nothing can be measured. */
  isShown: boolean;
}

/**
 * The room that the page has for the grid; nothing until it is drawn. A grid that is drawn out of sight is measured
 * again once it shows, and its cells with it.
 */
export function useWidths(grid: RefObject<HTMLElement | null>, revision: object): Widths | undefined {
  const [widths, setWidths] = useState<Widths & { revision: object }>();
  useLayoutEffect(() => {
    const element = grid.current;
    if (!element) return;
    const measure = () => {
      const isShown = element.getClientRects().length > 0;
      const parent = element.parentElement?.clientWidth ?? 0;
      setWidths((last) =>
        last?.revision === revision && last.isShown === isShown
          ? last
          : { revision, isShown, available: element.scrollWidth, parent },
      );
      return isShown;
    };
    if (measure()) return;
    const watcher = new ResizeObserver(() => measure() && watcher.disconnect());
    watcher.observe(element);
    return () => watcher.disconnect();
  }, [grid, revision]);
  return widths;
}
