import { convertStateToPayload } from '../engine/convertStateToPayload.ts';
import { FORMS } from '../open-form/forms.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import { isWTaxForm } from '../open-form/formTypes.ts';
import { prepareElectronicSharePayload } from './prepareElectronicSharePayload.ts';

/**
 * The fields with which an election carries a form that `getFormData` has kept: the form, under a name of its own,
 * and `saveFormAsDefault`. Transferred shares change hands on `settlementDate`, as in "2024-03-05".
 */
export function toFormFields(
  { form, sessionVariable }: FormsState,
  settlementDate: string,
): Record<string, unknown> {
  const { formType, checkboxSaveAsStandingInstr } = sessionVariable;
  if (isWTaxForm(formType)) throw new Error('No election carries a tax form');

  const data = convertStateToPayload(form[formType].data);
  const saveFormAsDefault = Boolean(checkboxSaveAsStandingInstr.value);
  if (formType !== 'electronicShare') return { [FORMS[formType].electionKey]: data, saveFormAsDefault };

  const { finalDestination } = data;
  return {
    [`${finalDestination ?? ''}${FORMS.electronicShare.electionKey}`]: prepareElectronicSharePayload(
      data,
      settlementDate,
    ),
    saveFormAsDefault,
  };
}
