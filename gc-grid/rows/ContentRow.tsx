/*
 * Draws one record as a row with a cell for each column: the menu where the column's key is
 * ACTIONS, a DataCell otherwise. While the mouse is over a connected row, it reports its partner
 * through onPoint; ContentContainer keeps that value and sets isLit on the row that carries it.
 * The memo compares props shallowly, so a function or list created anew on each drawing of the
 * parent would defeat it.
 */
import { memo, type Ref } from 'react';
import { DataCell } from '../cells/DataCell.tsx';
import { ACTIONS } from '../constants.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { ROW } from '../grid/roles.ts';
import { indentOf } from '../model/columns.ts';
import type { GcGridRecord, GridColumn } from '../model/record.ts';
import { ActionMenu } from './ActionMenu.tsx';

export interface ContentRowProps {
  record: GcGridRecord;
  columns: readonly GridColumn[];
  index: number;
  level: number;
  /**
   * The id of the group, or one id that all rows outside of groups share; there only index tells
   * their marks apart.
   */
  uniqueRowId: string | number;
  /** The unique value of the record that this one is connected to. */
  partner?: unknown;
  /** Its partner is pointed at. */
  isLit?: boolean;
  onPoint?: (partner: unknown) => void;
  ref?: Ref<HTMLDivElement>;
}

/** The values of one record. It is drawn anew only when something that it shows has changed. */
export const ContentRow = memo(function ContentRow({
  record,
  columns,
  index,
  level,
  uniqueRowId,
  partner,
  isLit,
  onPoint,
  ref,
}: ContentRowProps) {
  const { mark, forceSimpleGrid, recordKeys } = useGrid();
  const isConnected = partner !== undefined;
  const indent = indentOf(level, forceSimpleGrid);

  // The values of className and disabledRow name the field to look in. The other entries run from
  // field to state: { isNew: 'fresh' } sets fresh where record.isNew is exactly true, so 1 or
  // 'true' do not count.
  const { className: classField, disabledRow, ...stateFields } = recordKeys;
  const states = Object.entries(stateFields).map(([field, state]) => [state, record[field] === true]);
  return (
    <div
      ref={ref}
      {...ROW}
      className={getCellClassNames('content-row', [classField && String(record[classField] ?? '')], {
        'force-simple': forceSimpleGrid,
        connected: isConnected,
        forceConnected: isLit,
        disabled: disabledRow && record[disabledRow] === true,
        ...Object.fromEntries(states),
      })}
      {...(isConnected && {
        onMouseEnter: () => onPoint?.(partner),
        onMouseLeave: () => onPoint?.(undefined),
      })}
      {...mark(`${uniqueRowId}-content-row-${index}`)}
    >
      {columns.map((column, position) => {
        const place = { index: position, parentIndex: index, uniqueRowId };
        if (column.key === ACTIONS)
          return (
            <ActionMenu
              key={column.key}
              record={record}
              handler={column.handler}
              width={column.width}
              {...place}
            />
          );
        // A record without the key gets an empty text, and its cell is not flagged as connected or
        // last. A key that is present passes its value on, even null.
        const hasValue = column.key in record;
        return (
          <DataCell
            key={column.key}
            column={column}
            value={hasValue ? record[column.key] : ''}
            columnIndent={indent}
            renderer={column.renderer}
            record={record}
            isContent
            isConnected={hasValue && isConnected && position === 0}
            isLastCell={hasValue && position === columns.length - 1}
            {...place}
          />
        );
      })}
    </div>
  );
});
