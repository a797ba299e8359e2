/*
 * Maps the requests about awards, shares and other holdings to the holdings kept in the
 * participant. List requests return the summary records, detail requests pick one holding and then
 * one of its prepared details by name, and the actions and restrictions are derived from the
 * record's product or type, status and restriction flag. Lookups by id hand their result to found
 * together with a label for the thing that was sought.
 */
import { thisYear } from '../dates.ts';
import { bodyList, bodyText, endpoints, found } from '../endpoint.ts';
import type { Participant } from '../participant.ts';
import { agreementFile } from './agreementFile.ts';
import type { AwardHolding, AwardProduct } from './award.ts';
import type { ShareHolding } from './shares.ts';

/**
 * The words passed as list names must match the keys that the award and share builders give their
 * details, such as "exercise" or "offering-period".
 */
export const holdingsEndpoints = endpoints({
  'POST grants /grants/restricted': awardList('restricted'),
  'POST grants /grants/options': awardList('options'),
  'POST grants /grants/SAR': awardList('SAR'),
  'POST grants /grants/restricted-cash': awardList('restricted-cash'),
  'POST grants /grants/performance': awardList('performance'),
  'POST grants /grants/performance-cash': awardList('performance-cash'),

  'GET vestings /vestings/:product/:id/:list': ({ participant, path }) =>
    awardDetails(participant, path('product'), path('id'), path('list')),
  'GET grants /grants/:product/:id/exercise': ({ participant, path }) =>
    awardDetails(participant, path('product'), path('id'), 'exercise'),
  'GET shares /shares/SAR/:id/transactions': ({ participant, path }) =>
    awardDetails(participant, 'SAR', path('id'), 'transactions'),
  'GET taxes /taxes/tax-retirement-eligibility-transactions/:id': ({ participant, path }) =>
    awardDetails(participant, 'restricted', path('id'), 'tax-retirement-eligibility-transactions'),
  'GET taxes /taxes/:id/tax/:vestDate': ({ participant, path }) => {
    // The taxes are keyed by the vest date in UTC milliseconds, a number, while the path holds
    // text; without the conversion no key would match.
    const taxes = findAward(participant, path('id')).taxes.get(Number(path('vestDate')));
    // A date without taxes, such as that of a coming vesting, gives an empty list and not an
    // error.
    return taxes ? [taxes] : [];
  },

  'POST shares /shares/summary': ({ participant }) => participant.shares.map(({ share }) => share),
  'GET shares /shares/:unitNumber/espp': ({ participant, path }) =>
    shareDetails(participant, path('unitNumber'), 'espp'),
  'GET shares /shares/offering-period/:unitNumber/:purchaseDate': ({ participant, path }) =>
    shareDetails(participant, path('unitNumber'), 'offering-period'),
  'GET shares /shares/espp/:unitNumber/transactions': ({ participant, path }) =>
    shareDetails(participant, path('unitNumber'), 'transactions'),
  'GET shares /shares/:unitNumber/award/:purchaseDate': ({ participant, path }) =>
    shareDetails(participant, path('unitNumber'), 'award'),

  'POST other-holdings-service /other-holdings/summary': ({ participant }) => participant.otherHoldings,

  'POST actions /actions/grants/summary': ({ participant, body }) =>
    asked(
      body,
      allAwards(participant).map(({ award }) => ({ id: award.id, actions: awardActions(award) })),
    ),
  'POST actions /actions/shares/summary': ({ participant, body }) =>
    asked(
      body,
      participant.shares.map(({ share }) => ({ id: share.unitNumber, actions: shareActions(share) })),
    ),
  'POST actions /actions/other-holdings/summary': ({ participant, body }) =>
    asked(
      body,
      participant.otherHoldings.map(({ id, amount }) => ({
        id,
        actions: amount > 0 ? ['REQUEST_DISBURSEMENT'] : [],
      })),
    ),

  'GET restrictions /restrictions/grant-restrictions/:id': ({ participant, path }) =>
    restrictions(findAward(participant, path('id')).award),
  'GET restrictions /restrictions/share-restrictions/:unitNumber': ({ participant, path }) =>
    restrictions(findShare(participant, path('unitNumber')).share),

  'GET agreements /agreements/file/ogc/:grantId': ({ participant, path }) =>
    agreementFile(findAward(participant, path('grantId')).award.planCode),
});

/**
 * Returns a handler that reads the list at each request. It is called while the table above is
 * being built, so it has to stay a hoisted function declaration; the constants below are first
 * used when a request arrives.
 */
function awardList(product: AwardProduct) {
  return ({ participant }: { participant: Participant }) =>
    participant.awards[product].map(({ award }) => award);
}

