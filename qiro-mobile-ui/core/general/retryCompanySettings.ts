import type { AppThunk } from '#core/store/mobileStore.ts';
import { resources } from '#core/store/resources.ts';

/** Asks for the company's settings again where they could not be loaded. They hold no screen up, so none offers Refresh. */
export const retryCompanySettings = (): AppThunk => (dispatch, getState) => {
  const { error } = resources.select(getState(), 'COMPANY_SETTINGS');
  if (error !== null) dispatch(resources.fetch('COMPANY_SETTINGS'));
};
