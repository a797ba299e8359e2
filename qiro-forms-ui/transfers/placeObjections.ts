import type { TransferFormType } from '../engine/codes.ts';
import type { InputDescriptor } from '../engine/fields/FieldDescriptor.ts';
import type { ServerFieldError } from '../engine/requests/formRequests.ts';
import { type FieldTree, failedField, fieldAt, listFields, withFields } from '../engine/store/field.ts';
import type { FormSlice } from '../engine/store/formSlices.ts';
import { inputsOf } from './transferForm.ts';
import { transferForms } from './transferForms.ts';

/** Messages in whose texts the services have something to fill in. */
const TAKES_PARAMETERS = /mandatory_code|length_and_first_two_characters/;

/**
 * Sets what the services object to on its fields, in place of what was wrong before. What no field on show can
 * say is kept as a notice, so that the participant is never held without a word.
 */
export function placeObjections(
  data: FieldTree,
  formType: TransferFormType,
  objections: readonly ServerFieldError[],
): Pick<FormSlice, 'data' | 'notices'> {
  const inputs = inputsOf(transferForms[formType].sections(data));
  const placed = objections.map((objection) => ({
    path: findInput(inputs, objection.fieldName)?.path,
    message: messageOf(objection),
  }));
  const cleared = listFields(data).map(([path, field]) => [path, failedField(field, '')]);
  const failed = placed.flatMap(({ path, message }) =>
    path ? [[path, failedField(fieldAt(data, path), message)]] : [],
  );
  return {
    data: withFields(data, Object.fromEntries([...cleared, ...failed])),
    notices: placed.flatMap(({ path, message }) => (path ? [] : [message])),
  };
}

/** The services name a section and a field, also where the form has a group between or below them. */
function findInput(inputs: readonly InputDescriptor[], fieldName: string): InputDescriptor | undefined {
  const [section, field] = fieldName.split('.');
  return (
    inputs.find(({ path }) => path === fieldName) ??
    inputs.find(({ path }) => path.startsWith(`${fieldName}.`)) ??
    inputs.find(({ path }) => path.startsWith(`${section}.`) && path.endsWith(`.${field}`))
  );
}

function messageOf({ message, attributes }: ServerFieldError): string {
  if (!TAKES_PARAMETERS.test(message)) return message;
  const parameters = [attributes.labelParameter1, attributes.labelParameter2];
  return [message, ...parameters.filter((parameter) => parameter || parameter === 0)].join(',');
}
