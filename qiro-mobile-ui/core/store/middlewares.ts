/*
 * Starts requests that follow from other actions. `after` lets an action reach the reducers first
 * and then gives the follow-up the new state, from which it takes the parameters of the next
 * request. One middleware fetches the totals of an order when its details are opened; the other
 * fetches the available actions when the holdings they depend on arrive or when those actions are
 * invalidated.
 */
import type { Middleware } from '@reduxjs/toolkit';
import { ACTIVITY_TYPE } from '../activity/activityTypes.ts';
import type { ORDER_PLAN_TYPE } from '../activity/recordTypes.ts';
import { ORDER_GRANT_ORDER, SHARE_ORDER_SUMMARY } from '../requests/endpoints.ts';
import { fetchResource } from '../requests/fetchResource.ts';
import {
  selectAwardsActionsQueries,
  selectHoldingActionsQueries,
} from '../requests/holdingActionsQueries.ts';
import {
  type AppAction,
  isAnyRequestSuccess,
  isInvalidateAction,
  isRequestSuccess,
  resetResource,
} from '../requests/resourceActions.ts';
import { AWARD_RESOURCES, HoldingsResource } from '../requests/resources.ts';
import { selectAwardsSummary } from '../summaries/awardsSummary.ts';
import type { AppDispatch, MobileStoreState } from './mobileStore.ts';
import { updateActivityViewDetailsId } from './uiActions.ts';

/**
 * Runs for each action that passes, so a follow-up must first test whether the action concerns it.
 */
type FollowUp = (action: AppAction, dispatch: AppDispatch, state: MobileStoreState) => void;

/** Passes each action on, then lets `followUp` ask for what the new state calls for. */
const after =
  (followUp: FollowUp): Middleware<unknown, MobileStoreState, AppDispatch> =>
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    // The order matters: `getState` after `next` already includes this action, so a reply that has
    // just arrived counts in the queries built from it.
    const result = next(action);
    followUp(action as AppAction, dispatch, getState());
    return result;
  };

type PlanType = (typeof ORDER_PLAN_TYPE)[keyof typeof ORDER_PLAN_TYPE];

/** Where the totals of an order come from. Performance cash awards have none. */
const detailsPath: Partial<Record<string, string>> = {
  esop: ORDER_GRANT_ORDER,
  sar: ORDER_GRANT_ORDER,
  espp: SHARE_ORDER_SUMMARY,
  mult: SHARE_ORDER_SUMMARY,
  rsa: SHARE_ORDER_SUMMARY,
  shares: SHARE_ORDER_SUMMARY,
} satisfies Partial<Record<PlanType, string>>;

export const ordersDetailsMiddleware = after((action, dispatch, { activity }) => {
  // Closing the details sends a null payload, which ends here, as do the details of elections.
  if (!updateActivityViewDetailsId.match(action) || action.payload?.type !== ACTIVITY_TYPE.ORDERS) return;
  const { key } = action.payload;
  // The totals of one order must never stand under another.
  dispatch(resetResource('ORDERS_VIEW_DETAILS'));
  // The row is looked up in the loaded orders because the selection holds only the reference
  // number, while the path depends on the plan type.
  for (const { referenceNumberEncrypted: id, planType } of activity.orders.fetch.data) {
    // False for another row and undefined for a plan type without a path; either way nothing is
    // sent. A matching row of type `espp` gives `SHARE_ORDER_SUMMARY`.
    const uri = id === key && detailsPath[planType];
    if (uri) dispatch(fetchResource('ORDERS_VIEW_DETAILS', { id, uri }));
  }
});

const { SHARES_ACTIONS, OTHER_HOLDINGS_ACTIONS } = HoldingsResource;

/**
 * A reply with available actions matches none of these conditions, so the requests sent here do
 * not set off further ones.
 */
export const availableActionsMiddleware = after((action, dispatch, { holdings }) => {
  if (
    isRequestSuccess(action, 'OTHER_HOLDINGS_SUMMARY') ||
    isInvalidateAction(action, OTHER_HOLDINGS_ACTIONS)
  ) {
    const queries = selectHoldingActionsQueries(holdings.other.summary, OTHER_HOLDINGS_ACTIONS);
    dispatch(fetchResource(OTHER_HOLDINGS_ACTIONS, queries));
  }
  if (isRequestSuccess(action, 'SHARES_SUMMARY') || isInvalidateAction(action, SHARES_ACTIONS)) {
    const queries = selectHoldingActionsQueries(holdings.shares.summary, SHARES_ACTIONS);
    dispatch(fetchResource(SHARES_ACTIONS, queries));
  }
  if (isAnyRequestSuccess(action, AWARD_RESOURCES) || isInvalidateAction(action, 'AWARDS_ACTIONS')) {
    // The award lists arrive one by one, and each success comes through here. While even one of
    // the six is still marked as invalidated, the request waits for a later success.
    const isComplete = !selectAwardsSummary(holdings.awards).summary.dataDidInvalidate;
    if (isComplete) dispatch(fetchResource('AWARDS_ACTIONS', selectAwardsActionsQueries(holdings.awards)));
  }
});
