import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Records, RecordsAction } from './records.ts';
import type { DataOf, FetchState, QueryIfKnown, ResourceTable } from './resource.ts';
import type { Viewers } from './viewers.ts';

/** A store that keeps the records; the reducer of the resources stands in it under this name. */
export interface ResourcesState {
  resources: Records;
}

export type Thunk = (
  dispatch: (action: RecordsAction) => unknown,
  getState: () => ResourcesState,
) => Promise<void>;

interface Reading<Data> {
  /** Names the record among all. */
  name: string;
  isAlwaysFresh: boolean;
  viewers: Viewers;
  select: (state: ResourcesState) => FetchState<Data>;
  fetch: Thunk;
}

/** A record as a screen finds it. */
export type ShownRecord<Data> = FetchState<Data> & {
  /** Asks again, whatever is there. */
  reload: () => void;
};

/** Where its key may be missing, so may its data. */
export interface UseResource<Table extends ResourceTable> {
  <Key extends keyof Table & string>(
    key: Key,
    ...query: QueryIfKnown<Table[Key]>
  ): ShownRecord<DataOf<Table[Key]>>;
  <Key extends keyof Table & string>(
    key: Key | null,
    ...query: QueryIfKnown<Table[Key]>
  ): ShownRecord<DataOf<Table[Key]> | undefined>;
}

/** Shows one record and asks for it; without a reading, shows `initial` and asks for nothing. */
export function useRecord<Data>(reading: Reading<Data> | null, initial: unknown): ShownRecord<Data> {
  const store = useStore<ResourcesState, RecordsAction>();
  const record = useSelector((state: ResourcesState) => reading?.select(state)) ?? {
    data: initial as Data,
    isLoading: false,
    error: null,
    dataDidInvalidate: false,
  };
  const reload = () => {
    reading?.fetch(store.dispatch, store.getState);
  };

  const name = reading?.name;
  const open = useEffectEvent((opened: string) => {
    if (!reading) return;
    const close = reading.viewers.add(opened);
    const isFresh = reading.viewers.takeLoadedAhead(opened) || reading.select(store.getState()).isLoading;
    if (reading.isAlwaysFresh && !isFresh) reload();
    return close;
  });
  // Before the first paint, which would else show the record as it was on the last visit.
  useLayoutEffect(() => (name === undefined ? undefined : open(name)), [name]);
  // After every drawing, because the record may have been invalidated by anybody.
  useLayoutEffect(() => {
    if (reading && isNeeded(reading.select(store.getState()))) reload();
  });

  return { ...record, isLoading: record.isLoading || isNeeded(record), reload };
}

/** Whether a record has to be asked for: it is missing or out of date, and neither on its way nor failed. */
export function isNeeded({ dataDidInvalidate, isLoading, error }: FetchState): boolean {
  return dataDidInvalidate && !isLoading && error === null;
}
