/*
 * Merges the six award lists into one set of rows and one status. The selector picks the records
 * out of the state, and the memoised function recomputes only when one of them is a new object.
 */
import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import { lruMemoize } from 'reselect';
import type { Award } from '../requests/replies/index.ts';
import { AWARD_RESOURCES } from '../requests/resources.ts';
import type { HoldingsState } from '../store/holdingsReducer.ts';
import { buildHoldingSummary } from './holdingSummary.ts';

/** The summary rows of all awards, and what their six lists are up to taken together. */
export const selectAwardsSummary = ({ rsa, options, sar, rc, psa, pc }: HoldingsState['awards']) =>
  summarise(rsa.fetch, options.fetch, sar.fetch, rc.fetch, psa.fetch, pc.fetch);

/**
 * Types and records are paired by position, so the arguments must follow the order of
 * `AWARD_RESOURCES`. One loading, failed or invalidated list marks the whole.
 */
const summarise = lruMemoize((...records: FetchState<Award[]>[]) => ({
  summary: {
    data: Object.values(AWARD_RESOURCES).flatMap(
      (type, index) => buildHoldingSummary(records[index]?.data, type) ?? [],
    ),
    isLoading: records.some(({ isLoading }) => isLoading),
    error: records.some(({ error }) => error !== null),
    dataDidInvalidate: records.some(({ dataDidInvalidate }) => dataDidInvalidate),
  },
}));
