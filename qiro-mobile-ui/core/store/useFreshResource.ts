import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import { useEffectEvent, useLayoutEffect } from 'react';
import { fetchResource } from '../requests/fetchResource.ts';
import type { ReplyOf } from '../requests/replies/index.ts';
import type { ParametersOf } from '../requests/requestTable.ts';
import { useAppDispatch, useAppSelector } from './mobileStore.ts';
import { type StoredResource, selectRecordFor } from './selectRecord.ts';

/**
 * The record of a resource that is asked for each time its screen opens, whatever the store holds, and the
 * function that asks again. The parameters stay the same for as long as the screen is open.
 */
export function useFreshResource<Key extends StoredResource>(
  key: Key,
  ...parameters: ParametersOf<Key>
): [record: FetchState<ReplyOf<Key>>, reload: () => void] {
  const dispatch = useAppDispatch();
  const record = useAppSelector((state) => selectRecordFor(state, key, ...parameters));
  const reload = () => {
    dispatch(fetchResource(key, ...parameters));
  };

  const askOnOpening = useEffectEvent(reload);
  // Before the first paint, which would else show the record as it was on the last visit.
  useLayoutEffect(() => askOnOpening(), []);

  return [record, reload];
}
