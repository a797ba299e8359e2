import { lruMemoize } from 'reselect';
import { filterDefinitions, type ListingKey } from './filterDefinitions.ts';
import { filterRecords } from './filterRecords.ts';
import type { ListingFilter } from './filterSections.ts';

/** When the first list was loaded: the day from which dates can be chosen where no record is older. */
export const firstListTime = new Date();

const remember = lruMemoize(
  (filter: ListingFilter, records: readonly object[], key: ListingKey) => filterRecords(key, filter, records),
  { maxSize: 20 },
);

/** The records that a listing shows: the very same list while neither its filter nor its records change. */
export const selectFilteredRecords = <Row extends object>(
  { filter, fetch }: { filter: ListingFilter; fetch: { data: readonly Row[] } },
  key: ListingKey,
) => remember(filter, fetch.data, key) as Row[];

/** Whether the participant has narrowed a listing. The status tab does not count. */
export const isFilterApplied = (key: ListingKey, filter: ListingFilter): boolean =>
  Object.entries(filterDefinitions[key].defaults).some(([name, value]) => filter[name] !== value);
