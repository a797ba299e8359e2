import type { HoldingsState } from '../store/holdingsReducer.ts';
import { buildHoldingSummary, type HoldingSummary } from './holdingSummary.ts';

/** The summary rows of all awards, and what their six lists are up to taken together. */
export function selectAwardsSummary({ rsa, options, sar, rc, psa, pc }: HoldingsState['awards']) {
  const records = [rsa, options, sar, rc, psa, pc].map(({ fetch }) => fetch);
  const data = [
    buildHoldingSummary(rsa.fetch.data, 'AWARDS_RSA'),
    buildHoldingSummary(options.fetch.data, 'AWARDS_OPTIONS'),
    buildHoldingSummary(sar.fetch.data, 'AWARDS_SAR'),
    buildHoldingSummary(rc.fetch.data, 'AWARDS_RC'),
    buildHoldingSummary(psa.fetch.data, 'AWARDS_PSA'),
    buildHoldingSummary(pc.fetch.data, 'AWARDS_PC'),
  ].filter((row): row is HoldingSummary => row !== null);
  return {
    summary: {
      data,
      isLoading: records.some(({ isLoading }) => isLoading),
      error: records.some(({ error }) => error !== null),
      dataDidInvalidate: records.some(({ dataDidInvalidate }) => dataDidInvalidate),
    },
  };
}
