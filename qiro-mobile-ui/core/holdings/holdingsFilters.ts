/*
 * Gives eight listings their filters: a date range and a choice about zero values, each made from
 * the text key of its heading and the name of the field it looks at. The six award listings all
 * filter on `grantDate`, even where the heading speaks of an issue date. The two share listings
 * also pass a product type. The key type and the check at the end both follow this object, so a
 * new listing needs only a new entry.
 */
import { criteria, dateRange, includeZero, type ListingCriteria } from '#core/filters/filterSections.ts';
import { SHARE_PRODUCT_TYPE } from './shareTypes.ts';

/** What each listing of the holdings can be narrowed by. */
export const holdingsFilters = {
  AWARDS_SAR: criteria([
    dateRange('holdings.filter.section.grant.date', 'grantDate'),
    includeZero('holdings.filter.section.outstanding', 'sarsOutstanding'),
  ]),
  AWARDS_OPTIONS: criteria([
    dateRange('holdings.filter.section.grant.date', 'grantDate'),
    includeZero('holdings.filter.section.outstanding', 'optionsOutstanding'),
  ]),
  AWARDS_RSA: criteria([
    dateRange('holdings.filter.section.issue.date', 'grantDate'),
    includeZero('holdings.filter.section.unvested', 'awardsUnitsUnvested'),
  ]),
  AWARDS_PSA: criteria([
    dateRange('holdings.filter.section.issue.date', 'grantDate'),
    includeZero('holdings.filter.section.unvested', 'unitsUnvested'),
  ]),
  AWARDS_RC: criteria([
    dateRange('holdings.filter.section.issue.date', 'grantDate'),
    includeZero('holdings.filter.section.today.value', 'todayValue'),
  ]),
  AWARDS_PC: criteria([
    dateRange('holdings.filter.section.issue.date', 'grantDate'),
    includeZero('holdings.filter.section.today.value', 'todayValue'),
  ]),
  SHARES_AWARDS: criteria(
    [
      dateRange('holdings.filter.section.acquisition.date', 'acquisitionDate'),
      includeZero('holdings.filter.section.shares.available', 'sharesAvailable'),
    ],
    SHARE_PRODUCT_TYPE.AWARDS,
  ),
  SHARES_ESPP: criteria(
    [
      dateRange('holdings.filter.section.purchase.date', 'purchaseDate'),
      includeZero('holdings.filter.section.shares.available', 'sharesAvailable'),
    ],
    SHARE_PRODUCT_TYPE.SHARES_ESPP,
  ),
} satisfies Record<string, ListingCriteria>;

/**
 * Page addresses are plain text, so the check below narrows them to this type. It looks at own
 * keys only: "AWARDS_RC" passes, "toString" does not.
 */
export type HoldingsListingKey = keyof typeof holdingsFilters;

/** Whether a part of the page's address names a listing. */
export const isHoldingsListing = (key: string): key is HoldingsListingKey =>
  Object.hasOwn(holdingsFilters, key);
