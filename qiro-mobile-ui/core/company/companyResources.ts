import { readList, readNumber, readRecord, readText } from '@zek/responsive-common-ui/resources';
import { get, post } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { companySettings } from './companySettings.ts';

export const companyResources = {
  STOCK_QUOTE: {
    request: () => get(`${prefix.market}/market/stock-quote`),
    read(reply: unknown) {
      const { stockPrice, currencyCode } = readRecord(reply);
      const price = readNumber(stockPrice);
      return { stockPrice: price ?? 0, hasPrice: price !== undefined, currencyCode: readText(currencyCode) };
    },
    initial: { stockPrice: 0, hasPrice: false, currencyCode: '' },
  },
  COMPANY_SUMMARY: {
    request: () => get(`${prefix.company}/company/company-summary`),
    read(reply: unknown) {
      const { ticker, name } = readRecord(reply);
      return { ticker: readText(ticker), name: readText(name) };
    },
    isAlwaysFresh: true,
  },
  /** The codes of the settings that are on. */
  COMPANY_SETTINGS: {
    request: () => post(`${prefix.company}/company/company-cct-settings`, companySettings()),
    read: (reply: unknown) => readList(reply).map(({ sofCode }) => readText(sofCode)),
  },
};
