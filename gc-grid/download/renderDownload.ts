import type { ReactElement } from 'react';
import { toText } from '../model/cellText.ts';
import type { DownloadContext } from './listRows.ts';
import { downloadCSVRenderer } from './writeCsv.ts';
import { downloadXLSRenderer } from './writeSpreadsheet.tsx';

/** What the page wants of a grid. Further members take the place of the grid's own settings. */
export interface DownloadRequest extends Partial<Record<string, unknown>> {
  format?: string;
  /** A line that tells by what the page's records are filtered. */
  filters?: string;
  title?: string;
}

/** Called once, with an error or with the content: table rows for a spreadsheet, else a text. */
export type DownloadCallback = (error: string | null, content?: string | ReactElement[]) => unknown;

const RENDERERS: Readonly<Partial<Record<string, (context: DownloadContext) => string | ReactElement[]>>> = {
  csv: downloadCSVRenderer,
  xls: downloadXLSRenderer,
};

/** Answers a request for what the grid shows now. */
export function renderDownload(
  grid: Omit<DownloadContext, 'filters'>,
  { format = '', ...request }: DownloadRequest,
  callback: DownloadCallback,
): unknown {
  const render = Object.hasOwn(RENDERERS, format) ? RENDERERS[format] : undefined;
  if (!render) return callback('format unsupported or absent.');

  const { columns, entries, isSimple, childrenCount } = grid;
  const context = { ...grid, ...request, columns, entries, isSimple, childrenCount };
  let content: string | ReactElement[];
  try {
    content = render({ ...context, title: toText(context.title), filters: toText(request.filters) });
  } catch (error) {
    return callback(error instanceof Error && error.message ? error.message : String(error));
  }
  return callback(null, content);
}
