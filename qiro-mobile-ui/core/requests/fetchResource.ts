import { isFor, shouldFetch } from '@zek/responsive-common-ui/fetch-state';
import { apiRequest } from '../configuration/apiRequest.ts';
import type { AppThunk } from '../store/mobileStore.ts';
import { type StoredResource, selectRecord } from '../store/selectRecord.ts';
import { buildResourceRequest, transformReply } from './buildResourceRequest.ts';
import type { ParametersOf } from './requestTable.ts';
import { buildActionType, RequestStatus } from './resourceActions.ts';

let lastId = 0;

/**
 * Asks for a resource and puts the outcome into its record. Requests of one resource may overlap: only the
 * newest writes, and none after the record was reset, so that no reply shows up under another record.
 */
export const fetchResource =
  <Key extends StoredResource>(key: Key, ...parameters: ParametersOf<Key>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    lastId += 1;
    const id = lastId;
    const isSuperseded = () => selectRecord(getState(), key).latest?.id !== id;

    dispatch({
      type: buildActionType(key, RequestStatus.REQUEST_STARTED),
      request: { id, parameters: parameters[0] },
    });
    try {
      const { data } = await apiRequest(buildResourceRequest(key, ...parameters));
      const payload = transformReply(key, data);
      if (!isSuperseded()) dispatch({ type: buildActionType(key, RequestStatus.REQUEST_SUCCESS), payload });
    } catch (error) {
      if (!isSuperseded()) dispatch({ type: buildActionType(key, RequestStatus.REQUEST_FAILURE), error });
    }
  };

/** Asks for a resource only where its record lacks it: not loaded, out of date, or loaded for others. */
export const loadResource =
  <Key extends StoredResource>(key: Key, ...parameters: ParametersOf<Key>): AppThunk =>
  (dispatch, getState) => {
    const record = selectRecord(getState(), key);
    const isNeeded = !isFor(record, parameters[0]) || shouldFetch(record);
    if (isNeeded) dispatch(fetchResource(key, ...parameters));
  };
