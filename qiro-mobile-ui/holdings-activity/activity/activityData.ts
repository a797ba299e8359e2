import { whileHere } from '@zek/responsive-common-ui/while-here';
import { ACTIVITY_TYPE, ACTIVITY_TYPE_PAGES, type ActivityType } from '#core/activity/activityTypes.ts';
import { resources } from '#core/resources.ts';
import type { AppThunk, MobileState } from '#core/state.ts';
import { availableActivities } from './availableActivities.ts';

/** What the tab shows around its lists, in the order in which it is asked for. */
const shown = [
  'AVAILABLE_TYPES',
  'PARTICIPANT_SUMMARY',
  'COMPANY_SETTINGS',
  'ASSET_SUMMARY_VALUE',
  'CURRENCY_SUMMARY',
] as const;

/** What it waits for. */
const needed = ['AVAILABLE_TYPES', 'ASSET_SUMMARY_VALUE', 'PARTICIPANT_SUMMARY'] as const;

/** All of it in the order of a refresh. */
const shownAnew = [...needed, 'CURRENCY_SUMMARY', 'COMPANY_SETTINGS'] as const;

/** Tax elections are valued at a share price, which their list asks for first. */
const lists = {
  orders: 'ORDERS',
  esppElections: 'ESPP_ELECTIONS',
  cashDisbursements: 'CASH_DISBURSEMENTS',
  taxPaymentElections: null,
} as const satisfies Record<ActivityType, unknown>;

/** Asks for what the tab has not got yet around its lists. */
export const loadTab = (): AppThunk<Promise<void>[]> => (dispatch) =>
  shown.map((key) => dispatch(resources.load(key)));

/** Asks for all of it anew, after something has failed. */
export const reloadTab = (): AppThunk => (dispatch) => {
  // A list that has failed with it is then asked for by its screen.
  dispatch(resources.replyFailedRequests());
  for (const key of shownAnew) dispatch(resources.fetch(key));
};

export const selectNeeded = (state: MobileState) => needed.map((key) => resources.select(state, key));

/** Asks for what the tab shows at this address, with the list that opens first. */
export const loadActivity =
  (hash: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [availableTypes] = dispatch(loadTab());
    let type = Object.values(ACTIVITY_TYPE).find((name) => hash.startsWith(ACTIVITY_TYPE_PAGES[name].uri));
    if (!type) {
      await whileHere(availableTypes);
      [type] = availableActivities(resources.select(getState(), 'AVAILABLE_TYPES').data);
    }
    const list = type && lists[type];
    if (list) await dispatch(resources.loadAhead(list));
  };
