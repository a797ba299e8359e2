import { utils } from '@zek/responsive-common-ui';
import type { TaxPaymentElection } from '../../../core/requests/replies/index.ts';

/** What the details of an election are asked for with. */
export const detailsQuery = ({ awardNumberEncrypted, vestDate }: TaxPaymentElection) => ({
  id: awardNumberEncrypted,
  reqParams: utils.getUTCDate(vestDate),
});
