/*
 * Draws one heading cell and turns a press on it into a request to sort. Shared settings come from
 * useGrid, the column and its place from the props. The first sorting entry decides whether the
 * cell shows an arrow and which direction it announces. Its inside is either the column's own
 * header renderer, cloned with these settings, or ColumnName. Where there is a description,
 * hovering or focus measures the cell, and the offset reaches ColumnName through state.
 */
import { type CSSProperties, cloneElement, useRef, useState } from 'react';
import { isRenderer } from '../cells/isRenderer.ts';
import { ACTIONS } from '../constants.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { HEADER, pressable, releaseFocus } from '../grid/roles.ts';
import { toText } from '../model/cellText.ts';
import { type GridColumn, isRecord } from '../model/record.ts';
import { isSorted, type SortingEntry } from '../model/sorting.ts';
import { ColumnName } from './ColumnName.tsx';
import { placeTooltip } from './placeTooltip.ts';
import { SortingArrow } from './SortingArrow.tsx';

export interface ColumnCellProps {
  column: GridColumn;
  /** What the locked columns before it take on its left. */
  columnPadding: number;
  /** How many columns the row has, or the common heading. */
  columnLength: number;
  /** The place among them, counted down to 1. */
  index: number;
  /**
   * Under a common heading this means the last of its columns, not the last of the row.
   */
  isLast: boolean;
  sorting: readonly SortingEntry[];
  onSort: (asked: SortingEntry) => void;
}

/** The heading of a column. Where the grid is sorted, a press on it sorts by this column. */
export function ColumnCell({ column, isLast, sorting, onSort, ...place }: ColumnCellProps) {
  // The rest, grid, is spread into a custom renderer below, so mark and build are taken out of it
  // here.
  const { mark: markOf, build, ...grid } = useGrid();
  const { key, width, locked, padding, columnHeaderRenderer } = column;
  const cell = useRef<HTMLDivElement>(null);
  const [tooltipOffset, setTooltipOffset] = useState<CSSProperties>({});
  const [main] = sorting;
  const isSelectable = isSorted(sorting) && key !== ACTIONS;
  // 0 means that this column is not the main one: sorted by a and then b, the cell of b gets 0 and
  // no arrow.
  const direction = isSelectable && main?.col === key ? main.dir : 0;
  const mark = (suffix: string) => markOf(`${key}-column-${suffix}`);

  // Measured on each hover or focus, because scrolling or new widths may have moved the cell since
  // the last one.
  const moveTooltip = () => {
    if (cell.current)
      setTooltipOffset(placeTooltip(cell.current, locked, isLast && build.opensLastTooltipLeft));
  };

  // The index counts down, so the cell whose index equals columnLength is the first: a width of
  // 100 is drawn as 99. In the cloned renderer later props win over earlier ones, and React keeps
  // key to itself, so the renderer can read it only as columnKey.
  return (
    <div
      ref={cell}
      {...HEADER}
      className={getCellClassNames('column-cell', [], { locked, selectable: isSelectable })}
      style={{
        width: place.index === place.columnLength ? width - 1 : width,
        ...(locked && { left: padding }),
      }}
      {...mark('cell')}
      onClickCapture={releaseFocus}
      {...(isSelectable && {
        'aria-sort': ariaSort(direction),
        ...pressable(() => onSort({ col: key, dir: main?.dir ?? 1 })),
      })}
    >
      <div
        className="gc-grid-column-container"
        {...mark('container')}
        {...(toText(column.description) && { tabIndex: 0, onMouseEnter: moveTooltip, onFocus: moveTooltip })}
      >
        {isRenderer(columnHeaderRenderer) ? (
          cloneElement(columnHeaderRenderer, {
            ...grid,
            ...column,
            ...place,
            columnKey: key,
            sorting,
            onSort,
            className: `gc-grid-column-name ${columnHeaderRenderer.props.className ?? ''}`.trim(),
            style: {
              width,
              ...(isRecord(columnHeaderRenderer.props.style) && columnHeaderRenderer.props.style),
            },
          })
        ) : (
          <ColumnName column={column} withArrow={isSelectable} tooltipOffset={tooltipOffset} />
        )}
      </div>
      {direction !== 0 && (
        <div className="gc-grid-sorting-arrow-container" {...mark('name-sorting-arrow-container')}>
          <SortingArrow columnKey={key} sortingUp={direction > 0} />
        </div>
      )}
    </div>
  );
}

function ariaSort(direction: number) {
  if (direction === 0) return 'none';
  return direction > 0 ? 'ascending' : 'descending';
}
