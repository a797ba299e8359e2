import { type CSSProperties, useLayoutEffect, useRef, useState } from 'react';
import { CELL_PADDING } from '../constants.ts';
import { useGrid } from '../grid/GridContext.ts';
import { toText } from '../model/cellText.ts';
import { headerText } from '../model/columns.ts';
import type { GridColumn } from '../model/record.ts';
import { type BrokenName, breakName } from './breakName.ts';
import { textMeasure } from './measureText.ts';

export interface ColumnNameProps {
  column: GridColumn;
  /** Whether the last line leaves room for the sorting arrow. */
  withArrow: boolean;
  /** Where the two tooltips stand. */
  tooltipOffset: CSSProperties;
}

/** The name of a column in as many lines as fit, with tooltips for the whole name and for what it means. */
export function ColumnName({ column, withArrow, tooltipOffset }: ColumnNameProps) {
  const { mark: markOf, ...grid } = useGrid();
  const { key, width } = column;
  const name = headerText(column, grid).replaceAll('\n', '').trim();
  const description = toText(column.description);
  const mark = (suffix: string) => markOf(`${key}-column-name-${suffix}`);

  // Only a drawn name can be measured in its font.
  const element = useRef<HTMLDivElement>(null);
  const [{ lines, isCut }, setBroken] = useState<BrokenName>({ lines: [name], isCut: false });
  useLayoutEffect(() => {
    if (element.current) setBroken(breakName(name, width, withArrow, textMeasure(element.current)));
  }, [name, width, withArrow]);

  return (
    <div ref={element} className="gc-grid-column-name" style={{ width: width - CELL_PADDING }} {...mark('')}>
      {lines.join('\n')}
      <div className="gc-grid-column-name--ellipsis" {...mark('ellipsis')} {...(isCut && { tabIndex: 0 })}>
        {isCut && '…'}
        {isCut && (
          <div
            className="gc-grid-ellipsis-tooltip-container"
            style={tooltipOffset}
            {...mark('ellipsis-container')}
          >
            <div className="gc-grid-tooltip-arrow-up" style={{ left: width - 45 }} />
            {name}
          </div>
        )}
        {description && (
          <div className="gc-grid-tooltip-container" style={tooltipOffset} {...mark('tooltip-container')}>
            {description}
          </div>
        )}
      </div>
    </div>
  );
}
