/*
 * Checks when a treaty country is accepted, when it is sent, and which answers fall away as an
 * earlier one changes. The cases vary `claimed`, a W-8BEN with every treaty question answered and
 * France in both addresses.
 */
import { expect, test } from 'vitest';
import { emptyAnswers } from './readWTaxForm.ts';
import { toWTaxBody } from './toWTaxBody.ts';
import { treatyCountryFailure, withTreatyAnswer } from './treaty.ts';
import type { WTaxAnswers } from './wTaxAnswers.ts';

const inCountry = (country: string) => ({ ...emptyAnswers.address, country });
const claimed: WTaxAnswers = {
  ...emptyAnswers,
  wformType: 'W8',
  address: inCountry('FRANCE'),
  mailingAddress: inCountry('FRANCE'),
  taxTreatyClaimed: true,
  residentOfTaxTreatyCountry: true,
  taxTreatyCountry: 'FRANCE',
  residentIncomeTaxTreaty: true,
};
const MISMATCH = 'validation.taxTreatyCountry.does_not_match_user_country';

// The list of treaty countries is checked before the addresses, so Peru gives the mandatory
// failure although the employer's address names it. That address is free text, searched for the
// country's name in any case.
test.each<[string, Partial<WTaxAnswers>, employerAddress: string, failure: string]>([
  ['one country everywhere', {}, '12 Rue du Pont Paris France', ''],
  ['in other letters', { taxTreatyCountry: 'France' }, 'France', ''],
  ['nothing chosen', { taxTreatyCountry: '' }, 'France', 'validation.common.mandatory'],
  ['another country at the employer', {}, '5 Main Street Boston', MISMATCH],
  ['another permanent address', { address: inCountry('PERU') }, 'France', MISMATCH],
  ['another mailing address', { mailingAddress: inCountry('PERU') }, 'France', MISMATCH],
  ['on file, without a treaty by now', { taxTreatyCountry: 'PERU' }, 'Peru', 'validation.common.mandatory'],
])('the treaty country: %s', (_, changes, address, failure) => {
  const surroundings = { participant: { address }, treatyCountries: ['FRANCE'] };
  expect(treatyCountryFailure({ ...claimed, ...changes }, surroundings)).toBe(failure);
});

test('the country of a treaty goes out only where it is asked for', () => {
  const countryOf = (answers: WTaxAnswers) => toWTaxBody(answers, '').taxTreatyCountry;
  expect(countryOf(claimed)).toBe('FRANCE');
  // The answers still hold `FRANCE` here; `toWTaxBody` leaves it out because the question is no
  // longer asked.
  expect(countryOf({ ...claimed, taxTreatyClaimed: false })).toBeNull();
  expect(countryOf({ ...claimed, residentOfTaxTreatyCountry: null })).toBeNull();
});

test('an answer about the treaty takes away what followed from the last one', () => {
  const none = { residentOfTaxTreatyCountry: null, taxTreatyCountry: '', residentIncomeTaxTreaty: null };
  expect(withTreatyAnswer(claimed, 'taxTreatyClaimed', false)).toMatchObject(none);
  expect(withTreatyAnswer(claimed, 'residentOfTaxTreatyCountry', false)).toMatchObject({
    ...none,
    residentOfTaxTreatyCountry: false,
  });
  // `residentIncomeTaxTreaty` is still true in this object, so the null below comes from the "Yes"
  // itself.
  const elsewhere = { ...claimed, residentOfTaxTreatyCountry: false };
  expect(withTreatyAnswer(elsewhere, 'residentOfTaxTreatyCountry', true).residentIncomeTaxTreaty).toBeNull();
  // The same answer returns the same object, so nothing that depends on it is cleared.
  expect(withTreatyAnswer(claimed, 'taxTreatyClaimed', true)).toBe(claimed);
});
