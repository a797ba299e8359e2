import type { DateArray } from '@zek/responsive-common-ui';
import { isRecord } from '@zek/responsive-common-ui/host';
import {
  type Address,
  type ForeignTaxpayerInfo,
  TAXABLE_STATUSES,
  UNSIGNED,
  type WTaxAnswers,
  type WTaxFormType,
} from './wTaxAnswers.ts';

/**
 * The answers of a form as the services keep it. An earlier form opens unsigned and unconfirmed: the participant
 * signs what is sent now, today.
 */
export function readWTaxForm(reply: unknown, wformType: WTaxFormType): WTaxAnswers {
  const stored = isRecord(reply) ? reply : {};
  const text = (name: string) => toText(stored[name]);
  const flag = (name: string) => toFlag(stored[name]);

  const taxableStatus = TAXABLE_STATUSES.find((status) => status === stored.taxableStatus) ?? null;
  const taxpayerIdType = flag('taxpayerIdType');
  const taxpayerId = text('taxpayerId');
  const taxTreatyCountry = text('taxTreatyCountry');
  const needsNoForeignId = flag('w8NotLegallyRequiredTaxpayerId');
  const foreignIds = needsNoForeignId ? [] : readForeignIds(stored.w8ForeignTaxPayerInfo);
  const hasUsId = taxpayerIdType !== null || taxpayerId !== '';

  return {
    stored,
    wformType,
    // What is on file is checked like what is entered now.
    checks: {
      ...(taxpayerId && { taxpayerId: 'edited' }),
      ...(taxTreatyCountry && { taxTreatyCountry: 'edited' }),
    },
    objections: {},

    submissionDate: text('submissionDate'),
    participantName: text('participantName'),
    birthDate: readDate(stored.birthDate),
    address: readAddress(stored.address),
    mailingAddress: readAddress(stored.mailingAddress),
    addressIsSameAsMailingAddress: flag('addressIsSameAsMailingAddress') ?? false,
    checkboxAddressNotInPOBox: false,

    taxableStatus,
    // Those who were born there are kept under other statuses.
    isBornInUs: taxableStatus === 'NONALIEN' ? 'NO' : null,
    isRenouncedUSCitizenship: null,
    isSubjectToUSPersonalTax: null,
    countryOfCitizenship: text('countryOfCitizenship'),

    hasUsTaxId: hasUsId ? 'YES' : foreignIds.length > 0 ? 'NO' : null,
    taxpayerIdType,
    taxpayerId,
    hasForeignTaxId: foreignIds.length > 0 ? 'YES' : needsNoForeignId === null ? null : 'NO',
    w8ForeignTaxPayerInfo: foreignIds,
    w8NotLegallyRequiredTaxpayerId: needsNoForeignId,

    taxTreatyClaimed: flag('taxTreatyClaimed'),
    residentOfTaxTreatyCountry: flag('residentOfTaxTreatyCountry'),
    taxTreatyCountry,
    residentIncomeTaxTreaty: flag('residentIncomeTaxTreaty'),

    beneficialOwnerName: text('beneficialOwnerName'),
    ...UNSIGNED,
  };
}

const toText = (value: unknown) => (value === null || value === undefined ? '' : String(value).trim());

const toFlag = (value: unknown) => (typeof value === 'boolean' ? value : null);

export function readDate(value: unknown): DateArray | null {
  const [year, month, day] = Array.isArray(value) ? value.map(Number) : [];
  return year && month && day ? [year, month, day] : null;
}

function readAddress(value: unknown): Address {
  const lines = isRecord(value) ? value : {};
  return {
    line1: toText(lines.line1),
    line2: toText(lines.line2),
    line3: toText(lines.line3),
    city: toText(lines.city),
    state: toText(lines.state),
    zip: toText(lines.zip),
    country: toText(lines.country),
    addressType: toText(lines.addressType),
  };
}

function readForeignIds(value: unknown): ForeignTaxpayerInfo[] {
  const rows: unknown[] = Array.isArray(value) ? value : [];
  return rows.filter(isRecord).flatMap((row) => {
    const taxpayerCountry = toText(row.taxpayerCountry);
    const taxpayerId = toText(row.taxpayerId);
    return taxpayerCountry && taxpayerId ? [{ taxpayerCountry, taxpayerId, error: '' }] : [];
  });
}

/** A form that nobody has filled in. */
export const emptyAnswers = readWTaxForm({}, 'W9');
