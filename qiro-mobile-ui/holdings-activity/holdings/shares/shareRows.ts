import { overflowing } from '@zek/responsive-common-ui/records';
import type { Share } from '#core/holdings/holdingsResources.ts';
import { price } from '#core/records/amounts.ts';
import { shareQuantityBy } from '#core/records/shareQuantity.ts';
import type { RowTable } from '../holdingsFamily.ts';
import { valueField } from '../listing/valueField.ts';
import { deliveredQuantity } from './deliveredQuantity.ts';

/** The row of each listing of shares. */
export const shareRows: Readonly<Record<'SHARES_ESPP' | 'SHARES_AWARDS', RowTable<Share>>> = {
  SHARES_ESPP: {
    testId: 'espp-listing-renderer-container',
    arrowTestId: 'arrow-espp--view-details',
    dateLabel: 'holdings.shares.espp.listing.label.purchase.date',
    fields: [
      {
        id: 'sharesAvailable',
        label: 'holdings.shares.espp.listing.label.shares.available',
        draw: shareQuantityBy('type'),
      },
      {
        id: 'sharesUnavailable',
        label: 'holdings.shares.espp.listing.label.shares.unavailable',
        draw: shareQuantityBy('type'),
      },
      { id: 'costOtherBasis', label: 'holdings.shares.espp.listing.label.cost.other.basis', ...price },
    ],
    values: [
      valueField('availableValue', 'holdings.shares.awards.listing.label.available.value'),
      valueField('unrealizedGainLoss', 'holdings.shares.espp.listing.label.unrealized.gain.loss'),
    ],
  },
  SHARES_AWARDS: {
    testId: 'awards-listing-renderer-container',
    arrowTestId: 'arrow-awards-view-details',
    dateLabel: 'holdings.shares.awards.listing.label.acquisition.date',
    fields: [
      { id: 'source', label: 'holdings.shares.awards.listing.label.source', draw: overflowing },
      {
        id: 'sharesAvailable',
        label: 'holdings.shares.awards.listing.label.shares.available',
        draw: deliveredQuantity(),
      },
      {
        id: 'sharesUnavailable',
        label: 'holdings.shares.awards.listing.label.shares.unavailable',
        draw: deliveredQuantity(),
      },
      { id: 'costOtherBasis', label: 'holdings.shares.awards.listing.cost.other.basis', ...price },
    ],
    values: [valueField('availableValue', 'holdings.shares.awards.listing.label.available.value')],
  },
};
