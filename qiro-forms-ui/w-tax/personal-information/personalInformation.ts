/*
 * Judges the answers of the personal information step field by field. One list pairs the path and
 * value of a field with its rules, and the exports read that list in three ways: as a tree for the
 * controls, as a single yes or no for the step, and as the paths to mark as checked. The list is
 * built anew on each call, because the rules for an address depend on the answers as a whole.
 */
import { firstFailure, type Rule } from '../../engine/rules/rules.ts';
import { type FieldTree, withFields } from '../../engine/store/field.ts';
import { toField } from '../answers/remarks.ts';
import { ADDRESS_FIELDS, type AddressSection, type WTaxAnswers } from '../answers/wTaxAnswers.ts';
import { addressRules } from './addressRules.ts';
import type { AddressWords } from './addressWords.ts';
import { birthDateFailure } from './birthDate.ts';

/**
 * The rules run in order against the value, and an empty string from a rule means that it has
 * passed.
 */
interface CheckedField {
  path: string;
  value: unknown;
  rules: readonly Rule[];
}

/** The fields of the step as they stand on the page, with what each has to be. */
function listFields(answers: WTaxAnswers, words: AddressWords): CheckedField[] {
  const { birthDate, checkboxAddressNotInPOBox: isConfirmed } = answers;
  // The rules are made once for a whole address and then picked by field name, since one field can
  // decide what another has to be.
  const ofAddress = (section: AddressSection) => {
    const rules = addressRules(section, answers[section], words);
    return ADDRESS_FIELDS.map((field) => ({
      path: `${section}.${field}`,
      value: answers[section][field],
      rules: rules[field],
    }));
  };
  // The rules for the birth date and the confirmation take no argument: they use the answer read
  // above, so they hold for these answers alone.
  return [
    { path: 'birthDate', value: birthDate, rules: [() => birthDateFailure(birthDate)] },
    ...ofAddress('address'),
    {
      path: 'checkboxAddressNotInPOBox',
      value: isConfirmed,
      rules: [() => (isConfirmed ? '' : 'validation.checkboxAddressNotInPOBox.mandatory')],
    },
    ...ofAddress('mailingAddress'),
  ];
}

/** The fields as their controls show them. */
export const personalFields = (answers: WTaxAnswers, words: AddressWords): FieldTree =>
  withFields(
    {},
    Object.fromEntries(
      listFields(answers, words).map(({ path, value, rules }) => [
        path,
        toField(answers, path, value, rules),
      ]),
    ),
  );

/**
 * Looks at the values and not at the checks, so a field that nobody has touched can already make
 * the step invalid.
 */
export const isPersonalInformationValid = (answers: WTaxAnswers, words: AddressWords): boolean =>
  listFields(answers, words).every(({ value, rules }) => firstFailure(rules, value, () => undefined) === '');

/** Lets every field of the step say what is wrong with it. */
export const withPersonalInformationChecked = (answers: WTaxAnswers, words: AddressWords): WTaxAnswers => ({
  ...answers,
  checks: {
    ...answers.checks,
    ...Object.fromEntries(listFields(answers, words).map(({ path }) => [path, 'checked' as const])),
  },
});
