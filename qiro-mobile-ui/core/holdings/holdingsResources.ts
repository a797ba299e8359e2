/*
 * Defines the requests for awards, shares, other holdings and their details, and the readers that
 * turn replies into typed rows. A few small builders each make an entry from a request and a
 * reader, and the exported object gathers the entries under their keys. Where a reader has to
 * order rows or parse dates, it does so on the raw rows first and maps them to their typed form
 * last. The service prefix is joined in front of the `path` template and does not pass through it.
 */
import { isRecord } from '@zek/responsive-common-ui/host';
import {
  type Id,
  type Row,
  readCode,
  readDate,
  readId,
  readNumber,
  readRecordIfAny,
  readText,
} from '@zek/responsive-common-ui/resources';
import { encodePath as path } from '#core/requests/encodePath.ts';
import {
  datesFromText,
  get,
  listOf,
  newestFirst,
  post,
  readAmounts,
  readRecords,
  withMembers,
  withoutPadding,
} from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';

/**
 * `potentialValue` is read only when it is a record; anything else becomes undefined, so users of
 * an award have to test for it.
 */
const readAward = (award: Row) =>
  withMembers(award, {
    id: readId(award.id),
    /** The option grant that this one is connected with. */
    linkId: readText(award.linkId),
    hasRestrictions: Boolean(award.hasRestrictions),
    grantDate: readDate(award.grantDate),
    potentialValue: isRecord(award.potentialValue) ? readPotentialValue(award.potentialValue) : undefined,
  });

/** What a performance award may become. Awards whose final size is known have none. */
function readPotentialValue(potentialValue: Row) {
  // Without a quote an empty record stands in, so `stockQuote` is still an object in the result
  // and only its members can lack a value.
  const quote = isRecord(potentialValue.stockQuote) ? potentialValue.stockQuote : {};
  return withMembers(potentialValue, {
    stockQuote: {
      stockPrice: readNumber(quote.stockPrice),
      date: readDate(quote.stockQuoteDate),
      time: readTime(quote.stockQuoteTime),
    },
  });
}

/** A time such as "16:05:00", which may come without its seconds; nothing for anything else. */
function readTime(value: unknown): string | undefined {
  // The pattern is tied to the start of the text but not to its end, so it takes hours and minutes
  // and ignores the rest. Hours need two digits: "9:30" and "24:00" do not match, and the empty
  // array then leaves `time` undefined.
  const [time] = /^([01]\d|2[0-3]):[0-5]\d/.exec(readText(value)) ?? [];
  // The seconds are set to 00 whatever came: "16:05" and "16:05:37" both give "16:05:00".
  return time && `${time}:00`;
}

/**
 * `unitNumber` and `purchaseDate` are what the requests for one lot put into their addresses.
 */
const readShare = (share: Row) =>
  withMembers(share, {
    id: readId(share.id),
    unitNumber: readId(share.unitNumber),
    hasRestrictions: Boolean(share.hasRestrictions),
    type: readText(share.type),
    purchaseDate: readDate(share.purchaseDate),
    acquisitionDate: readDate(share.acquisitionDate),
  });

const readOtherHolding = (holding: Row) =>
  withMembers(holding, { id: readId(holding.id), source: readText(holding.source) });

/**
 * These types are inferred from the readers, so a member changed there changes here too.
 */
export type OtherHolding = ReturnType<typeof readOtherHolding>;
export type Award = ReturnType<typeof readAward>;
export type PotentialValue = ReturnType<typeof readPotentialValue>;
export type Share = ReturnType<typeof readShare>;

/** Asks which actions are open to the participant on some holdings. */
interface ActionsQuery {
  /**
   * One query can name many holdings, so a whole listing needs only one request.
   */
  actionsRequests: readonly { holdingId: unknown; productType: unknown }[];
}

/** What the participant may do with each holding. */
const actions = (holdings: 'grants' | 'shares' | 'other-holdings') =>
  listOf(
    (query: ActionsQuery) => post(`${prefix.actions}/actions/${holdings}/summary`, query),
    (reply) =>
      readRecords(reply).map(({ id, actions: names }) => ({
        id: readText(id),
        actions: Array.isArray(names) ? names.map(readCode).filter(Boolean) : [],
      })),
  );

/**
 * `sort` gets the raw rows, before `readAward` has run. The `product` segment has to agree with
 * the one that `awardTypes` gives for the same list, as details are asked for by that segment.
 */
const awards = (product: string, sort: (rows: Row[]) => Row[]) =>
  listOf(
    () => post(`${prefix.grants}/grants/${product}`, { outstanding: true, fromDate: null, toDate: null }),
    (reply) => sort(readAmounts(reply)).map(readAward),
  );

/**
 * `toReversed` returns a new array, so the rows passed in keep their order.
 */
const reversed = (rows: readonly Row[]) => rows.toReversed();
const byGrantDate = (rows: readonly Row[]) => newestFirst(rows, 'grantDate');

/** What belongs to one award or lot of shares. */
const details = <Query, Item = Row>(request: (query: Query) => string, read?: (reply: unknown) => Item[]) =>
  listOf((query: Query) => get(request(query)), read);

/** Details that may have changed since they were last open: they are asked for each time. */
const freshDetails = <Query>(...row: Parameters<typeof details<Query>>) => ({
  ...details(...row),
  isAlwaysFresh: true,
});

/**
 * `product` takes the address segment, not the short type: "restricted" rather than "rsa" for an
 * award of AWARDS_RSA.
 */
interface Grant {
  id: Id;
  /** The segment that names the type of the award. */
  product: string;
}
/**
 * The award details and the offering period need both members; the ESPP details and transactions
 * use `unitNumber` alone.
 */
