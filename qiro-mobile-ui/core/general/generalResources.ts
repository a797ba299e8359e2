/*
 * Pairs requests with readers for data that is not tied to one tab: `request` builds the call and
 * `read` turns the untyped reply into the shape the screens use. Some entries add an `initial`
 * value of the same shape as the read result. Replies arrive as `unknown`, so members go through
 * the read helpers before anything relies on their type.
 */
import { readList, readNumber, readRecord, readText } from '@zek/responsive-common-ui/resources';
import { companySettings } from './companySettings.ts';
import { get, listOf, post, withMembers } from './replies.ts';
import { SERVICE_PREFIX as prefix } from './services.ts';

/**
 * Also run on an empty record to build `initial` below, so both values take their shape from this
 * one place.
 */
function readParticipant(reply: unknown) {
  const participant = readRecord(reply);
  return withMembers(participant, {
    ticker: readText(participant.ticker),
    preferredCurrency: readText(participant.preferredCurrency),
  });
}

/** What every part of the app may ask for. */
export const generalResources = {
  STOCK_QUOTE: {
    request: () => get(`${prefix.market}/market/stock-quote`),
    read(reply: unknown) {
      const { stockPrice, currencyCode } = readRecord(reply);
      const price = readNumber(stockPrice);
      // An undefined price becomes 0, and `hasPrice` keeps that apart from a real zero: no price
      // gives 0 and false, a price of 0 gives 0 and true.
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
  CURRENCY_SUMMARY: listOf(
    () => get(`${prefix.platformServices}/platform-services/platform-currency-summary`),
    (reply) =>
      readList(reply).map(({ code, exchangeRate, name }) => ({
        code: readText(code),
        /** US dollars for one unit of the currency. */
        exchangeRate: readNumber(exchangeRate) ?? 0,
        /** Such as "EUR - Euro". */
        name: readText(name),
      })),
  ),
  PARTICIPANT_SUMMARY: {
    request: () => get(`${prefix.participants}/participants/participant-summary`),
    read: readParticipant,
    initial: readParticipant({}),
  },
  ASSET_SUMMARY_VALUE: {
    request: () => get(`${prefix.assetSummary}/asset-summary/asset-value`),
    read(reply: unknown) {
      const { todayValue, startModel } = readRecord(reply);
      // `todayValue` may stay undefined, with no fallback to 0. Only the boolean true sets
      // `startModel`; the text "true" or the number 1 gives false.
      return {
        /** In US dollars. */
        todayValue: readNumber(todayValue),
        /** Whether the participant may try out a transaction. */
        startModel: startModel === true,
      };
    },
    initial: { todayValue: undefined, startModel: false },
  },
};
