/*
 * Builds the activity branch of the store from small reducers, each bound to one resource key.
 * `combineReducers` hands each action to all of them, and the key decides which one reacts, so the
 * four lists keep separate filters and fetch records. What the user has selected lies beside them
 * in `common`, which is shared by the whole branch.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { ACTIVITY_TYPE, type ActivityType } from '../activity/activityTypes.ts';
import { createActivityFilterReducer } from '../filters/filterReducers.ts';
import type { AppAction } from '../requests/resourceActions.ts';
import { createCancelReducer } from './cancelReducer.ts';
import { createFetchReducer } from './fetchReducer.ts';
import { type ActivitySelection, updateActivityType, updateActivityViewDetailsId } from './uiActions.ts';

/**
 * The selected id is null until one is chosen. Changing the activity leaves it as it was, since
 * each action replaces only its own member.
 */
interface Selection {
  selectedActivity: ActivityType;
  selectedViewDetailsId: ActivitySelection | null;
}

function common(
  state: Selection = { selectedActivity: ACTIVITY_TYPE.ORDERS, selectedViewDetailsId: null },
  action: AppAction,
): Selection {
  // `match` compares the action's type and also narrows its payload, so no cast is needed. Other
  // actions must get the same `state` back: `combineReducers` rejects undefined, and an unchanged
  // reference tells it that nothing changed.
  if (updateActivityType.match(action)) return { ...state, selectedActivity: action.payload };
  if (updateActivityViewDetailsId.match(action)) return { ...state, selectedViewDetailsId: action.payload };
  return state;
}

/**
 * Only orders and cash disbursements have a `cancel` part, the two keys that `createCancelReducer`
 * accepts. For example, ORDERS_CANCEL_STARTED with payload 7 sets `orders.cancel` to reference '7'
 * in progress and leaves `cashDisbursements.cancel` alone.
 */
export const activityReducer = combineReducers({
  orders: combineReducers({
    filter: createActivityFilterReducer('ORDERS'),
    fetch: createFetchReducer('ORDERS'),
    cancel: createCancelReducer('ORDERS'),
  }),
  cashDisbursements: combineReducers({
    filter: createActivityFilterReducer('CASH_DISBURSEMENTS'),
    fetch: createFetchReducer('CASH_DISBURSEMENTS'),
    cancel: createCancelReducer('CASH_DISBURSEMENTS'),
  }),
  esppElections: combineReducers({
    filter: createActivityFilterReducer('ESPP_ELECTIONS'),
    fetch: createFetchReducer('ESPP_ELECTIONS'),
  }),
  taxPaymentElections: combineReducers({
    filter: createActivityFilterReducer('TAX_PAYMENT_ELECTIONS'),
    fetch: createFetchReducer('TAX_PAYMENT_ELECTIONS'),
  }),
  common,
  esppElectionsViewDetails: createFetchReducer('ESPP_ELECTIONS_VIEW_DETAILS'),
  esppElectionsViewTransactions: createFetchReducer('ESPP_ELECTIONS_VIEW_TRANSACTIONS'),
  ordersViewDetails: createFetchReducer('ORDERS_VIEW_DETAILS'),
  taxPaymentElectionsViewDetails: createFetchReducer('TAX_PAYMENT_ELECTIONS_VIEW_DETAILS'),
  taxPaymentElectionsViewTransactions: createFetchReducer('TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS'),
  taxPaymentElectionsViewLapses: createFetchReducer('TAX_PAYMENT_ELECTIONS_VIEW_LAPSES'),
  availableTypes: createFetchReducer('AVAILABLE_TYPES'),
});
