import { line } from '#line';

/** The types of a lot of shares. Only the first two have a listing. */
export const SHARE_PRODUCT_TYPE = {
  AWARDS: 'SHARES_AWARDS',
  SHARES_ESPP: 'SHARES_ESPP',
  ESPP: 'ESPP',
  FSS: 'FSS',
} as const;

export type ShareProductType = (typeof SHARE_PRODUCT_TYPE)[keyof typeof SHARE_PRODUCT_TYPE];

/** Whether shares of this type come in parts where the company allows it. */
export const isFractionalProduct = (type: ShareProductType) =>
  type !== SHARE_PRODUCT_TYPE.AWARDS || line.splitsAwardShares;
