/*
 * Sends plain request objects to the function that `createServices` returns, with no server
 * between, and checks both the replies and what later requests find. Each test creates services of
 * its own, so a cancellation or election in one can't reach another. The reference numbers and ids
 * looked up here belong to the participant `everything`, which is also the default start, and must
 * change along with it.
 */
import { expect, test } from 'vitest';
import { createServices, type ServiceReply, type Services } from './index.ts';

/**
 * Cancellations go to the first path and are checked through lists under the second: two sets of
 * endpoints that share one participant.
 */
const order = { path: '/QIROVA/order/v1/order', list: '/QIROVA/activities/v1/activities' };

/** The records of a list reply, by the value of one member. */
function byMember({ payload }: ServiceReply, member: string): Map<unknown, Record<string, unknown>> {
  // A refused request carries a message object as its payload, so it stops here instead of passing
  // for an empty list.
  if (!Array.isArray(payload)) throw new Error('The reply is no list');
  // Of records with the same value the last one wins, so the member has to be unique for the
  // record a test looks up.
  return new Map(payload.map((record) => [record[member], record]));
}

/**
 * Asks again on each call, so a test sees the state after its last change. The query plays no part
 * in choosing the endpoint, which goes by the path alone.
 */
const orders = (services: Services) =>
  byMember(services({ url: `${order.list}/all?timestamp=1` }), 'referenceNumber');

test('a cancelled order is listed as cancelled, and can be cancelled once', () => {
  const services = createServices('everything');
  // The order is found by its plain number but cancelled by its encrypted one. If it were missing,
  // this would be the text "undefined", which the next check turns down.
  const reference = String(orders(services).get('30512689')?.referenceNumberEncrypted);
  // Makes sure the sample is a hard one: a raw slash would split the reference into two path
  // segments. The services split the path before they decode it, so the encoded form arrives
  // whole.
  expect(reference).toMatch(/\/.*\+.*==$/);

  const cancel = {
    method: 'POST',
    url: `${order.path}/cancel-order/${encodeURIComponent(reference)}`,
    body: '{}',
  };
  // The same request is sent twice. The second time the status is still 200, and only the payload
  // tells that nothing was cancelled.
  expect(services(cancel)).toEqual({ status: 200, payload: true });
  expect(orders(services).get('30512689')).toMatchObject({ orderStatus: 'CXL' });
  expect(services(cancel)).toEqual({ status: 200, payload: false });
  // New services build a new participant, so the order is still open there.
  expect(orders(createServices('everything')).get('30512689')).toMatchObject({ orderStatus: 'OPN' });
});

test('a cancelled cash disbursement is listed as cancelled', () => {
  const services = createServices('everything');
  // The body goes in as an object here and as text in the test above; the services take both.
  const cancel = (body: unknown) =>
    services({ method: 'POST', url: `${order.path}/cancel-cash-disbursement`, body }).payload;
  // The record's payment method is ACH, so the request with CHK matches nothing and gives 1, while
  // 0 means cancelled. The mismatch has to come first, while the disbursement is still pending.
  expect(cancel({ referenceNumber: '55120081', paymentMethodCode: 'CHK', action: 'F' })).toBe(1);
  expect(cancel({ referenceNumber: '55120081', paymentMethodCode: 'ACH', action: 'F' })).toBe(0);
  const listed = byMember(services({ url: `${order.list}/cash-disbursement` }), 'referenceNumber');
  expect(listed.get('55120081')).toMatchObject({ status: 'Cancel' });
});

// The first two rows match no endpoint: one path is unknown, the other is known but not for POST.
// The third names an award that nobody holds, and the fourth sends no body, so its `grantId` is
// missing.
test.each([
  ['GET', '/QIROVA/market/v1/market/nothing', 404, 'GET /QIROVA/market/v1/market/nothing'],
  ['POST', '/QIROVA/market/v1/market/stock-quote', 404, 'POST /QIROVA/market/v1/market/stock-quote'],
  ['GET', '/QIROVA/grants/v1/grants/options/none/exercise', 404, '"options" award "none"'],
  ['POST', '/QIROVA/activities/v1/activities/order-by-grant', 400, '"grantId"'],
])('%s %s is refused with a message that names what is missing', (method, url, status, text) => {
  expect(createServices()({ method, url })).toEqual({
    status,
    payload: { message: expect.stringContaining(text) },
  });
});

test('what a caller does to a reply leaves the memory alone', () => {
  const services = createServices();
  const request = { url: '/QIROVA/market/v1/market/stock-quote' };
  // `Object` returns the payload itself, not a copy, and only satisfies the types. The assignment
  // thus changes the very reply that the caller holds.
  Object.assign(Object(services(request).payload), { stockPrice: 0 });
  expect(services(request).payload).toMatchObject({ stockPrice: 52.4 });
});

test('an election that was made shows in the activity lists', () => {
  const services = createServices();
  // A function rather than a value, so that the list is read anew after the election is submitted.
  const taxElection = () =>
    byMember(services({ url: `${order.list}/tax-election-summary/52.4` }), 'awardNumberEncrypted').get(
      'PC-6005',
    );
  const esppElection = () =>
    byMember(services({ url: `${order.list}/espp-election` }), 'offeringPeriodId').get('7');
  // Taken from the lists because the sample's dates move with the current year; a date written out
  // here would stop matching.
  const { vestDate } = taxElection() ?? {};
  const { purchaseDate } = esppElection() ?? {};
  // Replies are dropped: whether an election was taken shows only in what the lists say
  // afterwards.
  const submit = (url: string, body: unknown) => services({ method: 'PUT', url, body: JSON.stringify(body) });

  submit(`/QIROVA/tax-elections/v1/tax-elections/tax-election/PC-6005/${inPath(vestDate)}`, {
    taxPaymentMethod: 'PAYROLL',
    shareDeliveryMethod: null,
  });
  // PAYROLL goes in as a word and comes out of the list as a code.
  expect(taxElection()).toMatchObject({ taxPaymentMethod: '1285' });

  submit(`/QIROVA/espp-elections/v1/espp-elections/ESPP1/7/${inPath(purchaseDate)}/contribution`, {
    electionType: 'AMOUNT',
    enrollmentAmount: '12.50',
    stopContributionMethod: null,
  });
  // This endpoint is given the date in milliseconds, not as path text. `Date.parse` reads a date
  // such as "2027-06-30" as midnight UTC, and the padding in `inPath` gives it that form.
  const details = services({
    method: 'POST',
    url: `${order.list}/view-espp-election`,
    body: { planId: 'ESPP1', offeringPeriodId: '7', purchaseDate: Date.parse(inPath(purchaseDate)) },
  });
  // The amount was sent as the text "12.50" and comes back as 12.5, so it was turned into a number
  // on the way. Matching against a list also requires that exactly one record comes back.
  expect(details.payload).toMatchObject([{ contributionElection: '12.5 notification.perpaycheckamount' }]);
});

/** [2027, 3, 5] as "2027-03-05" */
const inPath = (date: unknown) =>
  String(date)
    .split(',')
    .map((part) => part.padStart(2, '0'))
    .join('-');
