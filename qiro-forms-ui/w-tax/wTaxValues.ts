import type { DateArray } from '@zek/responsive-common-ui';

/** What the participant says of the tax status; the last three are how services keep a non-resident alien's answers. */
export type TaxableStatus =
  'US' | 'USALIEN' | 'NONALIEN' | 'BORNINUS' | 'RENOUNCEDUSCITIZENSHIP' | 'SUBJECTTOUSTAXATION';

export interface ForeignTaxpayerInfo {
  taxpayerCountry: string | null;
  taxpayerId: string | null;
  error: string | null;
}

const address = {
  line1: '',
  line2: '',
  line3: '',
  city: '',
  state: '',
  zip: '',
  country: '',
  addressType: '',
};

const unanswered = null as boolean | null;
const noDate = null as DateArray | null;

/** A W-8BEN or W-9 that nobody has filled in yet. */
export const wTaxValues = {
  wformType: null as 'W8' | 'W9' | null,
  submissionId: null as number | null,
  submissionDate: '',
  participantName: '',
  address,
  mailingAddress: address,
  addressIsSameAsMailingAddress: false as boolean,
  countryOfCitizenship: '',
  birthDate: noDate,
  taxableStatus: null as TaxableStatus | null,
  accountNumber: '',
  /** True for an SSN, false for an ITIN. */
  taxpayerIdType: unanswered,
  taxpayerId: '',
  taxpayerNumberCorrect: unanswered,
  exemptFromBackupWithholding: unanswered,
  usTaxPayer: unanswered,
  exemptFromFatca: unanswered,
  taxTreatyClaimed: unanswered,
  residentOfTaxTreatyCountry: unanswered,
  residentIncomeTaxTreaty: unanswered,
  taxTreatyCountry: '',
  beneficialOwner: unanswered,
  notUsTaxpayer: unanswered,
  formRelatedIncomeRestrictions: unanswered,
  treatyTaxedResident: unanswered,
  brokerTransaction: unanswered,
  authorizedForeignStatusCertificate: unanswered,
  certificationsSignature: '',
  certificationsSignatureDate: noDate,
  beneficialOwnerName: '',
  w8StatementFormSignedDate: noDate,
  w8StatementSignatureDate: noDate,
  w8StatementSignature: '',
  w8StatementPrintedName: '',
  w8NotLegallyRequiredTaxpayerId: unanswered,
  w8ForeignTaxPayerInfo: [] as readonly ForeignTaxpayerInfo[],
  hasAllUsPhoneNo: unanswered,
  hasUsAddress: unanswered,
};
