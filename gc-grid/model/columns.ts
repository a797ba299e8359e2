import { formatNumberToCurrency } from '@zek/responsive-common-ui/format';
import { BORDERS_WIDTH, LEVEL_INDENT, MIN_COLUMN_WIDTH } from '../constants.ts';
import { toText } from './cellText.ts';
import { type GcGridColumn, type GridColumn, isRecord } from './record.ts';

/** One place of the header row: a column, or several under a common heading. */
export interface HeaderEntry<Column> {
  heading?: GcGridColumn;
  columns: readonly Column[];
}

/** The columns of a caller without types: entries that are no records are left out, and every name is a text. */
export const readColumns = (columns: readonly GcGridColumn[]): readonly GcGridColumn[] =>
  columns
    .filter((column) => isRecord(column))
    .map((column) => (typeof column.name === 'string' ? column : { ...column, name: toText(column.name) }));

/** The visible columns as the header shows them: those with a common heading stand together under it. */
export function groupColumns(columns: readonly GcGridColumn[]): HeaderEntry<GcGridColumn>[] {
  const headings = columns.filter(isHeading);
  const visible = columns.filter((column) => !column.hidden && !isHeading(column));
  const under = new Map(headings.map((heading) => [heading, columnsUnder(heading, visible)]));

  return visible.flatMap((column) => {
    const heading = headings.find((candidate) => under.get(candidate)?.includes(column));
    if (!heading) return { columns: [column] };
    const combined = under.get(heading) ?? [];
    return combined[0] === column ? { heading, columns: combined } : [];
  });
}

const isHeading = ({ combine }: GcGridColumn) => Array.isArray(combine);

const columnsUnder = ({ combine }: GcGridColumn, visible: readonly GcGridColumn[]) =>
  combine?.flatMap((key) => visible.find((column) => column.key === key) ?? []) ?? [];

/** The width that a column was given; 0 where it shares in what is left. */
function givenWidth({ width }: GcGridColumn): number {
  return Number.parseFloat(String(width ?? '')) || 0;
}

/** The header with the widths that its columns are drawn with: those without one share in what is left. */
export function measureColumns(
  header: readonly HeaderEntry<GcGridColumn>[],
  availableWidth: number,
  lockedCount: number,
): HeaderEntry<GridColumn>[] {
  const columns = header.flatMap((entry) => entry.columns);
  const given = columns.reduce((sum, column) => sum + givenWidth(column), 0);
  const open = columns.filter((column) => !givenWidth(column)).length;
  const share = Math.floor((availableWidth - given - BORDERS_WIDTH / 2) / open);

  let position = 0;
  let left = 0;
  const measure = (column: GcGridColumn): GridColumn => {
    const width = givenWidth(column) || Math.max(share, MIN_COLUMN_WIDTH);
    position += 1;
    left += width;
    const padding = position <= lockedCount + 1 ? left - width : 0;
    return { ...column, width, locked: position <= lockedCount, padding };
  };
  return header.map((entry) => ({ ...entry, columns: entry.columns.map(measure) }));
}

export const sumWidths = (columns: readonly GridColumn[]): number =>
  columns.reduce((sum, { width }) => sum + width, 0);

/** The first column gives up the room by which the rows of a level are indented. */
export const cellWidth = ({ width }: GridColumn, position: number, indent: number): number =>
  position === 0 ? width - indent : width;

export const indentOf = (level: number, isFlat: boolean): number => (isFlat ? 0 : level * LEVEL_INDENT);

/**
 * The left offset of a locked cell. Rows in a scroll box of their own do not notice that the grid around them is
 * scrolled sideways: its scroll position is added there.
 */
export const lockedAt = (left: number): string => `calc(${left}px + var(--gc-scrolled-rows, 0px))`;

export interface CurrencySettings {
  currencyCode: string;
  exchangeRate: number;
  currentStockPrice: number | false;
}

/** The heading of a column. Where it holds amounts, it also names their currency and the price behind them. */
export function headerText(
  { name, currencyApplied }: GcGridColumn,
  { currencyCode, exchangeRate, currentStockPrice }: CurrencySettings,
): string {
  if (!currencyApplied) return name;
  const price =
    typeof currentStockPrice === 'number' &&
    Number.isFinite(currentStockPrice) &&
    `@${formatNumberToCurrency(currentStockPrice * exchangeRate, currencyCode)}`;
  return [name, price, `(${currencyCode})`].filter((part) => part !== false).join(' ');
}
