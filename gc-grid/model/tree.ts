import type { GridBuild } from '../build.ts';
import { type GcGridRecord, isRecord } from './record.ts';

export type GroupId = string | number;

/** One place of the grid, in the order in which they are shown: a single record, or a group. */
export interface GridEntry {
  record: GcGridRecord;
  /** Absent where the entry is a single record. */
  groupId?: GroupId;
  /** The group around this one. */
  parentId: GroupId | null;
  level: number;
  /** The group's own records. A group of groups has none. */
  rows?: readonly GcGridRecord[];
  hasGroups?: boolean;
}

/** An entry that is a group. */
export type GroupEntry = GridEntry & { groupId: GroupId };

export const isGroup = (entry: GridEntry | undefined): entry is GroupEntry => entry?.groupId !== undefined;

const childrenOf = ({ children }: GcGridRecord) =>
  Array.isArray(children) ? children.filter(isRecord) : undefined;

const groupIdOf = ({ uniqueRowId }: GcGridRecord) => (uniqueRowId ? (uniqueRowId as GroupId) : undefined);

/** The entries of a tree of records, each group before what it holds. */
export function flattenTree(
  records: readonly GcGridRecord[],
  keepsEmptyGroups: boolean,
  level = 0,
  parentId: GroupId | null = null,
): GridEntry[] {
  return records.filter(isRecord).flatMap((record) => {
    const rows = childrenOf(record);
    const groupId = groupIdOf(record);
    const entry = { record, parentId, level, ...(groupId !== undefined && { groupId }) };

    if (rows?.[0] && groupIdOf(rows[0]) !== undefined) {
      const groups = flattenTree(rows, keepsEmptyGroups, level + 1, groupId ?? null);
      return [{ ...entry, hasGroups: true }, ...groups];
    }
    const says = record.childrenOverrideMessage || record.meta;
    if (groupId !== undefined && !rows?.length && !says && !keepsEmptyGroups) return [];
    return [{ ...entry, ...(rows && { rows }) }];
  });
}

/** The records that the grid's total adds up. A group of groups is left out: its value is the sum of theirs. */
export const getContentRecords = (entries: readonly GridEntry[]): readonly GcGridRecord[] =>
  entries.flatMap(({ record, rows, hasGroups }) => (hasGroups ? [] : (rows ?? [record])));

/** How many rows the grid has: its entries, or what its groups hold. */
export const countChildren = (entries: readonly GridEntry[], countsEntries: boolean): number =>
  countsEntries ? entries.length : entries.reduce((sum, { rows }) => sum + (rows?.length ?? 0), 0);

/** The groups, each with all groups around it. */
function withAncestors(ids: readonly GroupId[], entries: readonly GridEntry[]): GroupId[] {
  const parents = new Map(entries.filter(isGroup).map(({ groupId, parentId }) => [groupId, parentId]));
  const climb = (id: GroupId): GroupId[] => {
    const parentId = parents.get(id);
    return [id, ...(parentId ? climb(parentId) : [])];
  };
  return ids.filter((id) => parents.has(id)).flatMap(climb);
}

/** The groups inside a group, however deep. */
export function groupsBelow(id: GroupId, entries: readonly GridEntry[]): GroupId[] {
  return entries.flatMap(({ groupId, parentId }) =>
    parentId === id && groupId !== undefined ? [groupId, ...groupsBelow(groupId, entries)] : [],
  );
}

/** The groups that are open at first: all, the first that holds records, or those that the caller names. */
export function groupsOpenedFirst(wanted: readonly GroupId[], entries: readonly GridEntry[]): GroupId[] {
  const [first] = wanted;
  if (first === '*') return entries.flatMap(({ groupId }) => groupId ?? []);
  if (typeof first !== 'number') return withAncestors(wanted, entries);
  const holder = entries.find(({ rows }) => rows);
  return isGroup(holder) ? withAncestors([holder.groupId], entries) : [];
}

/** Which records of a group are connected: the partner of each, both by their unique values. */
export function findConnectedPairs(
  records: readonly GcGridRecord[],
  uniqueField: string,
  { partnerOf, identityOf }: GridBuild,
): ReadonlyMap<unknown, unknown> {
  const partners = new Map<unknown, unknown>();
  const linked = records.filter((record) => partnerOf(record));
  if (linked.length === 0) return partners;

  const known = new Map<unknown, unknown>();
  for (const { [uniqueField]: unique } of records) {
    if (!known.has(identityOf(unique))) known.set(identityOf(unique), unique);
  }
  for (const record of linked) {
    const [one, other] = [known.get(partnerOf(record)), record[uniqueField]];
    if (one === undefined) continue;
    if (!partners.has(one)) partners.set(one, other);
    if (!partners.has(other)) partners.set(other, one);
  }
  return partners;
}
