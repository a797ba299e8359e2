/*
 * Pairs requests for the wizard's data with the readers of their replies. A caller names an entry
 * and passes the choices it depends on; `request` turns them into a method, URL and body, and
 * `read` turns the untyped reply into the shape that screens use. The larger readers live in
 * sibling modules, and a reader that throws rejects the reply as unusable. Entries with `initial`
 * have a value before any reply, while the others can be undefined.
 */
import { type ClientRequest, pathSegment } from '@zek/responsive-common-ui/host';
import {
  createResources,
  readCode,
  readId,
  readListIfAny,
  readNumber,
  readRecord,
  readRecordIfAny,
  readRows,
  readText,
} from '@zek/responsive-common-ui/resources';
import { companySettingCodes, platformSettingCodes } from '@zek/responsive-common-ui/settings';
import { readRequest } from '#core/requests/client.ts';
import { SERVICE_PREFIX, STOCK_INDEXES } from '#core/requests/services.ts';
import { line } from '#line';
import { readAccounts } from './deliveryMethods.ts';
import type { DetailsOneRequest, DetailsTwoRequest, ExerciseTypeRequest } from './detailsRequests.ts';
import { readLotsReply } from './lotsReply.ts';
import { readOpenOrder } from './openOrder.ts';
import { readPreferences } from './preferences.ts';
import { readProceedsOptions } from './proceedsOptions.ts';
import { TRANSFER_FORMS } from './transferForms.ts';

const PARTICIPANT_ACTION = `${SERVICE_PREFIX.participantAction}/participant-action`;
const TRANSACTION = `${SERVICE_PREFIX.transaction}/transaction`;

const post = (url: string, data: unknown): ClientRequest => ({ method: 'POST', url, data });
const get = (url: string): ClientRequest => ({ method: 'GET', url });

/**
 * Everything that the wizard reads. Queries carry the choices that they depend on, so that the reply to an earlier
 * choice never shows with the present one.
 */
export const resources = createResources(readRequest, {
  PARTICIPANT_SUMMARY: {
    request: () => get(`${SERVICE_PREFIX.participants}/participants/participant-summary`),
    read(reply: unknown) {
      const participant = readRecord(reply);
      // `accounts` takes the whole reply, not a part of it. The phone entry must have the number 4
      // as its code: the text "4" would not match.
      return {
        ticker: readCode(participant.ticker),
        fullName: readText(participant.fullName),
        accounts: readAccounts(reply),
        /** The number for questions about orders. */
        phoneNumber: readText(readRows(participant.phoneList).find(({ code }) => code === 4)?.number),
      };
    },
  },
  W_TAX_FORM: {
    request: () => get(`${SERVICE_PREFIX.taxes}/taxes/w-tax-form`),
    // Anything but a literal true, such as a missing field or the text "true", counts as not
    // required.
    read: (reply: unknown) => ({ isRequired: readRecord(reply).submissionRequired === true }),
  },
  /** The codes of the settings that are on, of those that are asked for. */
  COMPANY_SETTINGS: {
    // This service takes objects, so [7, 9] goes out as [{ sofCode: 7 }, { sofCode: 9 }]; the
    // platform's takes bare numbers.
    request: ({ codes }: { codes: readonly number[] }) =>
      companySettingCodes.request(
        SERVICE_PREFIX.company,
        codes.map((sofCode) => ({ sofCode })),
      ),
    read: companySettingCodes.read,
    initial: [] as number[],
  },
  PLATFORM_SETTINGS: {
    // The codes come from the table of forms, so a form added there is asked about here.
    // `offeredFormOf` takes a code missing from the result to mean that the form is on.
    request: () =>
      platformSettingCodes.request(
        SERVICE_PREFIX.platformServices,
        Object.values(TRANSFER_FORMS).map(({ disabledBy }) => disabledBy),
      ),
    read: platformSettingCodes.read,
    initial: [] as number[],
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
      Object.fromEntries(Object.entries(readRecordIfAny(reply)).map(([key, text]) => [key, readText(text)])),
    initial: {} as Readonly<Record<string, string>>,
  },
  /** The company's stock, then the indexes. */
  STOCK_INDEXES: {
    request: () => (line.loadsQuotesAhead ? get(STOCK_INDEXES) : { url: STOCK_INDEXES, baseUrl: '' }),
    // A missing price or change stays undefined and can be told from 0; a missing percentage
    // becomes 0 and cannot.
    read: (reply: unknown) =>
      readListIfAny(reply).map((quote) => ({
        ticker: readCode(quote.ticker),
        stockPrice: readNumber(quote.stockPrice),
        priceChange: readNumber(quote.priceChange),
        priceChangePercent: readNumber(quote.priceChangePercent) ?? 0,
        /** "2025,3,05" and "16:00:00", on the exchange's clock. */
        stockQuoteDate: readCode(quote.stockQuoteDate),
        stockQuoteTime: readCode(quote.stockQuoteTime),
      })),
  },
  USER_PREFERENCE: {
    request: () =>
      post(`${PARTICIPANT_ACTION}/user-preferences`, {
        productIdentifier: '',
        productCategory: '',
        productCategoryCode: '',
        grantNumber: '',
        moveCashAmount: 0,
      }),
    read: readPreferences,
    isAlwaysFresh: true,
  },
  DETAILS_ONE: {
    // `readProceedsOptions` throws on an empty list, so a reply without options fails instead of
    // giving an empty choice.
    request: (chosen: DetailsOneRequest) => post(`${PARTICIPANT_ACTION}/proceed-cover-costs`, chosen),
    read: readProceedsOptions,
    isAlwaysFresh: true,
  },
  DETAILS_TWO: {
    request: (chosen: DetailsTwoRequest) => post(`${PARTICIPANT_ACTION}/grant-share-exercises`, chosen),
    // Read as a new order: a reply without any list of lots throws, and lots with a total of 0 are
    // dropped unless `line.keepsLotsAsSent` is set.
    read: (reply: unknown) => readLotsReply(readRecord(reply)),
  },
  EXERCISE_TYPE: {
    request: (chosen: ExerciseTypeRequest) => post(`${TRANSACTION}/exercise-type`, chosen),
    read: (reply: unknown) => readId(readRecord(reply).code),
  },
  MODIFY_ORDERDETAILS: {
    // The reference becomes part of the path, where a raw slash would address something else.
    request: ({ orderRefNumber }: { orderRefNumber: string }) =>
      get(`${TRANSACTION}/order/${pathSegment(orderRefNumber)}`),
    read: readOpenOrder,
    // It may have been executed since the participant went on to the review.
    isAlwaysFresh: true,
  },
});

export const { useResource, useData } = resources;
