/*
 * Describes how the records of the activity lists and their details are requested and turned into
 * typed records. Each entry of `activityResources` pairs a request with, where needed, a function
 * that reads the reply; the main lists sort their rows newest first and then pass each row through
 * its own reader. The details of an order take one more step: `totalsQuery` picks the service by
 * the order's plan, and its result is the argument of `ORDERS_VIEW_DETAILS`.
 */
import {
  type Id,
  type Row,
  readDate,
  readId,
  readListIfAny,
  readText,
} from '@zek/responsive-common-ui/resources';
import { encodePath as path } from '#core/requests/encodePath.ts';
import {
  get,
  listOf,
  newestFirst,
  post,
  readAmounts,
  readRecords,
  withMembers,
} from '#core/requests/replies.ts';
import { SERVICE_PREFIX as prefix } from '#core/requests/services.ts';
import { ORDER_PLAN_TYPE, SALE_TRANSACTION_TYPE } from './recordTypes.ts';

/**
 * The encrypted reference is read as text because it goes into the address of the totals, and
 * `countCancelled` compares the same member as a string.
 */
const readOrder = (order: Row) =>
  withMembers(order, {
    referenceNumber: readText(order.referenceNumber),
    referenceNumberEncrypted: readText(order.referenceNumberEncrypted),
  });

/**
 * Cancellations of disbursements are matched by this `referenceNumber`, whereas those of orders go
 * by the encrypted one.
 */
const readDisbursement = (disbursement: Row) =>
  withMembers(disbursement, {
    referenceNumber: readId(disbursement.referenceNumber),
  });

/**
 * `planId`, `offeringPeriodId` and `purchaseDate` are the three members that the request for an
 * election's details sends back.
 */
const readEsppElection = (election: Row) =>
  withMembers(election, {
    planId: readId(election.planId),
    offeringPeriodId: readId(election.offeringPeriodId),
    purchaseDate: readDate(election.purchaseDate),
    grantNumber: readId(election.grantNumber),
  });

const readTaxElection = (election: Row) =>
  withMembers(election, {
    awardNumberEncrypted: readId(election.awardNumberEncrypted),
    vestDate: readDate(election.vestDate),
  });

/**
 * The record types follow from the readers, so a member added to a reader shows up here without a
 * second declaration.
 */
export type Order = ReturnType<typeof readOrder>;
export type CashDisbursement = ReturnType<typeof readDisbursement>;
export type EsppElection = ReturnType<typeof readEsppElection>;
export type TaxPaymentElection = ReturnType<typeof readTaxElection>;

/**
 * The keys are the `source` that `totalsQuery` returns; `ORDERS_VIEW_DETAILS` adds the encrypted
 * reference to the address found here.
 */
const orderTotals = {
  GRANT_ORDER: `${prefix.order}/order/grant-order`,
  SHARE_ORDER: `${prefix.activities}/activities/share-order-summary`,
};

/** Where the totals of an order come from, by its plan. Performance cash awards have none. */
const totalsByPlan: ReadonlyMap<unknown, keyof typeof orderTotals> = new Map([
  [ORDER_PLAN_TYPE.ESOP, 'GRANT_ORDER'],
  [ORDER_PLAN_TYPE.SAR, 'GRANT_ORDER'],
  [ORDER_PLAN_TYPE.ESPP, 'SHARE_ORDER'],
  [ORDER_PLAN_TYPE.MULT, 'SHARE_ORDER'],
  [ORDER_PLAN_TYPE.RSA, 'SHARE_ORDER'],
  [ORDER_PLAN_TYPE.SHARES, 'SHARE_ORDER'],
]);

/** What the totals of an order are asked for with; nothing where there are none. */
export function totalsQuery({ referenceNumberEncrypted: id, planType }: Order) {
  // The map accepts a key of unknown type, so a plan that isn't listed simply gives undefined.
  const source = totalsByPlan.get(planType);
  // An empty reference counts as none, too, since it would leave the address without its last
  // part. An order of plan `ESOP` with the reference `abc` gives `{ source: 'GRANT_ORDER', id:
  // 'abc' }`, which leads to `/order/grant-order/abc` behind the service's prefix.
  return source && id ? { source, id } : undefined;
}

/**
 * The `path` tag is put only on the parts of an address that hold values, and the prefix is joined
 * outside it. Tax payment elections are sorted by `vestDate`, the other main lists by `entryDate`.
 * Both kinds of transactions post to `order-by-grant`, but only the ESPP ones are narrowed to a
 * single transaction type. `isAlwaysFresh` is added after the spread, so it holds whatever
 * `listOf` returns.
 */
export const activityResources = {
  AVAILABLE_TYPES: listOf(
    () => get(`${prefix.activities}/activities/available-types/orders-elections`),
    // Names, not records.
    (reply) => (Array.isArray(reply) ? reply : readListIfAny(reply)).map(readText),
  ),
  ORDERS: listOf(
    () => get(`${prefix.activities}/activities/all`),
    (reply) => newestFirst(readAmounts(reply), 'entryDate').map(readOrder),
  ),
  ORDERS_VIEW_DETAILS: listOf(({ source, id }: NonNullable<ReturnType<typeof totalsQuery>>) =>
    get(orderTotals[source] + path`/${id}`),
  ),
  CASH_DISBURSEMENTS: listOf(
    () => get(`${prefix.activities}/activities/cash-disbursement`),
    (reply) => newestFirst(readAmounts(reply), 'entryDate').map(readDisbursement),
  ),
  ESPP_ELECTIONS: listOf(
    () => get(`${prefix.activities}/activities/espp-election`),
    (reply) => newestFirst(readAmounts(reply), 'entryDate').map(readEsppElection),
  ),
  ESPP_ELECTIONS_VIEW_DETAILS: listOf(
    (election: { planId: Id; offeringPeriodId: Id; purchaseDate: number }) =>
      post(`${prefix.activities}/activities/view-espp-election`, election),
  ),
  /** The sales of the shares that were bought. */
  ESPP_ELECTIONS_VIEW_TRANSACTIONS: {
    ...listOf(
      (grant: { grantId: Id }) => post(`${prefix.activities}/activities/order-by-grant`, grant),
      (reply) =>
        readRecords(reply).filter(
          ({ transactionType }) => transactionType === SALE_TRANSACTION_TYPE.ZEDUZEDIR,
        ),
    ),
    isAlwaysFresh: true,
  },
  TAX_PAYMENT_ELECTIONS: listOf(
    ({ bidPrice }: { bidPrice: number }) =>
      get(prefix.activities + path`/activities/tax-election-summary/${bidPrice}`),
    (reply) => newestFirst(readAmounts(reply), 'vestDate').map(readTaxElection),
  ),
  TAX_PAYMENT_ELECTIONS_VIEW_DETAILS: listOf(({ id, vestDate }: { id: Id; vestDate: number }) =>
    get(prefix.activities + path`/activities/tax-historical-view-election/${id}/${vestDate}`),
  ),
  TAX_PAYMENT_ELECTIONS_VIEW_LAPSES: {
    ...listOf(({ parentId, vestDate }: { parentId: Id; vestDate: number }) =>
      get(prefix.taxes + path`/taxes/${parentId}/tax/${vestDate}`),
    ),
    isAlwaysFresh: true,
  },
  TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS: {
    ...listOf((vesting: { grantId: Id; vestDate: number }) =>
      post(`${prefix.activities}/activities/order-by-grant`, vesting),
    ),
    isAlwaysFresh: true,
  },
};
