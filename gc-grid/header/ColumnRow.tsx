/*
 * Lays out the header row from its entries and hands each column to a ColumnCell together with its
 * place. An entry without a heading adds its cells straight to the row; one with a heading wraps
 * them in a cell of its own. Sorting and onSort pass through unchanged.
 */
import { useGrid } from '../grid/GridContext.ts';
import { ROW } from '../grid/roles.ts';
import type { HeaderEntry } from '../model/columns.ts';
import type { GridColumn } from '../model/record.ts';
import type { SortingEntry } from '../model/sorting.ts';
import { ColumnCell } from './ColumnCell.tsx';

export interface ColumnRowProps {
  header: readonly HeaderEntry<GridColumn>[];
  sorting: readonly SortingEntry[];
  onSort: (asked: SortingEntry) => void;
}

/** The headings of all columns, some of them under a common one. */
export function ColumnRow({ header, sorting, onSort }: ColumnRowProps) {
  const { mark } = useGrid();
  const rowLength = header.flatMap(({ columns }) => columns).length;
  return (
    <div {...ROW} className="gc-grid-column-row" {...mark('column-row')}>
      {header.map(({ heading, columns }, place) => {
        // Places under a common heading are counted within it: its two columns get the indexes 2
        // and 1. In a row of three columns without headings they are 3, 2 and 1.
        const columnLength = heading ? columns.length : rowLength;
        const cells = columns.map((column, position) => (
          <ColumnCell
            key={column.key}
            column={column}
            columnPadding={heading ? 0 : column.padding}
            columnLength={columnLength}
            index={columnLength - (heading ? position : place)}
            isLast={heading ? position === columns.length - 1 : place === header.length - 1}
            sorting={sorting}
            onSort={onSort}
          />
        ));
        if (!heading) return cells;
        // The wrapper must be as wide as its columns together: 100 and 249 make 349.
        const width = columns.reduce((sum, column) => sum + column.width, 0);
        return (
          <div key={heading.key ?? heading.name} className="gc-grid-column-cell" style={{ width }}>
            <div className="gc-grid-column-container">
              <div className="gc-grid-column-name gc-grid-column-group-name">{heading.name}</div>
              {cells}
            </div>
          </div>
        );
      })}
    </div>
  );
}
