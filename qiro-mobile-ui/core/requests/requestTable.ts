/*
 * Maps each resource key to the way its request is built and its reply is reshaped.
 * `buildResourceRequest` calls a row's `url`, `data` and `filename` with the same parameters, and
 * `transformReply` later runs its `transform`. The parameter type of `url` also decides what
 * callers must pass, through `ParametersOf`. Service prefixes stand outside the `path` templates,
 * because those encode each inserted value and would turn the slashes of a prefix into %2F. The
 * `satisfies` clause at the end makes a missing or unknown key a compile error.
 */
import { type DateArray, utils } from '@zek/responsive-common-ui';
import { SERVICE_PREFIX as prefix } from '../configuration/appConfig.ts';
import { encodePath as path } from './encodePath.ts';
import { AGREEMENT_FILE_PATH } from './endpoints.ts';
import type { HoldingActionsQuery } from './holdingActionsQueries.ts';
import type { SofCodeSetting } from './replies/index.ts';
import type { ResourceKey } from './resources.ts';
import {
  datesFromText,
  list,
  newestFirst,
  onlyPlannedSales,
  record,
  replaceNegativesWithTbd,
  reversed,
  steps,
  type Transform,
  trimStatus,
} from './responseTransforms.ts';

/** How one resource is asked for, and what is done to its reply. */
interface ResourceRequest {
  /**
   * A row without a method gives a request that has no `method` member. Several rows use POST
   * merely to read, because their query travels in the body.
   */
  method?: 'POST' | 'PUT';
  /**
   * `never` lets rows with different parameter types fit this one interface. It also means that a
   * row can't be called through the interface, which is why `buildResourceRequest` casts it first.
   */
  url: (parameters: never) => string;
  /**
   * When this returns undefined, the request is built without a body.
   */
  data?: (parameters: never) => unknown;
  /** The reply is a file, which the phone app keeps under this name. */
  filename?: (parameters: never) => string;
  /**
   * Without a transform the reply is stored as it came. One that throws turns the request into a
   * failure, since `fetchResource` runs it inside its `try`.
   */
  transform?: (reply: never) => unknown;
}

/**
 * The shape that the selectors for holding actions return; it is posted whole.
 */
interface ActionsQuery {
  actionsRequests: readonly HoldingActionsQuery[];
}
/**
 * Also used by rows for shares, where `id` is that of the share.
 */
interface Grant {
  id: string;
}
interface GrantOfProduct extends Grant {
  product: string;
}
interface Vesting extends Grant {
  /** In UTC milliseconds. */
  vestDate: number;
}
interface ShareLot {
  unitNumber: string;
}
/**
 * The date is an array here and goes into the path as UTC milliseconds, whereas `OfferingPeriod`
 * has text that is used as it stands.
 */
interface DatedShareLot extends ShareLot {
  purchaseDate: DateArray;
}
interface OfferingPeriod {
  planId: string;
  offeringPeriodId: string | number;
  /** Such as "2024-03-05". */
  purchaseDate: string;
}
interface GrantVesting {
  grantId: string;
  /** Such as "2024-03-05". */
  vestDate: string;
}
/**
 * A null or absent choice is still sent, as a query parameter with an empty value.
 */
interface DeliveryChoice extends GrantVesting {
  paymentMethod?: string | null;
  deliveryMethod?: string | null;
}
/**
 * Keeps what is submitted apart from the values that only serve to build the path.
 */
interface WithBody {
  body: unknown;
}

/**
 * `as const` keeps the literal type. Widened to string, the method would no longer fit
 * `ResourceRequest` in the rows that spread it.
 */
const post = { method: 'POST' } as const;
const put = { method: 'PUT' } as const;

/**
 * The ways in which a body comes about: taken from the parameters, or fixed for a listing.
 */
const data = {
  // Posts the parameters as they are, so any further member that a caller adds is sent too.
  parameters: (parameters: object) => parameters,
  // Posts only what is inside `reqParams`. With {} there is no body, but the parameters themselves
  // must be given, since destructuring undefined throws.
  reqParams: ({ reqParams }: { reqParams?: unknown }) => reqParams,
  body: ({ body }: WithBody) => body,
  grants: () => ({ outstanding: true, fromDate: null, toDate: null }),
  shares: () => ({ available: true, fromDate: null, toDate: null }),
  otherHoldings: () => ({ fromDate: null, toDate: null }),
};

