import type { DateArray } from '@zek/responsive-common-ui';
import type { WTaxFormType } from '../../open-form/formTypes.ts';

export type YesNo = 'YES' | 'NO';

/** What a participant can say of the tax status. */
export const TAXABLE_STATUSES = ['US', 'USALIEN', 'NONALIEN'] as const;
export type TaxableStatus = (typeof TAXABLE_STATUSES)[number];

export const ADDRESS_FIELDS = ['line1', 'line2', 'line3', 'city', 'state', 'zip', 'country'] as const;
export type AddressField = (typeof ADDRESS_FIELDS)[number];
/** `country` is the name of one; `addressType` comes from the services only. */
export type Address = Readonly<Record<AddressField | 'addressType', string>>;
export type AddressSection = 'address' | 'mailingAddress';

export interface ForeignTaxpayerInfo {
  taxpayerCountry: string | null;
  taxpayerId: string | null;
  error: string | null;
}

export const UNITED_STATES = 'UNITED STATES';

/** Names of countries come in capitals and in small letters. */
export const isSameCountry = (one: string, other: string): boolean =>
  one.toLowerCase() === other.toLowerCase();

export const isUnitedStates = (country: string): boolean => isSameCountry(country, UNITED_STATES);

/** What the participant has answered so far, on any step of the wizard. Null stands for no answer yet. */
export type WTaxAnswers = {
  /** The form as the services sent it: an earlier one, or hardly anything. */
  stored: Readonly<Record<string, unknown>>;
  /** The form that the answers ask for; on the first step, the one that was opened. */
  wformType: WTaxFormType;
  /** The fields that say what is wrong with them: since they were edited, or since their step was checked. */
  checks: Readonly<Record<string, 'edited' | 'checked'>>;
  /** What the services object to, by fields. */
  objections: Readonly<Record<string, string>>;

  /** When an earlier form was submitted. */
  submissionDate: string;
  /** Empty where the services leave it to the participant's record. */
  participantName: string;
  birthDate: DateArray | null;
  address: Address;
  mailingAddress: Address;
  addressIsSameAsMailingAddress: boolean;
  checkboxAddressNotInPOBox: boolean;

  taxableStatus: TaxableStatus | null;
  isBornInUs: YesNo | null;
  isRenouncedUSCitizenship: YesNo | null;
  isSubjectToUSPersonalTax: YesNo | null;
  countryOfCitizenship: string;

  hasUsTaxId: YesNo | null;
  /** True for an SSN, false for an ITIN. */
  taxpayerIdType: boolean | null;
  taxpayerId: string;
  hasForeignTaxId: YesNo | null;
  w8ForeignTaxPayerInfo: readonly ForeignTaxpayerInfo[];
  w8NotLegallyRequiredTaxpayerId: boolean | null;

  taxTreatyClaimed: boolean | null;
  residentOfTaxTreatyCountry: boolean | null;
  taxTreatyCountry: string;
  residentIncomeTaxTreaty: boolean | null;
  /** The day on which the certifications of the form were signed; without it, they are not. */
  certificationsSignatureDate: DateArray | null;

  checkboxAgreeRequestTaxpayerId: boolean;
  beneficialOwnerName: string;
  /** The day on which the statement of unchanged status was signed; without it, it is not. */
  w8StatementSignatureDate: DateArray | null;
};

/** Who signs a form: the participant by the full name on record, or else by the name on the form. */
export const signerOf = ({ participantName }: WTaxAnswers, fullName: string): string =>
  fullName.trim() ? fullName : participantName;

/** What a form is before the participant has signed it. */
export const UNSIGNED = {
  certificationsSignatureDate: null,
  checkboxAgreeRequestTaxpayerId: false,
  w8StatementSignatureDate: null,
} satisfies Partial<WTaxAnswers>;
