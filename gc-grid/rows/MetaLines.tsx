import { DataCell } from '../cells/DataCell.tsx';
import { defaultSettings, GridContext, useGrid } from '../grid/GridContext.ts';
import { ROW } from '../grid/roles.ts';
import { indentOf } from '../model/columns.ts';
import { type GridColumn, isRecord } from '../model/record.ts';

export interface MetaLinesProps {
  /** Texts, or links as records of `name` and `link`. */
  lines: readonly unknown[];
  columns: readonly GridColumn[];
  level: number;
}

/** What an open group says of itself above its records. */
export function MetaLines({ lines, columns, level }: MetaLinesProps) {
  const { uniqueGridClass, forceSimpleGrid } = useGrid();
  const indent = indentOf(level, forceSimpleGrid);
  return (
    // Amounts and dates in these lines follow neither the grid's currency nor its locale.
    <GridContext value={{ ...defaultSettings, uniqueGridClass }}>
      <div className="gc-grid-meta-wrapper">
        {lines.map((line, place) => (
          <div key={place} {...ROW} className="gc-grid-meta-row">
            {columns.map((column, position) => (
              <DataCell
                key={column.key}
                column={{ ...column, link: isRecord(line) }}
                value={position === 0 ? line : ''}
                columnIndent={indent}
                renderer={column.metaRenderer}
                className="gc-grid-meta-cell"
                index={position}
              />
            ))}
          </div>
        ))}
      </div>
    </GridContext>
  );
}
