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

/** The listings of the awards tab, by the id in their addresses. */
export const awardListings: Readonly<Record<AwardResourceKey, Listing<Award>>> = {
  AWARDS_RSA: {
    selectRecords: (state) => resources.select(state, 'AWARDS_RSA').data,
    dateOf: ({ grantDate }) => grantDate,
    header: {
      date: 'holdings.awards.rsa.details.issue.date',
      identifier: 'holdings.awards.rsa.details.id',
    },
    rowHeight: 162,
    row: awardRows.AWARDS_RSA,
    DetailsView: AwardDetails,
    buttons: awardActionsUnchecked,
  },
  AWARDS_OPTIONS: {
    selectRecords: (state) => resources.select(state, 'AWARDS_OPTIONS').data,
    dateOf: ({ grantDate }) => grantDate,
    header: {
      date: 'holdings.awards.esop.details.grant.date',
      identifier: 'holdings.awards.esop.details.id',
    },
    rowHeight: 164,
    row: awardRows.AWARDS_OPTIONS,
    DetailsView: AwardDetails,
    buttons: awardActions,
  },
  AWARDS_SAR: {
    selectRecords: (state) => resources.select(state, 'AWARDS_SAR').data,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.sar.details.grant.date', identifier: 'holdings.awards.sar.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_SAR,
    DetailsView: AwardDetails,
    buttons: awardActions,
  },
  AWARDS_RC: {
    selectRecords: (state) => resources.select(state, 'AWARDS_RC').data,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.rc.details.issue.date', identifier: 'holdings.awards.rc.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_RC,
    DetailsView: AwardDetails,
    buttons: awardActionsUnchecked,
  },
  AWARDS_PSA: {
    selectRecords: (state) => resources.select(state, 'AWARDS_PSA').data,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.psa.details.issue.date', identifier: 'holdings.awards.psa.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_PSA,
    DetailsView: AwardDetails,
    buttons: awardActionsUnchecked,
  },
  AWARDS_PC: {
    selectRecords: (state) => resources.select(state, 'AWARDS_PC').data,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.pc.details.issue.date', identifier: 'holdings.awards.pc.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_PC,
    DetailsView: AwardDetails,
    buttons: awardActionsUnchecked,
  },
};

/** The listings of the shares tab. Both show a part of one list. */
export const shareListings: Readonly<Record<'SHARES_ESPP' | 'SHARES_AWARDS', Listing<Share>>> = {
  SHARES_ESPP: {
    selectRecords: (state) => resources.select(state, 'SHARES_SUMMARY').data,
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
