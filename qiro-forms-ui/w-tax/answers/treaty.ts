import type { ValidationKey } from '../../texts/index.ts';
import { withEdited, withoutRemarks } from './remarks.ts';
import { isSameCountry, type WTaxAnswers } from './wTaxAnswers.ts';

/** In the order in which they are asked. A new answer takes those away that depend on it. */
export type TreatyQuestion = 'taxTreatyClaimed' | 'residentOfTaxTreatyCountry' | 'residentIncomeTaxTreaty';

export function withTreatyAnswer(
  answers: WTaxAnswers,
  question: TreatyQuestion,
  answer: boolean,
): WTaxAnswers {
  if (answer === answers[question]) return answers;
  const changed = withEdited({ ...answers, [question]: answer }, question);
  switch (question) {
    case 'taxTreatyClaimed':
      return answer ? changed : { ...withoutTreatyCountry(changed), residentOfTaxTreatyCountry: null };
    case 'residentOfTaxTreatyCountry':
      return answer ? { ...changed, residentIncomeTaxTreaty: null } : withoutTreatyCountry(changed);
    default:
      return changed;
  }
}

const withoutTreatyCountry = (answers: WTaxAnswers): WTaxAnswers => ({
  ...withoutRemarks(answers, 'taxTreatyCountry'),
  taxTreatyCountry: '',
  residentIncomeTaxTreaty: null,
});

/** Whether the participant is asked which country the treaty is with. */
export const asksForTreatyCountry = (answers: WTaxAnswers): boolean =>
  answers.taxTreatyClaimed === true && answers.residentOfTaxTreatyCountry === true;

export interface TreatySurroundings {
  /** With the address that the employer has on file. */
  participant: { address: string };
  /** The countries that have a treaty today. A form on file may name one that has lost it. */
  treatyCountries: readonly string[];
}

/** A treaty counts only where the participant lives, by both addresses of the form and that of the employer. */
export function treatyCountryFailure(
  { taxTreatyCountry, address, mailingAddress }: WTaxAnswers,
  { participant, treatyCountries }: TreatySurroundings,
): ValidationKey | '' {
  const isTreatyCountry = (country: string) => isSameCountry(country, taxTreatyCountry);
  if (!treatyCountries.some(isTreatyCountry)) return 'validation.common.mandatory';
  const isHome =
    isTreatyCountry(address.country) &&
    isTreatyCountry(mailingAddress.country) &&
    participant.address.toLowerCase().includes(taxTreatyCountry.toLowerCase());
  return isHome ? '' : 'validation.taxTreatyCountry.does_not_match_user_country';
}

/** Whether the questions about a tax treaty are answered as far as they are asked. */
export function isTreatyComplete(answers: WTaxAnswers, surroundings: TreatySurroundings): boolean {
  const { taxTreatyClaimed, residentOfTaxTreatyCountry, residentIncomeTaxTreaty } = answers;
  if (taxTreatyClaimed !== true) return taxTreatyClaimed === false;
  if (residentOfTaxTreatyCountry !== true) return residentOfTaxTreatyCountry === false;
  const isRefused = treatyCountryFailure(answers, surroundings) || answers.objections.taxTreatyCountry;
  return !isRefused && residentIncomeTaxTreaty !== null;
}
