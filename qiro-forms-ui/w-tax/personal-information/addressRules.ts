/*
 * Builds the validation rules of an address from its section, its country and the P.O. box word
 * lists. The rules written out here yield an empty string when the value passes and a message key
 * when it does not.
 */
import { atMost, isEmpty, pattern, type Rule, required } from '../../engine/rules/rules.ts';
import {
  type Address,
  type AddressField,
  type AddressSection,
  UNITED_STATES,
} from '../answers/wTaxAnswers.ts';
import { type AddressWords, isPoBox } from './addressWords.ts';

const NORTH_AMERICA = [UNITED_STATES, 'CANADA'];

const plainText = pattern(
  'ALPHA_NUMERIC_WITH_SOME_SPECIAL',
  'validation.only_alpha_numeric_with_some_special',
);
const mandatory = required('validation.common.mandatory');
const notTooLong = atMost(255, 'validation.common.length_between_1_and_255');

export const needsState = (country: string) => NORTH_AMERICA.includes(country);

/** What the lines of an address must be. Only a permanent residence cannot be a P.O. box. */
export function addressRules(
  section: AddressSection,
  address: Address,
  words: AddressWords,
): Record<AddressField, readonly Rule[]> {
  const { country } = address;
  // Looks for forbidden words in the given line but for street words in all three: with the
  // built-in lists, PO Box 12 alone fails, yet passes with 5 Main Street on another line.
  const street: Rule = (line) =>
    section === 'address' && !isEmpty(line) && isPoBox(String(line), address, words)
      ? 'validation.permanent.address.invalid'
      : '';
  // Counts characters, hyphen included: for the United States 12345 passes, 12345-6789 has ten and
  // fails, and a missing zip counts as zero.
  const zipCode: Rule = (zip) =>
    country !== UNITED_STATES || [5, 9].includes(String(zip ?? '').length)
      ? ''
      : 'validation.zip.must_contain_5_or_9_chars';
  // Covers state and zip together: both are mandatory in the United States and Canada, and
  // elsewhere this adds nothing.
  const whereNeeded = needsState(country) ? [mandatory] : [];

  return {
    line1: [plainText, mandatory, notTooLong, street],
    line2: [plainText, notTooLong, street],
    line3: [plainText, notTooLong, street],
    city: [plainText, mandatory, notTooLong],
    state: [plainText, notTooLong, ...whereNeeded],
    zip: [plainText, notTooLong, zipCode, ...whereNeeded],
    country: [mandatory],
  };
}
