import { companySettings, landingSettings } from '#core/offer/companySettings.ts';
import { resources } from '#core/offer/resources.ts';
import type { AppThunk } from '#core/state.ts';
import { line } from '#line';
import { firstScreenAt } from './flow.ts';

const { loadAhead } = resources;

/** What the first screens ask for, in their own order. */
const requests = {
  landing: () => [
    loadAhead('PARTICIPANT_SUMMARY'),
    loadAhead('W_TAX_FORM'),
    loadAhead('COMPANY_SETTINGS', landingSettings()),
  ],
  preferences: () => [
    loadAhead('USER_PREFERENCE'),
    loadAhead('PROPERTIES'),
    loadAhead('PARTICIPANT_SUMMARY'),
    loadAhead('W_TAX_FORM'),
    loadAhead('COMPANY_SETTINGS', companySettings),
    ...(line.hasTransferForms ? [loadAhead('PLATFORM_SETTINGS')] : []),
  ],
};

/**
 * Sends the first requests of the landing page or of the first step, and ends when all of them have settled. The
 * other steps ask for what they need once they show.
 */
export const loadFirstScreen =
  (hash = window.location.hash): AppThunk<Promise<unknown>> =>
  (dispatch) => {
    const screen = firstScreenAt(hash);
    return Promise.all(screen ? requests[screen]().map(dispatch) : []);
  };
