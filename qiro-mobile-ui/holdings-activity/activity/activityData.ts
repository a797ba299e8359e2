import { ACTIVITY_TYPE, ACTIVITY_TYPE_PAGES, type ActivityType } from '#core/activity/activityTypes.ts';
import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';
import { availableActivities } from './availableActivities.ts';

/** What the tab shows around its lists, in the order in which it is asked for. */
const shown = [
  'AVAILABLE_TYPES',
  'PARTICIPANT_SUMMARY',
  'COMPANY_SETTINGS',
  'ASSET_SUMMARY_VALUE',
  'CURRENCY_SUMMARY',
] as const;

/** Tax elections are valued at a share price, which their list asks for first. */
const lists = {
  orders: 'ORDERS',
  esppElections: 'ESPP_ELECTIONS',
  cashDisbursements: 'CASH_DISBURSEMENTS',
  taxPaymentElections: null,
} as const satisfies Record<ActivityType, unknown>;

/** Asks for what the tab shows at this address, with the list that opens first. */
export const loadActivity =
  (hash: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [availableTypes] = shown.map((key) => dispatch(resources.loadAhead(key)));
    let type = Object.values(ACTIVITY_TYPE).find((name) => hash.startsWith(ACTIVITY_TYPE_PAGES[name].uri));
    if (!type) {
      await availableTypes;
      [type] = availableActivities(resources.select(getState(), 'AVAILABLE_TYPES').data);
    }
    const list = type && lists[type];
    if (list) await dispatch(resources.loadAhead(list));
  };
