/*
 * Builds the core branch of the state: the notices on show, the records of eight resources and the
 * offset of the lists. Each record is kept by a reducer from `createFetchReducer` that answers
 * only to the action types of its own key, so one action can pass through them all and change a
 * single record.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { NotificationItem } from '@zek/responsive-common-ui';
import type { AppAction } from '../requests/resourceActions.ts';
import { createFetchReducer } from './fetchReducer.ts';
import { clearNotifications, dismissNotification, setListTopOffset, showNotification } from './uiActions.ts';

function notifications(state: readonly NotificationItem[] = [], action: AppAction) {
  // Ids may repeat: showing a, b, a keeps three entries, and dismissing a then removes both of its
  // entries and leaves b.
  if (showNotification.match(action)) return [...state, action.payload];
  if (dismissNotification.match(action)) return state.filter(({ id }) => id !== action.payload);
  if (clearNotifications.match(action)) return [];
  return state;
}

const list = (state = { topOffset: 0 }, action: AppAction) =>
  setListTopOffset.match(action) ? { topOffset: action.payload } : state;

export const coreReducer = combineReducers({
  notifications,
  stockQuote: createFetchReducer('STOCK_QUOTE'),
  company: createFetchReducer('COMPANY_SUMMARY'),
  companySettings: createFetchReducer('COMPANY_SETTINGS'),
  platformSettings: createFetchReducer('PLATFORM_SETTINGS'),
  currencies: createFetchReducer('CURRENCY_SUMMARY'),
  participant: createFetchReducer('PARTICIPANT_SUMMARY'),
  assetSummaryValue: createFetchReducer('ASSET_SUMMARY_VALUE'),
  wireExpressDeliveryFee: createFetchReducer('WIRE_EXPRESS_DELIVERY_FEE'),
  list,
});
