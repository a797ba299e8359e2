/*
 * Configures what the generic listing and details pages show for each type of award or share.
 * Award listings come from awardListing, which derives the records, the row and the details view
 * from the type and takes the height, the labels and the buttons from its caller. The two share
 * listings are written out, as they differ in date, row, details view and buttons. A change to the
 * lines of a row calls for a look at its rowHeight, since the list places its rows by that number.
 */
import type { Award, AwardResourceKey, Share } from '#core/holdings/holdingsResources.ts';
import { resources } from '#core/resources.ts';
import {
  awardActions,
  awardActionsUnchecked,
  awardShareActions,
  shareActions,
} from './actions/recordActions.ts';
import AwardDetails from './awards/AwardDetails.tsx';
import { awardRows } from './awards/awardRows.ts';
import type { Listing } from './holdingsFamily.ts';
import DeliveredShareDetails from './shares/DeliveredShareDetails.tsx';
import PurchasedShareDetails from './shares/PurchasedShareDetails.tsx';
import { shareRows } from './shares/shareRows.ts';

/** A listing of awards, of which each type has its own list. */
const awardListing = (
  type: AwardResourceKey,
  own: Pick<Listing<Award>, 'rowHeight' | 'header' | 'buttons'>,
): Listing<Award> => ({
  // The type names the resource here and the row below. It has to equal the key under which the
  // listing is stored: the compiler accepts another award type, and the address would then show
  // the records of that one.
  selectRecords: (state) => resources.select(state, type).data,
  // May be null, which the row's date line accepts.
  dateOf: ({ grantDate }) => grantDate,
  row: awardRows[type],
  DetailsView: AwardDetails,
  ...own,
});

/** The listings of the awards tab, by the id in their addresses. */
export const awardListings: Readonly<Record<AwardResourceKey, Listing<Award>>> = {
  AWARDS_RSA: awardListing('AWARDS_RSA', {
    rowHeight: 162,
    header: {
      date: 'holdings.awards.rsa.details.issue.date',
      identifier: 'holdings.awards.rsa.details.id',
    },
    buttons: awardActionsUnchecked,
  }),
  AWARDS_OPTIONS: awardListing('AWARDS_OPTIONS', {
    rowHeight: 164,
    header: {
      date: 'holdings.awards.esop.details.grant.date',
      identifier: 'holdings.awards.esop.details.id',
    },
    buttons: awardActions,
  }),
  AWARDS_SAR: awardListing('AWARDS_SAR', {
    rowHeight: 164,
    header: { date: 'holdings.awards.sar.details.grant.date', identifier: 'holdings.awards.sar.details.id' },
    buttons: awardActions,
  }),
  AWARDS_RC: awardListing('AWARDS_RC', {
    rowHeight: 164,
    header: { date: 'holdings.awards.rc.details.issue.date', identifier: 'holdings.awards.rc.details.id' },
    buttons: awardActionsUnchecked,
  }),
  AWARDS_PSA: awardListing('AWARDS_PSA', {
    rowHeight: 164,
    header: { date: 'holdings.awards.psa.details.issue.date', identifier: 'holdings.awards.psa.details.id' },
    buttons: awardActionsUnchecked,
  }),
  AWARDS_PC: awardListing('AWARDS_PC', {
    rowHeight: 164,
    header: { date: 'holdings.awards.pc.details.issue.date', identifier: 'holdings.awards.pc.details.id' },
    buttons: awardActionsUnchecked,
  }),
};

/** The listings of the shares tab. Both show a part of one list. */
export const shareListings: Readonly<Record<'SHARES_ESPP' | 'SHARES_AWARDS', Listing<Share>>> = {
  SHARES_ESPP: {
    selectRecords: (state) => resources.select(state, 'SHARES_SUMMARY').data,
    // The date that header.date labels on the details page, so the two have to change together.
    dateOf: ({ purchaseDate }) => purchaseDate,
    header: {
      date: 'holdings.shares.espp.details.purchase.date',
      identifier: 'holdings.shares.espp.details.id',
    },
    rowHeight: 162,
    row: shareRows.SHARES_ESPP,
    DetailsView: PurchasedShareDetails,
    buttons: shareActions,
  },
  SHARES_AWARDS: {
    selectRecords: (state) => resources.select(state, 'SHARES_SUMMARY').data,
    // Delivered shares go by the day of acquisition, where purchased ones go by the day of
    // purchase.
    dateOf: ({ acquisitionDate }) => acquisitionDate,
    header: {
      date: 'holdings.shares.awards.details.acquisitions.date',
      identifier: 'holdings.shares.awards.details.id',
    },
    rowHeight: 162,
    row: shareRows.SHARES_AWARDS,
    DetailsView: DeliveredShareDetails,
    buttons: awardShareActions,
  },
};
