/*
 * Describes the company's data by resource: `request` asks a service for it, and `read` turns the
 * unknown reply into fields of known types. Where there is an `initial`, it has the same shape as
 * what `read` returns.
 */
import { readCode, readNumber, readRecordIfAny, readText } from '@zek/responsive-common-ui/resources';
import { COMPANY_SETTING, companySettingCodes } from '@zek/responsive-common-ui/settings';
import { get } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { line } from '#line';

export const companyResources = {
  STOCK_QUOTE: {
    request: () => get(`${prefix.market}/market/stock-quote`),
    read(reply: unknown) {
      const { stockPrice, currencyCode } = readRecordIfAny(reply);
      const price = readNumber(stockPrice);
      // `hasPrice` tells whether a quote came, not the amount: without a readable price,
      // `stockPrice` is 0, as in `initial`.
      return { stockPrice: price ?? 0, hasPrice: price !== undefined, currencyCode: readCode(currencyCode) };
    },
    initial: { stockPrice: 0, hasPrice: false, currencyCode: '' },
  },
  COMPANY_SUMMARY: {
    request: () => get(`${prefix.company}/company/company-summary`),
    read(reply: unknown) {
      const { ticker, name } = readRecordIfAny(reply);
      return { ticker: readCode(ticker), name: readText(name) };
    },
    isAlwaysFresh: true,
  },
  /** The codes of the settings that are on. */
  COMPANY_SETTINGS: {
    // The second code is asked for only where the line can switch transactions off.
    request: () =>
      companySettingCodes.request(prefix.company, [
        { sofCode: COMPANY_SETTING.FRACTIONAL_SHARES, shortDescription: 'ESPP FRACTIONAL SHARE FLAG' },
        ...(line.canSwitchTransactionsOff ? [{ sofCode: COMPANY_SETTING.TRANSACTIONS_OFF }] : []),
      ]),
    read: companySettingCodes.read,
  },
};
