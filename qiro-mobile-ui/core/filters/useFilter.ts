import { useMemo } from 'react';
import { useAppDispatch, useAppSelector } from '#core/state.ts';
import { applyFilter } from './appliedFilters.ts';
import { filterRecords, isNarrowed } from './filterRecords.ts';
import type { ListingCriteria, ListingFilter } from './filterSections.ts';

/** The filter that the participant has set for a listing, and what sets another one. */
export function useFilter(
  listing: string,
  { defaults }: ListingCriteria,
): [filter: ListingFilter, apply: (filter: ListingFilter) => void] {
  const dispatch = useAppDispatch();
  const filter = useAppSelector(({ filters }) => filters[listing]) ?? defaults;
  return [filter, (changed) => dispatch(applyFilter({ listing, filter: changed }))];
}

/** The records that a listing shows: the very same list while nothing changes, because a new one scrolls to its top. */
export function useFilteredRecords<Row extends object>(
  listing: string,
  criteria: ListingCriteria,
  records: readonly Row[],
  status: string | null = null,
): [shown: readonly Row[], isNarrowed: boolean] {
  const [filter] = useFilter(listing, criteria);
  const shown = useMemo(
    () => filterRecords(criteria, { ...filter, byStatus: status }, records),
    [criteria, filter, records, status],
  );
  return [shown, isNarrowed(criteria, filter)];
}
