import { VALIDATION_PATTERNS } from '../../engine/rules/patterns.ts';
import type { ValidationKey } from '../../texts/index.ts';
import { withEdited, withoutRemarks } from './remarks.ts';
import type { ForeignTaxpayerInfo, WTaxAnswers, YesNo } from './wTaxAnswers.ts';

type UsNumber = Pick<WTaxAnswers, 'wformType' | 'taxpayerIdType' | 'taxpayerId'>;

/**
 * What is wrong with the U.S. taxpayer number, or the empty text. A W-9 takes only a Social Security Number; on a
 * W-8BEN nothing can be said before its kind is chosen.
 */
export function taxpayerIdFailure({ wformType, taxpayerIdType, taxpayerId }: UsNumber): ValidationKey | '' {
  if (wformType === 'W8' && taxpayerIdType === null) return '';
  const kind = wformType === 'W9' || taxpayerIdType ? 'SSN' : 'ITIN';
  if (taxpayerId.length > 9) return 'validation.common.length_between_1_and_9';
  if (VALIDATION_PATTERNS[kind].test(taxpayerId)) return '';
  return kind === 'SSN' ? 'validation.ssn.invalid' : 'validation.itin.invalid';
}

/** What a U.S. number is called: an SSN or an ITIN. */
export const taxpayerIdTypeText = (isSsn: boolean) =>
  isSsn ? 'form:w8.field.taxpayerIdType.SSN' : 'form:w8.field.taxpayerIdType.ITIN';

/** Whether the form has the U.S. number that it needs. */
export const hasValidTaxpayerId = (answers: WTaxAnswers): boolean =>
  (answers.wformType === 'W9' || answers.taxpayerIdType !== null) && taxpayerIdFailure(answers) === '';

/** A number typed on a W-9 is an SSN. One that was stored keeps its kind until another is typed. */
export function withTaxpayerId(answers: WTaxAnswers, taxpayerId: string): WTaxAnswers {
  const isW9 = answers.wformType === 'W9';
  const taxpayerIdType = isW9 || answers.taxpayerIdType;
  // A W-9 asks for the number alone. Once that is emptied, a W-8BEN asks anew whether there is one.
  const hasUsTaxId = isW9 && !taxpayerId ? null : 'YES';
  return withEdited({ ...answers, hasUsTaxId, taxpayerId, taxpayerIdType }, 'taxpayerId');
}

/** "No" empties the number and its kind. */
export function withUsAnswer(answers: WTaxAnswers, hasUsTaxId: YesNo): WTaxAnswers {
  return hasUsTaxId === 'YES'
    ? { ...answers, hasUsTaxId }
    : { ...withoutRemarks(answers, 'taxpayerId'), hasUsTaxId, taxpayerIdType: null, taxpayerId: '' };
}

const NEW_ROW: ForeignTaxpayerInfo = { taxpayerCountry: null, taxpayerId: null, error: null };

const withRows = (answers: WTaxAnswers, w8ForeignTaxPayerInfo: readonly ForeignTaxpayerInfo[]): WTaxAnswers =>
  withEdited({ ...answers, w8ForeignTaxPayerInfo }, 'w8ForeignTaxPayerInfo');

/** A new answer starts over: with one row to fill in, or with an attestation to give. */
export function withForeignAnswer(answers: WTaxAnswers, hasForeignTaxId: YesNo): WTaxAnswers {
  if (hasForeignTaxId === answers.hasForeignTaxId) return answers;
  const changed = { ...answers, hasForeignTaxId, w8NotLegallyRequiredTaxpayerId: null };
  return withRows(changed, hasForeignTaxId === 'YES' ? [NEW_ROW] : []);
}

export const withAnotherCountry = (answers: WTaxAnswers): WTaxAnswers =>
  withRows(answers, [...answers.w8ForeignTaxPayerInfo, NEW_ROW]);

/** Emptying the country removes the row. */
export function withForeignCountry(answers: WTaxAnswers, index: number, country: string): WTaxAnswers {
  const rows = answers.w8ForeignTaxPayerInfo;
  return withRows(
    answers,
    country
      ? rows.with(index, { ...NEW_ROW, ...rows[index], taxpayerCountry: country })
      : rows.toSpliced(index, 1),
  );
}

export function withForeignId(answers: WTaxAnswers, index: number, taxpayerId: string): WTaxAnswers {
  const rows = answers.w8ForeignTaxPayerInfo;
  const error = taxpayerId ? '' : 'validation.common.is_mandatory';
  return withRows(answers, rows.with(index, { ...NEW_ROW, ...rows[index], taxpayerId, error }));
}

/** The rows that have both a country and an id. */
export function completeRows({ w8ForeignTaxPayerInfo }: WTaxAnswers): ForeignTaxpayerInfo[] {
  return w8ForeignTaxPayerInfo.filter(isComplete);
}

/** Drops the rows that were not filled in to the end. */
export const withoutLooseRows = (answers: WTaxAnswers): WTaxAnswers => ({
  ...answers,
  w8ForeignTaxPayerInfo: completeRows(answers),
});

/** Whether the participant has given the foreign ids, or attested that there need be none. */
export function hasForeignTaxpayerIds(answers: WTaxAnswers): boolean {
  const rows = answers.w8ForeignTaxPayerInfo;
  const [first] = rows;
  switch (answers.hasForeignTaxId) {
    case 'YES':
      return first !== undefined && isComplete(first) && !rows.some(isWrong);
    case 'NO':
      return answers.w8NotLegallyRequiredTaxpayerId === true;
    default:
      return false;
  }
}

const isComplete = ({ taxpayerCountry, taxpayerId }: ForeignTaxpayerInfo) =>
  Boolean(taxpayerCountry && taxpayerId);

const isWrong = ({ taxpayerCountry, taxpayerId, error }: ForeignTaxpayerInfo) =>
  Boolean((taxpayerCountry || taxpayerId) && error);
