import { resources } from '#core/resources.ts';
import type { AppThunk } from '#core/state.ts';

/** Asks for the company's settings again where they could not be loaded. They hold no screen up, so none offers Refresh. */
export const retryCompanySettings = (): AppThunk => (dispatch, getState) => {
  const { error } = resources.select(getState(), 'COMPANY_SETTINGS');
  if (error !== null) dispatch(resources.fetch('COMPANY_SETTINGS'));
};
