import type { ResourceKey } from './resources.ts';

/** What follows a resource's key in the types of its actions. */
export const RequestStatus = {
  REQUEST_STARTED: '_REQUEST_STARTED',
  REQUEST_SUCCESS: '_REQUEST_SUCCESS',
  REQUEST_FAILURE: '_REQUEST_FAILURE',
  INVALIDATE_DATA: '_INVALIDATE_DATA',
  RESET_DATA: '_RESET_DATA',
  CANCEL_STARTED: '_CANCEL_STARTED',
  CANCEL_SUCCESS: '_CANCEL_SUCCESS',
  CANCEL_FAILURE: '_CANCEL_FAILURE',
  APPLY_FILTERS: '_APPLY_FILTERS',
} as const;

type Suffix = (typeof RequestStatus)[keyof typeof RequestStatus];

export const REPLY_FAILED_REQUESTS = 'REPLY_FAILED_REQUESTS';

/** Any action of the store. */
export interface AppAction {
  type: string;
  payload?: unknown;
  error?: unknown;
  /** Identifies the request that a start action belongs to. */
  request?: { id: number; parameters: unknown };
}

export const buildActionType = (key: ResourceKey, suffix: Suffix) => `${key}${suffix}` as const;

export const isRequestSuccess = ({ type }: AppAction, key: ResourceKey) =>
  type === buildActionType(key, RequestStatus.REQUEST_SUCCESS);

export const isInvalidateAction = ({ type }: AppAction, key: ResourceKey) =>
  type === buildActionType(key, RequestStatus.INVALIDATE_DATA);

export const isAnyRequestSuccess = (action: AppAction, keys: Readonly<Record<string, ResourceKey>>) =>
  Object.values(keys).some((key) => isRequestSuccess(action, key));

/** Marks a resource's record as out of date, so that the next screen that needs it asks again. */
export const invalidateResource = (key: ResourceKey): AppAction => ({
  type: buildActionType(key, RequestStatus.INVALIDATE_DATA),
});

export const resetResource = (key: ResourceKey): AppAction => ({
  type: buildActionType(key, RequestStatus.RESET_DATA),
});

/** Clears every error of the store, so that the screens ask again for what failed. */
export const replyFailedRequests = (): AppAction => ({ type: REPLY_FAILED_REQUESTS });
