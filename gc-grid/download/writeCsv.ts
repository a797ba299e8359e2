/*
 * Joins an optional title, optional filters, the headings and the listed rows into one text, with
 * each filled field in quotes.
 */
import { headerText } from '../model/columns.ts';
import { type DownloadContext, listRows } from './listRows.ts';
import { withoutFormula } from './withoutFormula.ts';

const DELIMITER = ',';
const EOL = '\r\n';

/**
 * The apostrophe comes before the doubling of quotes, so it ends up inside the field.
 */
const quote = (text: string) => `"${withoutFormula(text).replaceAll('"', '""')}"`;

/** The grid as comma-separated lines. */
export function downloadCSVRenderer(context: DownloadContext): string {
  const { columns, title, filters } = context;
  // Two columns give "Stock",, with one delimiter for each column.
  const wide = (text: string) => quote(text) + DELIMITER.repeat(columns.length);
  const line = (values: readonly unknown[]) => values.map(toField).join(DELIMITER);

  return [
    ...(title ? [wide(title.toUpperCase())] : []),
    ...(filters ? [wide(filters)] : []),
    line(columns.map((column) => headerText(column, context))),
    ...listRows(context, 'csv').map((row) => {
      if ('values' in row) return line(row.values);
      return wide(row.kind === 'group' ? row.text.trim() : row.text);
    }),
  ].join(EOL);
}

/**
 * Missing values and the text "[]" become an empty pair of quotes.
 */
const toField = (value: unknown) =>
  quote(value === null || value === undefined || value === '[]' ? '' : String(value).trim());
