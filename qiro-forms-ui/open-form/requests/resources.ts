import { isRecord } from '@zek/responsive-common-ui/host';
import {
  createResources,
  type Row,
  readId,
  readList,
  readRecord,
  readRecordIfAny,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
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
  country: { countryId: string | number; name: string };
  currencies: readonly { code: string; name: string }[];
}

export interface SofCodeSetting {
  sofCode: number | string;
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
    read: (reply) => readList(reply).map(readGroup),
    initial: [],
  },
  /** The names of all countries ("CDB"), or of those with a tax treaty ("CDB_TAX_TREATY"). */
  countries: {
    request: ({ category }: { category: 'CDB' | 'CDB_TAX_TREATY' }) => ({
      url: ENDPOINTS.COUNTRIES(category),
    }),
    // Some come with blanks around them.
    read: (reply) =>
      readList(reply)
        .map(({ name }) => readText(name).trim())
        .filter(Boolean),
    initial: [],
  },
  /** Those of the given settings that the company has switched on. */
  companySettings: {
    request: ({ sofCode }: { sofCode: number }) => ({
      url: ENDPOINTS.COMPANY_CCT_SETTINGS,
      method: 'POST',
      data: [{ sofCode }],
    }),
    read: readList<SofCodeSetting>,
    initial: [],
  },
  /** Texts of the services' configuration, such as the words that tell a P.O. box. */
  configProperties: {
    request: () => ({
      url: ENDPOINTS.LANGUAGE_PROPERTIES,
      method: 'POST',
      data: { keys: [], keyPrefixes: ['config'], language: 'en' },
    }),
    read: readRecord<Record<string, string>>,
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

function readGroup({ country, currencies }: Row): CountryCurrencyGroup {
  const { countryId, name } = isRecord(country) ? country : {};
  return {
    country: { countryId: readId(countryId), name: readText(name) },
    currencies: readRows(currencies).map(({ code, name }) => ({
      code: readText(code),
      name: readText(name),
    })),
  };
}
