import {
  type CSSProperties,
  cloneElement,
  isValidElement,
  type RefObject,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ACTIONS, CELL_PADDING } from '../constants.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { HEADER, pressable, releaseFocus } from '../grid/roles.ts';
import { toText } from '../model/cellText.ts';
import { headerText } from '../model/columns.ts';
import { type GridColumn, isRecord } from '../model/record.ts';
import { isSorted, type SortingEntry } from '../model/sorting.ts';
import { type BrokenName, breakName } from './breakName.ts';
import { textMeasure } from './measureText.ts';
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
  isLast: boolean;
  sorting: readonly SortingEntry[];
  onSort: (asked: SortingEntry) => void;
}

/** The heading of a column. Where the grid is sorted, a press on it sorts by this column. */
export function ColumnCell({ column, isLast, sorting, onSort, ...place }: ColumnCellProps) {
  const { mark: markOf, build, ...grid } = useGrid();
  const { key, width, locked, padding, columnHeaderRenderer } = column;
  const description = toText(column.description);
  const cell = useRef<HTMLDivElement>(null);
  const [tooltipOffset, setTooltipOffset] = useState<CSSProperties>({});
  const [main] = sorting;
  const isSelectable = isSorted(sorting) && key !== ACTIONS;
  const direction = isSelectable && main?.col === key ? main.dir : 0;
  const fullName = headerText(column, grid).replaceAll('\n', '').trim();
  const { lines, isCut } = useBrokenName(fullName, width, isSelectable, cell);
  const mark = (suffix: string) => markOf(`${key}-column-${suffix}`);

  const moveTooltip = () => {
    if (cell.current)
      setTooltipOffset(placeTooltip(cell.current, locked, isLast && build.opensLastTooltipLeft));
  };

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
        {...(description && { tabIndex: 0, onMouseEnter: moveTooltip, onFocus: moveTooltip })}
      >
        {isValidElement<Record<string, unknown>>(columnHeaderRenderer) ? (
          cloneElement(columnHeaderRenderer, {
            ...grid,
            ...column,
            ...place,
            ...{ columnKey: key, sorting, onSort },
            className: `gc-grid-column-name ${columnHeaderRenderer.props.className ?? ''}`.trim(),
            style: {
              width,
              ...(isRecord(columnHeaderRenderer.props.style) && columnHeaderRenderer.props.style),
            },
          })
        ) : (
          <div className="gc-grid-column-name" style={{ width: width - CELL_PADDING }} {...mark('name-')}>
            {lines.join('\n')}
            <div
              className="gc-grid-column-name--ellipsis"
              {...mark('name-ellipsis')}
              {...(isCut && { tabIndex: 0 })}
            >
              {isCut && '…'}
              {isCut && (
                <div
                  className="gc-grid-ellipsis-tooltip-container"
                  style={tooltipOffset}
                  {...mark('name-ellipsis-container')}
                >
                  <div className="gc-grid-tooltip-arrow-up" style={{ left: width - 45 }} />
                  {fullName}
                </div>
              )}
              {description && (
                <div
                  className="gc-grid-tooltip-container"
                  style={tooltipOffset}
                  {...mark('name-tooltip-container')}
                >
                  {description}
                </div>
              )}
            </div>
          </div>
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

/** The heading in lines, as soon as it can be measured in its font. */
function useBrokenName(
  name: string,
  width: number,
  withArrow: boolean,
  cell: RefObject<HTMLDivElement | null>,
): BrokenName {
  const [broken, setBroken] = useState<BrokenName>({ lines: [name], isCut: false });
  useLayoutEffect(() => {
    if (cell.current) setBroken(breakName(name, width, withArrow, textMeasure(cell.current)));
  }, [name, width, withArrow, cell]);
  return broken;
}
