import { utils } from '@zek/responsive-common-ui';
import { SALE_TRANSACTION_TYPE } from '../activity/recordTypes.ts';
import { SORT_DIRECTION, TBD_VALUE } from '../configuration/appConfig.ts';

type Row = Readonly<Record<string, unknown>>;
export type Transform = (rows: readonly Row[]) => readonly Row[];

/** Applies transforms one after the other. A reply that is no list makes them fail, and so its request. */
export const steps =
  (...transforms: Transform[]): Transform =>
  (rows) =>
    transforms.reduce((result, transform) => transform(result), rows);

/** Keeps a list as it comes. Anything else makes the request fail, like the other transforms do. */
export const list: Transform = (rows) => {
  if (!Array.isArray(rows)) throw new TypeError('The reply is no list');
  return rows;
};

/** The same for a reply that is one record. */
export function record(reply: object): object {
  if (typeof reply !== 'object' || reply === null) throw new TypeError('The reply is no record');
  return reply;
}

/** Negative amounts stand for values that are not known yet. */
export const replaceNegativesWithTbd: Transform = (rows) =>
  rows.map((row) =>
    mapMembers(row, (value) => (typeof value === 'number' && value < 0 ? TBD_VALUE.TBD : value)),
  );

export const reversed: Transform = (rows) => rows.toReversed();

export const newestFirst =
  (record: string): Transform =>
  (data) =>
    sortByDate({ data, record });

/** The rows by the calendar day in their member `record`; rows of one day keep their order. */
export function sortByDate<SortedRow extends Row>({
  data,
  record,
  sortDirection = SORT_DIRECTION.DESCENDING,
}: {
  data: readonly SortedRow[];
  record: string;
  sortDirection?: (typeof SORT_DIRECTION)[keyof typeof SORT_DIRECTION];
}): SortedRow[] {
  const sign = sortDirection === SORT_DIRECTION.ASCENDING ? 1 : -1;
  return data
    .map((row) => ({ row, time: utils.getUTCDate(row[record]) || 0 }))
    .sort((one, other) => sign * (one.time - other.time))
    .map(({ row }) => row);
}

/** Turns the dates that a service sends as text into the form of all others. An absent date stays absent. */
export const datesFromText =
  (pattern: string, ...members: string[]): Transform =>
  (rows) =>
    rows.map((row) =>
      mapMembers(row, (value, member) =>
        members.includes(member) && typeof value === 'string' && value !== ''
          ? utils.stringDateToArray(value, pattern)
          : value,
      ),
    );

export const trimStatus: Transform = (rows) =>
  rows.map((row) => (typeof row.status === 'string' ? { ...row, status: row.status.trim() } : row));

/** Of a grant's orders, those that sell shares of its employee stock purchase plan. */
export const onlyPlannedSales: Transform = (rows) =>
  rows.filter(({ transactionType }) => transactionType === SALE_TRANSACTION_TYPE.ZEDUZEDIR);

function mapMembers(row: Row, change: (value: unknown, member: string) => unknown): Row {
  return Object.fromEntries(Object.entries(row).map(([member, value]) => [member, change(value, member)]));
}