interface ShareLot {
  unitNumber: Id;
  /** In UTC milliseconds. */
  purchaseDate: number;
}

/** The six award lists. */
const awardResources = {
  AWARDS_RSA: awards('restricted', reversed),
  AWARDS_OPTIONS: awards('options', reversed),
  AWARDS_SAR: awards('SAR', reversed),
  AWARDS_RC: awards('restricted-cash', byGrantDate),
  AWARDS_PSA: awards('performance', reversed),
  AWARDS_PC: awards('performance-cash', byGrantDate),
};

/**
 * Covers the award lists alone, so a `Record` over this type must have an entry for each of them
 * and the compiler reports a list that was left out.
 */
export type AwardResourceKey = keyof typeof awardResources;

/**
 * Services write dates in different ways, so each reader names the pattern of its own reply:
 * "M/d/yyyy" for the share summary and unvested vestings, "yyyy-MM-dd" for the transactions of
 * shares.
 */
export const holdingsResources = {
  ...awardResources,
  AWARDS_ACTIONS: actions('grants'),
  SHARES_SUMMARY: listOf(
    () => post(`${prefix.shares}/shares/summary`, { available: true, fromDate: null, toDate: null }),
    (reply) => datesFromText(readRecords(reply).toReversed(), 'M/d/yyyy', 'purchaseDate').map(readShare),
  ),
  SHARES_SUMMARY_ACTIONS: actions('shares'),
  OTHER_HOLDINGS_SUMMARY: listOf(
    () => post(`${prefix.otherHoldings}/other-holdings/summary`, { fromDate: null, toDate: null }),
    (reply) => readRecords(reply).map(readOtherHolding),
  ),
  OTHER_HOLDINGS_ACTIONS: actions('other-holdings'),

  VESTINGS_VESTED: details(
    ({ product, id }: Grant) => prefix.vestings + path`/vestings/${product}/${id}/vested`,
    (reply) => newestFirst(readAmounts(reply), 'vestDate'),
  ),
  VESTINGS_UNVESTED: details(
    ({ product, id }: Grant) => prefix.vestings + path`/vestings/${product}/${id}/unvested`,
    (reply) => datesFromText(readAmounts(reply), 'M/d/yyyy', 'restrictionStartDate', 'restrictionEndDate'),
  ),
  VESTINGS_FUTURE_VESTING: details(
    ({ product, id }: Grant) => prefix.vestings + path`/vestings/${product}/${id}/future-vesting`,
  ),
  GRANTS_EXERCISE: details(
    ({ product, id }: Grant) => prefix.grants + path`/grants/${product}/${id}/exercise`,
    (reply) => newestFirst(readRecords(reply), 'exerciseDate'),
  ),
  SHARES_TRANSACTIONS: details(
    ({ product, id }: Grant) => prefix.shares + path`/shares/${product}/${id}/transactions`,
    (reply) => datesFromText(readRecords(reply), 'yyyy-MM-dd', 'orderDate', 'executionDate'),
  ),
  TAX: freshDetails(
    /** `vestDate` in UTC milliseconds. */
    ({ id, vestDate }: { id: Id; vestDate: number }) => prefix.taxes + path`/taxes/${id}/tax/${vestDate}`,
  ),
  TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS: details(
    ({ id }: Grant) => prefix.taxes + path`/taxes/tax-retirement-eligibility-transactions/${id}`,
  ),
  GRANT_RESTRICTIONS: freshDetails(
    ({ id }: { id: Id }) => prefix.restrictions + path`/restrictions/grant-restrictions/${id}`,
  ),
  SHARE_RESTRICTIONS: freshDetails(
    ({ id }: { id: Id }) => prefix.restrictions + path`/restrictions/share-restrictions/${id}`,
  ),
  SHARES_AWARDS_DETAILS: freshDetails(
    ({ unitNumber, purchaseDate }: ShareLot) =>
      prefix.shares + path`/shares/${unitNumber}/award/${purchaseDate}`,
  ),
  SHARES_ESPP_DETAILS: {
    // Written out rather than built with `freshDetails`, because this reply is read as one record
    // and not as a list. Hence `initial` is an empty record.
    request: ({ unitNumber }: ShareLot) => get(prefix.shares + path`/shares/${unitNumber}/espp`),
    read: (reply: unknown): Row => withoutPadding(readRecordIfAny(reply)),
    initial: {},
    isAlwaysFresh: true,
  },
  SHARES_ESPP_OFFERING_PERIOD: freshDetails(
    ({ unitNumber, purchaseDate }: ShareLot) =>
      prefix.shares + path`/shares/offering-period/${unitNumber}/${purchaseDate}`,
  ),
  SHARES_ESPP_TRANSACTIONS: freshDetails(
    ({ unitNumber }: ShareLot) => prefix.shares + path`/shares/espp/${unitNumber}/transactions`,
    (reply) => datesFromText(readRecords(reply), 'yyyy-MM-dd', 'entryDate', 'executionDate'),
  ),
  /** The phone app keeps the file; the page only learns whether it came. */
  GET_OGC_AGREEMENT_FILE: {
    // Describes the call itself instead of using `get`, since it must ask for binary data and pass
    // on a file name: grant 4711 gives "OGC_AGREEMENT_4711".
    request: ({ grantId }: { grantId: Id }) => ({
      url: prefix.agreements + path`/agreements/file/ogc/${grantId}`,
      responseType: 'arraybuffer',
      attributes: { filename: `OGC_AGREEMENT_${grantId}` },
    }),
    // The reply is dropped, so null is also the result of a successful load and says nothing about
    // failure.
    read: () => null,
  },
};
