/*
 * Answers requests about a participant's orders, cash disbursements and elections. The handlers
 * read the participant's records and shape them through the election and order helpers. The two
 * cancel requests change a record in place, so later lists from the same participant show the new
 * status. Dates in requests are compared as the text of UTC milliseconds: [2024, 3, 5] matches
 * "1709596800000".
 */
import { utcTime } from '../dates.ts';
import { bodyMember, bodyText, endpoints, found, Refusal } from '../endpoint.ts';
import type { Participant } from '../participant.ts';
import { esppElectionDetails, taxElectionDetails, taxElectionSummary } from './elections.ts';
import { findOrder, isWaiting, orderParts } from './findOrder.ts';
import { type Order, orderTotals } from './records.ts';

export const activityEndpoints = endpoints({
  'GET activities /activities/available-types/orders-elections': ({ participant }) =>
    participant.activityTypes,

  'GET activities /activities/all': ({ participant }) => participant.orders,
  'GET order /order/grant-order/:reference': ({ participant, path }) =>
    totalsOf(orderParts(participant, path('reference'))),
  'GET activities /activities/share-order-summary/:reference': ({ participant, path }) =>
    totalsOf(orderParts(participant, path('reference'))),
  'POST order /order/cancel-order/:reference': ({ participant, path }) => {
    const reference = path('reference');
    // `findOrder` prefers a part that still waits, so one call cancels at most one part of a split
    // order.
    const order = found(findOrder(participant, reference), `order "${reference}"`);
    if (!isWaiting(order)) return false;
    // CXL is not a waiting status, so a second request for an order of one part returns false.
    order.orderStatus = 'CXL';
    return true;
  },

  'GET activities /activities/cash-disbursement': ({ participant }) => participant.cashDisbursements,
  'POST order /order/cancel-cash-disbursement': ({ participant, body }) => {
    // The number is compared as text because records hold it as a number or a string. Trimming
    // lets a status padded with spaces still count as pending.
    const disbursement = participant.cashDisbursements.find(
      ({ referenceNumber, paymentMethodCode, status }) =>
        String(referenceNumber) === bodyText(body, 'referenceNumber') &&
        paymentMethodCode === bodyText(body, 'paymentMethodCode') &&
        status.trim() === 'Pending',
    );
    // 1 reports that nothing was cancelled, 0 that the disbursement was. A cancelled record is no
    // longer pending, so it is not found again.
    if (!disbursement || bodyText(body, 'action') !== 'F') return 1;
    disbursement.status = 'Cancel';
    return 0;
  },

  'GET activities /activities/espp-election': ({ participant }) =>
    participant.esppElections.map(({ election }) => election),
  'POST activities /activities/view-espp-election': ({ participant, body }) =>
    participant.esppElections
      .filter(
        ({ election }) =>
          election.planId === bodyText(body, 'planId') &&
          election.offeringPeriodId === bodyText(body, 'offeringPeriodId') &&
          String(utcTime(election.purchaseDate)) === bodyText(body, 'purchaseDate'),
      )
      .map(esppElectionDetails),

  'GET activities /activities/tax-election-summary/:stockPrice': ({ participant }) =>
    participant.taxElections.map(taxElectionSummary),
  'GET activities /activities/tax-historical-view-election/:award/:vestDate': ({ participant, path }) =>
    findTaxElections(participant, path('award'), path('vestDate')).map(taxElectionDetails),

  // Without a vest date these are the sales of a purchase plan's election.
  'POST activities /activities/order-by-grant': ({ participant, body }) => {
    const grant = bodyText(body, 'grantId');
    const elections = bodyMember(body, 'vestDate')
      ? findTaxElections(participant, grant, bodyText(body, 'vestDate'))
      : participant.esppElections.filter(({ election }) => election.grantNumber === grant);
    // The sales of all matching elections form one flat list; without a match it is empty.
    return elections.flatMap(({ transactions }) => transactions);
  },
});

const findTaxElections = ({ taxElections }: Participant, award: string, vestDate: string) =>
  taxElections.filter(
    ({ election }) =>
      election.awardNumberEncrypted === award && String(utcTime(election.vestDate)) === vestDate,
  );

/**
 * One rejected part refuses the totals of the whole order, even if other parts were executed. A
 * reference without parts gives an empty list.
 */
function totalsOf(parts: readonly Order[]) {
  if (parts.some(({ orderStatus }) => orderStatus === 'REJ'))
    throw new Refusal(500, 'A rejected order has no totals');
  return parts.map(orderTotals);
}
