import { utils } from '@zek/responsive-common-ui';
import { ELECTION_STATUS_GROUPS } from '../../../core/activity/activityStatus.ts';
import type { EsppElection } from '../../../core/requests/replies/index.ts';

const [COMPLETE] = ELECTION_STATUS_GROUPS.COMPLETED;

/** What the details of an election are asked for with. */
export const detailsQuery = ({ planId, offeringPeriodId, purchaseDate }: EsppElection) => ({
  reqParams: { planId, offeringPeriodId, purchaseDate: utils.getUTCDate(purchaseDate) },
});

/** What the sales of the purchased shares are asked for with. */
export const transactionsQuery = ({ grantNumber }: EsppElection) => ({ grantId: grantNumber });

export const mayHaveTransactions = ({ electionStatus, referenceNumber }: EsppElection) =>
  electionStatus === COMPLETE && Boolean(referenceNumber);
