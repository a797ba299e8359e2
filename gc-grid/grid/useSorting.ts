import { useState } from 'react';
import { isRecord } from '../model/record.ts';
import { type SortingEntry, sortBy } from '../model/sorting.ts';

/** What the grid is sorted by, and the function that sorts by a column. New data bring the caller's sorting back. */
export function useSorting(given: SortingEntry | readonly SortingEntry[], revision: object) {
  const asGiven = () => ({ revision, sorting: [given].flat().filter((entry) => isRecord(entry)) });
  const [sorted, setSorted] = useState<{ revision: object; sorting: readonly SortingEntry[] }>(asGiven);
  if (sorted.revision !== revision) setSorted(asGiven());

  const { sorting } = sorted;
  const sort = (asked: SortingEntry) => setSorted({ revision, sorting: sortBy(asked, sorting) });
  return [sorting, sort] as const;
}
