import { cloneElement, isValidElement } from 'react';
import { GridLink } from '../cells/GridLink.tsx';
import { getDataCollectionAttributes } from '../cells/trackingAttributes.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { CELL } from '../grid/roles.ts';
import { indentOf, lockedAt } from '../model/columns.ts';
import { type GridColumn, isRecord, type LinkValue } from '../model/record.ts';
import type { GridEntry } from '../model/tree.ts';
import { AccordionArrow } from './AccordionArrow.tsx';
import { InfoIcon } from './InfoIcon.tsx';

export interface GroupCellProps {
  entry: GridEntry;
  columns: readonly GridColumn[];
  index: number;
  isOpen: boolean;
  onToggleExpand: () => void;
  /** Absent where the cell takes the whole row. */
  width?: number;
}

/** The name of a group, with what opens and explains it. */
export function GroupCell({ entry, columns, index, isOpen, onToggleExpand, width }: GroupCellProps) {
  const { mark, qaLocator, uniqueGridClass, forceSimpleGrid, headerRowColumns, staticColumnsOnLeft } =
    useGrid();
  const { record, groupId } = entry;
  const [first] = columns;
  const name = String(record.name || (first && record[first.key]) || '');
  const place = `${groupId}-${index}`;
  const hasLocked = staticColumnsOnLeft > 0;
  const nameRenderer = first?.headerNameRenderer;
  const { infoContent, learnMore } = record;
  return (
    <div
      {...CELL}
      className={getCellClassNames('group-cell', [], {
        locked: hasLocked,
        headerLocked: headerRowColumns && hasLocked,
        lastLocked: headerRowColumns && staticColumnsOnLeft === 1,
      })}
      style={{
        width: width && (hasLocked && index === 0 ? width - 1 : width),
        ...(hasLocked && { left: lockedAt(indentOf(entry.level, forceSimpleGrid)) }),
      }}
      {...mark(`${place}-group-cell`)}
    >
      {!forceSimpleGrid && (
        <AccordionArrow open={isOpen} onToggleExpand={onToggleExpand} label={name} place={place} />
      )}
      <div className="gc-grid-group-name" {...mark(`${place}-group-name`)}>
        {isValidElement<Record<string, unknown>>(nameRenderer)
          ? cloneElement(nameRenderer, { record, uniqueGridClass, qaLocator, index, expanded: isOpen }, name)
          : name}
      </div>
      {Boolean(infoContent) && <InfoIcon info={infoContent} place={place} />}
      {isRecord(learnMore) && Object.keys(learnMore).length > 0 && (
        <LearnMoreLink payload={learnMore} place={place} />
      )}
    </div>
  );
}

/** Leads from a group's name to what there is to know about it. */
function LearnMoreLink({ payload, place }: { payload: LinkValue; place: string }) {
  const { mark } = useGrid();
  const { name, link, target = '_self', data } = payload;
  return (
    <div className="gc-grid-link-wrapper" {...mark(`${place}-link-wrapper`)}>
      <GridLink
        className="gc-grid-link-name"
        href={link}
        target={target || '_self'}
        {...getDataCollectionAttributes(data, link)}
        {...mark(`${place}-link-name`)}
      >
        {name}
      </GridLink>
    </div>
  );
}
