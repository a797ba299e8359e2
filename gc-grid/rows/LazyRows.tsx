import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { drawRows, type RowDrawing } from './drawRows.ts';

/** The least height of a row. */
const ROW_HEIGHT = 32;
/** Rows are drawn in blocks of this length. */
const BLOCK_LENGTH = 20;
/** Farther away, one placeholder stands for so many rows: each that is watched costs time. */
const FAR_LENGTH = 400;
/** The order of blocks that hold further blocks: sorting changes nothing in them. */
const ANY_ORDER = {};
/** Grids up to this length are drawn whole. */
const SHORT_LENGTH = 200;

export interface LazyRowsProps<Row> extends RowDrawing<Row> {
  rows: readonly Row[];
  /** How many rows the whole grid has. */
  gridLength: number;
  /** Another object whenever the rows got another order. */
  order: object;
  /** The position of a row that is drawn whether it is in view or not, so that it can be scrolled to; else -1. */
  wanted: number;
}

/**
 * Draws the rows of a long list as soon as they come into view, and keeps them. When the list is sorted, only the
 * rows in view are drawn again: to move all that had been seen would take too long.
 */
export function LazyRows<Row>({ rows, gridLength, order, wanted, ...drawing }: LazyRowsProps<Row>) {
  if (gridLength <= SHORT_LENGTH) return drawRows(rows, drawing);

  const drawBlocks = (from: number, to: number, length: number): ReactNode =>
    Array.from({ length: Math.ceil((to - from) / length) }, (_, block) => {
      const start = from + block * length;
      const end = Math.min(start + length, to);
      const isFar = length > BLOCK_LENGTH;
      return (
        <LazyBlock
          key={start}
          length={end - start}
          order={isFar ? ANY_ORDER : order}
          isWanted={start <= wanted && wanted < end}
        >
          {() =>
            isFar ? drawBlocks(start, end, BLOCK_LENGTH) : drawRows(rows.slice(start, end), drawing, start)
          }
        </LazyBlock>
      );
    });
  return drawBlocks(0, rows.length, rows.length > FAR_LENGTH ? FAR_LENGTH : BLOCK_LENGTH);
}

interface LazyBlockProps {
  length: number;
  order: object;
  isWanted: boolean;
  children: () => ReactNode;
}

function LazyBlock({ length, order, isWanted, children }: LazyBlockProps) {
  const placeholder = useRef<HTMLDivElement>(null);
  const [drawnOrder, setDrawnOrder] = useState<object>();
  const isDrawn = drawnOrder === order;

  const show = useEffectEvent(() => setDrawnOrder(order));

  // Rows in view are there before the next frame.
  useLayoutEffect(() => {
    if (placeholder.current && isInView(placeholder.current)) setDrawnOrder(order);
  }, [order]);
  useEffect(() => {
    if (isDrawn || !placeholder.current) return;
    const watcher = new IntersectionObserver(
      (entries) => entries.some(({ isIntersecting }) => isIntersecting) && show(),
      { rootMargin: '500px 0px' },
    );
    watcher.observe(placeholder.current);
    return () => watcher.disconnect();
  }, [isDrawn]);

  if (isWanted && !isDrawn) setDrawnOrder(order);
  if (isDrawn) return children();
  return <div ref={placeholder} style={{ height: length * ROW_HEIGHT }} />;
}

/** Whether a part of it shows, in its grid and in the window. */
function isInView(element: HTMLElement): boolean {
  const { top, bottom } = element.getBoundingClientRect();
  const grid = element.closest('.gc-grid-container')?.getBoundingClientRect();
  return top < Math.min(grid?.bottom ?? 0, window.innerHeight) && bottom > Math.max(grid?.top ?? 0, 0);
}
