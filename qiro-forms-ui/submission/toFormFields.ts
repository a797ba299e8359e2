import { writeStorage } from '@zek/responsive-common-ui/host';
import { convertStateToPayload } from '../engine/convertStateToPayload.ts';
import { FORMS, isWTaxForm } from '../open-form/forms.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import { prepareElectronicSharePayload } from './prepareElectronicSharePayload.ts';
import { SETTLEMENT_DATE } from './settlementDate.ts';

/**
 * The fields with which an election carries a form that `getFormData` has kept: the form, under a name of its own,
 * and `saveFormAsDefault`. A share transfer takes its settlement date from storage, where `settlementDate` is left
 * for it first.
 */
export function toFormFields(
  { form, sessionVariable }: FormsState,
  settlementDate?: string | null,
): Record<string, unknown> {
  const { formType, checkboxSaveAsStandingInstr } = sessionVariable;
  if (isWTaxForm(formType)) throw new Error('No election carries a tax form');

  const data = convertStateToPayload(form[formType].data);
  const saveFormAsDefault = Boolean(checkboxSaveAsStandingInstr.value);
  if (formType !== 'electronicShare') return { [FORMS[formType].electionKey]: data, saveFormAsDefault };

  const { finalDestination } = data;
  if (settlementDate) writeStorage(SETTLEMENT_DATE, settlementDate);
  return {
    [`${finalDestination ?? ''}${FORMS.electronicShare.electionKey}`]: prepareElectronicSharePayload(data),
    saveFormAsDefault,
  };
}
