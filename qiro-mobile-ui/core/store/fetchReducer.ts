/*
 * Turns the actions of one resource into the events that the shared fetch state understands.
 * `createFetchReducer` binds a key, `toEvent` translates an action for that key, and
 * `reduceFetchState` computes the next record.
 */
import {
  createFetchState,
  type FetchEvent,
  type FetchState,
  reduceFetchState,
} from '@zek/responsive-common-ui/fetch-state';
import type { ReplyOf } from '../requests/replies/index.ts';
import { type AppAction, buildActionType, RequestStatus } from '../requests/resourceActions.ts';
import type { ResourceKey } from '../requests/resources.ts';

/** The reducer of one resource's record. */
export function createFetchReducer<Key extends ResourceKey>(key: Key) {
  return (
    state: FetchState<ReplyOf<Key>> = createFetchState(),
    action: AppAction,
  ): FetchState<ReplyOf<Key>> => {
    const event = toEvent(key, action);
    // Actions of other resources give no event, and the same state object is returned, so nothing
    // that reads the record sees a change.
    return event ? reduceFetchState(state, event) : state;
  };
}

function toEvent(key: ResourceKey, { type, payload, error, request }: AppAction): FetchEvent | undefined {
  switch (type) {
    case buildActionType(key, RequestStatus.REQUEST_STARTED):
      // The id and the parameters stay with the record; without a request the id is 0.
      return { kind: 'started', id: request?.id ?? 0, parameters: request?.parameters };
    case buildActionType(key, RequestStatus.REQUEST_SUCCESS):
      return { kind: 'succeeded', data: payload };
    case buildActionType(key, RequestStatus.REQUEST_FAILURE):
      // The record keeps text only: the message of an `Error`, or any other value turned into a
      // string.
      return { kind: 'failed', error: error instanceof Error ? error.message : String(error) };
    case buildActionType(key, RequestStatus.INVALIDATE_DATA):
      return { kind: 'invalidated' };
    case buildActionType(key, RequestStatus.RESET_DATA):
      return { kind: 'reset' };
    default:
      return undefined;
  }
}
