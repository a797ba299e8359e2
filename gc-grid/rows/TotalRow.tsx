/*
 * Draws the line of sums over the content records of all entries, with the cells coming from
 * `SummingRow`. When groups show values under the columns, the label is the text of the first
 * cell; otherwise it is an element of its own, which the first cell refers to by id.
 */
import { useId } from 'react';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { ROW } from '../grid/roles.ts';
import type { GridColumn } from '../model/record.ts';
import { type GridEntry, getContentRecords } from '../model/tree.ts';
import { SummingRow } from './SummingRow.tsx';

export interface TotalRowProps {
  columns: readonly GridColumn[];
  entries: readonly GridEntry[];
  /**
   * Changes only the class name here; where the row stands is up to the parent.
   */
  isTotalAtTheBottom: boolean;
}

/** The sums of the whole grid. */
export function TotalRow({ columns, entries, isTotalAtTheBottom }: TotalRowProps) {
  const { mark, uniqueGridClass, headerRowColumns, labels } = useGrid();
  // Hooks must run on each render in the same order, so the id is made even when the label goes
  // into the cell.
  const labelId = useId();
  return (
    <div
      className={getCellClassNames('total-wrapper', [], {
        columnized: headerRowColumns,
        bottom: isTotalAtTheBottom,
      })}
    >
      <div {...ROW} className="gc-grid-total-row" {...mark('total-row')}>
        <SummingRow
          columns={columns}
          records={getContentRecords(entries)}
          sums="total"
          label={headerRowColumns ? (labels.total ?? '') : undefined}
          labelId={headerRowColumns ? undefined : labelId}
          classNameOf={(position) => (headerRowColumns || position === 0 ? '' : 'total-value')}
          uniqueGridClass={`${uniqueGridClass}-total-row`}
        />
      </div>
      {!headerRowColumns && (
        <div id={labelId} aria-hidden="true" className="gc-grid-total-label" {...mark('lbl-total-label')}>
          {labels.total}
        </div>
      )}
    </div>
  );
}
