/*
 * Looks up the rules for a path, checks the new value, asks the form which other fields change
 * with it and dispatches the result as one action. A path without a row in the present sections
 * has no rules to look up.
 */
import { fieldAt, withFields, writtenField } from '../engine/field.ts';
import { firstFailure } from '../engine/rules/rules.ts';
import { changeFields, type FormsStore } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { resources } from '../open-form/requests/resources.ts';
import { inputsOf } from './transferFormModel.ts';
import { transferForms } from './transferForms.ts';

/** Writes what the participant entered, with what is wrong with it and what it means for other fields. */
export function changeField(
  { getState, dispatch }: FormsStore,
  formType: TransferFormType,
  path: string,
  value: unknown,
): void {
  const form = transferForms[formType];
  const state = getState();
  const { data } = state.form[formType];
  const { rules } = inputsOf(form.sections(data)).find((row) => row.path === path) ?? {};
  // The new value goes in before the check, so that rules comparing fields read the changed data.
  const changed = withFields(data, { [path]: writtenField(value) });
  const error = firstFailure(rules, value, (other) => fieldAt(changed, other).value);

  const field = { [path]: writtenField(value, error) };
  const groups = resources.select(state, 'countryCurrency').data;
  const others = form.alsoChanged?.(path, withFields(data, field), groups);
  // Spread last, the form's changes win over the field's own result.
  dispatch(changeFields(formType, { ...field, ...others }));
}
