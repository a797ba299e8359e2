import { type RefObject, useLayoutEffect, useState } from 'react';

interface Widths {
  /** What the columns share, measured when they last changed. */
  available: number;
  parent: number;
}

/** The room that the page has for the grid; nothing until it is drawn. */
export function useWidths(grid: RefObject<HTMLElement | null>, setUp: object): Widths | undefined {
  const [widths, setWidths] = useState<Widths & { setUp: object }>();
  useLayoutEffect(() => {
    if (!grid.current) return;
    const parent = grid.current.parentElement?.clientWidth ?? 0;
    setWidths((last) =>
      last?.setUp === setUp ? last : { setUp, available: grid.current?.scrollWidth ?? 0, parent },
    );
  }, [grid, setUp]);
  return widths;
}
