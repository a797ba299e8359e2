import { fetchResource } from '../../core/requests/fetchResource.ts';
import type { AppThunk, MobileStoreState } from '../../core/store/mobileStore.ts';
import { selectRecord } from '../../core/store/selectRecord.ts';
import { companySettingsQuery } from '../transactions/companySettings.ts';

const awardLists = [
  'AWARDS_OPTIONS',
  'AWARDS_RSA',
  'AWARDS_SAR',
  'AWARDS_RC',
  'AWARDS_PSA',
  'AWARDS_PC',
] as const;

/** What the tab shows, in the order in which it is asked for; what stands together is asked for together. */
const groups = [
  ['STOCK_QUOTE'],
  ['CURRENCY_SUMMARY'],
  ['PARTICIPANT_SUMMARY'],
  ['OTHER_HOLDINGS_SUMMARY'],
  ['SHARES_SUMMARY'],
  awardLists,
  ['ASSET_SUMMARY_VALUE'],
] as const;

type Group = (typeof groups)[number];

const fetchSettings = () => fetchResource('COMPANY_SETTINGS', companySettingsQuery());

function statusOf(state: MobileStoreState, group: Group) {
  const records = group.map((key) => selectRecord(state, key));
  if (records.some((record) => record.isLoading)) return 'loading';
  if (records.some((record) => record.error)) return 'failed';
  return records.some((record) => record.dataDidInvalidate) ? 'missing' : 'ready';
}

/** How far the tab's data are; the settings of the company don't hold it up. */
export function selectHoldingsStatus(state: MobileStoreState) {
  const reached = groups.map((group) => statusOf(state, group));
  return (['missing', 'loading', 'failed'] as const).find((status) => reached.includes(status)) ?? 'ready';
}

/** Asks for what the tab has not got yet. */
export const loadHoldings = (): AppThunk => (dispatch, getState) => {
  for (const group of groups) {
    if (statusOf(getState(), group) !== 'missing') continue;
    for (const key of group) {
      dispatch(fetchResource(key));
      if (key === 'SHARES_SUMMARY') dispatch(fetchSettings());
    }
  }
};

/** Asks for everything anew, after something has failed. */
export const reloadHoldings = (): AppThunk => (dispatch) => {
  dispatch(fetchResource('STOCK_QUOTE'));
  dispatch(fetchResource('CURRENCY_SUMMARY'));
  dispatch(fetchResource('PARTICIPANT_SUMMARY'));
  dispatch(fetchSettings());
  for (const key of awardLists) dispatch(fetchResource(key));
  dispatch(fetchResource('SHARES_SUMMARY'));
  dispatch(fetchResource('OTHER_HOLDINGS_SUMMARY'));
  dispatch(fetchResource('ASSET_SUMMARY_VALUE'));
};
