import { type UIEvent, useState } from 'react';

/** Rows beyond the view that are drawn, too. */
const MORE_ROWS = 5;

/** Which rows of a long list have to be drawn. */
export function useRowsInView(count: number, viewHeight: number, rowHeight: number) {
  const [first, setFirst] = useState(0);
  return {
    from: Math.min(Math.max(0, first - MORE_ROWS), count),
    to: Math.min(first + Math.ceil(viewHeight / rowHeight) + MORE_ROWS, count),
    onScroll: ({ currentTarget }: UIEvent) => setFirst(Math.floor(currentTarget.scrollTop / rowHeight)),
  };
}
