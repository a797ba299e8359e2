/*
 * Holds the applied filters in the store, where a listing without an entry falls back to its
 * defaults in useFilter.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { ListingFilter } from './filterSections.ts';

export const applyFilter = createAction<{ listing: string; filter: ListingFilter }>('APPLY_FILTERS');

/** The filters that the participant has set, by listing. */
export type AppliedFilters = Readonly<Record<string, ListingFilter>>;

export function filters(state: AppliedFilters = {}, action: UnknownAction): AppliedFilters {
  if (!applyFilter.match(action)) return state;
  const { listing, filter } = action.payload;
  // Replaces the listing's filter whole, so the payload must be complete.
  return { ...state, [listing]: filter };
}
