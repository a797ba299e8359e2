import type { ValidationKey } from '../../engine/texts/index.ts';
import type { WTaxAnswers } from './wTaxAnswers.ts';

type TreatyQuestion = 'taxTreatyClaimed' | 'residentOfTaxTreatyCountry' | 'residentIncomeTaxTreaty';

/** An answer takes away what follows from another one. */
export function withTreatyAnswer(
  answers: WTaxAnswers,
  question: TreatyQuestion,
  answer: boolean,
): WTaxAnswers {
  if (answer === answers[question]) return answers;
  const changed = { ...answers, [question]: answer };
  switch (question) {
    case 'taxTreatyClaimed':
      return answer
        ? changed
        : {
            ...changed,
            residentOfTaxTreatyCountry: null,
            taxTreatyCountry: '',
            residentIncomeTaxTreaty: null,
          };
    case 'residentOfTaxTreatyCountry':
      return {
        ...changed,
        taxTreatyCountry: answer ? answers.taxTreatyCountry : '',
        residentIncomeTaxTreaty: null,
      };
    default:
      return changed;
  }
}

/**
 * A treaty counts only where the participant lives: both addresses of the form and `employerAddress`, the one
 * that the employer has on file, must be in its country.
 */
export function treatyCountryFailure(
  { taxTreatyCountry, address, mailingAddress }: WTaxAnswers,
  employerAddress: string,
): ValidationKey | '' {
  if (!taxTreatyCountry) return 'validation.common.mandatory';
  const isHome =
    taxTreatyCountry === address.country &&
    taxTreatyCountry === mailingAddress.country &&
    employerAddress.toLowerCase().includes(taxTreatyCountry.toLowerCase());
  return isHome ? '' : 'validation.taxTreatyCountry.does_not_match_user_country';
}

/** Whether the questions about a tax treaty are answered as far as they are asked. */
export function isTreatyComplete(answers: WTaxAnswers, employerAddress: string): boolean {
  const { taxTreatyClaimed, residentOfTaxTreatyCountry, residentIncomeTaxTreaty } = answers;
  if (taxTreatyClaimed !== true) return taxTreatyClaimed === false;
  if (residentOfTaxTreatyCountry !== true) return residentOfTaxTreatyCountry === false;
  return treatyCountryFailure(answers, employerAddress) === '' && residentIncomeTaxTreaty !== null;
}
