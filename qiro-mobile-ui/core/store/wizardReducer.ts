/*
 * Builds the wizard branch of the state, with one part for each of three wizards and a common part
 * for language properties. In each wizard, `sessionVariables` holds what its session reducer
 * keeps, next to the records of what was fetched or submitted. The two kinds are separate slices,
 * so resetting a record does not by itself touch the session variables.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { createFetchReducer } from './fetchReducer.ts';
import { esppSessionReducer, ogcSessionReducer, taxSessionReducer } from './sessionVariables.ts';

/**
 * The record selectors read these property names by path. A property may differ from its resource
 * key, as `userEmail` does, so the key passed to `createFetchReducer` decides which actions fill
 * it.
 */
export const wizardReducer = combineReducers({
  common: combineReducers({ languageProperites: createFetchReducer('LANGUAGE_PROPERTIES') }),
  ogc: combineReducers({
    sessionVariables: ogcSessionReducer,
    agreementsGrants: createFetchReducer('OGC_AGREEMENTS_GRANTS'),
    grantsSummary: createFetchReducer('OGC_GRANTS_SUMMARY'),
    userEmail: createFetchReducer('UPDATE_OGC_AGREEMENTS_GRANTS'),
  }),
  espp: combineReducers({
    sessionVariables: esppSessionReducer,
    shareDetail: createFetchReducer('SHARE_DETAIL'),
    eligibleOfferingPeriod: createFetchReducer('ELIGIBLE_OFFERING_PERIOD'),
    electionDetails: createFetchReducer('ESPP_ELECTION_DETAILS'),
    distributionMethods: createFetchReducer('DISTRIBUTION_METHODS'),
    planConfigs: createFetchReducer('PLAN_CONFIGS'),
    modelling: createFetchReducer('MODELING'),
    contributionSubmit: createFetchReducer('SUBMIT_CONTRIBUTION'),
    contributionDistributionSubmit: createFetchReducer('SUBMIT_CONTRIBUTION_DISTRIBUTION'),
  }),
  tax: combineReducers({
    sessionVariables: taxSessionReducer,
    election: createFetchReducer('TAX_ELECTION_DETAILS'),
    electionConfiguration: createFetchReducer('TAX_ELECTION_CONFIGURATION'),
    taxPaymentOptions: createFetchReducer('TAX_PAYMENT_OPTIONS'),
    cashDeliveryOptions: createFetchReducer('CASH_DELIVERY_OPTIONS'),
    cashDeliverySubOptions: createFetchReducer('CASH_DELIVERY_SUB_OPTIONS'),
    shareDeliveryOptions: createFetchReducer('SHARE_DELIVERY_OPTIONS'),
    electionSubmit: createFetchReducer('SUBMIT_TAX_ELECTIONS'),
    electionFormSubmit: createFetchReducer('SUBMIT_TAX_ELECTION_FORM'),
  }),
});
