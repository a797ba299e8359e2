import type { MouseEvent, ReactElement, SyntheticEvent } from 'react';

/** A row, or with a `uniqueRowId` a group of rows. The values of its cells stand under the columns' keys. */
export type GcGridRecord = Readonly<Record<string, unknown>>;

/** A value that is shown as a link. */
export interface LinkValue {
  name?: string | number;
  link?: string;
  target?: string;
  data?: Readonly<Record<string, string>>;
}

/** An entry of a row's menu. */
export interface GridAction extends LinkValue {
  id: string | number;
}

/** Draws a value; the grid gives it the value as its child, and everything it knows of the cell. */
export type CellRenderer = ReactElement<Record<string, unknown>>;

/** Hears of taps on links, check boxes and menu entries of a column. */
export type CellHandler = (
  event: SyntheticEvent | MouseEvent,
  subject: { record: GcGridRecord; children?: unknown; action?: GridAction },
) => void;

/** How the cells of a column show their values. */
export interface CellOptions {
  align?: string;
  /** Not empty where the values are numbers: how many decimals they have. */
  decimals?: string | number;
  date?: boolean;
  link?: boolean | { href?: string; target?: string; data?: Readonly<Record<string, string>> };
  checkbox?: boolean;
  data?: Readonly<Record<string, string>>;
  className?: string;
  /** False where a long value may run out of its cell. */
  ellipsis?: boolean;
  indent?: number;
}

export interface GcGridColumn extends CellOptions {
  key: string;
  name: string;
  width?: number | string;
  hidden?: boolean;
  /** The keys of the columns that this entry is a common heading of; it is no column itself. */
  combine?: readonly string[];
  description?: string;
  /** Holds amounts, which are shown in the grid's currency. */
  currencyApplied?: boolean;
  total?: boolean;
  summary?: boolean;
  sort?: (one: unknown, other: unknown, direction: number) => number;
  sortFormatter?: (value: unknown) => unknown;
  handler?: CellHandler;
  renderer?: CellRenderer;
  columnHeaderRenderer?: CellRenderer;
  totalHeaderRenderer?: CellRenderer;
  summaryRenderer?: CellRenderer;
  metaRenderer?: CellRenderer;
  headerRowRenderer?: CellRenderer;
  headerNameRenderer?: CellRenderer;
}

/** A column as it is drawn. */
export interface GridColumn extends Omit<GcGridColumn, 'width'> {
  width: number;
  /** Stays in place while the grid scrolls sideways. */
  locked: boolean;
  /** The widths of all columns before it, where it or the one before it is locked; else 0. */
  padding: number;
}

export const isRecord = (value: unknown): value is GcGridRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value) && !(value instanceof Date);
