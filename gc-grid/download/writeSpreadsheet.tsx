/*
 * Builds table rows from the same listed rows as the CSV file, with all styles inline. Title,
 * filters, headings, content and a closing line are collected as cells first, and only the last
 * step wraps each of them in a `tr`. Texts pass the guard against formulas just before they are
 * drawn.
 */
import type { CSSProperties, ReactElement } from 'react';
import { headerText } from '../model/columns.ts';
import { type DownloadContext, type DownloadRow, listRows } from './listRows.ts';
import { withoutFormula } from './withoutFormula.ts';

const BORDER = '0.5pt solid #000000';
const BACKGROUND = '#f2f2f2';
/**
 * In pixels. Wider columns are cut to it: 200 becomes 144, while 100 stays.
 */
const WIDEST_COLUMN = 144;

/** The grid as the rows of a table, which the page saves as a spreadsheet. */
export function downloadXLSRenderer(context: DownloadContext): ReactElement[] {
  const { columns, title, filters } = context;
  const span = columns.length;

  // Only the outermost cells have a border at the side, so the rows together look framed. A single
  // column gets both. The given style is spread last and wins.
  const cells = (values: readonly unknown[], style: CSSProperties = {}) =>
    values.map((value, position) => (
      <td
        key={position}
        style={{
          ...(position === 0 && { borderLeft: BORDER }),
          ...(position === span - 1 && { borderRight: BORDER }),
          ...style,
        }}
      >
        {value ? withoutFormula(String(value)) : ' '}
      </td>
    ));
  const draw = (row: DownloadRow) => {
    // Only the total is shaded; a subtotal looks like any record.
    if ('values' in row)
      return cells(row.values, row.kind === 'total' ? { backgroundColor: BACKGROUND } : {});
    // Messages and group names span all columns. A message is an ordinary cell, a group name a
    // shaded heading.
    if (row.kind === 'message')
      return (
        <td colSpan={span} style={{ textAlign: 'left', border: BORDER }}>
          {withoutFormula(row.text)}
        </td>
      );
    return (
      <th colSpan={span} style={{ textAlign: 'left', backgroundColor: BACKGROUND, border: BORDER }}>
        {withoutFormula(row.text)}
      </th>
    );
  };

  // The widths stand on the headings alone and hold for the columns below them.
  const headings = columns.map((column) => (
    <td
      key={column.key}
      style={{ border: BORDER, height: '48px', width: `${Math.min(column.width, WIDEST_COLUMN)}px` }}
    >
      {withoutFormula(headerText(column, context))}
    </td>
  ));
  // An entry is one cell or a list of cells, and either fits into a `tr`. The last entry is a row
  // of blanks whose upper border closes the frame.
  return [
    ...(title
      ? [
          <th key="title" style={{ textAlign: 'left' }}>
            {withoutFormula(title.toUpperCase())}
          </th>,
        ]
      : []),
    ...(filters
      ? [
          <td key="filters" colSpan={span}>
            {withoutFormula(filters)}
          </td>,
        ]
      : []),
    headings,
    ...listRows(context, 'xls').map(draw),
    columns.map(({ key }) => (
      <td key={key} style={{ borderTop: BORDER }}>
        {'\u00a0'}
      </td>
    )),
  ].map((row, position) => <tr key={position}>{row}</tr>);
}
