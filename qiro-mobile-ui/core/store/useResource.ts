import { createFetchState, type FetchState, shouldFetch } from '@zek/responsive-common-ui/fetch-state';
import { useEffect } from 'react';
import { loadResource } from '../requests/fetchResource.ts';
import type { ReplyOf } from '../requests/replies/index.ts';
import type { ParametersOf } from '../requests/requestTable.ts';
import { useAppDispatch, useAppSelector } from './mobileStore.ts';
import { type StoredResource, selectRecordFor } from './selectRecord.ts';

/**
 * The record of a resource as it was asked for with these parameters; asks for it where it is missing or out
 * of date. `isLoading` already holds at the first drawing. Where `key` is null, nothing is asked for.
 */
export function useResource<Key extends StoredResource>(
  key: Key | null,
  ...parameters: ParametersOf<Key>
): FetchState<ReplyOf<Key>> {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => key && selectRecordFor(state, key, ...parameters));

  // After every drawing, because the record may have been invalidated by anybody.
  useEffect(() => {
    if (key) dispatch(loadResource(key, ...parameters));
  });

  if (!record) return createFetchState();
  return shouldFetch(record) ? { ...record, isLoading: true } : record;
}
