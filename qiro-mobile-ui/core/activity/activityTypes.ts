/*
 * Holds the fixed facts about the four activity lists: their names, the texts and address of each
 * one's page, and its status tabs in order. Two kinds of names run side by side: the upper-case
 * keys, which the services' texts are searched for, and the camel-case values, which make up
 * `ActivityType` and index both the pages and the tabs. The `satisfies` clauses make a list that
 * is missing from either table a compile error, while the exact strings stay known to the type
 * checker.
 */
import type { TextKey } from '#core/texts/index.ts';
import { ACTIVITY_STATUS, type ActivityStatus } from './activityStatus.ts';

/** The lists of the activity tab. */
export const ACTIVITY_TYPE = {
  ORDERS: 'orders',
  ESPP_ELECTIONS: 'esppElections',
  TAX_PAYMENT_ELECTIONS: 'taxPaymentElections',
  CASH_DISBURSEMENTS: 'cashDisbursements',
} as const;

/**
 * This is the union of the values, such as `'esppElections'`, not of the keys, such as
 * `'ESPP_ELECTIONS'`. A key has to be looked up in `ACTIVITY_TYPE` before it can index the tables
 * below.
 */
export type ActivityType = (typeof ACTIVITY_TYPE)[keyof typeof ACTIVITY_TYPE];

/** A participant has a list when one of the texts that the services send contains its name. */
export const AVAILABLE_ACTIVITY_TYPE = {
  ORDERS: 'ORDERS',
  ESPP_ELECTIONS: 'ESPP_ELECTIONS',
  CASH_DISBURSEMENTS: 'CASH_DISBURSEMENTS',
  TAX_PAYMENT_ELECTIONS: 'TAX_PAYMENT_ELECTIONS',
} as const satisfies Record<keyof typeof ACTIVITY_TYPE, string>;

/**
 * The paths stand without the `#`, which is added where a page's `uri` is built:
 * `/activity/orders` becomes `#/activity/orders`.
 */
const ACTIVITY_ROUTE = {
  ACTIVITY: '/activity',
  ORDERS: '/activity/orders',
  ESPP_ELECTIONS: '/activity/espp-elections',
  CASH_DISBURSEMENTS: '/activity/cash-disbursements',
  TAX_PAYMENT_ELECTIONS: '/activity/tax-payment-elections',
} as const;

/**
 * The texts are keys and not wording, so a key that doesn't exist fails to compile.
 */
interface ActivityPage {
  displayName: TextKey;
  /** The address to go to when the participant picks the list. */
  uri: `#${string}`;
  title: TextKey;
  description: TextKey;
}

/**
 * The text keys don't follow one pattern: the display names of tax payment elections and cash
 * disbursements have `espp` in them, while their titles and descriptions don't. They are therefore
 * written out and can't be put together from the name of the list.
 */
export const ACTIVITY_TYPE_PAGES = {
  orders: {
    displayName: 'common:common.activity.selector.modal.display.name.orders',
    uri: `#${ACTIVITY_ROUTE.ORDERS}`,
    title: 'common:common.activity.selector.modal.type.title.orders',
    description: 'common:common.activity.selector.modal.type.description.orders',
  },
  esppElections: {
    displayName: 'common:common.activity.selector.modal.display.name.espp.elections',
    uri: `#${ACTIVITY_ROUTE.ESPP_ELECTIONS}`,
    title: 'common:common.activity.selector.modal.type.title.espp.elections',
    description: 'common:common.activity.selector.modal.type.description.espp.elections',
  },
  taxPaymentElections: {
    displayName: 'common:common.activity.selector.modal.display.name.espp.tax.payment.elections',
    uri: `#${ACTIVITY_ROUTE.TAX_PAYMENT_ELECTIONS}`,
    title: 'common:common.activity.selector.modal.type.title.tax.payment.elections',
    description: 'common:common.activity.selector.modal.type.description.tax.payment.elections',
  },
  cashDisbursements: {
    displayName: 'common:common.activity.selector.modal.display.name.espp.cash.disbursements',
    uri: `#${ACTIVITY_ROUTE.CASH_DISBURSEMENTS}`,
    title: 'common:common.activity.selector.modal.type.title.cash.disbursements',
    description: 'common:common.activity.selector.modal.type.description.cash.disbursements',
  },
} as const satisfies Record<ActivityType, ActivityPage>;

const { OPEN, PENDING, DISBURSED, COMPLETED, CANCELLED } = ACTIVITY_STATUS;

/**
 * The ids of each list are the keys of its status groups in `activityStatus.ts`, in the same
 * order, so a tab added here needs a group there, too. One id can have different wording:
 * `CANCELLED` reads "Cancelled/Expired" for orders, whose group also holds the expired statuses,
 * and "Cancelled" for disbursements.
 */
export const ACTIVITY_STATUS_TABS = {
  orders: [
    { id: OPEN, displayName: 'common:activity.orders.tab.label.open' },
    { id: COMPLETED, displayName: 'common:activity.orders.tab.label.completed' },
    { id: CANCELLED, displayName: 'common:activity.orders.tab.label.cancelled' },
  ],
  esppElections: [
    { id: OPEN, displayName: 'common:activity.espp.elections.tab.label.open' },
    { id: COMPLETED, displayName: 'common:activity.espp.elections.tab.label.completed' },
  ],
  taxPaymentElections: [
    { id: OPEN, displayName: 'common:activity.tax.payment.elections.tab.label.open' },
    { id: COMPLETED, displayName: 'common:activity.tax.payment.elections.tab.label.completed' },
  ],
  cashDisbursements: [
    { id: PENDING, displayName: 'common:activity.cash.disbursements.tab.label.pending' },
    { id: DISBURSED, displayName: 'common:activity.cash.disbursements.tab.label.disbursed' },
    { id: CANCELLED, displayName: 'common:activity.cash.disbursements.tab.label.cancelled' },
  ],
} as const satisfies Record<ActivityType, readonly { id: ActivityStatus; displayName: TextKey }[]>;
