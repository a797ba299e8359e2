import { VALIDATION_PATTERNS } from '../../engine/rules/patterns.ts';
import type { ValidationKey } from '../../engine/texts/index.ts';
import type { ForeignTaxpayerInfo, WTaxAnswers, WTaxFormType, YesNo } from './wTaxAnswers.ts';

/** What is wrong with a U.S. taxpayer number, or the empty text. A W-9 takes only a Social Security Number. */
export function taxpayerIdFailure(
  taxpayerId: string,
  isSsn: boolean | null,
  formType: WTaxFormType,
): ValidationKey | '' {
  const kind = formType === 'W9' || isSsn ? 'SSN' : 'ITIN';
  if (taxpayerId.length > 9) return 'validation.common.length_between_1_and_9';
  if (VALIDATION_PATTERNS[kind].test(taxpayerId)) return '';
  return kind === 'SSN' ? 'validation.ssn.invalid' : 'validation.itin.invalid';
}

/** Whether the form has the U.S. number that it needs; a W-8BEN needs to know its kind, too. */
export function hasValidTaxpayerId({ wformType, taxpayerIdType, taxpayerId }: WTaxAnswers): boolean {
  if (wformType === 'W8' && taxpayerIdType === null) return false;
  return taxpayerIdFailure(taxpayerId, taxpayerIdType, wformType) === '';
}

/** A number typed on a W-9 is an SSN. One that was stored keeps its kind until another is typed. */
export function withTaxpayerId(answers: WTaxAnswers, taxpayerId: string): WTaxAnswers {
  const taxpayerIdType = answers.wformType === 'W9' || answers.taxpayerIdType;
  return { ...answers, taxpayerId, taxpayerIdType };
}

/** Without a U.S. number there is none to keep. */
export function withUsAnswer(answers: WTaxAnswers, hasUsTaxId: YesNo): WTaxAnswers {
  return hasUsTaxId === 'YES'
    ? { ...answers, hasUsTaxId }
    : { ...answers, hasUsTaxId, taxpayerIdType: null, taxpayerId: '' };
}

const NEW_ROW: ForeignTaxpayerInfo = { taxpayerCountry: null, taxpayerId: null, error: null };

/** A new answer starts over: with one row to fill in, or with an attestation to give. */
export function withForeignAnswer(answers: WTaxAnswers, hasForeignTaxId: YesNo): WTaxAnswers {
  if (hasForeignTaxId === answers.hasForeignTaxId) return answers;
  return {
    ...answers,
    hasForeignTaxId,
    w8ForeignTaxPayerInfo: hasForeignTaxId === 'YES' ? [NEW_ROW] : [],
    w8NotLegallyRequiredTaxpayerId: null,
  };
}

export function withAnotherCountry(answers: WTaxAnswers): WTaxAnswers {
  return { ...answers, w8ForeignTaxPayerInfo: [...answers.w8ForeignTaxPayerInfo, NEW_ROW] };
}

/** A row without its country goes. */
export function withForeignCountry(answers: WTaxAnswers, index: number, country: string): WTaxAnswers {
  const rows = answers.w8ForeignTaxPayerInfo;
  return {
    ...answers,
    w8ForeignTaxPayerInfo: country
      ? rows.with(index, { ...NEW_ROW, ...rows[index], taxpayerCountry: country })
      : rows.toSpliced(index, 1),
  };
}

export function withForeignId(answers: WTaxAnswers, index: number, taxpayerId: string): WTaxAnswers {
  const rows = answers.w8ForeignTaxPayerInfo;
  const error = taxpayerId ? '' : 'validation.common.is_mandatory';
  return {
    ...answers,
    w8ForeignTaxPayerInfo: rows.with(index, { ...NEW_ROW, ...rows[index], taxpayerId, error }),
  };
}

/** The rows that say something. */
export function completeRows({ w8ForeignTaxPayerInfo }: WTaxAnswers): ForeignTaxpayerInfo[] {
  return w8ForeignTaxPayerInfo.filter(isComplete);
}

/** Whether the participant has given the foreign ids, or attested that there need be none. */
export function hasForeignTaxpayerIds(answers: WTaxAnswers): boolean {
  const [first, ...others] = answers.w8ForeignTaxPayerInfo;
  switch (answers.hasForeignTaxId) {
    case 'YES':
      return first !== undefined && isComplete(first) && ![first, ...others].some(isWrong);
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
