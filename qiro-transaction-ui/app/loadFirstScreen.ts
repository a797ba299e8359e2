import { companySettings, landingSettings } from '#core/offer/companySettings.ts';
import { resources } from '#core/offer/resources.ts';
import type { AppThunk } from '#core/state.ts';
import { line } from '#line';
import { firstScreenAt } from './flow.ts';

const { load } = resources;

/** What the first screens ask for, in their own order. */
const requests = {
  landing: () => [
    load('PARTICIPANT_SUMMARY'),
    load('W_TAX_FORM'),
    load('COMPANY_SETTINGS', landingSettings()),
  ],
  preferences: () => [
    load('USER_PREFERENCE'),
    load('PROPERTIES'),
    load('PARTICIPANT_SUMMARY'),
    load('W_TAX_FORM'),
    load('COMPANY_SETTINGS', companySettings),
    ...(line.hasTransferForms ? [load('PLATFORM_SETTINGS')] : []),
  ],
};

/**
 * Asks for what the page's address shows, where the wizard starts there, and ends when all of it has settled. Other
 * steps ask for what they need themselves.
 */
export const loadFirstScreen =
  (hash = window.location.hash): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const screen = firstScreenAt(hash);
    return Promise.all(screen ? requests[screen]().map(dispatch) : []);
  };
