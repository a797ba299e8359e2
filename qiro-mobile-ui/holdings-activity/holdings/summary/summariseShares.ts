import { lruMemoize } from 'reselect';
import { SHARE_PRODUCT_TYPE } from '../../../core/holdings/shareTypes.ts';
import type { Share } from '../../../core/requests/replies/index.ts';
import { buildHoldingSummary } from '../../../core/summaries/holdingSummary.ts';

/** The summary rows of the shares: those purchased, then those from awards. Other types have none. */
export const summariseShares = lruMemoize((shares: readonly Share[]) =>
  [SHARE_PRODUCT_TYPE.SHARES_ESPP, SHARE_PRODUCT_TYPE.AWARDS].flatMap((type) => {
    const summary = buildHoldingSummary(
      shares.filter((share) => share.type === type),
      type,
    );
    return summary ? [summary] : [];
  }),
);
