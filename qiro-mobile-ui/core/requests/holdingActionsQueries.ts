/*
 * Turns the holdings of a listing into the body with which their open actions are asked for. A
 * selector takes the loaded records out of the state, and `toQuery` picks the members that
 * identify a holding of that kind. Results are memoized by the identity of the lists, so unchanged
 * lists give back the same object.
 */
import { lruMemoize } from 'reselect';
import type { HoldingsState } from '../store/holdingsReducer.ts';
import { HoldingsResource } from './resources.ts';

/** Asks which actions are open to the participant on one holding. */
export interface HoldingActionsQuery {
  holdingId: string;
  productType: string;
}

/**
 * The members that awards, shares and other holdings are read by; which of them are present
 * depends on the kind.
 */
interface HoldingRecord {
  id: string;
  product?: string;
  unitNumber?: string;
  type?: string;
}

const { AWARDS_ACTIONS, SHARES_ACTIONS, OTHER_HOLDINGS_ACTIONS } = HoldingsResource;

/**
 * Shares go by their unit number and not by `id`: { unitNumber: 'U1', type: 'T' } gives {
 * holdingId: 'U1', productType: 'T' }. A missing member becomes an empty text.
 */
const toQuery = {
  [AWARDS_ACTIONS]: ({ id, product = '' }) => ({ holdingId: id, productType: product }),
  [SHARES_ACTIONS]: ({ unitNumber = '', type = '' }) => ({ holdingId: unitNumber, productType: type }),
  [OTHER_HOLDINGS_ACTIONS]: ({ id }) => ({ holdingId: id, productType: 'OTHER_HOLDINGS_SUMMARY' }),
} satisfies Record<string, (record: HoldingRecord) => HoldingActionsQuery>;

/**
 * Keeps eight results, since several listings take turns here and a single slot would be
 * overwritten at each change of listing.
 */
const buildQueries = lruMemoize(
  (records: readonly HoldingRecord[], key: keyof typeof toQuery) => ({
    actionsRequests: records.map(toQuery[key]),
  }),
  { maxSize: 8 },
);

/** What the actions of a listing are asked for with. */
export const selectHoldingActionsQueries = (
  listing: { fetch: { data: readonly HoldingRecord[] } },
  key: keyof typeof toQuery,
) => buildQueries(listing.fetch.data, key);

/**
 * Each list is an argument of its own because arguments are compared by identity: one array around
 * them would be new at each call and never match.
 */
const buildAwardsQueries = lruMemoize((...lists: (readonly HoldingRecord[])[]) => ({
  actionsRequests: lists.flat().map(toQuery[AWARDS_ACTIONS]),
}));

/** The same for all six award lists together. */
export const selectAwardsActionsQueries = ({ rsa, options, sar, rc, psa, pc }: HoldingsState['awards']) =>
  buildAwardsQueries(...[rsa, options, sar, rc, psa, pc].map(({ fetch }) => fetch.data));
