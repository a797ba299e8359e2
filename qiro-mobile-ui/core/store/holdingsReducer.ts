/*
 * Builds the holdings branch of the state: what is selected or open on the holdings screens, and
 * the fetched records and filters of awards, shares, other holdings and restrictions. Records come
 * from `createFetchReducer` and filters from `createFilterReducer`, each bound to one resource
 * key. The nesting is read by path in the record selectors and in the middleware, so moving a
 * slice means changing those as well.
 */
import { combineReducers } from '@reduxjs/toolkit';
import type { DateArray } from '@zek/responsive-common-ui';
import { createFilterReducer } from '../filters/filterReducers.ts';
import type { AppAction } from '../requests/resourceActions.ts';
import { type AwardResourceKey, HoldingsResource } from '../requests/resources.ts';
import { createFetchReducer } from './fetchReducer.ts';
import {
  toggleAgreementModal,
  toggleRestrictionsModal,
  updateHoldingsDetailsSelectedTabId,
  updateHoldingsViewPerformanceId,
  updateRestrictionSessionData,
} from './uiActions.ts';

/**
 * Null stands for nothing chosen; the two flags start closed.
 */
interface Selection {
  showAgreementModal: boolean;
  showRestrictionsModal: boolean;
  restrictionGrantDate: DateArray | null;
  restrictionId: string | null;
  viewPerformanceId: string | null;
  selectedDetailsTab: string | null;
}

const initialSelection: Selection = {
  showAgreementModal: false,
  showRestrictionsModal: false,
  restrictionGrantDate: null,
  restrictionId: null,
  viewPerformanceId: null,
  selectedDetailsTab: null,
};

/**
 * Each branch copies the state and changes only its own fields, so opening a window keeps the
 * chosen tab. Other actions return the same object.
 */
function common(state = initialSelection, action: AppAction): Selection {
  if (updateHoldingsDetailsSelectedTabId.match(action))
    return { ...state, selectedDetailsTab: action.payload };
  if (updateHoldingsViewPerformanceId.match(action)) return { ...state, viewPerformanceId: action.payload };
  // The action carries no wanted value: the new flag is the opposite of the stored one, so
  // dispatching twice brings back the first state.
  if (toggleAgreementModal.match(action)) return { ...state, showAgreementModal: !state.showAgreementModal };
  if (toggleRestrictionsModal.match(action))
    return { ...state, showRestrictionsModal: !state.showRestrictionsModal };
  if (updateRestrictionSessionData.match(action)) {
    // Both fields are replaced together. A field left out counts as null, so a payload with only
    // an id clears the grant date stored before, and an empty payload clears both.
    const { restrictionGrantDate = null, restrictionId = null } = action.payload;
    return { ...state, restrictionGrantDate, restrictionId };
  }
  return state;
}

/**
 * Pairs the fetched list of an award type with its filter under one key. Both reducers get the
 * same key, and readers of the list must go through `fetch`.
 */
const award = <Key extends AwardResourceKey>(key: Key) =>
  combineReducers({ fetch: createFetchReducer(key), filter: createFilterReducer(key) });

/**
 * Wraps the record in `fetch` although no filter stands beside it; the middleware hands this whole
 * wrapper to the query selector.
 */
const summary = <Key extends 'SHARES_SUMMARY' | 'OTHER_HOLDINGS_SUMMARY'>(key: Key) =>
  combineReducers({ fetch: createFetchReducer(key) });

/**
 * Listings that have only a filter here, such as the awards and ESPP listings of shares, have no
 * record of their own and take their key for the filter alone.
 */
export const holdingsReducer = combineReducers({
  common,
  awards: combineReducers({
    availableActions: createFetchReducer('AWARDS_ACTIONS'),
    sar: award('AWARDS_SAR'),
    options: award('AWARDS_OPTIONS'),
    psa: award('AWARDS_PSA'),
    pc: award('AWARDS_PC'),
    rsa: award('AWARDS_RSA'),
    rc: award('AWARDS_RC'),
    vestingsVested: createFetchReducer('VESTINGS_VESTED'),
    vestingsUnvested: createFetchReducer('VESTINGS_UNVESTED'),
    vestingsFutureVesting: createFetchReducer('VESTINGS_FUTURE_VESTING'),
    taxRetirementEligibilityTransactions: createFetchReducer('TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS'),
    grantsExercise: createFetchReducer('GRANTS_EXERCISE'),
    sharesTransactions: createFetchReducer('SHARES_TRANSACTIONS'),
    taxes: createFetchReducer('TAX'),
  }),
  shares: combineReducers({
    summary: summary('SHARES_SUMMARY'),
    availableActions: createFetchReducer(HoldingsResource.SHARES_ACTIONS),
    awards: combineReducers({ filter: createFilterReducer('SHARES_AWARDS') }),
    awardsDetails: createFetchReducer('SHARES_AWARDS_DETAILS'),
    espp: combineReducers({ filter: createFilterReducer('SHARES_ESPP') }),
    esppOfferingPeriod: createFetchReducer('SHARES_ESPP_OFFERING_PERIOD'),
    esppTransactions: createFetchReducer('SHARES_ESPP_TRANSACTIONS'),
    esppDetails: createFetchReducer('SHARES_ESPP_DETAILS'),
  }),
  other: combineReducers({
    summary: summary('OTHER_HOLDINGS_SUMMARY'),
    availableActions: combineReducers({ fetch: createFetchReducer('OTHER_HOLDINGS_ACTIONS') }),
  }),
  restrictions: combineReducers({
    grant: createFetchReducer('GRANT_RESTRICTIONS'),
    share: createFetchReducer('SHARE_RESTRICTIONS'),
  }),
  ogcAgreementFile: createFetchReducer('GET_OGC_AGREEMENT_FILE'),
});

/**
 * Derived from the reducer, so a slice added above appears in the type without a second
 * declaration.
 */
export type HoldingsState = ReturnType<typeof holdingsReducer>;
