/*
 * Draws the arrow as an empty element whose class says up or down; without sortingUp it points
 * down. Its mark carries the column's key.
 */
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';

export interface SortingArrowProps {
  columnKey: string;
  sortingUp?: boolean;
}

/** Tells which way the grid is sorted. */
export function SortingArrow({ columnKey, sortingUp = false }: SortingArrowProps) {
  const { mark } = useGrid();
  return (
    <div
      className={getCellClassNames('sorting-arrow', [], { up: sortingUp, down: !sortingUp })}
      {...mark(`${columnKey}-sorting-arrow`)}
    />
  );
}
