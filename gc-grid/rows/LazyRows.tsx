import { type ReactNode, useEffect, useRef, useState } from 'react';

/** The least height of a row. */
const ROW_HEIGHT = 32;
/** So many rows are drawn together. */
const BLOCK_LENGTH = 20;
/** Grids up to this length are drawn whole. */
const SHORT_LENGTH = 200;

export interface LazyRowsProps<Row> {
  rows: readonly Row[];
  /** How many rows the whole grid has. */
  gridLength: number;
  /** The position of a row that has to be there at once, or -1. */
  wanted: number;
  draw: (row: Row, position: number) => ReactNode;
}

/** Draws the rows of a long list as soon as they come near the view, and once drawn keeps them. */
export function LazyRows<Row>({ rows, gridLength, wanted, draw }: LazyRowsProps<Row>) {
  if (gridLength <= SHORT_LENGTH) return rows.map(draw);
  const starts = Array.from(
    { length: Math.ceil(rows.length / BLOCK_LENGTH) },
    (_, block) => block * BLOCK_LENGTH,
  );
  return starts.map((start) => {
    const end = Math.min(start + BLOCK_LENGTH, rows.length);
    return (
      <LazyBlock key={start} length={end - start} isWanted={start <= wanted && wanted < end}>
        {() => rows.slice(start, end).map((row, position) => draw(row, start + position))}
      </LazyBlock>
    );
  });
}

interface LazyBlockProps {
  length: number;
  isWanted: boolean;
  children: () => ReactNode;
}

function LazyBlock({ length, isWanted, children }: LazyBlockProps) {
  const placeholder = useRef<HTMLDivElement>(null);
  const [isNear, setIsNear] = useState(false);
  useEffect(() => {
    if (!placeholder.current) return;
    const watcher = new IntersectionObserver(
      (entries) => entries.some(({ isIntersecting }) => isIntersecting) && setIsNear(true),
      { rootMargin: '500px 0px' },
    );
    watcher.observe(placeholder.current);
    return () => watcher.disconnect();
  }, []);
  if (isWanted && !isNear) setIsNear(true);
  if (isNear) return children();
  return <div ref={placeholder} style={{ height: length * ROW_HEIGHT }} />;
}
