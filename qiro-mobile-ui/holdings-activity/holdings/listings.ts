import type { Award, Share } from '../../core/requests/replies/index.ts';
import type { AwardResourceKey } from '../../core/requests/resources.ts';
import { loadScreen } from '../../core/screens/loadScreen.tsx';
import {
  awardActions,
  awardActionsUnchecked,
  awardShareActions,
  shareActions,
} from './actions/recordActions.ts';
import { awardRows } from './awards/awardRows.ts';
import type { Listing } from './holding.ts';
import { shareRows } from './shares/shareRows.ts';

const AwardDetails = loadScreen(async () => (await import('./awards/AwardDetails.tsx')).default);
const PurchasedShareDetails = loadScreen(
  async () => (await import('./shares/PurchasedShareDetails.tsx')).default,
);
const DeliveredShareDetails = loadScreen(
  async () => (await import('./shares/DeliveredShareDetails.tsx')).default,
);

/** The listings of the awards tab, by the id in their addresses. */
export const awardListings: Readonly<Record<AwardResourceKey, Listing<Award>>> = {
  AWARDS_RSA: {
    title: 'holdings.awards.summary.rsa',
    select: ({ awards }) => awards.rsa,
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
    title: 'holdings.awards.summary.options',
    select: ({ awards }) => awards.options,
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
    title: 'holdings.awards.summary.sar',
    select: ({ awards }) => awards.sar,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.sar.details.grant.date', identifier: 'holdings.awards.sar.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_SAR,
    DetailsView: AwardDetails,
    buttons: awardActions,
  },
  AWARDS_RC: {
    title: 'holdings.awards.summary.rc',
    select: ({ awards }) => awards.rc,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.rc.details.issue.date', identifier: 'holdings.awards.rc.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_RC,
    DetailsView: AwardDetails,
    buttons: awardActionsUnchecked,
  },
  AWARDS_PSA: {
    title: 'holdings.awards.summary.psa',
    select: ({ awards }) => awards.psa,
    dateOf: ({ grantDate }) => grantDate,
    header: { date: 'holdings.awards.psa.details.issue.date', identifier: 'holdings.awards.psa.details.id' },
    rowHeight: 164,
    row: awardRows.AWARDS_PSA,
    DetailsView: AwardDetails,
    buttons: awardActionsUnchecked,
  },
  AWARDS_PC: {
    title: 'holdings.awards.summary.pc',
    select: ({ awards }) => awards.pc,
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
    title: 'holdings.shares.summary.espp',
    select: ({ shares }) => ({ fetch: shares.summary.fetch, filter: shares.espp.filter }),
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
    title: 'holdings.shares.summary.awards',
    select: ({ shares }) => ({ fetch: shares.summary.fetch, filter: shares.awards.filter }),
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
