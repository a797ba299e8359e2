/*
 * Answers requests about the stock quote, the company, the participant's profile and settings,
 * total assets, fees and texts. The handlers read from the participant or from constants and
 * assign to neither. The asset value is summed afresh for each request from awards, shares and
 * other holdings.
 */
import { bodyList, bodyMember, endpoints } from '../endpoint.ts';
import { cents } from '../holdings/amounts.ts';
import { allAwards } from '../holdings/endpoints.ts';
import type { Participant } from '../participant.ts';
import { ACCOUNTS } from '../wizards/accounts.ts';
import { CURRENCIES } from './currencies.ts';
import { SERVER_TEXTS } from './serverTexts.ts';

/**
 * Both settings requests return those of the asked items that the participant has: one takes
 * objects with a `sofCode`, the other bare codes. Codes are compared as numbers, so "12" matches
 * 12.
 */
export const coreEndpoints = endpoints({
  'GET market /market/stock-quote': ({ participant }) => participant.stockQuote,
  'GET company /company/company-summary': ({ participant }) => ({
    ticker: participant.profile.ticker,
    name: participant.companyName,
  }),
  'POST company /company/company-cct-settings': ({ participant, body }) =>
    asList(body).filter((setting) => participant.settings.includes(Number(bodyMember(setting, 'sofCode')))),
  'POST platform-services /platform-services/sof-code': ({ participant, body }) =>
    asList(body).filter((code) => participant.settings.includes(Number(code))),
  'GET platform-services /platform-services/platform-currency-summary': () => CURRENCIES,
  'GET participants /participants/participant-summary': ({ participant }) => ({
    ...participant.profile,
    accountNumberList: ACCOUNTS,
    phoneList: [{ code: 4, number: '800-555-0142' }],
  }),
  'GET asset-summary /asset-summary/asset-value': ({ participant }) => ({
    todayValue: totalValue(participant),
    startModel: participant.startModel,
  }),
  'GET fees /fee/wire-express-delivery-fee': () => WIRE_FEES,
  'POST properties /properties': ({ body }) => {
    // A text is sent if its key starts with one of the prefixes; without prefixes the reply is an
    // empty object.
    const prefixes = bodyList(body, 'keyPrefixes').map(String);
    return Object.fromEntries(
      Object.entries(SERVER_TEXTS).filter(([key]) => prefixes.some((prefix) => key.startsWith(prefix))),
    );
  },
});

/**
 * A body that is not a list counts as an empty one, so the reply is an empty list and not an
 * error.
 */
const asList = (body: unknown): unknown[] => (Array.isArray(body) ? body : []);

function totalValue(participant: Participant): number {
  const amounts = [
    ...allAwards(participant).map(({ award }) => award.todayValue),
    ...participant.shares.map(({ share }) => share.availableValue),
    ...participant.otherHoldings.map(({ amount }) => amount),
  ];
  // The sum starts from 0, so that `reduce` does not throw for a participant without holdings.
  return cents(amounts.reduce((sum, amount) => sum + amount, 0));
}

/** Comma-separated fees, and the amounts above which the next fee applies. */
const WIRE_FEES = [
  {
    wireFeesDomestic: '0,25',
    wireAmountDomestic: '1000',
    wireFeesUsd: '0,10,20',
    wireAmountUsd: '500,10000',
    wireFeesFxw: '5,15',
    wireAmountFxw: '2500',
  },
];
