/*
 * Describes the form for wires abroad, where fields depend on each other in three ways. The
 * country decides which currencies can be chosen, the code of the currency decides its stored
 * name, and the bank account must differ from the account for further credit. The sections and
 * options are computed from the data, and alsoChanged sends each change to the function that knows
 * its consequences. When the form is opened, whenOpened brings the stored currency in line with
 * the current country groups.
 */
import { type FieldTree, fieldAt, type PathOf, textOf, withError, writtenField } from '../engine/field.ts';
import type { ListOption } from '../engine/fields/FormField.tsx';
import { atMost, isEmpty, pattern, plainText, type Rule, required } from '../engine/rules/rules.ts';
import type { FieldChanges } from '../open-form/formsStore.ts';
import type { CountryCurrencyGroup } from '../open-form/requests/resources.ts';
import { byName, countryOptions } from './countryOptions.ts';
import { ParticipantDetails } from './ParticipantDetails.tsx';
import {
  bankPhoneRow,
  bankRows,
  beneficiaryRow,
  changedByInstitution,
  contactRows,
  creditSection,
  withoutLooseCredit,
} from './sharedRows.ts';
import type { TransferFormModel } from './transferFormModel.ts';
import type { transferValues } from './transferValues.ts';

const COUNTRY = 'wireInstruction.countryId';
const CURRENCY = 'wireInstruction.currency.code';
/**
 * No row asks for the name. It follows the code, so whatever writes the code has to see to the
 * name as well.
 */
const CURRENCY_NAME = 'wireInstruction.currency.name';
const BANK_ACCOUNT = 'bankAccount.accountNumber';
const CREDIT_ACCOUNT = 'creditInstruction.accountNumber';
const SAME_ACCOUNTS = 'validation.account_number.section3_and_4_must_be_different';

const lettersAndDigits = pattern('ALPHA_NUMERIC', 'validation.account_number.invalid');
/**
 * An empty credit account passes, so two empty accounts are no conflict. This rule belongs to the
 * credit account's row; changedByAccount puts the same error on both fields.
 */
const otherThanBankAccount: Rule = (value, valueAt) =>
  !isEmpty(value) && textOf(value) === textOf(valueAt(BANK_ACCOUNT)) ? SAME_ACCOUNTS : '';

/** Wires of proceeds to a bank outside the United States. */
export const internationalWireForm: TransferFormModel<PathOf<typeof transferValues.international>> = {
  guide: 'form:header.how.to.fill.form.international',
  authorization: 'form:footer.checkbox.authorize.international',
  instructions: ['form:header.instructions.international', 'form:header.note.fees'],
  sections: (data) => [
    {
      name: 'contactInfo',
      label: 'form:section.subtitle.participantInfo',
      introduction: <ParticipantDetails />,
      rows: contactRows(255),
    },
    {
      name: 'wireInstruction',
      label: 'form:section.subtitle.nonUsFinInstWireInstructions',
      rows: [
        { renderer: 'info', text: 'form:intl.info.nonUsFinancialInstWireInstruction.note' },
        {
          path: COUNTRY,
          label: 'form:field.destination_country',
          renderer: 'comboBox',
          rules: [required('validation.country_id.mandatory')],
        },
        {
          path: CURRENCY,
          htmlId: 'currency',
          label: 'form:field.currency',
          renderer: 'comboBox',
          rules: [required('validation.currency.mandatory')],
        },
        {
          path: 'wireInstruction.swiftCode',
          label: 'form:field.swiftCode',
          rules: [
            pattern('ALPHA_NUMERIC', 'validation.swift_code.only_alpha_numeric'),
            required('validation.swift_code.mandatory'),
          ],
        },
        {
          path: 'wireInstruction.bankCode',
          label: 'form:field.bankCode',
          maxLength: 14,
          rules: [plainText, atMost(14, 'validation.bank_code.max_14')],
        },
      ],
    },
    {
      name: 'bankAccount',
      label: 'form:section.subtitle.yourBankAccountInfo',
      rows: [
        { renderer: 'info', text: 'form:intl.info.note' },
        ...bankRows,
        {
          path: 'bankAccount.countryName',
          label: 'form:field.country',
          rules: [plainText, required('validation.bank_country.mandatory')],
        },
        bankPhoneRow,
        {
          path: BANK_ACCOUNT,
          label: 'form:field.accountNumberibanNumber',
          rules: [lettersAndDigits, required('validation.account_number.please_enter')],
        },
        beneficiaryRow,
      ],
    },
    creditSection(data, [lettersAndDigits, otherThanBankAccount], [plainText]),
  ],
  whenRead: withoutLooseCredit,
  // The currencies are worked out again from the country in the data, so a change of country
  // changes the list.
  options: (data, groups) => ({
    [COUNTRY]: countryOptions(groups),
    [CURRENCY]: currencyOptions(fieldAt(data, COUNTRY).value, groups),
  }),
  whenOpened(data, groups) {
    const only = onlyCurrency(data, groups);
    // With the same code already stored, nothing is rewritten here and only the name is looked at
    // below.
    if (only && only.id !== fieldAt(data, CURRENCY).value) return changedByCountry(data, groups);
    // Another name for the same currency is no change by the participant.
    const name = chosenCurrency(data, groups)?.name;
    // Spreading the stored field replaces its value and keeps the rest, where writtenField would
    // make a new field. If the code is not found among the currencies, the stored name stays.
    return name ? { [CURRENCY_NAME]: { ...fieldAt(data, CURRENCY_NAME), value: name } } : {};
  },
  // `data` already holds the new value when changeField calls this, so the helpers read the
  // country, currency or accounts after the change.
  alsoChanged(path, data, groups) {
    if (path === COUNTRY) return changedByCountry(data, groups);
    if (path === CURRENCY) return { [CURRENCY_NAME]: writtenField(chosenCurrency(data, groups)?.name ?? '') };
    if (path === BANK_ACCOUNT || path === CREDIT_ACCOUNT) return changedByAccount(data);
    return changedByInstitution(path, data);
  },
};

