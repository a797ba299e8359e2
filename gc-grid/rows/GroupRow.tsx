/*
 * Draws one group as a container: a header line, then, while the group is open, the meta lines and
 * whatever the parent passed as children. Open state lives with the caller. The row only looks up
 * its `groupId` in `expanded` and hands `onToggleExpand` on to the cells, so a toggle shows once
 * the caller passes a new set. The header line takes one of three shapes, chosen by the grid's
 * settings and the first column.
 */
import { cloneElement, type ReactNode } from 'react';
import { DataCell } from '../cells/DataCell.tsx';
import { isRenderer } from '../cells/isRenderer.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { ROW } from '../grid/roles.ts';
import { cellWidth, indentOf } from '../model/columns.ts';
import type { GridColumn } from '../model/record.ts';
import type { GroupEntry, GroupId } from '../model/tree.ts';
import { GroupCell } from './GroupCell.tsx';
import { MetaLines } from './MetaLines.tsx';

export interface GroupRowProps {
  entry: GroupEntry;
  columns: readonly GridColumn[];
  index: number;
  /** The groups that are open. */
  expanded: ReadonlySet<GroupId>;
  onToggleExpand: (id: GroupId) => void;
  /** What the group holds, shown while it is open. */
  children: ReactNode;
}

/** A group: its name, or its own values under the columns, and below them what it holds. */
export function GroupRow({ entry, columns, index, expanded, onToggleExpand, children }: GroupRowProps) {
  const grid = useGrid();
  const { mark, forceSimpleGrid, headerRowColumns } = grid;
  const { record, groupId, level } = entry;
  const isOpen = expanded.has(groupId);
  const indent = indentOf(level, forceSimpleGrid);
  // With no columns `first` is undefined, so the lookup below yields no renderer instead of
  // throwing.
  const [first] = columns;
  const rowRenderer = first?.headerRowRenderer;
  const shared = { entry, columns, expanded, onToggleExpand };

  // Column mode comes first, so a `headerRowRenderer` counts only when `headerRowColumns` is off.
  // In column mode the index passed to a cell is its column position; otherwise `GroupCell` gets
  // the position of the row.
  const drawCells = () => {
    if (headerRowColumns)
      return columns.map((column, position) =>
        position === 0 ? (
          <GroupCell key={column.key} {...shared} index={0} width={cellWidth(column, 0, indent)} />
        ) : (
          <DataCell
            key={column.key}
            column={column}
            value={record[column.key]}
            columnIndent={indent}
            renderer={column.renderer}
            record={record}
            index={position}
            uniqueRowId={groupId}
          />
        ),
      );
    if (!isRenderer(rowRenderer)) return <GroupCell {...shared} index={index} />;
    // The grid's settings are spread first, so the row's own values win over settings of the same
    // name. `cloneElement` lays these props over the element's own, and the name replaces its
    // children.
    const props = { ...grid, columns, expanded, index, level, onToggleExpand, record };
    return cloneElement(rowRenderer, props, String(record.name ?? ''));
  };

  return (
    <div className={`gc-grid-container-level${level}`} {...mark(`${groupId}-container-level-${index}`)}>
      <div
        {...ROW}
        className={getCellClassNames('group-row', [], {
          expanded: isOpen,
          'has-content-rows': isOpen && entry.rows,
        })}
        {...mark(`${groupId}-${index}-group-row`)}
      >
        {drawCells()}
      </div>
      {isOpen && Array.isArray(record.meta) && (
        <MetaLines lines={record.meta} columns={columns} level={level} />
      )}
      {isOpen && children}
    </div>
  );
}
