/*
 * Flattens the grid's entries into rows of text that both download formats share. First the rows
 * are laid out with raw values: the total, then each entry with its records and subtotal. Then the
 * values are replaced in place, either by the column's format or by what its renderer draws.
 * Drawings are gathered and read in one go, so their texts are matched to their cells by position
 * in the list. An error from a renderer passes through to the caller.
 */
import { cloneElement, type ReactNode } from 'react';
import { isRenderer } from '../cells/isRenderer.ts';
import { ACTIONS } from '../constants.ts';
import type { GridSettings } from '../grid/GridContext.ts';
import { applyRate, formatCellValue } from '../model/cellText.ts';
import { type GcGridRecord, type GridColumn, isRecord } from '../model/record.ts';
import { reduceRecordsByKey } from '../model/totals.ts';
import { type GridEntry, getContentRecords, isGroup } from '../model/tree.ts';
import { readTexts } from './readTexts.tsx';

export type DownloadFormat = 'xls' | 'csv';

/**
 * The whole context is spread into the props of each cell renderer, so a member added here reaches
 * those renderers too.
 */
export interface DownloadContext extends GridSettings {
  columns: readonly GridColumn[];
  entries: readonly GridEntry[];
  isSimple: boolean;
  childrenCount: number;
  showTotal: boolean | 'bottom';
  title: string;
  filters: string;
}

/** One row of a download below the headings: a text across all columns, or a value for each. */
export type DownloadRow =
  { kind: 'group' | 'message'; text: string } | { kind: 'total' | 'content' | 'subtotal'; values: unknown[] };

/** The rows of the grid, whether its groups are open or not, with their values as the screen writes them. */
export function listRows(context: DownloadContext, format: DownloadFormat): DownloadRow[] {
  const { columns, entries, labels, isSimple, childrenCount, showTotal, showSummary } = context;

  const sums = (records: readonly GcGridRecord[], sum: 'total' | 'summary') =>
    columns.map((column, position) => {
      // The label takes the first place even where that column is marked for a sum.
      if (position === 0) return labels[sum] ?? '';
      // An undefined value keeps the place of a column without a sum, so the later columns do not
      // shift.
      return column[sum] ? reduceRecordsByKey(column.key, records) : undefined;
    });
  const valuesOf = (record: GcGridRecord) =>
    columns.map(({ key }) => {
      // A menu has no text of its own and is written as dots.
      const value = key === ACTIONS ? '...' : record[key];
      // A link's record such as { name: 'RSU-1', link: '#a' } counts by its name alone.
      return isRecord(value) ? value.name : value;
    });
  const contentRow = (record: GcGridRecord) => ({ kind: 'content' as const, values: valuesOf(record) });

  const rows: DownloadRow[] = [];
  // A single record would only be repeated by its total. The total is put first for 'bottom' too.
  if (showTotal && childrenCount > 1)
    rows.push({ kind: 'total', values: sums(getContentRecords(entries), 'total') });
  if (entries.length === 0) rows.push({ kind: 'message', text: labels.emptyRecords ?? '' });
  for (const entry of entries) {
    const { record, rows: children = [] } = entry;
    // In a simple grid even an entry with children is written as one record.
    if (isSimple || !isGroup(entry)) {
      rows.push(contentRow(record));
      continue;
    }
    // The message stands in place of the children, but the subtotal below still sums them up.
    const message = record.childrenOverrideMessage;
    rows.push({ kind: 'group', text: String(record.name ?? '') });
    if (message) rows.push({ kind: 'message', text: String(message) });
    else rows.push(...children.map(contentRow));
    if (showSummary && children.length > 1)
      rows.push({ kind: 'subtotal', values: sums(children, 'summary') });
  }
  // The same row objects are filled in and returned.
  return writeValues(rows, context, format);
}

/** Replaces each value by its text: what the column's renderer draws, or the value in the column's format. */
function writeValues(rows: DownloadRow[], context: DownloadContext, format: DownloadFormat): DownloadRow[] {
  const { columns, exchangeRate } = context;
  /** What is drawn to learn its text, and where the text goes. */
  const drawn: { element: ReactNode; take: (text: string) => void }[] = [];

  // Of the first column's two renderers the one for the whole row goes first; whatever is not an
  // element is passed over.
  const nameRenderer = [columns[0]?.headerRowRenderer, columns[0]?.headerNameRenderer].find(isRenderer);
  for (const row of rows) {
    if (!('values' in row)) {
      if (row.kind === 'group' && nameRenderer)
        drawn.push({
          element: cloneElement(nameRenderer, {}, row.text),
          take: (text) => Object.assign(row, { text }),
        });
      continue;
    }
    for (const [position, column] of columns.entries()) {
      const value = row.values[position];
      // Nothing is formatted or drawn for a missing value, so it reaches the file as a blank.
      if (value === null || value === undefined) continue;
      // The heading's name and the width are kept from the renderer. The key is passed on by
      // itself, and React takes it for the element.
      const { renderer, key, name: _name, width: _width, ...options } = column;
      if (!isRenderer(renderer)) {
        // Where the grid and the column both have a setting, the column's wins.
        row.values[position] = formatCellValue(value, { ...context, ...column });
        continue;
      }
      // A renderer gets the amount already converted: 10 at a rate of 1.5 arrives as 15.
      const content = column.currencyApplied ? applyRate(value, exchangeRate) : value;
      // These props replace the renderer's own of the same name. One that only the renderer has,
      // such as its decimals, stays.
      const props = { ...context, ...options, isDownload: format, key };
      drawn.push({
        element: cloneElement(renderer, props, content as ReactNode),
        take: (text) => {
          row.values[position] = text;
        },
      });
    }
  }
  // Text number n belongs to drawing number n, so nothing may be added to or taken from the list
  // in between.
  const texts = readTexts(drawn.map(({ element }) => element));
  for (const [place, { take }] of drawn.entries()) take(texts[place] ?? '');
  return rows;
}
