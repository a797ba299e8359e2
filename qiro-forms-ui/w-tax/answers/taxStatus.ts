import { withEdited, withoutRemarks } from './remarks.ts';
import { hasForeignTaxpayerIds, hasValidTaxpayerId } from './taxpayerIds.ts';
import {
  isUnitedStates,
  type TaxableStatus,
  UNITED_STATES,
  UNSIGNED,
  type WTaxAnswers,
  type YesNo,
} from './wTaxAnswers.ts';

/**
 * What a non-resident alien is asked, one question after each "Yes". The services keep the last "Yes" in place
 * of the status.
 */
export const ALIEN_QUESTIONS = [
  { name: 'isBornInUs', text: 'form:w.tax.form.nonalien.question.1', keptAs: 'BORNINUS' },
  {
    name: 'isRenouncedUSCitizenship',
    text: 'form:w.tax.form.nonalien.question.2',
    keptAs: 'RENOUNCEDUSCITIZENSHIP',
  },
  {
    name: 'isSubjectToUSPersonalTax',
    text: 'form:w.tax.form.nonalien.question.3',
    keptAs: 'SUBJECTTOUSTAXATION',
  },
] as const;

/** How the participant names each status. */
export const STATUS_TEXTS = {
  US: 'form:w.tax.form.selection.US',
  USALIEN: 'form:w.tax.form.selection.USALIEN',
  NONALIEN: 'form:w.tax.form.selection.NONALIEN',
} as const satisfies Record<TaxableStatus, string>;

type AlienQuestion = (typeof ALIEN_QUESTIONS)[number]['name'];

const UNANSWERED = {
  isBornInUs: null,
  isRenouncedUSCitizenship: null,
  isSubjectToUSPersonalTax: null,
} satisfies Record<AlienQuestion, null>;

/** The questions that are on show. */
export function askedQuestions(answers: WTaxAnswers) {
  if (answers.taxableStatus !== 'NONALIEN') return [];
  const last = ALIEN_QUESTIONS.findIndex(({ name }) => answers[name] !== 'YES');
  return last < 0 ? ALIEN_QUESTIONS : ALIEN_QUESTIONS.slice(0, last + 1);
}

/** Whether a status is chosen and nothing that it asks for is open. */
function isStatusAnswered(answers: WTaxAnswers): boolean {
  return (
    answers.taxableStatus !== null && askedQuestions(answers).every(({ name }) => answers[name] !== null)
  );
}

/** Whether the participant is asked for a citizenship. Those who are U.S. citizens by their answers are not. */
export function asksForCitizenship({
  taxableStatus,
  isBornInUs,
  isRenouncedUSCitizenship,
}: WTaxAnswers): boolean {
  if (taxableStatus === null || taxableStatus === 'US') return false;
  return !(taxableStatus === 'NONALIEN' && isBornInUs === 'YES' && isRenouncedUSCitizenship === 'NO');
}

/** The citizenship that the form states. */
export function citizenshipOf(answers: WTaxAnswers): string {
  const isKnown = answers.taxableStatus !== null && !asksForCitizenship(answers);
  return isKnown ? UNITED_STATES : answers.countryOfCitizenship;
}

/** Whether the answers ask for a W-8BEN. All others fill in a W-9. */
function isW8Required(answers: WTaxAnswers): boolean {
  const { taxableStatus, isBornInUs, isRenouncedUSCitizenship, isSubjectToUSPersonalTax } = answers;
  if (taxableStatus !== 'NONALIEN' || isUnitedStates(answers.countryOfCitizenship)) return false;
  return isBornInUs === 'NO' || (isRenouncedUSCitizenship === 'YES' && isSubjectToUSPersonalTax === 'NO');
}

/**
 * The answers with the form that they ask for. What was signed on one form is not signed on the other. Other
 * answers stay: the participant may come back to them, and only those of its own form are sent.
 */
export function withFormType(answers: WTaxAnswers): WTaxAnswers {
  const wformType = isW8Required(answers) ? 'W8' : 'W9';
  if (wformType === answers.wformType) return answers;
  return { ...answers, ...UNSIGNED, wformType };
}

export function withTaxableStatus(answers: WTaxAnswers, taxableStatus: TaxableStatus): WTaxAnswers {
  if (taxableStatus === answers.taxableStatus) return answers;
  const { countryOfCitizenship, checks } = answers;
  const wasChosen = checks.countryOfCitizenship !== undefined;
  return withFormType({
    ...withoutRemarks(
      answers,
      'taxableStatus',
      'countryOfCitizenship',
      'taxpayerId',
      'w8ForeignTaxPayerInfo',
    ),
    ...UNANSWERED,
    taxableStatus,
    countryOfCitizenship: wasChosen && isUnitedStates(countryOfCitizenship) ? '' : countryOfCitizenship,
    hasUsTaxId: null,
    taxpayerIdType: null,
    taxpayerId: '',
    hasForeignTaxId: null,
    w8ForeignTaxPayerInfo: [],
    w8NotLegallyRequiredTaxpayerId: null,
  });
}

/** A new answer takes those to the questions after it away. */
export function withAlienAnswer(answers: WTaxAnswers, question: AlienQuestion, answer: YesNo): WTaxAnswers {
  if (answer === answers[question]) return answers;
  const index = ALIEN_QUESTIONS.findIndex(({ name }) => name === question);
  const later = ALIEN_QUESTIONS.slice(index + 1).map(({ name }) => [name, null]);
  return withFormType({ ...answers, ...Object.fromEntries(later), [question]: answer });
}

export function withCitizenship(answers: WTaxAnswers, countryOfCitizenship: string): WTaxAnswers {
  return withFormType(withEdited({ ...answers, countryOfCitizenship }, 'countryOfCitizenship'));
}

/** Whether the step of the tax status says all that its form needs. */
export function isTaxStatusComplete(answers: WTaxAnswers): boolean {
  if (!isStatusAnswered(answers) || citizenshipOf(answers) === '') return false;
  if (answers.wformType === 'W9') return hasValidTaxpayerId(answers);
  const { hasUsTaxId } = answers;
  const hasUsId = hasUsTaxId === 'NO' || (hasUsTaxId === 'YES' && hasValidTaxpayerId(answers));
  return hasUsId && hasForeignTaxpayerIds(answers);
}
