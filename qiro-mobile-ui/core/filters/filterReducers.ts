/*
 * Builds the reducers that keep each listing's filter in the store. A change is merged into the
 * filter, while a successful load of an activity listing also selects a tab.
 */
import {
  type AppAction,
  buildActionType,
  isRequestSuccess,
  RequestStatus,
} from '../requests/resourceActions.ts';
import {
  type ActivityListingKey,
  DEFAULT_FILTERS,
  filterDefinitions,
  type ListingKey,
} from './filterDefinitions.ts';
import { filterRecords } from './filterRecords.ts';
import type { ListingFilter } from './filterSections.ts';

/** Changes the members of a listing's filter that `filter` names, and no others. */
export const applyFilters = (key: ListingKey, filter: ListingFilter): AppAction => ({
  type: buildActionType(key, RequestStatus.APPLY_FILTERS),
  payload: filter,
});

/** The filter of one listing. */
export function createFilterReducer(
  key: ListingKey,
  initial: ListingFilter = filterDefinitions[key].defaults,
) {
  return (state = initial, { type, payload }: AppAction): ListingFilter =>
    type === buildActionType(key, RequestStatus.APPLY_FILTERS)
      ? { ...state, ...(payload as ListingFilter) }
      : state;
}

/** The filter of an activity listing, which opens on the first status that has records. */
export function createActivityFilterReducer(key: ActivityListingKey) {
  // Both steps see every action, the merge first, so that the tab is chosen with the filter as it
  // stands after the action.
  const reduceFilter = createFilterReducer(key, DEFAULT_FILTERS[key]);
  const autoSelectStatus = createStatusAutoSelectReducer(key);
  return (state: ListingFilter | undefined, action: AppAction) =>
    autoSelectStatus(reduceFilter(state, action), action);
}

function createStatusAutoSelectReducer(key: ActivityListingKey) {
  return (filter: ListingFilter, action: AppAction): ListingFilter => {
    if (!isRequestSuccess(action, key)) return filter;
    const records = action.payload as readonly object[];
    // Tries a tab with the other criteria unchanged, so records that these hide do not count.
    const hasRecords = (byStatus: string) => filterRecords(key, { ...filter, byStatus }, records).length > 0;
    // If OPEN has no records and COMPLETED, next in order, has some, COMPLETED is selected. If no
    // tab has any, the current one stays.
    const byStatus = filterDefinitions[key].statuses.find(hasRecords) ?? filter.byStatus ?? null;
    return {
      ...filter,
      byStatus,
      ...(key === 'TAX_PAYMENT_ELECTIONS' && { isInitFilterApplied: true }),
    };
  };
}
