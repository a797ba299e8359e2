import { resources } from '#core/resources.ts';
import type { AppThunk, MobileState } from '#core/state.ts';

const basics = ['STOCK_QUOTE', 'CURRENCY_SUMMARY', 'PARTICIPANT_SUMMARY'] as const;
const otherHoldings = ['OTHER_HOLDINGS_SUMMARY', 'SHARES_SUMMARY'] as const;
const settingsAndAwards = [
  'COMPANY_SETTINGS',
  'AWARDS_OPTIONS',
  'AWARDS_RSA',
  'AWARDS_SAR',
  'AWARDS_RC',
  'AWARDS_PSA',
  'AWARDS_PC',
] as const;

/** What the tab shows, in the order in which it is asked for. */
const shown = [...basics, ...otherHoldings, ...settingsAndAwards, 'ASSET_SUMMARY_VALUE'] as const;

/** All that the tab shows in the order of a refresh, which asks for the settings before the holdings. */
const shownAnew = [
  ...basics,
  ...settingsAndAwards,
  ...[...otherHoldings].reverse(),
  'ASSET_SUMMARY_VALUE',
] as const;

/** What the tab waits for: all but the company's settings, for which see `retryCompanySettings`. */
const needed = shown.filter((key) => key !== 'COMPANY_SETTINGS');

/** Asks for what the tab has not got yet, and ends when all that it waits for has settled. */
export const loadHoldings = (): AppThunk<Promise<unknown>> => (dispatch, getState) => {
  // The settings say how shares are counted: they are asked for anew with the shares.
  if (resources.select(getState(), 'SHARES_SUMMARY').dataDidInvalidate) {
    dispatch(resources.invalidate('COMPANY_SETTINGS'));
  }
  const requests = new Map(shown.map((key) => [key, dispatch(resources.load(key))]));
  return Promise.all(needed.map((key) => requests.get(key)));
};

/** Asks for everything anew, after something has failed. */
export const reloadHoldings = (): AppThunk => (dispatch) => {
  dispatch(resources.invalidate('AWARDS_ACTIONS', 'SHARES_SUMMARY_ACTIONS', 'OTHER_HOLDINGS_ACTIONS'));
  for (const key of shownAnew) dispatch(resources.fetch(key));
};

/** How far the tab's data are. */
export function selectHoldingsStatus(state: MobileState): 'missing' | 'loading' | 'failed' | 'ready' {
  const records = needed.map((key) => resources.select(state, key));
  if (records.some(({ dataDidInvalidate, isLoading, error }) => dataDidInvalidate && !isLoading && !error))
    return 'missing';
  if (records.some(({ isLoading }) => isLoading)) return 'loading';
  return records.some(({ error }) => error) ? 'failed' : 'ready';
}
