/*
 * Pins down which message an address field shows for a given text, how the two addresses depend on
 * each other, and where the limit for the birth date lies. The table of address cases changes the
 * answers with withAddressField, derives the rows from the result and reads the error at the path
 * of the field. It does so once after the edit and once after withChecked, because the two states
 * can show different messages.
 */
import { expect, test } from 'vitest';
import { fieldAt } from '../../engine/field.ts';
import { emptyAnswers } from '../answers/readWTaxForm.ts';
import { fieldsOf, withChecked } from '../answers/remarks.ts';
import type { Address, AddressField, AddressSection } from '../answers/wTaxAnswers.ts';
import { withAddressField, withSameAddress } from './addresses.ts';
import { readAddressWords } from './addressWords.ts';
import { birthDateFailure } from './birthDate.ts';
import { personalRows } from './personalRows.ts';

/**
 * With no texts to read from, the built-in word lists apply.
 */
const words = readAddressWords({});
/**
 * '5 Elm' has no street word in it, so a case can put a P.O. box word in a line without another
 * line excusing it.
 */
const address: Address = {
  line1: '5 Elm',
  line2: '',
  line3: '',
  city: 'Quito',
  state: '',
  zip: '',
  country: 'ECUADOR',
  addressType: '',
};
const PO_BOX = 'validation.permanent.address.invalid';
const MANDATORY = 'validation.common.mandatory';
const ZIP = 'validation.zip.must_contain_5_or_9_chars';
const CHARACTERS = 'validation.only_alpha_numeric_with_some_special';

// An empty US zip breaks two rules: while it is edited the length is reported, and once checked,
// that it is missing. A street in line2 makes 'c/o Smith' acceptable in line1.
test.each<[AddressSection, Partial<Address>, AddressField, edited: string, checked: string]>([
  ['address', { line1: 'PO Box 12' }, 'line1', PO_BOX, PO_BOX],
  ['mailingAddress', { line1: 'PO Box 12' }, 'line1', '', ''],
  ['address', { line1: 'c/o Smith' }, 'line1', PO_BOX, PO_BOX],
  ['address', { line1: 'c/o Smith', line2: '5 Main Street' }, 'line1', '', ''],
  ['address', { line1: 'Post Office Box 7' }, 'line1', '', ''],
  ['address', { line1: '' }, 'line1', MANDATORY, MANDATORY],
  ['address', { line2: 'Café' }, 'line2', CHARACTERS, CHARACTERS],
  ['address', { country: 'CANADA' }, 'state', MANDATORY, MANDATORY],
  ['address', { country: 'CANADA' }, 'zip', MANDATORY, MANDATORY],
  ['address', { country: 'CANADA', zip: '1234' }, 'zip', '', ''],
  ['address', { country: 'United States', zip: '1234' }, 'zip', ZIP, ZIP],
  ['address', { country: 'UNITED STATES' }, 'zip', ZIP, MANDATORY],
  ['address', {}, 'zip', '', ''],
])('%s %j: %s says %j while edited, %j when checked', (section, changes, field, edited, checked) => {
  const typed = { ...address, ...changes };
  // Writes the text that is already there, so the value stays the same and just the marks for
  // edited fields change.
  const answers = withAddressField({ ...emptyAnswers, [section]: typed }, section, field, typed[field]);
  // The rows are built from the state that is passed in, since their rules hold on to the address
  // they were made for.
  const errorIn = (state: typeof answers) =>
    fieldAt(fieldsOf(state, personalRows(state, words)), `${section}.${field}`).error;
  expect(errorIn(answers)).toBe(edited);
  expect(errorIn(withChecked(answers, personalRows(answers, words)))).toBe(checked);
});

test('a line without its street shows what is wrong with the others', () => {
  const stored = { ...address, line1: '5 Elm Street', line2: 'c/o Smith' };
  // Editing line1 also counts as an edit of line2, which is why the untouched 'c/o Smith' now
  // shows its error.
  const answers = withAddressField({ ...emptyAnswers, address: stored }, 'address', 'line1', '5 Elm');
  const fields = fieldsOf(answers, personalRows(answers, words));
  expect(fieldAt(fields, 'address.line2').error).toBe(PO_BOX);
});

test('word lists of the services take the place of the built-in ones, where they can be read', () => {
  // A list that can be parsed is put in lower case; one that cannot falls back to the built-in
  // list.
  const { street, forbidden } = readAddressWords({
    'config.list_of_street_names': '["Rue"]',
    'config.list_of_po_boxes': 'no JSON',
  });
  expect(street).toEqual(['rue']);
  expect(forbidden).toContain('pobox');
});

test('the copy of the address ends with the next change, and Puerto Rico is a state', () => {
  const copied = withSameAddress({ ...emptyAnswers, address }, true);
  expect(copied.mailingAddress.city).toBe('Quito');
  // The mailing address keeps the copied Quito; just the flag is dropped.
  expect(withAddressField(copied, 'address', 'city', 'Loja')).toMatchObject({
    addressIsSameAsMailingAddress: false,
    mailingAddress: { city: 'Quito' },
  });
  expect(withAddressField(copied, 'address', 'country', 'PUERTO RICO')).toMatchObject({
    addressIsSameAsMailingAddress: false,
    address: { state: 'PR', country: 'UNITED STATES' },
  });
  expect(withSameAddress(copied, false).mailingAddress.city).toBe('');
});

// Months count from 1 in the birth dates but from 0 in Date, so the 2 below is March. Day 1 minus
// 1 is day 0 of March 2006, which Date turns into 28 February, the latest date accepted.
test.each([
  [[2006, 3, 1], 'validation.birthdate.invalid_max_date'],
  [[2006, 2, 28], ''],
  [null, 'validation.birthdate.invalid'],
] as const)('on 1 March 2024, the birth date %j: %j', (birthDate, failure) => {
  // The spread makes a mutable array of the readonly tuple, while null passes through as it is.
  expect(birthDateFailure(birthDate && [...birthDate], new Date(2024, 2, 1, 9))).toBe(failure);
});
