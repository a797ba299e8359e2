import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { readRecord } from '@zek/responsive-common-ui/resources';

/** What the participant's company has switched off. */
export interface CompanySettings {
  /** No pictures that lead to the firm's offers. */
  hideCta: boolean;
  hideTrophies: boolean;
  /** Search leaves the dashboard for awards out. */
  blockAwardEducation: boolean;
  /**
   * Search leaves the dashboard for financial wellness out, and its articles do not open. Where the services do not say,
   * it is searched all the same.
   */
  blockFinancialWellness: boolean | undefined;
}

export function readCompanySettings(reply: unknown): CompanySettings {
  const row = readRecord(reply);
  return {
    hideCta: row.hideCta === true,
    hideTrophies: row.hideTrophies === true,
    blockAwardEducation: row.blockAwardEducation === true,
    blockFinancialWellness:
      row.blockFinancialWellness === undefined ? undefined : row.blockFinancialWellness === true,
  };
}

export const fetchCompanySettingsSuccess = createAction<CompanySettings>('FETCH_COMPANY_SETTINGS_SUCCESS');

export function companySettings(
  state: CompanySettings = readCompanySettings({}),
  action: UnknownAction,
): CompanySettings {
  return fetchCompanySettingsSuccess.match(action) ? action.payload : state;
}
