import { withEdited, withoutRemarks } from '../answers/remarks.ts';
import {
  ADDRESS_FIELDS,
  type AddressField,
  type AddressSection,
  UNITED_STATES,
  type WTaxAnswers,
} from '../answers/wTaxAnswers.ts';

export const PUERTO_RICO = 'PUERTO RICO';

/**
 * An address with another text in one of its fields. From then on the two addresses are not the same any more. The
 * country decides what state and postal code have to be.
 */
export function withAddressField(
  answers: WTaxAnswers,
  section: AddressSection,
  field: AddressField,
  text: string,
): WTaxAnswers {
  const paths = (...fields: AddressField[]) => fields.map((name) => `${section}.${name}`);
  const isPuertoRico = field === 'country' && text === PUERTO_RICO;
  const changed: WTaxAnswers = {
    ...answers,
    addressIsSameAsMailingAddress: false,
    // Puerto Rico is a state here, not a country.
    [section]: {
      ...answers[section],
      ...(isPuertoRico ? { state: 'PR', country: UNITED_STATES } : { [field]: text }),
    },
  };
  if (isPuertoRico) return withoutRemarks(changed, ...paths('state', 'zip', 'country'));
  return withEdited(changed, ...(field === 'country' ? paths('state', 'zip', 'country') : paths(field)));
}

/** Copies the permanent address into the mailing address, or empties that one again. */
export function withSameAddress(answers: WTaxAnswers, isSame: boolean): WTaxAnswers {
  const lines = Object.fromEntries(
    ADDRESS_FIELDS.map((field) => [field, isSame ? answers.address[field] : '']),
  );
  return withEdited(
    {
      ...answers,
      addressIsSameAsMailingAddress: isSame,
      mailingAddress: { ...answers.mailingAddress, ...lines },
    },
    ...ADDRESS_FIELDS.map((field) => `mailingAddress.${field}`),
  );
}
