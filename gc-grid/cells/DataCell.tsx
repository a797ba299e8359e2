import { cloneElement, type KeyboardEvent, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { DATA_CELL_PADDING } from '../constants.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { CELL, rowHeader } from '../grid/roles.ts';
import { applyRate } from '../model/cellText.ts';
import { cellWidth, lockedAt } from '../model/columns.ts';
import { type CellRenderer, type GcGridRecord, type GridColumn, isRecord } from '../model/record.ts';
import { CellFlyout } from './CellFlyout.tsx';
import { DefaultCell } from './DefaultCell.tsx';
import { isRenderer } from './isRenderer.ts';

export interface DataCellProps {
  column: GridColumn;
  value: unknown;
  /** By how much the row is indented. */
  columnIndent?: number;
  /** The position of the column. */
  index: number;
  /** The position of the row. */
  parentIndex?: number;
  uniqueRowId?: string | number;
  renderer?: CellRenderer;
  className?: string;
  /** The cell belongs to a record, not to a group or a sum. */
  isContent?: boolean;
  isConnected?: boolean;
  isLastCell?: boolean;
  record?: GcGridRecord;
  /** The values of the column that a total sums up. */
  records?: readonly unknown[];
  /** Takes the place of the grid's class in the marks for tests. */
  uniqueGridClass?: string;
  /** The id of the label that names the row, where its first cell does not hold the name. */
  labelId?: string;
}

/** A cell of a row, which shows its whole value on demand where that is too long for it. */
export function DataCell({
  column,
  value = '',
  columnIndent = 0,
  index,
  parentIndex = 0,
  uniqueRowId = '',
  renderer,
  className = column.className ?? '',
  isContent = false,
  isConnected = false,
  isLastCell = false,
  record,
  records,
  uniqueGridClass: ownGridClass,
  labelId,
}: DataCellProps) {
  const grid = useGrid();
  const uniqueGridClass = ownGridClass ?? grid.uniqueGridClass;
  const width = cellWidth(column, index, columnIndent);
  const [cell, isCut] = useOverflow(width, column.ellipsis ?? true);
  const isFocusable = isCut || isConnected;

  // What the grid knows of the cell: callers' renderers are given all of it.
  const { key: _key, padding, ...options } = column;
  const { qaLocator, labels, locale, currencyCode, exchangeRate, recordUniqueField } = grid;
  const settings = {
    qaLocator,
    labels,
    locale,
    currencyCode,
    exchangeRate,
    recordUniqueField,
    uniqueGridClass,
  };
  const columnPadding = index === 0 ? padding : padding - columnIndent;
  const place = { index, parentIndex, uniqueRowId, width, columnIndent, columnPadding };
  const isLastStaticCell = index + 1 === grid.staticColumnsOnLeft;
  const states = { isContent, isConnected, isLastCell, isLastStaticCell };
  const known = { ...options, ...settings, ...place, ...states, value, className, renderer, record, records };

  const content = (column.currencyApplied ? applyRate(value, exchangeRate) : value) as ReactNode;
  const textIndent = column.indent ?? 0;

  const drawValue = () => {
    const showTabIndex = isFocusable ? { tabIndex: '0', role: 'button' } : {};
    const style = { width, ...(isFocusable && { overflow: 'hidden' }) };
    if (!isRenderer(renderer))
      return (
        <DefaultCell {...known} showTabIndex={showTabIndex} style={{ textIndent, ...style }}>
          {value}
        </DefaultCell>
      );
    const own = renderer.props;
    return cloneElement(
      renderer,
      {
        ...known,
        showTabIndex,
        className: [className, own.className].filter(Boolean).join(' '),
        style: { ...style, ...(isRecord(own.style) && own.style) },
      },
      content,
    );
  };
  const drawWholeValue = () => {
    if (isRecord(value) && 'name' in value)
      return <div className="data-cell-container">{String(value.name)}</div>;
    if (!isRenderer(renderer))
      return (
        <DefaultCell {...known} style={{ textIndent }}>
          {value}
        </DefaultCell>
      );
    return cloneElement(renderer, { ...known, link: false, style: { fontWeight: '400' } }, content);
  };

  return (
    <div
      ref={cell}
      {...(index === 0 ? rowHeader({ 'aria-labelledby': labelId }) : CELL)}
      className={getCellClassNames('data-cell', [className], {
        locked: column.locked,
        lastLocked: isLastStaticCell,
        checkbox: column.checkbox,
      })}
      style={{
        width: index === 0 ? width - 1 : width,
        ...(column.locked && { left: lockedAt(padding + column.width - width) }),
      }}
      {...{ [qaLocator]: `${uniqueGridClass}-${uniqueRowId}-${parentIndex}-${index}-data-cell` }}
      {...(isFocusable && { tabIndex: 0, onKeyDown: followLink })}
    >
      {isFocusable && (
        <CellFlyout
          index={index}
          parentIndex={parentIndex}
          isConnected={isConnected}
          isLastCell={isLastCell}
          uniqueGridClass={uniqueGridClass}
        >
          {drawWholeValue()}
        </CellFlyout>
      )}
      {drawValue()}
    </div>
  );
}

/** Tells whether the value is wider than its cell. It is the last one there: the flyout before it may repeat it. */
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

/** Enter follows the link in a focused cell. A focused link is left to the browser: it would be followed twice. */
function followLink({ key, target, currentTarget }: KeyboardEvent<HTMLElement>) {
  if (key === 'Enter' && target === currentTarget) currentTarget.querySelector<HTMLElement>('a')?.click();
}
