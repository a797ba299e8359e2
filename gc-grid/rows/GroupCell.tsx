/*
 * Draws the heading cell of a group: the arrow that opens it, its name, and where the record has
 * them an info icon and a link to an explanation. Whether the group is open is not kept here; the
 * cell reads it from expanded and asks for a change through onToggleExpand with the group's id.
 * With forceSimpleGrid there is no arrow.
 */
import { cloneElement, useId } from 'react';
import { GridLink } from '../cells/GridLink.tsx';
import { isRenderer } from '../cells/isRenderer.ts';
import { getDataCollectionAttributes } from '../cells/trackingAttributes.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { useGrid } from '../grid/GridContext.ts';
import { rowHeader } from '../grid/roles.ts';
import { toText } from '../model/cellText.ts';
import { indentOf, lockedAt } from '../model/columns.ts';
import { type GridColumn, isRecord, type LinkValue } from '../model/record.ts';
import type { GroupEntry, GroupId } from '../model/tree.ts';
import { AccordionArrow } from './AccordionArrow.tsx';
import { InfoIcon } from './InfoIcon.tsx';

export interface GroupCellProps {
  entry: GroupEntry;
  columns: readonly GridColumn[];
  index: number;
  expanded: ReadonlySet<GroupId>;
  onToggleExpand: (id: GroupId) => void;
  /** Absent where the cell takes the whole row. */
  width?: number;
}

/** The name of a group, with what opens and explains it. */
export function GroupCell({ entry, columns, index, expanded, onToggleExpand, width }: GroupCellProps) {
  const { mark, qaLocator, uniqueGridClass, forceSimpleGrid, headerRowColumns, staticColumnsOnLeft } =
    useGrid();
  const { record, groupId } = entry;
  const [first] = columns;
  // A group without a name of its own is called by its value in the first column. The arrow's
  // label uses the same text, also where a renderer draws the name differently.
  const name = toText(record.name) || toText(first && record[first.key]);
  const place = `${groupId}-${index}`;
  // Ties the row header to the element around the name, so that the icon and the link do not
  // become part of its label.
  const nameId = useId();
  // Locked columns give the cell a left offset that depends on the group's level. They also make
  // it one pixel narrower in the first entry: a width of 200 becomes 199 at index 0 and stays 200
  // below. Without a width the cell spans all columns instead.
  const hasLocked = staticColumnsOnLeft > 0;
  const nameRenderer = first?.headerNameRenderer;
  // Any truthy infoContent brings the icon, but learnMore has to be an object with at least one
  // key; {} draws no link.
  const { infoContent, learnMore } = record;
  return (
    <div
      {...rowHeader({
        'aria-labelledby': nameId,
        'aria-colspan': width === undefined ? columns.length : undefined,
      })}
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
        <AccordionArrow
          open={expanded.has(groupId)}
          onToggleExpand={() => onToggleExpand(groupId)}
          label={name}
          place={place}
        />
      )}
      <div id={nameId} className="gc-grid-group-name" {...mark(`${place}-group-name`)}>
        {isRenderer(nameRenderer)
          ? cloneElement(nameRenderer, { record, uniqueGridClass, qaLocator, index, expanded }, name)
          : name}
      </div>
      {Boolean(infoContent) && <InfoIcon info={infoContent} place={place} />}
      {isRecord(learnMore) && Object.keys(learnMore).length > 0 && (
        <LearnMoreLink payload={learnMore} place={place} />
      )}
    </div>
  );
}

/** A link to an explanation, beside the name of a group. */
function LearnMoreLink({ payload, place }: { payload: LinkValue; place: string }) {
  const { mark } = useGrid();
  // The default covers just a missing target. An empty text or null is caught by the second
  // fallback, where the link is drawn.
  const { link, target = '_self', data } = payload;
  return (
    <div className="gc-grid-link-wrapper" {...mark(`${place}-link-wrapper`)}>
      <GridLink
        className="gc-grid-link-name"
        href={link}
        target={target || '_self'}
        {...getDataCollectionAttributes(data, link)}
        {...mark(`${place}-link-name`)}
      >
        {toText(payload.name)}
      </GridLink>
    </div>
  );
}
