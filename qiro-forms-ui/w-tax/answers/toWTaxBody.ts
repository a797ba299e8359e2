import type { DateArray } from '@zek/responsive-common-ui';
import { completeRows } from './taxpayerIds.ts';
import { ALIEN_QUESTIONS, citizenshipOf } from './taxStatus.ts';
import { asksForTreatyCountry } from './treaty.ts';
import { type Address, signerOf, type WTaxAnswers } from './wTaxAnswers.ts';

/**
 * The form as the services get it. What only the other kind of form asks is null, and what the services sent
 * beside the form's own members goes back as it came.
 */
export function toWTaxBody(answers: WTaxAnswers, fullName: string): Record<string, unknown> {
  const { hasAllUsPhoneNo, ...stored } = answers.stored;
  const isW8 = answers.wformType === 'W8';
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
    ...onlyIf(!isW8, toW9Certifications(answers)),
    ...onlyIf(isW8, toW8Answers(answers, fullName)),
    // The services take this member only where it is true.
    ...(hasAllUsPhoneNo === true && { hasAllUsPhoneNo }),
    hasUsAddress: stored.hasUsAddress ?? null,
  };
}

const onlyIf = (isAsked: boolean, members: Record<string, unknown>) =>
  isAsked ? members : Object.fromEntries(Object.keys(members).map((name) => [name, null]));

const toAddress = (address: Address) =>
  Object.fromEntries(Object.entries(address).map(([name, text]) => [name, text === '' ? null : text]));

function toStatus(answers: WTaxAnswers): unknown {
  const { taxableStatus, stored } = answers;
  if (taxableStatus !== 'NONALIEN') return taxableStatus ?? stored.taxableStatus ?? null;
  return ALIEN_QUESTIONS.findLast(({ name }) => answers[name] === 'YES')?.keptAs ?? taxableStatus;
}

/** One signature stands for all certifications of a form. Without it, they are not given yet. */
const toCertification = (signedOn: DateArray | null) => (signedOn ? true : null);

function toW9Certifications({ certificationsSignatureDate }: WTaxAnswers) {
  const isCertified = toCertification(certificationsSignatureDate);
  return {
    taxpayerNumberCorrect: isCertified,
    exemptFromBackupWithholding: isCertified,
    usTaxPayer: isCertified,
    exemptFromFatca: isCertified,
  };
}

function toW8Answers(answers: WTaxAnswers, fullName: string) {
  const { certificationsSignatureDate: signedOn, beneficialOwnerName } = answers;
  // Without a name there is no statement. Its box stays ticked, in case another name is typed.
  const statedOn = beneficialOwnerName ? answers.w8StatementSignatureDate : null;
  const signer = signerOf(answers, fullName);
  const isCertified = toCertification(signedOn);
  const foreignIds = completeRows(answers);
  return {
    w8NotLegallyRequiredTaxpayerId: answers.w8NotLegallyRequiredTaxpayerId,
    w8ForeignTaxPayerInfo: foreignIds.length > 0 ? foreignIds : null,
    taxTreatyClaimed: answers.taxTreatyClaimed,
    residentOfTaxTreatyCountry: answers.residentOfTaxTreatyCountry,
    residentIncomeTaxTreaty: answers.residentIncomeTaxTreaty,
    taxTreatyCountry: (asksForTreatyCountry(answers) && answers.taxTreatyCountry) || null,
    beneficialOwner: isCertified,
    notUsTaxpayer: isCertified,
    formRelatedIncomeRestrictions: isCertified,
    treatyTaxedResident: isCertified,
    brokerTransaction: isCertified,
    authorizedForeignStatusCertificate: isCertified,
    certificationsSignature: signedOn && signer,
    certificationsSignatureDate: signedOn,
    beneficialOwnerName: beneficialOwnerName || null,
    w8StatementFormSignedDate: statedOn,
    w8StatementSignatureDate: statedOn,
    w8StatementSignature: statedOn && signer,
    w8StatementPrintedName: statedOn && signer,
  };
}