/** The currencies of a country; without one, every currency once. */
function currencyOptions(countryId: unknown, groups: readonly CountryCurrencyGroup[]): ListOption[] {
  // Without a country, or with one that is not in the groups, nothing matches and the next line
  // falls back to every group.
  const ofCountry = groups.filter(({ country }) => country.countryId === textOf(countryId));
  const currencies = (ofCountry.length > 0 ? ofCountry : groups).flatMap((group) => group.currencies);
  // A Map keeps the last name set for a code, so the list is reversed to let the first one win.
  // For A "One", B "Two", A "Three" the result has A as "One". toReversed makes a copy and leaves
  // the groups as they are.
  const names = new Map(currencies.toReversed().map(({ code, name }) => [code, name]));
  return [...names].map(([id, name]) => ({ id, name })).toSorted(byName);
}

/** The currency after a change of the country: its only one, or none yet. The old one was another country's. */
function changedByCountry(data: FieldTree, groups: readonly CountryCurrencyGroup[]): FieldChanges {
  // With several currencies, or none, both fields become empty and the participant has to choose.
  const only = onlyCurrency(data, groups);
  return {
    [CURRENCY]: writtenField(only?.id ?? ''),
    [CURRENCY_NAME]: writtenField(only?.name ?? ''),
  };
}

function onlyCurrency(data: FieldTree, groups: readonly CountryCurrencyGroup[]): ListOption | undefined {
  const countryId = fieldAt(data, COUNTRY).value;
  const [currency, ...others] = currencyOptions(countryId, groups);
  // The check for a country is needed because currencyOptions gives every currency without one,
  // and a single entry in that list would be taken for the country's own. A country with an empty
  // list gives undefined too.
  return isEmpty(countryId) || others.length > 0 ? undefined : currency;
}

function chosenCurrency(data: FieldTree, groups: readonly CountryCurrencyGroup[]): ListOption | undefined {
  const code = fieldAt(data, CURRENCY).value;
  // The search covers the currencies on offer for the country, so a code left from another country
  // is not found.
  return currencyOptions(fieldAt(data, COUNTRY).value, groups).find(({ id }) => id === code);
}

/** The two accounts must differ. Nobody knows which of them is wrong, so both show the error. */
function changedByAccount(data: FieldTree): FieldChanges {
  const ofBank = fieldAt(data, BANK_ACCOUNT);
  const ofCredit = fieldAt(data, CREDIT_ACCOUNT);
  // An empty bank account is no conflict, even if the credit account is empty too. With "AB12" in
  // both, each field gets the error, whichever of them was changed last.
  if (isEmpty(ofBank.value) || textOf(ofBank.value) !== textOf(ofCredit.value)) return {};
  return {
    [BANK_ACCOUNT]: withError(ofBank, SAME_ACCOUNTS),
    [CREDIT_ACCOUNT]: withError(ofCredit, SAME_ACCOUNTS),
  };
}
