import { utils } from '@zek/responsive-common-ui';
import type { EsppElection } from '#core/activity/activityResources.ts';

/** What the details of an election are asked for with. */
export const detailsQuery = ({ planId, offeringPeriodId, purchaseDate }: EsppElection) => ({
  planId,
  offeringPeriodId,
  purchaseDate: utils.getUTCDate(purchaseDate),
});
