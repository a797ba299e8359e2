import { type FieldTree, fieldAt, listFields, textOf, withError, withFields } from '../engine/field.ts';
import type { InputDescriptor } from '../engine/fields/FieldDescriptor.ts';
import type { FormSlice } from '../open-form/formSlices.ts';
import type { FormsState } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import type { ServerFieldError } from '../open-form/requests/readObjections.ts';
import { resources } from '../open-form/requests/resources.ts';
import { inputsOf } from './transferFormModel.ts';
import { transferForms } from './transferForms.ts';

/** Messages with places in their texts that the services fill in. The one about an IBAN also names the country. */
const TAKES_PARAMETERS = /mandatory_code|length_and_first_two_characters/;
const TAKES_COUNTRY = /length_and_first_two_characters/;

/**
 * Shows the objections of the services on their fields, in place of earlier errors. An objection to a field that is
 * not on the page becomes a notice above the authorization; otherwise nobody would know why it is not taken.
 */
export function placeObjections(
  state: FormsState,
  formType: TransferFormType,
  objections: readonly ServerFieldError[],
): Pick<FormSlice, 'data' | 'notices'> {
  const data: FieldTree = state.form[formType].data;
  const inputs = inputsOf(transferForms[formType].sections(data));
  const countryId = textOf(fieldAt(data, 'wireInstruction.countryId').value);
  const wireCountry = resources
    .select(state, 'countryCurrency')
    .data.find(({ country }) => country.countryId === countryId)?.country.name;
  const placed = objections.map((objection) => ({
    path: findInput(inputs, objection.fieldName)?.path,
    message: messageOf(objection, wireCountry),
  }));
  const cleared = listFields(data).map(([path, field]) => [path, withError(field, '')]);
  const failed = placed.flatMap(({ path, message }) =>
    path ? [[path, withError(fieldAt(data, path), message)]] : [],
  );
  return {
    data: withFields(data, Object.fromEntries([...cleared, ...failed])),
    notices: placed.flatMap(({ path, message }) => (path ? [] : [message])),
  };
}

/** Objections name a section and a field. The form may have a group between them, or below the field. */
function findInput(inputs: readonly InputDescriptor[], fieldName: string): InputDescriptor | undefined {
  const [section, field] = fieldName.split('.');
  return (
    inputs.find(({ path }) => path === fieldName) ??
    inputs.find(({ path }) => path.startsWith(`${fieldName}.`)) ??
    inputs.find(({ path }) => path.startsWith(`${section}.`) && path.endsWith(`.${field}`))
  );
}

function messageOf({ message, attributes }: ServerFieldError, wireCountry = ''): string {
  if (!TAKES_PARAMETERS.test(message)) return message;
  const parameters = [attributes.labelParameter1, attributes.labelParameter2];
  const given = parameters.filter((parameter) => parameter || parameter === 0);
  return [message, ...given, ...(TAKES_COUNTRY.test(message) ? [wireCountry] : [])].join(',');
}
