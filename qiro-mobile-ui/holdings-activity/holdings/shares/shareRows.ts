import type { Share } from '../../../core/requests/replies/index.ts';
import type { RowTable } from '../holding.ts';

/** The row of each listing of shares. */
export const shareRows = {
  SHARES_ESPP: {
    testId: 'espp-listing-renderer-container',
    arrowTestId: 'arrow-espp--view-details',
    dateLabel: 'holdings.shares.espp.listing.label.purchase.date',
    fields: [{ id: 'sharesAvailable', label: 'holdings.shares.espp.listing.label.shares.available' }],
  },
  SHARES_AWARDS: {
    testId: 'awards-listing-renderer-container',
    arrowTestId: 'arrow-awards-view-details',
    dateLabel: 'holdings.shares.awards.listing.label.acquisition.date',
    fields: [{ id: 'sharesAvailable', label: 'holdings.shares.awards.listing.label.shares.available' }],
  },
} as const satisfies Record<string, RowTable<Share>>;
