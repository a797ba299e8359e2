/*
 * Declares what the wizard asks of the services, each entry pairing a request with the reader for
 * its reply, and hands in the finished election. An initial value, where there is one, is the
 * reader's own result for an empty reply, so it has the shape of a real record with its
 * permissions all false. Reading an election and handing it in share one address, built from the
 * three parts of the period key.
 */
import { companyResources } from '#core/company/companyResources.ts';
import { sendRequest } from '#core/requests/client.ts';
import { encodePath as path } from '#core/requests/encodePath.ts';
import { get, listOf, put } from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { createAppResources } from '#core/resources.ts';
import {
  type OfferingPeriodKey,
  readDistributionMethods,
  readElectionDetails,
  readModeling,
  readOfferingPeriod,
  readPlanConfigs,
  readShareDetail,
} from './esppRecords.ts';

interface Modelling extends OfferingPeriodKey {
  electionType: string | null;
  enrollmentAmount: string | null;
}

/**
 * Every part goes through the path template, which encodes it, so an id cannot break up the
 * address.
 */
const election = ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriodKey) =>
  prefix.esppElections + path`/espp-elections/${planId}/${offeringPeriodId}/${purchaseDate}`;

export const esppResources = createAppResources({
  // Others ask for it at every visit. This wizard is left and entered again on the way to a transfer form.
  COMPANY_SUMMARY: { ...companyResources.COMPANY_SUMMARY, isAlwaysFresh: false },
  /** Which offering period a lot of shares belongs to. */
  SHARE_DETAIL: {
    request: ({ unitNumber }: { unitNumber: string }) =>
      get(prefix.shares + path`/shares/${unitNumber}/espp`),
    read: readShareDetail,
  },
  ELIGIBLE_OFFERING_PERIOD: {
    request: ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriodKey) =>
      get(
        prefix.esppElections +
          path`/espp-elections/eligible-offering-periods/${planId}/${offeringPeriodId}/${purchaseDate}`,
      ),
    read: readOfferingPeriod,
    initial: readOfferingPeriod({}),
  },
  ESPP_ELECTION_DETAILS: {
    request: (period: OfferingPeriodKey) => get(election(period)),
    read: readElectionDetails,
    initial: readElectionDetails({}),
  },
  PLAN_CONFIGS: {
    // Plans are asked for by planId alone, so the offering periods of a plan share the same
    // configuration.
    request: ({ planId }: Pick<OfferingPeriodKey, 'planId'>) =>
      get(prefix.espp + path`/espp/plan-configs/${planId}`),
    read: readPlanConfigs,
    initial: readPlanConfigs({}),
  },
  DISTRIBUTION_METHODS: listOf(
    () => get(`${prefix.esppElections}/espp-elections/distribution-methods`),
    readDistributionMethods,
  ),
  WIRE_EXPRESS_DELIVERY_FEE: listOf(() => get(`${prefix.fees}/fee/wire-express-delivery-fee`)),
  MODELING: {
    request: ({ planId, offeringPeriodId, purchaseDate, electionType, enrollmentAmount }: Modelling) => {
      // A part that is null or empty is left out, not sent as an empty value. ENROLL_AT_MAX
      // without an amount gives "?electionType=ENROLL_AT_MAX", and without both parts there is no
      // question mark either. The amount is a text, so "0" would still be sent.
      const query = [
        electionType && path`electionType=${electionType}`,
        enrollmentAmount && path`enrollmentAmount=${enrollmentAmount}`,
      ].filter(Boolean);
      return get(
        prefix.esppElections +
          path`/espp-elections/modeling/${planId}/${offeringPeriodId}/${purchaseDate}` +
          (query.length > 0 ? `?${query.join('&')}` : ''),
      );
    },
    read: readModeling,
    isAlwaysFresh: true,
  },
});

export const { useResource: useEsppResource, useData: useEsppData } = esppResources;

export const forgetEsppRecords = () => esppResources.reset();

/**
 * The kind becomes the last part of the address, so it has to match what the body holds: with
 * 'contribution-distribution' the PUT goes to /espp-elections/ESPP1/7/ and the purchase date,
 * followed by that word.
 */
export interface EsppSubmission {
  period: OfferingPeriodKey;
  /** A plan may take the distribution together with the contribution. */
  kind: 'contribution' | 'contribution-distribution';
  body: Readonly<Record<string, unknown>>;
}

/** Hands in an election. */
export const submitElection = ({ period, kind, body }: EsppSubmission) =>
  sendRequest(put(`${election(period)}/${kind}`, body));
