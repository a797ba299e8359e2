import { readNumber } from '@zek/responsive-common-ui/resources';
import { sayWhile } from '@zek/responsive-common-ui/status';
import { listFields, withFields, writtenField } from '../engine/field.ts';
import { formKeyOf } from '../open-form/formSlices.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import { type FormType, isWTaxForm } from '../open-form/formTypes.ts';
import { findForm } from '../open-form/openForms.ts';
import { sendForForm } from '../open-form/requests/sendForForm.ts';
import { submissionTime } from '../open-form/submissionTime.ts';
import { t } from '../texts/index.ts';
import { validateForm } from '../transfers/validateForm.ts';
import { requestsOf } from './requestsOf.ts';

/** What hosts do with the form on their page, without knowing its fields. */

/**
 * Whether the form on the page may be left: its fields, the authorization and the services agree. What is wrong
 * shows in the form. The wizard for tax forms checks its steps itself.
 */
export async function handleSubmit(): Promise<boolean> {
  const store = findForm();
  const { formType } = store.getState().sessionVariable;
  return isWTaxForm(formType) || validateForm(store, formType);
}

/** A copy of everything that belongs to the form, to be kept by the host and given back as `savedState`. */
export function getFormData(formType?: FormType | null): FormsState {
  const state = findForm(formType).getState();
  return structuredClone(withSubmissionDate(state, formType || state.sessionVariable.formType));
}

/**
 * Saves the form, for an order or as the participant has chosen, and returns its id. A reply without an id fails like
 * a refused save; the form then keeps what was typed.
 */
export async function saveForm(formType: FormType, orderId = '', isTaxElection = false): Promise<number> {
  const store = findForm(formType);
  const key = formKeyOf(formType);
  if (store.getState().form[key].dataDidInvalidate)
    throw new Error('A form that is not loaded cannot be saved');
  const state = withSubmissionDate(store.getState(), formType);
  const isStanding = state.sessionVariable.checkboxSaveAsStandingInstr.value;
  const request = requestsOf(formType).save(state, { orderId, isTaxElection, isStanding });
  return sayWhile(sendForForm(store, key, request, readFormId), t('status.sending'));
}

function readFormId(reply: unknown): number {
  const id = readNumber(reply);
  if (id === undefined) throw new TypeError('The reply is no id of a saved form');
  return id;
}

/** Stamps a form that was changed since it was loaded with the time of its submission. */
function withSubmissionDate(state: FormsState, formType: FormType): FormsState {
  if (isWTaxForm(formType)) return state;
  const slice = state.form[formType];
  if (!listFields(slice.data).some(([, { isDirty }]) => isDirty)) return state;
  const data = withFields(slice.data, { submissionDate: writtenField(submissionTime()) });
  return { ...state, form: { ...state.form, [formType]: { ...slice, data } } };
}
