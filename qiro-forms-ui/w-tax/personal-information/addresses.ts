import { withEdited, withoutRemarks } from '../answers/remarks.ts';
import {
  ADDRESS_FIELDS,
  type AddressField,
  type AddressSection,
  isSameCountry,
  UNITED_STATES,
  type WTaxAnswers,
} from '../answers/wTaxAnswers.ts';

/** Puerto Rico is a state here, not a country. */
export const isPuertoRico = (country: string): boolean => isSameCountry(country, 'PUERTO RICO');

const LINES = ['line1', 'line2', 'line3'] as const;

/** A street in one line decides what the others may hold, and the country what state and postal code have to be. */
const CHECKED_TOGETHER: Partial<Record<AddressField, readonly AddressField[]>> = {
  line1: LINES,
  line2: LINES,
  line3: LINES,
  country: ['state', 'zip', 'country'],
};

/**
 * An address with another text in one of its fields. From then on the two addresses are not the same any more.
 */
export function withAddressField(
  answers: WTaxAnswers,
  section: AddressSection,
  field: AddressField,
  text: string,
): WTaxAnswers {
  const paths = (...fields: AddressField[]) => fields.map((name) => `${section}.${name}`);
  const isState = field === 'country' && isPuertoRico(text);
  const changed: WTaxAnswers = {
    ...answers,
    addressIsSameAsMailingAddress: false,
    [section]: {
      ...answers[section],
      ...(isState ? { state: 'PR', country: UNITED_STATES } : { [field]: text }),
    },
  };
  if (isState) return withoutRemarks(changed, ...paths('state', 'zip', 'country'));
  return withEdited(changed, ...paths(...(CHECKED_TOGETHER[field] ?? [field])));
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
