/*
 * Joins what the frame waits for into one record, with one loading state, one failure and one
 * reload.
 */
import { joinRecords } from '@zek/responsive-common-ui/resources';
import { companySettings } from '#core/offer/companySettings.ts';
import { useResource } from '#core/offer/resources.ts';
import { line } from '#line';

/** What every step relies on. */
export function useFrameData() {
  const properties = useResource('PROPERTIES');
  const participant = useResource('PARTICIPANT_SUMMARY');
  const wTaxForm = useResource('W_TAX_FORM');
  const company = useResource('COMPANY_SETTINGS', companySettings);
  // The hook is called even without a name, because React needs the same hooks in the same order.
  const platform = useResource(line.hasTransferForms ? 'PLATFORM_SETTINGS' : null);
  return joinRecords(participant, company, platform, wTaxForm, properties);
}
