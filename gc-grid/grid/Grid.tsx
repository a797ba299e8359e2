/*
 * Draws a grid from columns and records, or a notice where required properties do not fit. The
 * records are flattened into a tree and sorted into entries, which the total row, the content and
 * downloads share. The columns are grouped and measured against the room on the page, so rows wait
 * until the widths are known and records have arrived. Sorting, open groups and widths are state
 * held through hooks, and the settings reach inner parts through GridContext.
 */
import {
  type ReactNode,
  type UIEventHandler,
  useEffect,
  useEffectEvent,
  useMemo,
  useRef,
  useState,
} from 'react';
import type { GridBuild } from '../build.ts';
import { BORDERS_WIDTH } from '../constants.ts';
import { type DownloadCallback, type DownloadRequest, renderDownload } from '../download/renderDownload.ts';
import { getCellClassNames } from '../getCellClassNames.ts';
import { ColumnRow } from '../header/ColumnRow.tsx';
import { groupColumns, measureColumns, readColumns, sumWidths } from '../model/columns.ts';
import type { GcGridColumn, GcGridRecord } from '../model/record.ts';
import { type SortingEntry, sortEntries } from '../model/sorting.ts';
import { countChildren, flattenTree, type GroupId, getContentRecords, isGroup } from '../model/tree.ts';
import { ContentContainer } from '../rows/ContentContainer.tsx';
import { TotalRow } from '../rows/TotalRow.tsx';
import { defaultSettings, GridContext, type GridSettings } from './GridContext.ts';
import { findWrongProps, GridPropsNotice } from './GridPropsNotice.tsx';
import { GroupToggleBar } from './GroupToggleBar.tsx';
import { readProps } from './readProps.ts';
import { TABLE } from './roles.ts';
import { getScrollbarWidth } from './scrollbarWidth.ts';
import { useExpanded } from './useExpanded.ts';
import { useRevision } from './useRevision.ts';
import { useSame } from './useSame.ts';
import { useSorting } from './useSorting.ts';
import { useWidths } from './useWidths.ts';

export interface GcGridProps extends Partial<Omit<GridSettings, 'build'>> {
  columns: readonly GcGridColumn[];
  records: readonly GcGridRecord[];
  recordUniqueField: string;
  /** A class of the grid's own, by which the page and tests find it. */
  uniqueGridClass: string;
  /** Groups that are open at first: their ids, "*" for all, or a number for the first that holds records. */
  defaultOpenedIds?: readonly (string | number)[];
  /** Hides the grid. */
  disabled?: boolean;
  /**
   * 'totalsOnly' leaves the buttons out of the bar. Without groups, or with forceSimpleGrid, there
   * is no bar at all.
   */
  expandToggle?: boolean | 'totalsOnly';
  /** Rows scroll within this height; 0 for none. */
  maxContentHeight?: number;
  onDownload?: (gridClass: string, getter: DownloadGetter) => void;
  /**
   * Gets the ids of all groups open after a change, not just the changed one. Groups opened by
   * default are not reported.
   */
  onExpandChanged?: (ids: GroupId[]) => void;
  /** Hears of every scrolling inside the grid. */
  onScroll?: UIEventHandler;
  preloader?: ReactNode;
  /** The unique value of a record. It is scrolled into view once, when this property changes. */
  scrollTo?: string | number;
  showTotal?: boolean | 'bottom';
  sorting?: SortingEntry | readonly SortingEntry[];
  /** The title of a download that is asked for without one. */
  title?: string;
}

export type DownloadGetter = (request: DownloadRequest, callback: DownloadCallback) => void;

/**
 * One shared array for missing properties: a default written as [] would be a new array at each
 * drawing.
 */
const NONE: readonly never[] = [];

/** A table of records and groups of records: sorted, summed up, opened and closed, and written for downloads. */
export function Grid(props: GcGridProps & { build: GridBuild }) {
  // The check comes before GridOfRecords, whose hooks work on the arrays at once. readProps drops
  // null, since defaults in a parameter list replace undefined alone.
  return findWrongProps(props).length > 0 ? (
    <GridPropsNotice {...props} />
  ) : (
    <GridOfRecords {...readProps(props)} />
  );
}

