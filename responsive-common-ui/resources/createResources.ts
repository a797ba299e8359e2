import { useSelector } from 'react-redux';
import type { Client } from '../host/index.ts';
import { whileHere } from '../lifecycle/whileHere.ts';
import { type RecordsAction, reduceRecords } from './records.ts';
import type { DataOf, FetchState, QueryIfKnown, QueryOf, Resource, ResourceTable } from './resource.ts';
import { isNeeded, type ResourcesState, type Thunk, type UseResource, useRecord } from './useRecord.ts';
import { createViewers } from './viewers.ts';

/**
 * The fetched data of one app, from a table that says how each resource is asked for. A record belongs to its
 * key and query. It stays until its key is asked for with another query and no screen shows it any more.
 */
export function createResources<const Table extends ResourceTable>(client: Client, table: Table) {
  type Key = keyof Table & string;

  const rows: Readonly<Record<Key, Resource<never, unknown>>> = table;
  /** How resources stand that were never asked for: always the same records, so that nothing redraws. */
  const unasked: Readonly<Record<string, FetchState>> = Object.fromEntries(
    Object.entries(table).map(([key, { initial }]) => [
      key,
      { data: initial, isLoading: false, error: null, dataDidInvalidate: true },
    ]),
  );
  const viewers = createViewers();
  let lastId = 0;

  /** The record of a resource as it was asked for with this query. */
  function select<Name extends Key>(
    { resources }: ResourcesState,
    key: Name,
    ...query: QueryOf<Table[Name]>
  ): FetchState<DataOf<Table[Name]>> {
    return (resources[key]?.[textOf(query)] ?? unasked[key]) as FetchState<DataOf<Table[Name]>>;
  }

  /** Asks for a resource, whatever is there. It ends when the request has settled. */
  const fetch =
    <Name extends Key>(key: Name, ...query: QueryOf<Table[Name]>): Thunk =>
    async (dispatch, getState) => {
      const row = rows[key];
      lastId += 1;
      const place = { key, query: textOf(query), id: lastId };
      const dropped = Object.keys(getState().resources[key] ?? {}).filter(
        (text) => text !== place.query && !viewers.has(key + text),
      );
      dispatch({
        type: `${key}_REQUEST_STARTED`,
        started: { ...place, initial: row.initial, dropped },
      });
      const [parameters] = query;
      const outcome = await ask(client, row, parameters as never);
      // Only the newest request of a record writes, and none after the record was forgotten.
      if (getState().resources[key]?.[place.query]?.latest !== place.id) return;
      dispatch(
        'data' in outcome
          ? { type: `${key}_REQUEST_SUCCESS`, succeeded: { ...place, ...outcome } }
          : { type: `${key}_REQUEST_FAILURE`, failed: { ...place, ...outcome } },
      );
    };

  /** Asks for a resource only where it is missing or out of date. */
  const load =
    <Name extends Key>(key: Name, ...query: QueryOf<Table[Name]>): Thunk =>
    async (dispatch, getState) => {
      if (isNeeded(select(getState(), key, ...query))) await fetch(key, ...query)(dispatch, getState);
    };

  /**
   * Asks for a resource before the first screen opens, which then finds it fresh. Who goes elsewhere before a screen
   * shows it leaves nothing behind: a later visit begins with data of its own. For them it never ends, so that nothing
   * follows on it.
   */
  const loadAhead =
    <Name extends Key>(key: Name, ...query: QueryOf<Table[Name]>): Thunk =>
    async (dispatch, getState) => {
      if (!isNeeded(select(getState(), key, ...query))) return;
      const place = { key, query: textOf(query) };
      const name = key + place.query;
      viewers.addLoadedAhead(name);
      await whileHere(fetch(key, ...query)(dispatch, getState), () => {
        if (viewers.takeLoadedAhead(name)) dispatch({ type: 'RESET_DATA', forgotten: place });
      });
    };

  return {
    reducer: reduceRecords,
    select,
    fetch,
    load,
    loadAhead,
    /** Whether a resource that takes no query was loaded ahead of a screen that has not opened yet. */
    isLoadedAhead: (key: Key): boolean => viewers.isLoadedAhead(key),
    /**
     * The record of a resource for a screen, which asks for it as its row says, and `reload`, which asks again.
     * `isLoading` already holds at the first drawing. Nothing is asked for while `key`, or the query that the
     * resource takes, is missing.
     */
    useResource: (<Name extends Key>(key: Name | null, ...given: QueryIfKnown<Table[Name]>) => {
      const isQueryMissing = given.length > 0 && (given[0] ?? null) === null;
      const query = given as QueryOf<Table[Name]>;
      return useRecord<DataOf<Table[Name]>>(
        key === null || isQueryMissing
          ? null
          : {
              name: key + textOf(query),
              isAlwaysFresh: rows[key].isAlwaysFresh ?? false,
              viewers,
              select: (state) => select(state, key, ...query),
              fetch: fetch(key, ...query),
            },
        key && rows[key].initial,
      );
    }) as UseResource<Table>,
    /** What a screen shows of a resource that another one, such as the root of its tab, asks for. */
    useData: <Name extends Key>(key: Name, ...query: QueryOf<Table[Name]>): DataOf<Table[Name]> =>
      useSelector((state: ResourcesState) => select(state, key, ...query).data),
    /** Marks records as out of date, so that the screens that show them ask again: without keys, all of them. */
    invalidate: (...keys: Key[]): RecordsAction => ({
      type: 'INVALIDATE_DATA',
      invalidated: keys.length > 0 ? keys : Object.keys(table),
    }),
    /** Forgets records: without keys, all of them. Replies that are still under way come to nothing. */
    reset: (...keys: Key[]): RecordsAction => ({
      type: 'RESET_DATA',
      reset: keys.length > 0 ? keys : Object.keys(table),
    }),
    /** Clears every error, so that the screens ask again for what failed. */
    replyFailedRequests: (): RecordsAction => ({ type: 'REPLY_FAILED_REQUESTS', retried: true }),
  };
}

async function ask(
  client: Client,
  { request, read }: Resource<never, unknown>,
  query: never,
): Promise<{ data: unknown } | { error: string }> {
  try {
    const { data } = await client(request(query));
    return { data: read(data) };
  } catch (error) {
    return { error: error instanceof Error ? error.message : String(error) };
  }
}

/** Queries are small records of texts and numbers; their JSON text tells them apart. */
const textOf = (query: readonly unknown[]) => JSON.stringify(query[0]) ?? '';
