/*
 * Closes transactions when the company setting is on or a tax form is due.
 */
import { COMPANY_SETTING } from '@zek/responsive-common-ui/settings';
import { companySettings } from './companySettings.ts';
import { useData } from './resources.ts';

/** What keeps a participant from any transaction. */
export function useClosures(settings = companySettings) {
  const isSwitchedOff = useData('COMPANY_SETTINGS', settings).includes(COMPANY_SETTING.TRANSACTIONS_OFF);
  // Before its reply arrives, the form counts as not needed.
  const needsTaxForm = useData('W_TAX_FORM')?.isRequired ?? false;
  return { isSwitchedOff, needsTaxForm, isClosed: isSwitchedOff || needsTaxForm };
}
