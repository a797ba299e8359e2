/*
 * Draws the line of sums that belongs to one group, leaving the adding up to `SummingRow`. The
 * word for the sums appears in one of two ways: as the text of the first cell when columns are
 * locked on the left, or else as a separate element laid over that cell and tied to it by id.
 */
import { useId } from 'react';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { ROW } from '../grid/roles.ts';
import { indentOf } from '../model/columns.ts';
import type { GridColumn } from '../model/record.ts';
import type { GroupEntry } from '../model/tree.ts';
import { SummingRow } from './SummingRow.tsx';

export interface SubtotalRowProps {
  columns: readonly GridColumn[];
  entry: GroupEntry;
  /** The position of the group. */
  parentIndex: number;
}

/** The sums of one group. */
export function SubtotalRow({ columns, entry, parentIndex }: SubtotalRowProps) {
  const { mark, labels, forceSimpleGrid, showSummary, staticColumnsOnLeft } = useGrid();
  // A group without `rows` is summed over an empty list.
  const { groupId, level, rows = [] } = entry;
  // One level deeper than the group itself: a group at level 0 has its subtotal indented as level
  // 1.
  const indent = indentOf(level + 1, forceSimpleGrid);
  const labelId = useId();
  const hasLocked = staticColumnsOnLeft > 0;
  // Exactly one of `label` and `labelId` is set. The fallback for a missing `labels.summary` keeps
  // `label` defined, because `SummingRow` puts the column's sum in the first cell when it is
  // undefined.
  return (
    <div
      {...ROW}
      className={getCellClassNames('subtotal-row', [], {
        'force-simple': forceSimpleGrid,
        [`level${level}`]: showSummary === 'outside',
        staticColumnsOnLeft: hasLocked,
      })}
      {...mark(`${groupId}-${parentIndex}-subtotal-row`)}
    >
      <SummingRow
        columns={columns}
        records={rows}
        sums="summary"
        label={hasLocked ? (labels.summary ?? '') : undefined}
        labelId={hasLocked ? undefined : labelId}
        columnIndent={indent}
        classNameOf={() => 'summary-cell'}
        parentIndex={parentIndex}
        uniqueRowId={`${groupId}-subtotal`}
      />
      {!hasLocked && (
        <div
          id={labelId}
          aria-hidden="true"
          className="gc-grid-summary-label"
          style={{ left: indent + 10 }}
          {...mark(`${groupId}-${parentIndex}-summary-label`)}
        >
          {labels.summary}
        </div>
      )}
    </div>
  );
}
