/*
 * Describes the fields of the personal information step as rows that carry both how a control
 * looks and the rules for its value. Rows are made from the current answers, because the country
 * decides whether state and zip are needed and the other lines decide whether a line counts as a
 * P.O. box. After a change the rows therefore have to be built again before fields are derived
 * from them. personalRows joins the parts for the whole step.
 */
import type { InputDescriptor } from '../../engine/fields/FieldDescriptor.ts';
import { atMost, isEmpty, plainText, type Rule, required } from '../../engine/rules/rules.ts';
import {
  type AddressField,
  type AddressSection,
  isSameCountry,
  isUnitedStates,
  type WTaxAnswers,
} from '../answers/wTaxAnswers.ts';
import { type AddressWords, isPoBox } from './addressWords.ts';
import { birthDateFailure, latestBirthDate } from './birthDate.ts';

/**
 * Rules are optional in a descriptor but demanded here, so a row without them does not compile.
 */
type Row = InputDescriptor & Required<Pick<InputDescriptor, 'rules'>>;

const mandatory = required('validation.common.mandatory');
const notTooLong = atMost(255, 'validation.common.length_between_1_and_255');

/** The fields of an address. Only a permanent residence cannot be a P.O. box. */
export function addressRows(answers: WTaxAnswers, section: AddressSection, words: AddressWords): Row[] {
  const address = answers[section];
  const isPermanent = section === 'address';
  const needsState = isUnitedStates(address.country) || isSameCountry(address.country, 'CANADA');
  // Spread into the rules below, so that an empty array adds nothing where state and zip may be
  // left out.
  const whereNeeded = needsState ? [mandatory] : [];

  // An empty line passes here and is left to the mandatory rule. The whole address goes along
  // because a street in another line can excuse this one.
  const noPoBox: Rule = (line) =>
    isPermanent && !isEmpty(line) && isPoBox(String(line), address, words)
      ? 'validation.permanent.address.invalid'
      : '';
  // Applies to the United States alone: there '1234' fails and '12345' passes, while a missing zip
  // counts as length 0 and fails. With CANADA as the country, '1234' passes.
  const zipLength: Rule = (zip) =>
    !isUnitedStates(address.country) || [5, 9].includes(String(zip ?? '').length)
      ? ''
      : 'validation.zip.must_contain_5_or_9_chars';

  // Both addresses have the same field names, so the prefix keeps their element ids apart, as in
  // 'city' and 'mailing_city'.
  const place = (name: AddressField) => ({
    path: `${section}.${name}`,
    htmlId: isPermanent ? name : `mailing_${name}`,
    maxLength: 255,
  });
  // The order of the rules matters where a value breaks several. For an empty US zip, zipLength
  // stands before the mandatory rule.
  return [
    {
      ...place('line1'),
      label: 'form:w9.field.line1',
      isRequired: true,
      rules: [plainText, mandatory, notTooLong, noPoBox],
    },
    { ...place('line2'), label: 'form:w9.field.line2', rules: [plainText, notTooLong, noPoBox] },
    { ...place('line3'), label: 'form:w9.field.line3', rules: [plainText, notTooLong, noPoBox] },
    {
      ...place('city'),
      label: 'form:field.city',
      isRequired: true,
      rules: [plainText, mandatory, notTooLong],
    },
    {
      ...place('state'),
      label: 'form:field.state',
      isRequired: needsState,
      rules: [plainText, notTooLong, ...whereNeeded],
    },
    {
      ...place('zip'),
      label: 'form:field.zip',
      isRequired: needsState,
      rules: [plainText, notTooLong, zipLength, ...whereNeeded],
    },
    {
      ...place('country'),
      label: 'form:field.country',
      renderer: 'comboBox',
      isRequired: true,
      rules: [mandatory],
    },
  ];
}

/**
 * Worked out once, when the module loads, so the birth date rows share one Date object as their
 * limit.
 */
const LATEST_BIRTH_DATE = latestBirthDate();

/**
 * The rule uses the birth date from these answers and ignores the value it is called with.
 */
export const birthDateRow = ({ birthDate }: WTaxAnswers): Row => ({
  path: 'birthDate',
  label: 'form:w.tax.common.dob.label',
  renderer: 'date',
  isRequired: true,
  maxDate: LATEST_BIRTH_DATE,
  rules: [() => birthDateFailure(birthDate)],
});

/**
 * Can be a constant, unlike the other rows, because its rule judges the value that is passed to
 * it.
 */
export const confirmationRow: Row = {
  path: 'checkboxAddressNotInPOBox',
  label: 'form:w.tax.common.address.checkbox.confirm.label',
  renderer: 'checkBox',
  rules: [(isConfirmed) => (isConfirmed ? '' : 'validation.checkboxAddressNotInPOBox.mandatory')],
};

/** All fields of the step, in their order on the page. */
export const personalRows = (answers: WTaxAnswers, words: AddressWords): Row[] => [
  birthDateRow(answers),
  ...addressRows(answers, 'address', words),
  confirmationRow,
  ...addressRows(answers, 'mailingAddress', words),
];
