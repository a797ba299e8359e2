import { fieldAt, textOf, withError, writtenField } from '../engine/field.ts';
import { htmlIdOf } from '../engine/fields/FieldDescriptor.ts';
import { isEmpty, lastFailure } from '../engine/rules/rules.ts';
import { showFailureSoon } from '../engine/showFailureSoon.ts';
import { formStatus } from '../open-form/formStatus.ts';
import { changeFields, type FormsStore, updateSession } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { isOpen } from '../open-form/openForms.ts';
import { readObjections } from '../open-form/requests/readObjections.ts';
import { resources } from '../open-form/requests/resources.ts';
import { sendForForm } from '../open-form/requests/sendForForm.ts';
import { placeObjections } from './placeObjections.ts';
import { inputsOf } from './transferFormModel.ts';
import { transferForms } from './transferForms.ts';
import { transferRequests } from './transferRequests.ts';

/**
 * Whether a form may be saved: its fields keep their rules, the transfer is authorized, and the services agree.
 * What is wrong shows in the form, and the first of it is brought into view.
 */
export async function validateForm(store: FormsStore, formType: TransferFormType): Promise<boolean> {
  // A second tap, while the form is loaded, checked or saved, checks nothing.
  if (formStatus(store.getState()) !== 'ready') return false;

  if (!checkFields(store, formType)) {
    showFirstFailure(store, formType);
    return false;
  }
  if (!checkAuthorization(store)) {
    showFailureSoon(() => document.querySelector('[data-section=checkboxAuthorizeTransfer]'));
    return false;
  }

  try {
    const request = transferRequests(formType).check(store.getState());
    const objections = await sendForForm(store, formType, request, readObjections, (objections) =>
      objections.length === 0 ? {} : placeObjections(store.getState(), formType, objections),
    );
    if (objections.length > 0) showFirstFailure(store, formType);
    // A form that was left while the services checked it must not be saved.
    return objections.length === 0 && isOpen(store);
  } catch {
    return false;
  }
}

/** Whether the transfer is authorized. Where it is not, the footer says so. */
function checkAuthorization({ getState, dispatch }: FormsStore): boolean {
  const isAuthorized = getState().sessionVariable.checkboxAuthorizeTransfer.value;
  if (!isAuthorized) dispatch(updateSession({ checkboxAuthorizeTransfer: writtenField(false) }));
  return isAuthorized;
}

/** Checks every field on the page against its rules. One that passes keeps an error that another field has set. */
function checkFields({ getState, dispatch }: FormsStore, formType: TransferFormType): boolean {
  const { sections, firstQuestion, options } = transferForms[formType];
  const { data } = getState().form[formType];
  const lists = options?.(data, resources.select(getState(), 'countryCurrency').data) ?? {};
  const inputs = inputsOf(sections(data));
  // A value that is not on offer, such as a currency that has ended, counts as empty: the page shows none.
  const valueAt = (path: string) => {
    const { value } = fieldAt(data, path);
    const offered = lists[path] ?? inputs.find((input) => input.path === path)?.answers;
    return !offered || offered.some(({ id }) => String(id) === textOf(value)) ? value : '';
  };
  const question = firstQuestion && isEmpty(valueAt(firstQuestion)) ? firstQuestion : undefined;

  const failures = inputs
    .filter(({ path }) => !question || path === question)
    .map(({ path, rules }) => ({ path, error: lastFailure(rules, valueAt(path), valueAt) }))
    .filter(({ error }) => error !== '')
    .map(({ path, error }) => [path, withError(fieldAt(data, path), error)]);
  dispatch(changeFields(formType, Object.fromEntries(failures)));
  return failures.length === 0;
}

function showFirstFailure({ getState }: FormsStore, formType: TransferFormType): void {
  const { data } = getState().form[formType];
  const first = inputsOf(transferForms[formType].sections(data)).find(
    ({ path }) => !fieldAt(data, path).isValid,
  );
  showFailureSoon(() =>
    first ? document.getElementById(htmlIdOf(first)) : document.querySelector('[data-section=notices]'),
  );
}