function GridOfRecords({
  build,
  columns: givenColumns,
  records,
  defaultOpenedIds = NONE,
  disabled = false,
  expandToggle = false,
  maxContentHeight = 0,
  onDownload,
  onExpandChanged,
  onScroll,
  preloader,
  scrollTo,
  showTotal = false,
  sorting: givenSorting = NONE,
  title = '',
  ...given
}: GcGridProps & { build: GridBuild }) {
  // Later spreads win: given settings replace the defaults, and build comes last. An undefined
  // value here would overwrite its default, which readProps prevents by dropping it.
  const settings = useSame({ ...defaultSettings, ...given, build });
  const { headerRowColumns, forceSimpleGrid, staticColumnsOnLeft, uniqueGridClass, qaLocator } = settings;
  const element = useRef<HTMLDivElement>(null);

  const revision = useRevision(givenColumns, records);
  const [sorting, sort] = useSorting(givenSorting, revision);
  // Kept between drawings: a row is only drawn anew when it is given something else.
  const columns = useMemo(() => readColumns(givenColumns), [givenColumns]);
  const tree = useMemo(() => flattenTree(records, headerRowColumns), [records, headerRowColumns]);
  // Sorting starts from the unsorted tree each time, so a new order does not build on the previous
  // one.
  const entries = useMemo(() => sortEntries(tree, sorting, columns), [tree, sorting, columns]);
  const isSimple = !isGroup(tree[0]);
  const childrenCount = countChildren(tree, isSimple || headerRowColumns);
  // Takes the tree rather than the sorted entries, so the groups opened by default do not depend
  // on the sorting.
  const groups = useExpanded(tree, revision, defaultOpenedIds, onExpandChanged);

  // Leaves the records out, unlike the revision above, so the widths follow the columns alone.
  const columnsRevision = useRevision(givenColumns);
  const widths = useWidths(element, columnsRevision);
  const isLimited = maxContentHeight > 0;
  // Room for the vertical scroll bar, needed just where the height is limited. It is taken from
  // the columns' room and added again to gridWidth: with 19 of 1000 pixels reserved, columns share
  // 981, and filling them makes the grid 1000 wide.
  const scrollbar = isLimited ? getScrollbarWidth() + BORDERS_WIDTH : 0;
  // Zero or negative until the widths are measured. No rows are drawn with it, because isReady is
  // still false then.
  const available = (widths?.available ?? 0) - scrollbar;
  const header = useMemo(
    () => measureColumns(groupColumns(columns), available, staticColumnsOnLeft),
    [columns, available, staticColumnsOnLeft],
  );
  // Header, rows, total and downloads take their columns from this one measured list, which keeps
  // them in the same order.
  const drawnColumns = useMemo(() => header.flatMap((entry) => entry.columns), [header]);
  const gridWidth = sumWidths(drawnColumns) + scrollbar;
  // A grid of 1200 pixels in a parent of 1000 is wide: it scrolls sideways and gets no fixed outer
  // width.
  const isWide = widths !== undefined && gridWidth > widths.parent;

  // The preloader makes way for the first records, and does not come back when they are gone.
  const [hadRecords, setHadRecords] = useState(records.length > 0);
  // Setting state while drawing makes React draw again at once. The check of hadRecords ends this
  // after one round.
  if (!hadRecords && records.length > 0) setHadRecords(true);
  const isReady = widths !== undefined && hadRecords;

  // Reads the values of the latest drawing when called, so a download follows the current sorting
  // and columns although the getter is handed out at mounting.
  const getDownload = useEffectEvent<DownloadGetter>((request, callback) =>
    renderDownload(
      { ...settings, title, showTotal, columns: drawnColumns, entries, isSimple, childrenCount },
      request,
      callback,
    ),
  );
  const register = useEffectEvent(() => {
    onDownload?.(uniqueGridClass, getDownload);
  });
  // The empty list keeps later drawings from registering the getter again.
  useEffect(() => register(), []);

  // A total of a single child would repeat it, so it needs at least two, unless headerRowColumns
  // is set.
  const totalRow = showTotal && (childrenCount > 1 || headerRowColumns) && (
    <TotalRow columns={drawnColumns} entries={entries} isTotalAtTheBottom={showTotal === 'bottom'} />
  );
  // The table element is there even before isReady, because its ref is what the widths are
  // measured by. Scroll events do not bubble in React, so onScrollCapture is what hears the inner
  // rows, while onScroll stores the table's own sideways position for the styles. In scrollTo, ??
  // keeps a 0 as "0", and a missing value becomes an empty string.
  return (
    <GridContext value={settings}>
      <div className={getCellClassNames('outer-wrapper', [], { narrow: widths?.isShown && isLimited })}>
        {isReady && expandToggle && !forceSimpleGrid && !isSimple && (
          <GroupToggleBar
            areAllOpen={groups.areAllOpen()}
            areAllClosed={groups.areAllClosed()}
            onExpandAll={groups.expandAll}
            onCollapseAll={groups.collapseAll}
            totalRows={childrenCount}
            totalsOnly={expandToggle === 'totalsOnly'}
          />
        )}
        <div
          ref={element}
          {...TABLE}
          className={getCellClassNames('', [uniqueGridClass], { empty: !isReady, hidden: disabled })}
          style={{
            ...(isReady && isLimited && !isWide && { width: gridWidth }),
            overflowX: isWide ? 'auto' : 'hidden',
          }}
          onScrollCapture={onScroll}
          onScroll={({ currentTarget: { style, scrollLeft } }) =>
            style.setProperty('--gc-scrolled', `${scrollLeft}px`)
          }
          data-version={build.version}
          {...(onDownload && { 'data-download': uniqueGridClass })}
        >
          {isReady ? (
            <div
              className="gc-grid-wrapper"
              style={{ width: gridWidth }}
              {...{ [qaLocator]: `${uniqueGridClass}-wrapper` }}
            >
              <ColumnRow header={header} sorting={sorting} onSort={sort} />
              {showTotal !== 'bottom' && totalRow}
              <ContentContainer
                entries={entries}
                order={sorting}
                gridLength={getContentRecords(entries).length}
                columns={drawnColumns}
                expanded={groups.expanded}
                toggleExpand={groups.toggleExpand}
                scrollTo={String(scrollTo ?? '').trim()}
                style={isLimited ? { height: maxContentHeight, overflowX: 'hidden', overflowY: 'auto' } : {}}
              />
              {showTotal === 'bottom' && totalRow}
            </div>
          ) : (
            preloader
          )}
        </div>
      </div>
    </GridContext>
  );
}