/**
 * Joins the six lists into one, for requests that do not name the product.
 */
export const allAwards = ({ awards }: Participant) => Object.values(awards).flat();

/**
 * Ids should be unique across all six lists, as the first match wins whatever its product.
 */
export const findAward = (participant: Participant, id: string) =>
  found(
    allAwards(participant).find(({ award }) => award.id === id),
    `award "${id}"`,
  );

/**
 * Unit numbers are numbers in some records and text in others, so both sides are compared as text.
 */
const findShare = ({ shares }: Participant, unitNumber: string) =>
  found(
    shares.find(({ share }) => String(share.unitNumber) === unitNumber),
    `share lot "${unitNumber}"`,
  );

/**
 * Searches the list of the named product only: the id of an option grant is not found under
 * "restricted". An unknown product, id or list name ends as undefined, which is passed to found.
 */
function awardDetails({ awards }: Participant, product: string, id: string, list: string) {
  // The product comes from the path as plain text; the map looks it up among the actual lists and
  // gives undefined for other words.
  const holdings = new Map(Object.entries(awards)).get(product);
  const holding = holdings?.find(({ award }) => award.id === id);
  return found(holding?.details[list], `"${list}" of "${product}" award "${id}"`);
}

/**
 * The details depend on the kind of lot: one from the purchase plan has no "award" entry, and one
 * from an award has no "espp" entry.
 */
const shareDetails = (participant: Participant, unitNumber: string, list: string) =>
  found(findShare(participant, unitNumber).details[list], `${list} of share lot "${unitNumber}"`);

/** The records whose ids stand in the request's list. */
function asked<Item extends { id: string | number }>(body: unknown, records: Item[]): Item[] {
  const requests = bodyList(body, 'actionsRequests');
  // Ids are compared as text, since those of the records may be numbers.
  const ids = new Set(requests.map((request) => bodyText(request, 'holdingId')));
  // The answer keeps the order of the records. An id that is asked for twice yields one record,
  // and an unknown id yields none.
  return records.filter(({ id }) => ids.has(String(id)));
}

/**
 * An accepted option grant without restrictions gets VIEW_DETAILS, VIEW_AGREEMENT and
 * START_MODEL_TRANSACTION. One that awaits acceptance offers ACCEPT_AGREEMENT in place of
 * VIEW_AGREEMENT.
 */
function awardActions({ product, status, hasRestrictions }: AwardHolding['award']): string[] {
  // These are the product codes inside the records, not the words "options" and "SAR" from the
  // paths.
  const isExercisable = product === 'GRANT_OPTIONS' || product === 'GRANT_SAR';
  return [
    'VIEW_DETAILS',
    ...(status === 'ACTION_REQUESTED' ? ['ACCEPT_AGREEMENT'] : ['VIEW_AGREEMENT']),
    ...(isExercisable ? ['START_MODEL_TRANSACTION'] : ['VIEW_UPDATE_ELECTIONS']),
    ...restrictionActions(hasRestrictions),
  ];
}

/**
 * Only lots from the purchase plan offer elections; the type must match the one that esppShares
 * sets.
 */
function shareActions({ type, hasRestrictions }: ShareHolding['share']): string[] {
  return [
    'VIEW_DETAILS',
    ...(type === 'SHARES_ESPP' ? ['VIEW_UPDATE_ELECTIONS'] : []),
    ...restrictionActions(hasRestrictions),
  ];
}

/** The services name the action once for each restriction. */
const restrictionActions = (hasRestrictions: boolean) =>
  restrictions({ hasRestrictions }).map(() => 'VIEW_RESTRICTIONS');

/**
 * The number of entries also sets how often VIEW_RESTRICTIONS is listed: two here, so a restricted
 * holding names the action twice. The second entry has no end date, which covers the open-ended
 * case.
 */
function restrictions({ hasRestrictions }: { hasRestrictions: boolean }) {
  if (!hasRestrictions) return [];
  return [
    {
      creationDate: [thisYear - 1, 2, 14],
      startDate: [thisYear - 1, 3, 1],
      endDate: [thisYear + 1, 2, 28],
      restrictionTypeLabel: 'sofcode.glp_4075',
      reasonLabel: 'sofcode.glp_26452',
      reasonDescription: 'Shares may not be sold before the second anniversary of the grant.',
    },
    {
      creationDate: [thisYear - 1, 9, 30],
      startDate: [thisYear - 1, 10, 1],
      endDate: null,
      restrictionTypeLabel: 'sofcode.26993',
      reasonLabel: 'sofcode.glp_26454',
      reasonDescription: 'Insider list of the legal department.',
    },
  ];
}
