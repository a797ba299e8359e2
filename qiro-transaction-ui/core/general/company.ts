import type { ClientRequest } from '@zek/responsive-common-ui/host';
import { readList, readNumber, readRecord, readRows, readText } from '@zek/responsive-common-ui/resources';
import { readAccounts } from '#core/delivery/deliveryMethods.ts';
import { TRANSFER_FORMS } from '#core/delivery/transferForms.ts';
import { SERVICE_PREFIX, STOCK_INDEXES } from '#core/requests/services.ts';
import { line } from '#line';

/** Company settings, by their codes. One that is off is absent from the reply. */
export const COMPANY_SETTING = {
  /** The wizard is switched off for the company. */
  SWITCHED_OFF: '4831',
  /** Parts of a share can be sold and transferred. */
  FRACTIONAL_SHARES: '4822',
} as const;

/** Those that the wizard asks for. */
export const companySettings = { codes: [COMPANY_SETTING.SWITCHED_OFF, COMPANY_SETTING.FRACTIONAL_SHARES] };

/** Those that its first page asks for. */
export const landingSettings = () =>
  line.landsWithAllSettings ? companySettings : { codes: [COMPANY_SETTING.SWITCHED_OFF] };

const post = (url: string, data: unknown): ClientRequest => ({ method: 'POST', url, data });
const get = (url: string): ClientRequest => ({ method: 'GET', url });

/** What the wizard's frame knows of participant and company, whatever is transacted. */
export const companyResources = {
  PARTICIPANT_SUMMARY: {
    request: () => get(`${SERVICE_PREFIX.participants}/participants/participant-summary`),
    read(reply: unknown) {
      const participant = readRecord(reply);
      return {
        ticker: readText(participant.ticker),
        fullName: readText(participant.fullName),
        accounts: readAccounts(reply),
        /** The number for questions about orders. */
        phoneNumber: readText(readRows(participant.phoneList).find(({ code }) => code === 4)?.number),
      };
    },
  },
  W_TAX_FORM: {
    request: () => get(`${SERVICE_PREFIX.taxes}/taxes/w-tax-form`),
    read: (reply: unknown) => ({ isRequired: readRecord(reply).submissionRequired === true }),
  },
  /** The codes of the settings that are on, of those that are asked for. */
  COMPANY_SETTINGS: {
    request: ({ codes }: { codes: readonly string[] }) =>
      post(
        `${SERVICE_PREFIX.company}/company/company-cct-settings`,
        codes.map((code) => ({ sofCode: Number(code) })),
      ),
    read: (reply: unknown) => readList(reply).map(({ sofCode }) => readText(sofCode)),
    initial: [] as string[],
  },
  PLATFORM_SETTINGS: {
    request: () =>
      post(
        `${SERVICE_PREFIX.platformServices}/platform-services/sof-code`,
        Object.values(TRANSFER_FORMS).map(({ disabledBy }) => disabledBy),
      ),
    read: (reply: unknown) => (Array.isArray(reply) ? reply : []).map(readText),
    initial: [] as string[],
  },
  /** The company's own agreements and attestation. */
  PROPERTIES: {
    request: () =>
      post(`${SERVICE_PREFIX.properties}/properties`, {
        keys: [],
        keyPrefixes: ['orderentryagreements', 'attest'],
        language: 'en',
      }),
    read: (reply: unknown) =>
      Object.fromEntries(Object.entries(readRecord(reply)).map(([key, text]) => [key, readText(text)])),
    initial: {} as Readonly<Record<string, string>>,
  },
  /** The company's stock, then the indexes. */
  STOCK_INDEXES: {
    request: () => (line.loadsQuotesAhead ? get(STOCK_INDEXES) : { url: STOCK_INDEXES, baseUrl: '' }),
    read: (reply: unknown) =>
      readList(reply).map((quote) => ({
        ticker: readText(quote.ticker),
        stockPrice: readNumber(quote.stockPrice),
        priceChange: readNumber(quote.priceChange),
        priceChangePercent: readNumber(quote.priceChangePercent) ?? 0,
        /** "2025,3,05" and "16:00:00", on the exchange's clock. */
        stockQuoteDate: readText(quote.stockQuoteDate),
        stockQuoteTime: readText(quote.stockQuoteTime),
      })),
  },
};
