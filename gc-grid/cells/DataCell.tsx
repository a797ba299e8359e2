import {
  type CSSProperties,
  cloneElement,
  isValidElement,
  type KeyboardEvent,
  type ReactNode,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { DATA_CELL_PADDING } from '../constants.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { CELL } from '../grid/roles.ts';
import { applyRate } from '../model/cellText.ts';
import { lockedAt } from '../model/columns.ts';
import { type CellRenderer, type GcGridRecord, type GridColumn, isRecord } from '../model/record.ts';
import { CellFlyout } from './CellFlyout.tsx';
import { DefaultCell } from './DefaultCell.tsx';

export interface DataCellProps {
  column: GridColumn;
  value: unknown;
  width: number;
  /** The position of the column. */
  index: number;
  /** The position of the row. */
  parentIndex?: number;
  uniqueRowId?: string | number;
  renderer?: CellRenderer;
  className?: string;
  isConnected?: boolean;
  isLastCell?: boolean;
  record?: GcGridRecord;
  /** The values of the column that a total sums up. */
  records?: readonly unknown[];
  /** Takes the place of the grid's class in the marks for tests. */
  uniqueGridClass?: string;
}

/** A cell of a row, which shows its whole value on demand where that is too long for it. */
export function DataCell({
  column,
  value = '',
  width,
  index,
  parentIndex = 0,
  uniqueRowId = '',
  renderer,
  className = column.className ?? '',
  isConnected = false,
  isLastCell = false,
  record,
  records,
  ...rest
}: DataCellProps) {
  const grid = useGrid();
  const uniqueGridClass = rest.uniqueGridClass ?? grid.uniqueGridClass;
  const [cell, isCut] = useOverflow(width, column.ellipsis ?? true);
  const isFocusable = isCut || isConnected;

  const { qaLocator, labels, locale, currencyCode, exchangeRate, recordUniqueField } = grid;
  const { key: _key, renderer: _renderer, width: _width, name: _name, ...options } = column;
  const shared = {
    ...options,
    ...{ qaLocator, labels, locale, currencyCode, exchangeRate, recordUniqueField, uniqueGridClass },
    ...{ value, width, index, parentIndex, uniqueRowId, className, isConnected, isLastCell, record, records },
  };
  const style: CSSProperties = { width, ...(isFocusable && { overflow: 'hidden' }) };
  const showTabIndex = isFocusable ? { tabIndex: '0', role: 'button' } : {};

  const draw = (isInFlyout: boolean): ReactNode => {
    if (isInFlyout && isRecord(value) && 'name' in value)
      return <div className="data-cell-container">{String(value.name)}</div>;
    if (!isValidElement<Record<string, unknown>>(renderer)) {
      const indent = { textIndent: column.indent ?? 0 };
      return (
        <DefaultCell
          {...shared}
          showTabIndex={isInFlyout ? {} : showTabIndex}
          style={isInFlyout ? indent : { ...indent, ...style }}
        >
          {value}
        </DefaultCell>
      );
    }
    const own = renderer.props;
    const content = column.currencyApplied ? applyRate(value, exchangeRate) : value;
    const props = isInFlyout
      ? { ...shared, link: false, style: { fontWeight: '400' } }
      : {
          ...shared,
          className: [className, own.className].filter(Boolean).join(' '),
          style: { ...style, ...(isRecord(own.style) && own.style) },
          showTabIndex,
        };
    return cloneElement(renderer, props, content as ReactNode);
  };

  return (
    <div
      ref={cell}
      {...CELL}
      className={getCellClassNames('data-cell', [className], {
        locked: column.locked,
        lastLocked: index + 1 === grid.staticColumnsOnLeft,
        checkbox: column.checkbox,
      })}
      style={{
        width: index === 0 ? width - 1 : width,
        ...(column.locked && { left: lockedAt(column.left + column.width - width) }),
      }}
      {...{ [qaLocator]: `${uniqueGridClass}-${uniqueRowId}-${parentIndex}-${index}-data-cell` }}
      {...(isFocusable && { tabIndex: 0, onKeyDown: followLink })}
    >
      {isFocusable && (
        <CellFlyout {...{ index, parentIndex, isConnected, isLastCell }}>{draw(true)}</CellFlyout>
      )}
      {draw(false)}
    </div>
  );
}

/** Tells whether the value is wider than its cell. */
function useOverflow(width: number, isWatched: boolean) {
  const cell = useRef<HTMLDivElement>(null);
  const [isCut, setIsCut] = useState(false);
  useLayoutEffect(() => {
    if (!isWatched || !cell.current) return;
    const containers = cell.current.querySelectorAll('.data-cell-container');
    const content = containers[containers.length - 1]?.firstElementChild ?? cell.current.lastElementChild;
    const padding = containers.length > 0 ? DATA_CELL_PADDING : 1;
    setIsCut(width < (content?.scrollWidth ?? 0) + padding);
  });
  return [cell, isCut] as const;
}

function followLink({ key, currentTarget }: KeyboardEvent<HTMLElement>) {
  if (key === 'Enter') currentTarget.querySelector<HTMLElement>('a')?.click();
}
