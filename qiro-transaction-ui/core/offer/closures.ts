/*
 * Applies one rule on settings and tax form in two places: a hook for components and a selector
 * for code that has the state at hand.
 */
import { COMPANY_SETTING } from '@zek/responsive-common-ui/settings';
import type { TransactionState } from '#core/state.ts';
import { companySettings } from './companySettings.ts';
import { resources, useData } from './resources.ts';

/** What keeps a participant from any transaction, by the settings that are on and the tax form. */
function findClosures(settings: readonly number[], taxForm: { isRequired: boolean } | undefined) {
  const isSwitchedOff = settings.includes(COMPANY_SETTING.TRANSACTIONS_OFF);
  // A tax form that is still undefined counts as not required, so it closes nothing by itself.
  const needsTaxForm = taxForm?.isRequired ?? false;
  return { isSwitchedOff, needsTaxForm, isClosed: isSwitchedOff || needsTaxForm };
}

export const useClosures = (settings = companySettings) =>
  findClosures(useData('COMPANY_SETTINGS', settings), useData('W_TAX_FORM'));

/**
 * Reads the settings under companySettings, the default of the hook, whose caller may pass others.
 */
export const selectIsClosed = (state: TransactionState): boolean =>
  findClosures(
    resources.select(state, 'COMPANY_SETTINGS', companySettings).data,
    resources.select(state, 'W_TAX_FORM').data,
  ).isClosed;
