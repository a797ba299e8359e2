import { utils } from '@zek/responsive-common-ui';
import type { TaxPaymentElection } from '#core/activity/activityResources.ts';

/** What the details of an election are asked for with. */
export const detailsQuery = ({ awardNumberEncrypted, vestDate }: TaxPaymentElection) => ({
  id: awardNumberEncrypted,
  vestDate: utils.getUTCDate(vestDate),
});
