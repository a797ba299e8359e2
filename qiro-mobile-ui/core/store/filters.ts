/*
 * Keeps one filter for each listing name; applying a filter replaces that listing's former filter
 * whole and leaves the other listings as they were.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { ListingFilter } from '#core/filters/filterSections.ts';

export const applyFilter = createAction<{ listing: string; filter: ListingFilter }>('APPLY_FILTERS');

/** The filters that the participant has set, by listing. */
export function filters(
  state: Readonly<Record<string, ListingFilter>> = {},
  action: UnknownAction,
): Readonly<Record<string, ListingFilter>> {
  if (!applyFilter.match(action)) return state;
  const { listing, filter } = action.payload;
  return { ...state, [listing]: filter };
}
