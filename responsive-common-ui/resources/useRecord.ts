import { useEffectEvent, useLayoutEffect } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { Readers } from './readers.ts';
import type { Records, RecordsAction } from './records.ts';
import type { FetchState } from './resource.ts';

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
  readers: Readers;
  select: (state: ResourcesState) => FetchState<Data>;
  fetch: Thunk;
}

const nothing: FetchState = { data: undefined, isLoading: false, error: null, dataDidInvalidate: false };

/** Shows one record and asks for it; without a reading, shows and asks for nothing. */
export function useRecord<Data>(reading: Reading<Data> | null): FetchState<Data> & { reload: () => void } {
  const store = useStore<ResourcesState, RecordsAction>();
  const record = useSelector((state: ResourcesState) =>
    reading ? reading.select(state) : (nothing as FetchState<Data>),
  );
  const reload = () => {
    reading?.fetch(store.dispatch, store.getState);
  };

  const name = reading?.name;
  const open = useEffectEvent((opened: string) => {
    const close = reading?.readers.add(opened);
    if (reading?.isAlwaysFresh && !reading.select(store.getState()).isLoading) reload();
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

function isNeeded({ dataDidInvalidate, isLoading, error }: FetchState): boolean {
  return dataDidInvalidate && !isLoading && error === null;
}
