/*
 * Joins the four branches into the whole state; before a retry of failed requests reaches them,
 * `clearErrors` is applied to the state.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { clearErrors } from '../data/dataUtils.ts';
import { type AppAction, REPLY_FAILED_REQUESTS } from '../requests/resourceActions.ts';
import { activityReducer } from './activityReducer.ts';
import { coreReducer } from './coreReducer.ts';
import { holdingsReducer } from './holdingsReducer.ts';
import { wizardReducer } from './wizardReducer.ts';

const slices = combineReducers({
  core: coreReducer,
  activity: activityReducer,
  holdings: holdingsReducer,
  wizard: wizardReducer,
});

/**
 * Taken from `slices`, because `rootReducer` names this type in its own signature.
 */
export type MobileStoreState = ReturnType<typeof slices>;

export const rootReducer = (state: MobileStoreState | undefined, action: AppAction): MobileStoreState =>
  slices(action.type === REPLY_FAILED_REQUESTS ? clearErrors(state) : state, action);
