import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useGrid } from '../grid/GridContext.ts';
import { ROWS } from '../grid/roles.ts';
import type { GcGridRecord, GridColumn } from '../model/record.ts';
import { findConnectedPairs, type GridEntry, type GroupEntry, type GroupId, isGroup } from '../model/tree.ts';
import { ContentRow } from './ContentRow.tsx';
import { drawRows, type RowDrawing } from './drawRows.ts';
import { GroupRow } from './GroupRow.tsx';
import { LazyRows } from './LazyRows.tsx';
import { MessageRow } from './MessageRow.tsx';
import { SubtotalRow } from './SubtotalRow.tsx';

export interface ContentContainerProps {
  entries: readonly GridEntry[];
  /** Another object whenever the entries got another order. */
  order: object;
  /** How many records there are, in and outside of groups. */
  gridLength: number;
  columns: readonly GridColumn[];
  expanded: ReadonlySet<GroupId>;
  toggleExpand: (id: GroupId) => void;
  /** The unique value of the record to scroll to, or an empty text. */
  scrollTo: string;
  style: CSSProperties;
}

/** The id that every row of a grid without groups has. */
const SIMPLE_ROW_ID = 'SimpleGridRow0';

/** All rows below the header. */
export function ContentContainer({
  entries,
  order,
  gridLength,
  columns,
  expanded,
  toggleExpand,
  scrollTo,
  style,
}: ContentContainerProps) {
  const { mark, build, recordUniqueField, showSummary } = useGrid();
  const [hoveredId, setHoveredId] = useState<unknown>();
  const [container, isScrollable] = useScrollable(Boolean(style.height));

  const soughtRow = useRef<HTMLDivElement>(null);
  const isSought = (record: GcGridRecord) =>
    scrollTo !== '' && String(record[recordUniqueField]).trim() === scrollTo;
  // Once for each value. Otherwise sorting the grid, which draws the row anew, would scroll back to it.
  useEffect(() => {
    if (scrollTo) soughtRow.current?.scrollIntoView({ block: 'start' });
  }, [scrollTo]);

  const drawRecords = ({ groupId, level, rows = [] }: GroupEntry) => {
    const partners = findConnectedPairs(rows, recordUniqueField, build);
    return (
      <div className="gc-grid-content-row-wrapper" {...mark(`${groupId}-content-row-wrapper`)}>
        <LazyRows
          rows={rows}
          gridLength={gridLength}
          order={order}
          wanted={rows.findIndex(isSought)}
          uniqueOf={(record) => record[recordUniqueField]}
          draw={(record, position, key) => (
            <ContentRow
              key={key}
              ref={isSought(record) ? soughtRow : undefined}
              record={record}
              columns={columns}
              index={position}
              level={level + 1}
              uniqueRowId={groupId}
              partner={partners.get(record[recordUniqueField])}
              isLit={hoveredId !== undefined && record[recordUniqueField] === hoveredId}
              onPoint={setHoveredId}
            />
          )}
        />
      </div>
    );
  };

  const drawGroup = (entry: GroupEntry, index: number) => {
    const { record, groupId, parentId, rows = [] } = entry;
    const isOpen = expanded.has(groupId);
    const isShown = isOpen || parentId === null || expanded.has(parentId);
    const message = record.childrenOverrideMessage;
    const subtotal = showSummary && rows.length > 1 && (
      <SubtotalRow key={`${groupId}_summary`} columns={columns} entry={entry} parentIndex={index} />
    );
    return [
      isShown && (
        <GroupRow
          key={groupId}
          entry={entry}
          columns={columns}
          index={index}
          expanded={expanded}
          onToggleExpand={toggleExpand}
        >
          {message ? <MessageRow message={String(message)} /> : rows.length > 0 && drawRecords(entry)}
          {showSummary !== 'outside' && subtotal}
        </GroupRow>
      ),
      showSummary === 'outside' && subtotal,
    ];
  };

  const drawSingle = (record: GcGridRecord, index: number, key: string) => (
    <div key={key} className="gc-grid-content-row-wrapper" {...mark(`${SIMPLE_ROW_ID}-content-row-wrapper`)}>
      <ContentRow
        ref={isSought(record) ? soughtRow : undefined}
        record={record}
        columns={columns}
        index={index}
        level={0}
        uniqueRowId={SIMPLE_ROW_ID}
      />
    </div>
  );

  const drawing: RowDrawing<GridEntry> = {
    uniqueOf: ({ record }) => record[recordUniqueField],
    draw: (entry, index, key) =>
      isGroup(entry) ? drawGroup(entry, index) : drawSingle(entry.record, index, key),
  };
  const soughtPosition = entries.findIndex(({ record }) => isSought(record));

  return (
    <div
      ref={container}
      {...ROWS}
      className="gc-grid-container"
      style={style}
      // Arrow keys scroll what has the focus.
      {...(isScrollable && { tabIndex: 0, 'aria-label': 'Rows' })}
      {...mark('container')}
    >
      {entries.some(isGroup) ? (
        drawRows(entries, drawing)
      ) : (
        <LazyRows
          rows={entries}
          gridLength={gridLength}
          order={order}
          // The first rows are there in any case. Screen readers would find an empty table out of view otherwise.
          wanted={Math.max(soughtPosition, 0)}
          {...drawing}
        />
      )}
    </div>
  );
}

/** Tells whether a box of limited height holds more than it has room for. */
function useScrollable(isLimited: boolean) {
  const box = useRef<HTMLDivElement>(null);
  const [isScrollable, setIsScrollable] = useState(false);
  useLayoutEffect(() => {
    setIsScrollable(isLimited && box.current !== null && box.current.scrollHeight > box.current.clientHeight);
  });
  return [box, isScrollable] as const;
}
