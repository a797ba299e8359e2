import { writeStorage } from '@zek/responsive-common-ui/host';
import { isWTaxForm, type TransferFormType } from '../engine/codes.ts';
import { convertStateToPayload } from '../engine/store/convertStateToPayload.ts';
import type { FormsState } from '../engine/store/formsStore.ts';
import { prepareElectronicSharePayload } from './prepareElectronicSharePayload.ts';
import { SETTLEMENT_DATE } from './settlementDate.ts';

/** The names under which an election carries a form. That of a share transfer tells its destination, too. */
const FORM_KEYS = {
  ach: 'achForm',
  domestic: 'domesticWireForm',
  international: 'internationalWireForm',
  electronicShare: 'ShareForm',
} as const satisfies Record<TransferFormType, string>;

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
  if (formType !== 'electronicShare') return { [FORM_KEYS[formType]]: data, saveFormAsDefault };

  const { finalDestination } = data;
  if (settlementDate) writeStorage(SETTLEMENT_DATE, settlementDate);
  return {
    [`${finalDestination ?? ''}${FORM_KEYS.electronicShare}`]: prepareElectronicSharePayload(data),
    saveFormAsDefault,
  };
}
