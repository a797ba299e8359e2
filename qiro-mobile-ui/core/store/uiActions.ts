/*
 * Declares the actions by which screens change interface state: the open activity details, the
 * holdings selection, the notices and the list offset. Reducers and middleware recognise them
 * through `match`, which compares the type string and narrows the payload, so each string must
 * stay unique.
 */
import { createAction } from '@reduxjs/toolkit';
import type { DateArray, NotificationItem } from '@zek/responsive-common-ui';
import type { ActivityType } from '../activity/activityTypes.ts';
import type { EsppElection, TaxPaymentElection } from '../requests/replies/index.ts';

/** The activity record whose details are open. Elections have no reference number: the whole row is the key. */
export interface ActivitySelection {
  /**
   * For orders this is the string that the middleware compares with the encrypted reference number
   * of each row.
   */
  key: string | EsppElection | TaxPaymentElection;
  type: ActivityType;
}

export const updateActivityType = createAction<ActivityType>('UPDATE_ACTIVITY_TYPE');
/**
 * A null payload means that no details are open.
 */
export const updateActivityViewDetailsId = createAction<ActivitySelection | null>(
  'UPDATE_ACTIVITY_VIEW_DETAILS_ID',
);

/**
 * Carries no payload, so the sender cannot ask for open or closed, only for a change.
 */
export const toggleAgreementModal = createAction('TOGGLE_AGREEMENT_MODAL');
export const toggleRestrictionsModal = createAction('TOGGLE_RESTRICTIONS_MODAL');
export const updateHoldingsViewPerformanceId = createAction<string | null>(
  'UPDATE_HOLDINGS_VIEW_PERFORMANCE_ID',
);
export const updateHoldingsDetailsSelectedTabId = createAction<string | null>(
  'UPDATE_HOLDINGS_DETAILS_SELECTED_TAB_ID',
);
/**
 * Leaving a field out has the same effect as sending null: the reducer stores null for it.
 */
export const updateRestrictionSessionData = createAction<{
  restrictionGrantDate?: DateArray | null;
  restrictionId?: string | null;
}>('UPDATE_RESTRICTION_SESSION_DATA');

export const showNotification = createAction<NotificationItem>('SHOW_NOTIFICATION');
/**
 * Takes the id alone, not the notice.
 */
export const dismissNotification = createAction<NotificationItem['id']>('DISMISS_NOTIFICATION');
export const clearNotifications = createAction('CLEAR_NOTIFICATIONS');

/** The pixels that the total-value banner takes above every list. */
export const setListTopOffset = createAction<number>('SET_LIST_TOP_OFFSET');
