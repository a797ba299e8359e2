import { overflowing } from '@zek/responsive-common-ui/records';
import type { Share } from '#core/holdings/holdingsResources.ts';
import { price } from '#core/records/amounts.ts';
import { shareQuantityBy } from '#core/records/shareQuantity.ts';
import { textsIn } from '#core/records/textsIn.ts';
import type { RowTable } from '../holding.ts';
import { valueField } from '../listing/valueField.ts';
import { deliveredQuantity } from './deliveredQuantity.ts';

const espp = textsIn('holdings.shares.espp.listing.label');
const awards = textsIn('holdings.shares.awards.listing');

/** The row of each listing of shares. */
export const shareRows: Readonly<Record<'SHARES_ESPP' | 'SHARES_AWARDS', RowTable<Share>>> = {
  SHARES_ESPP: {
    testId: 'espp-listing-renderer-container',
    arrowTestId: 'arrow-espp--view-details',
    dateLabel: espp('purchase.date'),
    fields: [
      { id: 'sharesAvailable', label: espp('shares.available'), draw: shareQuantityBy('type') },
      { id: 'sharesUnavailable', label: espp('shares.unavailable'), draw: shareQuantityBy('type') },
      { id: 'costOtherBasis', label: espp('cost.other.basis'), ...price },
    ],
    values: [
      valueField('availableValue', awards('label.available.value')),
      valueField('unrealizedGainLoss', espp('unrealized.gain.loss')),
    ],
  },
  SHARES_AWARDS: {
    testId: 'awards-listing-renderer-container',
    arrowTestId: 'arrow-awards-view-details',
    dateLabel: awards('label.acquisition.date'),
    fields: [
      { id: 'source', label: awards('label.source'), draw: overflowing },
      { id: 'sharesAvailable', label: awards('label.shares.available'), draw: deliveredQuantity() },
      { id: 'sharesUnavailable', label: awards('label.shares.unavailable'), draw: deliveredQuantity() },
      { id: 'costOtherBasis', label: awards('cost.other.basis'), ...price },
    ],
    values: [valueField('availableValue', awards('label.available.value'))],
  },
};
