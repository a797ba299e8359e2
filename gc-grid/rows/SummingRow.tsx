import { DataCell } from '../cells/DataCell.tsx';
import type { GcGridRecord, GridColumn } from '../model/record.ts';
import { reduceRecordsByKey } from '../model/totals.ts';

export interface SummingRowProps {
  columns: readonly GridColumn[];
  /** What is summed up. */
  records: readonly GcGridRecord[];
  sums: 'total' | 'summary';
  /** The text of the first cell, where the row has no label that lies over it. */
  label?: string;
  /** The id of the label that lies over the first cell. */
  labelId?: string;
  classNameOf: (position: number) => string;
  columnIndent?: number;
  uniqueGridClass?: string;
  parentIndex?: number;
  uniqueRowId?: string;
}

/** The cells of a total or a subtotal: a sum under each column that has one. */
export function SummingRow({
  columns,
  records,
  sums,
  label,
  labelId,
  classNameOf,
  ...place
}: SummingRowProps) {
  return columns.map((column, position) => {
    const sum = column[sums] ? reduceRecordsByKey(column.key, records) : undefined;
    const ownRenderer = sums === 'total' ? column.totalHeaderRenderer : column.summaryRenderer;
    return (
      <DataCell
        key={column.key}
        column={column}
        value={position === 0 && label !== undefined ? label : sum}
        records={records.map((record) => record[column.key])}
        renderer={ownRenderer ?? column.renderer}
        className={classNameOf(position)}
        index={position}
        labelId={position === 0 ? labelId : undefined}
        {...place}
      />
    );
  });
}
