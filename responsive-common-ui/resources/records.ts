import type { FetchState } from './resource.ts';

/** The record of one key and query, with the request that may write it. */
export interface StoredRecord extends FetchState {
  latest: number;
  /** The data were invalidated while the latest request was under way: its reply is out of date, too. */
  isOutdated: boolean;
}

/** Every record of an app, by resource key and the JSON text of its query. */
export type Records = Readonly<Record<string, Readonly<Record<string, StoredRecord>>>>;

interface RecordPlace {
  key: string;
  query: string;
}

interface Place extends RecordPlace {
  /** Tells the requests of one record apart: only the newest writes. */
  id: number;
}

/** Told apart by what they carry: the types of most hold the name of their resource. */
export type RecordsAction = { type: string } & (
  | { started: Place & { initial: unknown; dropped: readonly string[] } }
  | { succeeded: Place & { data: unknown } }
  | { failed: Place & { error: string } }
  | { invalidated: readonly string[] }
  | { forgotten: RecordPlace }
  | { reset: readonly string[] }
  | { retried: true }
);

/** Keeps the records. Actions of other kinds pass by. */
export function reduceRecords(records: Records = {}, action: { type: string }): Records {
  if (isA(action, 'started')) {
    const { key, query, id, initial, dropped } = action.started;
    const kept = Object.entries(records[key] ?? {}).filter(([name]) => !dropped.includes(name));
    const known = records[key]?.[query] ?? { data: initial, dataDidInvalidate: true };
    const record = { ...known, isLoading: true, error: null, latest: id, isOutdated: false };
    return { ...records, [key]: { ...Object.fromEntries(kept), [query]: record } };
  }
  if (isA(action, 'succeeded')) {
    const { data } = action.succeeded;
    return settle(records, action.succeeded, ({ isOutdated }) => ({ data, dataDidInvalidate: isOutdated }));
  }
  if (isA(action, 'failed')) {
    const { error } = action.failed;
    return settle(records, action.failed, () => ({ error }));
  }
  if (isA(action, 'invalidated')) {
    return change(records, action.invalidated, (record) => ({
      ...record,
      dataDidInvalidate: true,
      error: null,
      isOutdated: record.isLoading,
    }));
  }
  if (isA(action, 'forgotten')) {
    const { key, query } = action.forgotten;
    const { [query]: _, ...kept } = records[key] ?? {};
    return { ...records, [key]: kept };
  }
  if (isA(action, 'reset')) {
    const { reset } = action;
    return Object.fromEntries(Object.entries(records).filter(([key]) => !reset.includes(key)));
  }
  if (isA(action, 'retried')) {
    return change(records, Object.keys(records), (record) =>
      record.error === null ? record : { ...record, error: null, dataDidInvalidate: true },
    );
  }
  return records;
}

type ActionWith<Kind extends string> = Extract<RecordsAction, Record<Kind, unknown>>;

function isA<Kind extends string>(action: { type: string }, kind: Kind): action is ActionWith<Kind> {
  return kind in action;
}

function settle(
  records: Records,
  { key, query }: Place,
  outcome: (record: StoredRecord) => Partial<StoredRecord>,
): Records {
  const record = records[key]?.[query];
  if (!record) return records;
  const settled = { ...record, ...outcome(record), isLoading: false };
  return { ...records, [key]: { ...records[key], [query]: settled } };
}

function change(
  records: Records,
  keys: readonly string[],
  toChanged: (record: StoredRecord) => StoredRecord,
): Records {
  return Object.fromEntries(
    Object.entries(records).map(([key, ofKey]) => [
      key,
      keys.includes(key)
        ? Object.fromEntries(Object.entries(ofKey).map(([query, record]) => [query, toChanged(record)]))
        : ofKey,
    ]),
  );
}
