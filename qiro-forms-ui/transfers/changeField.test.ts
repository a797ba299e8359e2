/*
 * Checks what a participant reads after entering values, with changeField and the translation of
 * errors working together. Most cases name a form, a path, a value and the expected text, where an
 * empty text means that the field has no error. The last table leaves the store out and hands
 * error strings straight to translateFieldError.
 */
import { expect, test } from 'vitest';
import { fieldAt } from '../engine/field.ts';
import { translateFieldError } from '../engine/fields/translateFieldError.ts';
import { createFormsStore } from '../open-form/formsStore.ts';
import type { TransferFormType } from '../open-form/formTypes.ts';
import { changeField } from './changeField.ts';

/** Enters values one after the other, and gives what the form then says of each field that is not valid. */
function enter(form: TransferFormType, entries: readonly (readonly [path: string, value: string])[]) {
  const store = createFormsStore(form);
  for (const [path, value] of entries) changeField(store, form, path, value);
  // The state is read after the last entry, so an error that a later entry took away is no longer
  // found here.
  const { data } = store.getState().form[form];
  return (path: string) => translateFieldError(fieldAt(data, path).error);
}

const long = (length: number) => 'a'.repeat(length);

// Several values sit right at a limit: a local part of 65 characters fails and one of 64 passes,
// eight digits are one short of a routing number, and 71, 15 and 31 characters are each one more
// than their field allows.
test.each([
  ['ach', 'contactInfo.phone', 'call me', 'Only numeric characters are allowed in the Phone Number field.'],
  ['ach', 'contactInfo.email', 'maya@aldermoor', 'Please enter a valid email address.'],
  [
    'ach',
    'contactInfo.email',
    `${long(65)}@a.example`,
    'Local part of email address cannot be longer than 64 characters.',
  ],
  ['ach', 'contactInfo.email', `${long(64)}@a.example`, ''],
  [
    'ach',
    'checkInformation.bankRoutingNumber',
    '',
    'A Bank Routing Number (9 digit ABA number) must be provided.',
  ],
  [
    'ach',
    'checkInformation.bankRoutingNumber',
    '02100002',
    'The ABA number you entered is not valid, please check with your bank.',
  ],
  [
    'ach',
    'checkInformation.checkNumber',
    '.1',
    'Only numeric characters are allowed in the Check Number field.',
  ],
  [
    'domestic',
    'bankAccount.bankAddress.line2',
    '#4',
    'The only acceptable characters in this field are: [a-z], [A-Z], [0-9], space, and these special characters @ / + - ` . ,',
  ],
  [
    'domestic',
    'bankAccount.beneficiaryName',
    long(71),
    'Please enter your name as it appears on the account.',
  ],
  [
    'international',
    'bankAccount.accountNumber',
    'DE-1',
    'IBAN number should have only: [a-z], [A-Z], [0-9].',
  ],
  ['international', 'wireInstruction.bankCode', long(15), 'Bank Code field must be at most 14 characters'],
  ['electronicShare', 'contactInfo.fax', '1'.repeat(31), 'Please enter a valid fax number.'],
] as const)('the %s form answers "%s" = "%s" at once', (form, path, value, message) => {
  expect(enter(form, [[path, value]])(path)).toBe(message);
});

// The address with long(20) has 33 characters. It is well formed and its local part is short
// enough, so the limit of 30 answers. "abcd" has the right length for a DTC number but is not
// numeric, while "014" is numeric and one digit short.
test.each([
  [
    'domestic',
    'destination.dtcNumber',
    '014',
    'The DTC number entered is not valid. The correct format is XXXX.',
  ],
  ['domestic', 'destination.dtcNumber', 'abcd', 'Please enter a valid DTC Number.'],
  [
    'domestic',
    'destination.financialInstitutionName',
    '',
    'Please enter the name of your Financial Institution.',
  ],
  [
    'international',
    'advisor.email',
    `${long(20)}@park.example`,
    'Maximum characters count for this field is 30.',
  ],
  ['international', 'advisor.fax', '', ''],
  ['international', 'destination.accountNumber', long(31), 'Maximum characters count for this field is 30.'],
] as const)(
  'a share transfer with a %s destination answers "%s" = "%s"',
  (destination, path, value, message) => {
    // The destination has to be entered first. Without it the form has no rows for these paths,
    // and changeField would find no rules for them.
    const entries = [
      ['finalDestination', destination],
      [path, value],
    ] as const;
    expect(enter('electronicShare', entries)(path)).toBe(message);
  },
);

test('of phone number and email address one is enough', () => {
  const missing = 'A phone number or email address must be provided.';
  const error = enter('ach', [['contactInfo.phone', '']]);
  expect(error('contactInfo.phone')).toBe(missing);
  // The phone number is emptied first, so its error is already there when the email address
  // arrives and has to go with that second change.
  const mended = enter('ach', [
    ['contactInfo.phone', ''],
    ['contactInfo.email', 'maya@aldermoor.example'],
  ]);
  expect(mended('contactInfo.phone')).toBe('');
});

// Parameters follow the key after commas. The country comes last, so its name may hold a comma
// itself. A text that is no key keeps its commas too.
test.each([
  [
    'validation.bank_code.mandatory_code_and_length,BSB,6',
    'Please enter a 6 Digit BSB in the Bank Code field.',
  ],
  ['validation.bank_code.mandatory_code,BSB', 'Please enter a BSB in the Bank Code field.'],
  [
    'validation.iban_number.length_and_first_two_characters,22,KR,Korea, Republic of',
    'IBAN Number for Korea, Republic of (Section 2) has to be 22 characters in length and start with KR.',
  ],
  ['Closed: ask your bank, please', 'Closed: ask your bank, please'],
  ['', ''],
])('the error "%s" reads "%s"', (error, text) => {
  expect(translateFieldError(error)).toBe(text);
});
