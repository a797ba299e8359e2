import { isRecord } from '@zek/responsive-common-ui/host';
import {
  createResources,
  type Row,
  readCode,
  readList,
  readRecordIfAny,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { companySettingCodes } from '@zek/responsive-common-ui/settings';
import { sendRequest } from './client.ts';
import { ENDPOINTS } from './endpoints.ts';

export interface ParticipantDetail {
  fullName: string;
  /** The address that the employer has on file, in one line. */
  address: string;
  participantId: string;
  accountNumber: string;
  KOLFinancialSvcsAcct: string;
  /** Whether the participant's cash is swept into deposit accounts; null where that is not known. */
  fdicEnrolled: boolean | null;
}

export interface CountryCurrencyGroup {
  country: { countryId: string; name: string };
  currencies: readonly { code: string; name: string }[];
}

/** What the forms fetch beside the participant's instructions. */
export const resources = createResources(sendRequest, {
  participantDetail: {
    request: () => ({ url: ENDPOINTS.PARTICIPANT_DETAIL }),
    read: readParticipantDetail,
    initial: readParticipantDetail({}),
  },
  /** The countries that wires and shares can go to, each with its currencies. */
  countryCurrency: {
    request: () => ({ url: ENDPOINTS.COUNTRY_CURRENCY_GROUPS }),
    read: (reply) => {
      const groups = readList(reply).map(readGroup);
      return unlessNone(groups.filter(({ country }) => country.countryId && country.name));
    },
    initial: [],
  },
  /** The names of all countries ("CDB"), or of those with a tax treaty ("CDB_TAX_TREATY"). */
  countries: {
    request: ({ category }: { category: 'CDB' | 'CDB_TAX_TREATY' }) => ({
      url: ENDPOINTS.COUNTRIES(category),
    }),
    read: (reply) => unlessNone(readList(reply).flatMap(({ name }) => readText(name).trim() || [])),
    initial: [],
  },
  /** The codes of those settings that the company has switched on. */
  companySettings: {
    request: ({ sofCode }: { sofCode: number }) => ({
      url: ENDPOINTS.COMPANY_CCT_SETTINGS,
      method: 'POST',
      data: [{ sofCode }],
    }),
    read: companySettingCodes.read,
    initial: [],
  },
  /** Texts of the services' configuration, such as the words that tell a P.O. box. */
  configProperties: {
    request: () => ({
      url: ENDPOINTS.LANGUAGE_PROPERTIES,
      method: 'POST',
      data: { keys: [], keyPrefixes: ['config'], language: 'en' },
    }),
    read: readRecordIfAny<Record<string, string>>,
    initial: {},
  },
});

export const { useResource } = resources;

function readParticipantDetail(reply: unknown): ParticipantDetail {
  const detail = readRecordIfAny(reply);
  const address: Row = isRecord(detail.address) ? detail.address : {};
  return {
    fullName: readText(detail.fullName),
    participantId: readText(detail.participantId),
    accountNumber: readText(detail.accountNumber),
    KOLFinancialSvcsAcct: readText(detail.KOLFinancialSvcsAcct),
    fdicEnrolled: typeof detail.fdicEnrolled === 'boolean' ? detail.fdicEnrolled : null,
    address: ['line1', 'line2', 'line3', 'city', 'state', 'zip', 'country']
      .map((line) => readText(address[line]))
      .filter(Boolean)
      .join(' '),
  };
}

/** Where a country has to be chosen, a reply that names none is a failure. */
function unlessNone<Country>(countries: Country[]): Country[] {
  if (countries.length === 0) throw new TypeError('The reply names no country');
  return countries;
}

function readGroup({ country, currencies }: Row): CountryCurrencyGroup {
  const { countryId, name } = isRecord(country) ? country : {};
  return {
    country: { countryId: readCode(countryId), name: readText(name).trim() },
    currencies: readRows(currencies).map(({ code, name }) => ({
      code: readCode(code),
      name: readText(name).trim(),
    })),
  };
}
