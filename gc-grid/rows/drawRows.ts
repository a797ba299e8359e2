import type { ReactNode } from 'react';

export interface RowDrawing<Row> {
  /** The unique value of a row. */
  uniqueOf: (row: Row) => unknown;
  draw: (row: Row, position: number, key: string) => ReactNode;
}

/**
 * Draws rows that stand together, from a position on. Each gets a key of its own, also where a caller's unique values
 * are alike after all: React would show such rows several times once they are sorted.
 */
export function drawRows<Row>(rows: readonly Row[], { uniqueOf, draw }: RowDrawing<Row>, start = 0) {
  const counts = new Map<string, number>();
  return rows.map((row, index) => {
    const unique = uniqueOf(row);
    const name = typeof unique === 'object' ? JSON.stringify(unique) : String(unique);
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return draw(row, start + index, `${count} ${name}`);
  });
}
