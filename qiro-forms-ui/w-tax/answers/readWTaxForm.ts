/*
 * Turns a form as the services store it into the answers that the wizard works with. Each member
 * passes through a small reader that gives an empty text, null or an empty list for what it cannot
 * read, so a damaged form still opens and the participant fills the gaps. The raw form stays in
 * stored, and addresses and foreign ids keep members that are unknown here, so that toWTaxBody can
 * send them back.
 */
import { type DateArray, utils } from '@zek/responsive-common-ui';
import { isRecord } from '@zek/responsive-common-ui/host';
import { type Row, readRows, readText } from '@zek/responsive-common-ui/resources';
import type { WTaxFormType } from '../../open-form/formTypes.ts';
import {
  type Address,
  type ForeignTaxpayerInfo,
  TAXABLE_STATUSES,
  UNSIGNED,
  type WTaxAnswers,
} from './wTaxAnswers.ts';

/**
 * The answers of a form as the services keep it. A form on file opens without its signatures and
 * confirmations, because the participant signs the new one today.
 */
export function readWTaxForm(stored: Row, wformType: WTaxFormType): WTaxAnswers {
  const text = (name: string) => toText(stored[name]);
  const flag = (name: string) => toFlag(stored[name]);

  // A status that is not in the list becomes null, which leaves the question open.
  const taxableStatus = TAXABLE_STATUSES.find((status) => status === text('taxableStatus')) ?? null;
  const taxpayerIdType = flag('taxpayerIdType');
  const taxpayerId = text('taxpayerId');
  const taxTreatyCountry = text('taxTreatyCountry');
  const needsNoForeignId = flag('w8NotLegallyRequiredTaxpayerId');
  // A form that declares that no foreign id is required loses any rows it still holds, so the two
  // cannot contradict each other.
  const foreignIds = needsNoForeignId ? [] : readForeignIds(stored.w8ForeignTaxPayerInfo);
  // The type false is an answer as well, so it is compared with null rather than tested for truth.
  const hasUsId = taxpayerIdType !== null || taxpayerId !== '';

  // An open question must stay apart from a No. Without foreign ids, hasForeignTaxId is NO only if
  // the form holds a flag about them, and null otherwise; hasUsTaxId is NO only if foreign ids are
  // there in place of a U.S. one. UNSIGNED is spread last, so that it wins over any member above
  // it.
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
    birthDate: readBirthDate(stored.birthDate),
    address: readAddress(stored.address),
    mailingAddress: readAddress(stored.mailingAddress),
    addressIsSameAsMailingAddress: flag('addressIsSameAsMailingAddress') ?? false,
    checkboxAddressNotInPOBox: false,

    taxableStatus,
    // The services keep aliens who were born in the U.S. under other statuses, such as BORNINUS.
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

const toText = (value: unknown) => readText(value).trim();

/**
 * Only real booleans count. A text such as "true" gives null, that is, no answer.
 */
const toFlag = (value: unknown) => (typeof value === 'boolean' ? value : null);

/** Nothing for a day that does not exist. */
export function readBirthDate(value: unknown): DateArray | null {
  // Parts stored as text are converted too. A missing part, a zero or something that is not a
  // number ends in null.
  const [year, month, day] = Array.isArray(value) ? value.map(Number) : [];
  if (!year || !month || !day) return null;
  const date = utils.arrayToDate([year, month, day]);
  // A Date rolls 30 February 1990 over to 2 March. Its month is then 2, counted from 0, and not
  // the expected 1, so the result is null.
  return date?.getMonth() === month - 1 ? [year, month, day] : null;
}

function readAddress(value: unknown): Address {
  // Anything but a record gives an address of empty texts. The stored members are spread first, so
  // that unknown ones survive and the cleaned texts replace the raw ones.
  const stored = isRecord(value) ? value : {};
  return {
    ...stored,
    line1: toText(stored.line1),
    line2: toText(stored.line2),
    line3: toText(stored.line3),
    city: toText(stored.city),
    state: toText(stored.state),
    zip: toText(stored.zip),
    country: toText(stored.country),
    addressType: toText(stored.addressType),
  };
}

function readForeignIds(value: unknown): ForeignTaxpayerInfo[] {
  return readRows(value).flatMap((row) => {
    const taxpayerCountry = toText(row.taxpayerCountry);
    const taxpayerId = toText(row.taxpayerId);
    // Null goes back as null. Anything else becomes an empty text, so an old error is not carried
    // into the new form.
    const error = row.error === null ? null : '';
    // A row needs both its country and its id; with one of them missing it is left out.
    return taxpayerCountry && taxpayerId ? [{ ...row, taxpayerCountry, taxpayerId, error }] : [];
  });
}

/** A form that nobody has filled in. */
export const emptyAnswers = readWTaxForm({}, 'W9');
