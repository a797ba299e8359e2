/*
 * Lists the calls to the services behind the wizards, keyed by resource name. An entry pairs a
 * `request`, which builds an address and calls get, post or put, with a `read` for the reply.
 * Apart from the platform settings, replies are handed on untouched, so nothing here checks their
 * shape. Where ids belong in an address, the service prefix is joined to a template that goes
 * through the `path` tag.
 */
import { encodePath as path } from '#core/general/encodePath.ts';
import { get, listOf, post, put } from '#core/general/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/general/services.ts';

type Id = string | number;

/**
 * The three values together name one election, and their order in the address is fixed: plan,
 * period, date.
 */
interface OfferingPeriod {
  planId: Id;
  offeringPeriodId: Id;
  /** Such as "2024-03-05". */
  purchaseDate: string;
}
interface GrantVesting {
  grantId: Id;
  /** Such as "2024-03-05". */
  vestDate: string;
}
interface DeliveryChoice extends GrantVesting {
  paymentMethod?: string | null;
  deliveryMethod?: string | null;
}
/**
 * The body is passed on as it is; its shape is up to the wizard that submits it.
 */
interface WithBody {
  body: unknown;
}

/** Until a wizard reads them, replies stay as they are. */
const read = (reply: unknown) => reply;

/**
 * Shared by `CASH_DELIVERY_OPTIONS` and `CASH_DELIVERY_SUB_OPTIONS`: both names send the same
 * request, so a change here reaches both.
 */
const deliveryOptions = {
  // The service knows the field `deliveryMethod` as `shareDeliveryMethod`, and `paymentMethod` as
  // `taxPaymentMethod`.
  request: ({ grantId, vestDate, paymentMethod, deliveryMethod }: DeliveryChoice) =>
    get(
      prefix.taxElections +
        path`/tax-elections/cash-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}&shareDeliveryMethod=${deliveryMethod}`,
    ),
  read,
};

/**
 * The address of one election. The details are read from it, and both submissions add their own
 * ending, so a change here moves all three.
 */
const esppElection = ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriod) =>
  prefix.esppElections + path`/espp-elections/${planId}/${offeringPeriodId}/${purchaseDate}`;

