import { encodePath as path } from '#core/general/encodePath.ts';
import { get, put } from '#core/general/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/general/services.ts';
import { createAppResources, sendRequest } from '#core/store/resources.ts';

type Id = string | number;

/** What an election is for: one offering period of a plan. */
export interface OfferingPeriodKey {
  planId: Id;
  offeringPeriodId: Id;
  /** Such as "2024-03-05". */
  purchaseDate: string;
}

interface Modelling extends OfferingPeriodKey {
  electionType?: string | null;
  enrollmentAmount?: string | number | null;
}

const election = ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriodKey) =>
  prefix.esppElections + path`/espp-elections/${planId}/${offeringPeriodId}/${purchaseDate}`;

const read = (reply: unknown) => reply;

export const { useResource: useEsppResource } = createAppResources({
  SHARE_DETAIL: {
    request: ({ id }: { id: Id }) => get(prefix.shares + path`/shares/${id}/espp`),
    read,
  },
  ELIGIBLE_OFFERING_PERIOD: {
    request: ({ planId, offeringPeriodId, purchaseDate }: OfferingPeriodKey) =>
      get(
        prefix.esppElections +
          path`/espp-elections/eligible-offering-periods/${planId}/${offeringPeriodId}/${purchaseDate}`,
      ),
    read,
  },
  ESPP_ELECTION_DETAILS: { request: (period: OfferingPeriodKey) => get(election(period)), read },
  DISTRIBUTION_METHODS: {
    request: () => get(`${prefix.esppElections}/espp-elections/distribution-methods`),
    read,
  },
  PLAN_CONFIGS: {
    request: ({ planId }: { planId: Id }) => get(prefix.espp + path`/espp/plan-configs/${planId}`),
    read,
  },
  WIRE_EXPRESS_DELIVERY_FEE: { request: () => get(`${prefix.fees}/fee/wire-express-delivery-fee`), read },
  MODELING: {
    request: ({ planId, offeringPeriodId, purchaseDate, electionType, enrollmentAmount }: Modelling) => {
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
    read,
  },
});

/** Hands in an election of the contribution, with that of the distribution where the plan allows it. */
export const submitElection = (
  period: OfferingPeriodKey,
  kind: 'contribution' | 'contribution-distribution',
  body: unknown,
) => sendRequest(put(`${election(period)}/${kind}`, body));
