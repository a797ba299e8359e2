/** The types of a lot of shares. Only the first two have a listing. */
export const SHARE_PRODUCT_TYPE = {
  AWARDS: 'SHARES_AWARDS',
  SHARES_ESPP: 'SHARES_ESPP',
  ESPP: 'ESPP',
  FSS: 'FSS',
} as const;

export const SHARE_LISTING = { AWARDS: 'awards', ESPP: 'espp' } as const;