/** What the election wizards and the grant agreement ask for and submit. */
export const wizardResources = {
  PLATFORM_SETTINGS: listOf(
    ({ codes }: { codes: readonly number[] }) =>
      post(`${prefix.platformServices}/platform-services/sof-code`, codes),
    (reply) => (Array.isArray(reply) ? reply.map(String) : []),
  ),
  LANGUAGE_PROPERTIES: {
    // A post although it only asks for texts: the lists of keys and prefixes travel in the body.
    request: (texts: { keys: readonly string[]; keyPrefixes: readonly string[]; language: string }) =>
      post(`${prefix.properties}/properties`, texts),
    read,
  },
  WIRE_EXPRESS_DELIVERY_FEE: { request: () => get(`${prefix.fees}/fee/wire-express-delivery-fee`), read },

  OGC_AGREEMENTS_GRANTS: {
    request: ({ grantId }: { grantId: Id }) => get(prefix.agreements + path`/agreements/grants/${grantId}`),
    read,
  },
  OGC_GRANTS_SUMMARY: {
    request: ({ grantId }: { grantId: Id }) => get(prefix.grants + path`/grants/summary/${grantId}`),
    read,
  },
  UPDATE_OGC_AGREEMENTS_GRANTS: {
    // The decision is the last part of the address, and the request has no body. For grant 12 the
    // path ends in "/agreements/grants/12/action/ACCEPT".
    request: ({ grantId, action }: { grantId: Id; action: 'ACCEPT' | 'DECLINE' }) =>
      put(prefix.agreements + path`/agreements/grants/${grantId}/action/${action}`),
    read,
  },

  SHARE_DETAIL: {
    request: ({ id }: { id: Id }) => get(prefix.shares + path`/shares/${id}/espp`),
    read,
  },
  ELIGIBLE_OFFERING_PERIOD: {
    request: ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriod) =>
      get(
        prefix.esppElections +
          path`/espp-elections/eligible-offering-periods/${planId}/${offeringPeriodId}/${purchaseDate}`,
      ),
    read,
  },
  ESPP_ELECTION_DETAILS: { request: (period: OfferingPeriod) => get(esppElection(period)), read },
  DISTRIBUTION_METHODS: {
    request: () => get(`${prefix.esppElections}/espp-elections/distribution-methods`),
    read,
  },
  PLAN_CONFIGS: {
    request: ({ planId }: { planId: Id }) => get(prefix.espp + path`/espp/plan-configs/${planId}`),
    read,
  },
  MODELING: {
    // Both choices are optional. A falsy one gives no parameter, since `filter(Boolean)` drops it
    // before the join.
    request: ({ planId, offeringPeriodId, purchaseDate, electionType, enrollmentAmount }: Modelling) => {
      const query = [
        electionType && path`electionType=${electionType}`,
        enrollmentAmount && path`enrollmentAmount=${enrollmentAmount}`,
      ].filter(Boolean);
      // With type "A" and amount 5 the query is "?electionType=A&enrollmentAmount=5"; with
      // neither, the "?" is left out as well.
      return get(
        prefix.esppElections +
          path`/espp-elections/modeling/${planId}/${offeringPeriodId}/${purchaseDate}` +
          (query.length > 0 ? `?${query.join('&')}` : ''),
      );
    },
    read,
  },
  SUBMIT_CONTRIBUTION: {
    // Takes `body` out first, so that what remains is the period for the address and the body is
    // sent without those ids.
    request: ({ body, ...period }: OfferingPeriod & WithBody) =>
      put(`${esppElection(period)}/contribution`, body),
    read,
  },
  SUBMIT_CONTRIBUTION_DISTRIBUTION: {
    // Differs from `SUBMIT_CONTRIBUTION` only in the ending of the address; the body has to fit
    // that ending.
    request: ({ body, ...period }: OfferingPeriod & WithBody) =>
      put(`${esppElection(period)}/contribution-distribution`, body),
    read,
  },

  TAX_ELECTION_DETAILS: {
    // The bid price is a part of the path, not a query parameter, so a request can't go without
    // it.
    request: ({ grantId, vestDate, bidPrice }: GrantVesting & { bidPrice: number }) =>
      get(prefix.election + path`/election/tax-election/${grantId}/${vestDate}/${bidPrice}`),
    read,
  },
  TAX_ELECTION_CONFIGURATION: {
    request: ({ grantType }: { grantType: string }) =>
      get(prefix.election + path`/election/tax-election-configuration/${grantType}`),
    read,
  },
  TAX_PAYMENT_OPTIONS: {
    request: ({ grantId, vestDate }: GrantVesting) =>
      get(prefix.taxElections + path`/tax-elections/tax-payment-options/${grantId}/${vestDate}`),
    read,
  },
  CASH_DELIVERY_OPTIONS: deliveryOptions,
  CASH_DELIVERY_SUB_OPTIONS: deliveryOptions,
  SHARE_DELIVERY_OPTIONS: {
    // Sends only the payment method. A `deliveryMethod` is accepted by the type but has no part in
    // this request.
    request: ({ grantId, vestDate, paymentMethod }: DeliveryChoice) =>
      get(
        prefix.taxElections +
          path`/tax-elections/share-delivery-options/${grantId}/${vestDate}?taxPaymentMethod=${paymentMethod}`,
      ),
    read,
  },
  SUBMIT_TAX_ELECTIONS: {
    request: ({ grantId, vestDate, body }: GrantVesting & WithBody) =>
      put(prefix.taxElections + path`/tax-elections/tax-election/${grantId}/${vestDate}`, body),
    read,
  },
  SUBMIT_TAX_ELECTION_FORM: {
    // Goes to the same service as `SUBMIT_TAX_ELECTIONS`, with "tax-forms" before the ids.
    request: ({ grantId, vestDate, body }: GrantVesting & WithBody) =>
      put(prefix.taxElections + path`/tax-elections/tax-election/tax-forms/${grantId}/${vestDate}`, body),
    read,
  },
};

/**
 * Declared after its use in `MODELING`, which is fine for a type: it is gone at run time.
 */
interface Modelling extends OfferingPeriod {
  electionType?: string | null;
  enrollmentAmount?: string | number | null;
}
