import { readAmount, readCalendarDay } from '@zek/responsive-common-ui/format';
import { TBD } from '../constants.ts';
import { type GcGridColumn, type GcGridRecord, isRecord } from './record.ts';
import { type GridEntry, isGroup } from './tree.ts';

/** A column that the grid is sorted by; `dir` is 1 upwards, -1 downwards and 0 not at all. */
export interface SortingEntry {
  col: string;
  dir: number;
}

export const isSorted = ([main]: readonly SortingEntry[]): boolean => Boolean(main?.col && main.dir);

/**
 * The sorting after a press on a heading. The main column changes its direction. Another column becomes the main one,
 * in the direction that it had before, or as asked if the grid was not sorted by it.
 */
export function sortBy(asked: SortingEntry, sorting: readonly SortingEntry[]): readonly SortingEntry[] {
  const [main] = sorting;
  const others = sorting.filter(({ col }) => col !== asked.col);
  if (main?.col === asked.col) return [{ col: main.col, dir: -main.dir }, ...others];
  return [sorting.find(({ col }) => col === asked.col) ?? asked, ...others];
}

/** In a column of several kinds of values, numbers come before dates, and dates before texts. */
const KIND = { number: 0, date: 1, text: 2, other: 3 } as const;

/** What a value is sorted by: its kind, then its number or text. The two have fields of their own for speed. */
interface SortKey {
  kind: number;
  number: number;
  text: string;
}

const numberKey = (number: number): SortKey => ({ kind: KIND.number, number, text: '' });
const textKey = (value: unknown): SortKey => ({ kind: KIND.text, number: 0, text: String(value || '') });

/** What is missing is sorted as an amount that is not known yet. */
function toSortKey(value: unknown): SortKey {
  if (isRecord(value) && 'name' in value && 'link' in value) return toSortKey(value.name);
  const amount = readAmount(value);
  if (amount !== undefined) return numberKey(amount);
  if (!value) return numberKey(TBD);
  const day = readCalendarDay(value);
  if (day) {
    const time = value instanceof Date ? value.getTime() : Date.UTC(day[0], day[1] - 1, day[2]);
    return { kind: KIND.date, number: time, text: '' };
  }
  return typeof value === 'string' ? textKey(value) : { kind: KIND.other, number: 0, text: '' };
}

const isTextIfAny = (value: unknown) => !value || typeof value === 'string' || Array.isArray(value);

const compareTexts = (one: string, other: string) => (one < other ? -1 : one > other ? 1 : 0);

const compareKeys = (one: SortKey, other: SortKey) =>
  one.kind - other.kind || one.number - other.number || compareTexts(one.text, other.text);

type Compare = (one: number, other: number) => number;

/** Compares records by their positions in the list. Their values are read once, when they are first asked for. */
function compareBy(
  { col, dir }: SortingEntry,
  records: readonly GcGridRecord[],
  columns: readonly GcGridColumn[],
): Compare {
  const { sort, sortFormatter } = columns.find(({ key }) => key === col) ?? {};
  const format = typeof sortFormatter === 'function' ? sortFormatter : undefined;
  const readValue = (record: GcGridRecord): unknown => format?.(record[col]) || record[col];
  if (typeof sort === 'function') {
    const values = records.map(readValue);
    return (one, other) => sort(values[one], values[other], dir) || 0;
  }
  const readKeys = () => {
    const values = records.map(readValue);
    // Texts from a formatter are compared as they are, also where they look like numbers or dates.
    return values.map(format && values.every(isTextIfAny) ? textKey : toSortKey);
  };
  let keys: SortKey[] | undefined;
  return (one, other) => {
    keys ??= readKeys();
    return dir * compareKeys(keys[one] as SortKey, keys[other] as SortKey);
  };
}

/** The order of the records, as positions in the list. Records that are alike keep their order. */
function orderOf(
  records: readonly GcGridRecord[],
  sorting: readonly SortingEntry[],
  columns: readonly GcGridColumn[],
): number[] {
  const compare = sorting
    .filter(({ col, dir }) => col && dir)
    .map((entry) => compareBy(entry, records, columns))
    .reduce((first, next) => (one, other) => first(one, other) || next(one, other));
  return records.map((_, position) => position).sort(compare);
}

/** The entries with their records in order. Groups keep their places. */
export function sortEntries(
  entries: readonly GridEntry[],
  sorting: readonly SortingEntry[],
  columns: readonly GcGridColumn[],
): readonly GridEntry[] {
  if (!isSorted(sorting)) return entries;
  const inOrder = <Item>(items: readonly Item[], records: readonly GcGridRecord[]) =>
    orderOf(records, sorting, columns).map((position) => items[position] as Item);

  if (!isGroup(entries[0]))
    return inOrder(
      entries,
      entries.map(({ record }) => record),
    );
  return entries.map((entry) =>
    entry.rows?.length ? { ...entry, rows: inOrder(entry.rows, entry.rows) } : entry,
  );
}
