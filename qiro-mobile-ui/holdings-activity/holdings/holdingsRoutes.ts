/*
 * Builds the addresses of the holdings pages and names their tabs; a tab's address serves as the
 * base, to which the functions append a listing and then a record or the filter.
 */
import { pathSegment } from '@zek/responsive-common-ui/host';

export const HOLDINGS_ROUTE = {
  HOLDINGS: '/holdings',
  AWARDS: '/holdings/awards',
  SHARES: '/holdings/shares',
  OTHER: '/holdings/other',
  PRODUCT: (base: string, listing: string) => `${base}/${listing}`,
  DETAILS: (base: string, listing: string, record: string | number) =>
    `${base}/${listing}/${pathSegment(record)}`,
  FILTER: (base: string, listing: string) => `${base}/${listing}/filter`,
} as const;

export const HOLDINGS_TAB = { AWARDS: 'awards', SHARES: 'shares', OTHER: 'other' } as const;

export type HoldingsTab = (typeof HOLDINGS_TAB)[keyof typeof HOLDINGS_TAB];
