import { completeRows } from './taxpayerIds.ts';
import { ALIEN_QUESTIONS, citizenshipOf } from './taxStatus.ts';
import type { Address, WTaxAnswers } from './wTaxAnswers.ts';

/** The certifications of each form. One signature stands for all of them. */
const W9_CERTIFICATIONS = [
  'taxpayerNumberCorrect',
  'exemptFromBackupWithholding',
  'usTaxPayer',
  'exemptFromFatca',
];
const W8_CERTIFICATIONS = [
  'beneficialOwner',
  'notUsTaxpayer',
  'formRelatedIncomeRestrictions',
  'treatyTaxedResident',
  'brokerTransaction',
  'authorizedForeignStatusCertificate',
];

/**
 * The form as the services get it. What only the other kind of form asks is null, and what the services sent
 * beside the form's own members goes back as it came.
 */
export function toWTaxBody(answers: WTaxAnswers, fullName: string): Record<string, unknown> {
  const { hasAllUsPhoneNo, ...stored } = answers.stored;
  const isW8 = answers.wformType === 'W8';
  const isSigned = answers.certificationsSignatureDate === null ? null : true;
  const certifications = (names: readonly string[], isAsked: boolean) =>
    Object.fromEntries(names.map((name) => [name, isAsked ? isSigned : null]));
  return {
    ...stored,
    wformType: answers.wformType,
    submissionId: null,
    submissionDate: answers.submissionDate || null,
    participantName: answers.participantName || fullName || null,
    address: toAddress(answers.address),
    mailingAddress: toAddress(answers.mailingAddress),
    addressIsSameAsMailingAddress: answers.addressIsSameAsMailingAddress,
    countryOfCitizenship: citizenshipOf(answers) || null,
    birthDate: answers.birthDate,
    taxableStatus: toStatus(answers),
    accountNumber: stored.accountNumber || null,
    taxpayerIdType: answers.taxpayerIdType ?? (isW8 ? null : true),
    taxpayerId: answers.taxpayerId || null,
    ...certifications(W9_CERTIFICATIONS, !isW8),
    ...certifications(W8_CERTIFICATIONS, isW8),
    ...(isW8 ? toW8Answers(answers, fullName) : NO_W8_ANSWERS),
    // Only a yes is sent.
    ...(hasAllUsPhoneNo === true && { hasAllUsPhoneNo }),
    hasUsAddress: stored.hasUsAddress ?? null,
  };
}

const toAddress = (address: Address) =>
  Object.fromEntries(Object.entries(address).map(([name, text]) => [name, text || null]));

function toStatus(answers: WTaxAnswers): unknown {
  const { taxableStatus, stored } = answers;
  if (taxableStatus !== 'NONALIEN') return taxableStatus ?? stored.taxableStatus ?? null;
  return ALIEN_QUESTIONS.findLast(({ name }) => answers[name] === 'YES')?.keptAs ?? taxableStatus;
}

const NO_W8_ANSWERS = {
  taxTreatyClaimed: null,
  residentOfTaxTreatyCountry: null,
  residentIncomeTaxTreaty: null,
  taxTreatyCountry: null,
  certificationsSignature: null,
  certificationsSignatureDate: null,
  beneficialOwnerName: null,
  w8StatementFormSignedDate: null,
  w8StatementSignatureDate: null,
  w8StatementSignature: null,
  w8StatementPrintedName: null,
  w8NotLegallyRequiredTaxpayerId: null,
  w8ForeignTaxPayerInfo: null,
};

function toW8Answers(answers: WTaxAnswers, fullName: string): Record<keyof typeof NO_W8_ANSWERS, unknown> {
  const { certificationsSignatureDate: signedOn, w8StatementSignatureDate: statedOn } = answers;
  const foreignIds = completeRows(answers);
  return {
    taxTreatyClaimed: answers.taxTreatyClaimed,
    residentOfTaxTreatyCountry: answers.residentOfTaxTreatyCountry,
    residentIncomeTaxTreaty: answers.residentIncomeTaxTreaty,
    taxTreatyCountry: answers.taxTreatyCountry || null,
    certificationsSignature: signedOn && fullName,
    certificationsSignatureDate: signedOn,
    beneficialOwnerName: answers.beneficialOwnerName || null,
    w8StatementFormSignedDate: statedOn,
    w8StatementSignatureDate: statedOn,
    w8StatementSignature: statedOn && fullName,
    w8StatementPrintedName: statedOn && fullName,
    w8NotLegallyRequiredTaxpayerId: answers.w8NotLegallyRequiredTaxpayerId,
    w8ForeignTaxPayerInfo: foreignIds.length > 0 ? foreignIds : null,
  };
}