/**
 * Builds the row of one award list; the lists differ in the last path segment and in how they are
 * ordered. `product` is inserted without encoding, so it has to be a literal that is fit for a
 * URL.
 */
const awards = (product: string, transform: Transform) => ({
  ...post,
  url: () => `${prefix.grants}/grants/${product}`,
  data: data.grants,
  transform: steps(replaceNegativesWithTbd, transform),
});

/**
 * Serves both the options and the sub-options. For G1 on 2024-03-05 with nothing chosen, the query
 * is `taxPaymentMethod=&shareDeliveryMethod=`.
 */
const deliveryOptions = ({ grantId, vestDate, paymentMethod, deliveryMethod }: DeliveryChoice) =>
  prefix.taxElections +
  path`/tax-elections/cash-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}&shareDeliveryMethod=${deliveryMethod}`;

/**
 * The address of one election, to which the two submitting rows add their last segment.
 */
const esppElection = ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriod) =>
  prefix.esppElections + path`/espp-elections/${planId}/${offeringPeriodId}/${purchaseDate}`;

/** Every REST request of the app's own screens but the two cancellations. */
export const requestTable = {
  STOCK_QUOTE: { url: () => `${prefix.market}/market/stock-quote`, transform: record },
  COMPANY_SUMMARY: { url: () => `${prefix.company}/company/company-summary`, transform: record },
  COMPANY_SETTINGS: {
    ...post,
    // The URL ignores its parameter, which is declared only so that `ParametersOf` asks callers
    // for what `data` reads. Other rows with `_` do the same.
    url: (_: { reqParams?: readonly SofCodeSetting[] }) => `${prefix.company}/company/company-cct-settings`,
    data: data.reqParams,
    transform: list,
  },
  PLATFORM_SETTINGS: {
    ...post,
    // Has no transform, so the reply goes into the record without being checked for a list.
    url: (_: { reqParams?: readonly number[] }) => `${prefix.platformServices}/platform-services/sof-code`,
    data: data.reqParams,
  },
  CURRENCY_SUMMARY: {
    url: () => `${prefix.platformServices}/platform-services/platform-currency-summary`,
    transform: list,
  },
  PARTICIPANT_SUMMARY: {
    url: () => `${prefix.participants}/participants/participant-summary`,
    transform: record,
  },
  ASSET_SUMMARY_VALUE: { url: () => `${prefix.assetSummary}/asset-summary/asset-value`, transform: record },
  WIRE_EXPRESS_DELIVERY_FEE: { url: () => `${prefix.fees}/fee/wire-express-delivery-fee` },

  CASH_DISBURSEMENTS: {
    // ' Pending ' is stored as 'Pending', so that a status can be compared with plain text.
    url: () => `${prefix.activities}/activities/cash-disbursement`,
    transform: steps(replaceNegativesWithTbd, newestFirst('entryDate'), trimStatus),
  },
  ESPP_ELECTIONS: {
    url: () => `${prefix.activities}/activities/espp-election`,
    transform: steps(replaceNegativesWithTbd, newestFirst('entryDate')),
  },
  ESPP_ELECTIONS_VIEW_DETAILS: {
    ...post,
    // The purchase date is a number here, not the text that `OfferingPeriod` has, and the wrapping
    // `reqParams` is not itself sent.
    url: (_: { reqParams: { planId: string; offeringPeriodId: string | number; purchaseDate: number } }) =>
      `${prefix.activities}/activities/view-espp-election`,
    data: data.reqParams,
    transform: list,
  },
  ESPP_ELECTIONS_VIEW_TRANSACTIONS: {
    ...post,
    // The same address as for the transactions of tax payment elections, but asked with the grant
    // alone and then narrowed by `onlyPlannedSales`.
    url: (_: { grantId: string }) => `${prefix.activities}/activities/order-by-grant`,
    data: data.parameters,
    transform: onlyPlannedSales,
  },
  ORDERS: {
    url: () => `${prefix.activities}/activities/all`,
    transform: steps(replaceNegativesWithTbd, newestFirst('entryDate')),
  },
  ORDERS_VIEW_DETAILS: {
    /** `uri` is a path of the service, up to and with its last slash. */
    url: ({ uri, id }: { uri: string; id: string }) => uri + path`${id}`,
    // An order that has no totals is still shown, and can be cancelled.
    transform: (totals: Parameters<Transform>[0] | null) => list(totals ?? []),
  },
  TAX_PAYMENT_ELECTIONS: {
    // The price is part of the path, so asking with another price is another request.
    url: ({ bidPrice }: { bidPrice: number }) =>
      prefix.activities + path`/activities/tax-election-summary/${bidPrice}`,
    transform: steps(replaceNegativesWithTbd, newestFirst('vestDate')),
  },
  TAX_PAYMENT_ELECTIONS_VIEW_DETAILS: {
    // `reqParams` is a single number in the path here, while in the posting rows of that name it
    // is the body.
    url: ({ id, reqParams }: { id: string; reqParams: number }) =>
      prefix.activities + path`/activities/tax-historical-view-election/${id}/${reqParams}`,
    transform: list,
  },
  TAX_PAYMENT_ELECTIONS_VIEW_LAPSES: {
    // The same address as TAX, with `parentId` in the place of `id`. A key of its own gives it a
    // record of its own, so neither overwrites the other.
    url: ({ parentId, vestDate }: { parentId: string; vestDate: number }) =>
      prefix.taxes + path`/taxes/${parentId}/tax/${vestDate}`,
    transform: list,
  },
  TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS: {
    ...post,
    // Posts both the grant and the vesting date, which limits the query to one vesting; the reply
    // needs no filter by kind.
    url: (_: { grantId: string; vestDate: number }) => `${prefix.activities}/activities/order-by-grant`,
    data: data.parameters,
    transform: list,
  },
  AVAILABLE_TYPES: {
    url: () => `${prefix.activities}/activities/available-types/orders-elections`,
    transform: list,
  },

  AWARDS_RSA: awards('restricted', reversed),
  AWARDS_OPTIONS: awards('options', reversed),
  AWARDS_SAR: awards('SAR', reversed),
  AWARDS_RC: awards('restricted-cash', newestFirst('grantDate')),
  AWARDS_PSA: awards('performance', reversed),
  AWARDS_PC: awards('performance-cash', newestFirst('grantDate')),
  AWARDS_ACTIONS: {
    ...post,
    url: (_: ActionsQuery) => `${prefix.actions}/actions/grants/summary`,
    data: data.parameters,
    transform: list,
  },
  VESTINGS_RSA_UNVESTED: { url: (id: string) => prefix.vestings + path`/vestings/${id}/unvested` },
  VESTINGS_RSA_VESTED: { url: (id: string) => prefix.vestings + path`/vestings/${id}/vested` },
  VESTINGS_VESTED: {
    // Takes the product as well as the id, unlike the two rows above, which take the bare id as
    // their parameter.
    url: ({ product, id }: GrantOfProduct) => prefix.vestings + path`/vestings/${product}/${id}/vested`,
    transform: steps(replaceNegativesWithTbd, newestFirst('vestDate')),
  },
  VESTINGS_UNVESTED: {
    // The restriction dates arrive as text such as 3/5/2024 and are stored as arrays such as
    // [2024, 3, 5].
    url: ({ product, id }: GrantOfProduct) => prefix.vestings + path`/vestings/${product}/${id}/unvested`,
    transform: steps(
      replaceNegativesWithTbd,
      datesFromText('M/d/yyyy', 'restrictionStartDate', 'restrictionEndDate'),
    ),
  },
  VESTINGS_FUTURE_VESTING: {
    url: ({ product, id }: GrantOfProduct) =>
      prefix.vestings + path`/vestings/${product}/${id}/future-vesting`,
    transform: list,
  },
  GRANTS_EXERCISE: {
    url: ({ product, id }: GrantOfProduct) => prefix.grants + path`/grants/${product}/${id}/exercise`,
    transform: newestFirst('exerciseDate'),
  },
  GRANT_RESTRICTIONS: {
    url: ({ id }: Grant) => prefix.restrictions + path`/restrictions/grant-restrictions/${id}`,
    transform: list,
  },
  SHARE_RESTRICTIONS: {
    url: ({ id }: Grant) => prefix.restrictions + path`/restrictions/share-restrictions/${id}`,
    transform: list,
  },
  SHARES_TRANSACTIONS: {
    // The pattern has to match what this service sends: its dates have the year first, while those
    // of the share summary have the month first.
    url: ({ product, id }: GrantOfProduct) => prefix.shares + path`/shares/${product}/${id}/transactions`,
    transform: datesFromText('yyyy-MM-dd', 'orderDate', 'executionDate'),
  },
  SHARES_SUMMARY: {
    ...post,
    // The rows for SHARES_AWARDS and SHARES_ESPP send this same request but store the reply
    // untouched. Only here are the rows reversed and the purchase dates turned into arrays.
    url: () => `${prefix.shares}/shares/summary`,
    data: data.shares,
    transform: steps(reversed, datesFromText('M/d/yyyy', 'purchaseDate')),
  },
  SHARES_SUMMARY_ACTIONS: {
    ...post,
    url: (_: ActionsQuery) => `${prefix.actions}/actions/shares/summary`,
    data: data.parameters,
    transform: list,
  },
  SHARES_AWARDS: { ...post, url: () => `${prefix.shares}/shares/summary`, data: data.shares },
  SHARES_AWARDS_DETAILS: {
    // [2024, 3, 5] becomes 1709596800000, midnight of that day in UTC, so the path does not depend
    // on the time zone of the device.
    url: ({ unitNumber, purchaseDate }: DatedShareLot) =>
      prefix.shares + path`/shares/${unitNumber}/award/${utils.getUTCDate(purchaseDate)}`,
    transform: list,
  },
  SHARES_ESPP: { ...post, url: () => `${prefix.shares}/shares/summary`, data: data.shares },
  SHARES_ESPP_DETAILS: {
    url: ({ unitNumber }: ShareLot) => prefix.shares + path`/shares/${unitNumber}/espp`,
    transform: record,
  },
  SHARES_ESPP_OFFERING_PERIOD: {
    // The fixed segment comes before the unit number here, and after it in the row for award
    // details.
    url: ({ unitNumber, purchaseDate }: DatedShareLot) =>
      prefix.shares + path`/shares/offering-period/${unitNumber}/${utils.getUTCDate(purchaseDate)}`,
    transform: list,
  },
  SHARES_ESPP_TRANSACTIONS: {
    url: ({ unitNumber }: ShareLot) => prefix.shares + path`/shares/espp/${unitNumber}/transactions`,
    transform: datesFromText('yyyy-MM-dd', 'entryDate', 'executionDate'),
  },
  OTHER_HOLDINGS_SUMMARY: {
    ...post,
    url: () => `${prefix.otherHoldings}/other-holdings/summary`,
    data: data.otherHoldings,
  },
  OTHER_HOLDINGS_ACTIONS: {
    ...post,
    url: (_: ActionsQuery) => `${prefix.actions}/actions/other-holdings/summary`,
    data: data.parameters,
    transform: list,
  },
  TAX: {
    // `vestDate` is inserted as given, so it must already be in UTC milliseconds.
    url: ({ id, vestDate }: Vesting) => prefix.taxes + path`/taxes/${id}/tax/${vestDate}`,
    transform: list,
  },
  TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS: {
    url: ({ id }: Grant) => prefix.taxes + path`/taxes/tax-retirement-eligibility-transactions/${id}`,
    transform: list,
  },
  GET_OGC_AGREEMENT_FILE: {
    // `AGREEMENT_FILE_OGC` has already encoded the id. Passing its result through `path` would
    // encode the percent signs and slashes a second time.
    url: ({ grantId }: { grantId: string }) =>
      prefix.agreements + AGREEMENT_FILE_PATH.AGREEMENT_FILE_OGC(grantId),
    // Having a file name is what makes the request ask for an arraybuffer. The id goes in
    // unencoded: G1 gives OGC_AGREEMENT_G1.
    filename: ({ grantId }: { grantId: string }) => `OGC_AGREEMENT_${grantId}`,
  },

  CASH_DELIVERY_OPTIONS: { url: deliveryOptions },
  CASH_DELIVERY_SUB_OPTIONS: { url: deliveryOptions },
  SHARE_DELIVERY_OPTIONS: {
    // A `deliveryMethod` in the parameters is accepted by the type but not sent.
    url: ({ grantId, vestDate, paymentMethod }: DeliveryChoice) =>
      prefix.taxElections +
      path`/tax-elections/share-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}`,
  },
  LANGUAGE_PROPERTIES: {
    ...post,
    url: (_: { keys: readonly string[]; keyPrefixes: readonly string[]; language: string }) =>
      `${prefix.properties}/properties`,
    data: data.parameters,
  },
  OGC_AGREEMENTS_GRANTS: {
    url: ({ grantId }: { grantId: string }) => prefix.agreements + path`/agreements/grants/${grantId}`,
  },
  OGC_GRANTS_SUMMARY: {
    url: ({ grantId }: { grantId: string }) => prefix.grants + path`/grants/summary/${grantId}`,
  },
  UPDATE_OGC_AGREEMENTS_GRANTS: {
    ...put,
    // A PUT without a body: the decision is the last segment of the path.
    url: ({ grantId, action }: { grantId: string; action: 'ACCEPT' | 'DECLINE' }) =>
      prefix.agreements + path`/agreements/grants/${grantId}/action/${action}`,
  },
  SHARE_DETAIL: { url: ({ id }: Grant) => prefix.shares + path`/shares/${id}/espp` },
  ELIGIBLE_OFFERING_PERIOD: {
    url: ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriod) =>
      prefix.esppElections +
      path`/espp-elections/eligible-offering-periods/${planId}/${offeringPeriodId}/${purchaseDate}`,
  },
  ESPP_ELECTION_DETAILS: { url: esppElection },
  DISTRIBUTION_METHODS: { url: () => `${prefix.esppElections}/espp-elections/distribution-methods` },
  PLAN_CONFIGS: {
    url: ({ planId }: { planId: string }) => prefix.espp + path`/espp/plan-configs/${planId}`,
  },
  MODELING: {
    url: ({
      planId,
      offeringPeriodId,
      purchaseDate,
      electionType,
      enrollmentAmount,
    }: OfferingPeriod & { electionType?: string | null; enrollmentAmount?: string | number | null }) => {
      // Empty parts must be filtered out before joining, or a null amount would leave a trailing
      // `&`. The test is for truthiness, so null, an empty text and the number 0 give no part,
      // while the text '0' does.
      const query = [
        electionType && path`electionType=${electionType}`,
        enrollmentAmount && path`enrollmentAmount=${enrollmentAmount}`,
      ].filter(Boolean);
      // The question mark is added only if a part is left, so without an election type and amount
      // the path ends at the purchase date.
      return (
        prefix.esppElections +
        path`/espp-elections/modeling/${planId}/${offeringPeriodId}/${purchaseDate}` +
        (query.length > 0 ? `?${query.join('&')}` : '')
      );
    },
  },
  SUBMIT_CONTRIBUTION: {
    ...put,
    // The whole parameter goes to `esppElection`, which reads just the three members of the
    // offering period; the body is sent by `data`.
    url: (election: OfferingPeriod & WithBody) => `${esppElection(election)}/contribution`,
    data: data.body,
  },
  SUBMIT_CONTRIBUTION_DISTRIBUTION: {
    ...put,
    url: (election: OfferingPeriod & WithBody) => `${esppElection(election)}/contribution-distribution`,
    data: data.body,
  },
  TAX_ELECTION_DETAILS: {
    // Here `vestDate` is text such as 2024-03-05, not the milliseconds that the tax rows take.
    url: ({ grantId, vestDate, bidPrice }: GrantVesting & { bidPrice: number }) =>
      prefix.election + path`/election/tax-election/${grantId}/${vestDate}/${bidPrice}`,
  },
  TAX_ELECTION_CONFIGURATION: {
    url: ({ grantType }: { grantType: string }) =>
      prefix.election + path`/election/tax-election-configuration/${grantType}`,
  },
  TAX_PAYMENT_OPTIONS: {
    url: ({ grantId, vestDate }: GrantVesting) =>
      prefix.taxElections + path`/tax-elections/tax-payment-options/${grantId}/${vestDate}`,
  },
  SUBMIT_TAX_ELECTIONS: {
    ...put,
    // `WithBody` is part of the type although the URL does not read it: callers are checked
    // against this parameter alone, so without it they could leave out the body.
    url: ({ grantId, vestDate }: GrantVesting & WithBody) =>
      prefix.taxElections + path`/tax-elections/tax-election/${grantId}/${vestDate}`,
    data: data.body,
  },
  SUBMIT_TAX_ELECTION_FORM: {
    ...put,
    // Differs from the row above by the fixed `tax-forms` segment, which has to stand before the
    // grant.
    url: ({ grantId, vestDate }: GrantVesting & WithBody) =>
      prefix.taxElections + path`/tax-elections/tax-election/tax-forms/${grantId}/${vestDate}`,
    data: data.body,
  },
} satisfies Record<ResourceKey, ResourceRequest>;

/** What a resource is asked for with: a record in a list, or an empty list. */
export type ParametersOf<Key extends ResourceKey> = Parameters<(typeof requestTable)[Key]['url']>;
