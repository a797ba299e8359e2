import { SERVICE_PREFIX as prefix } from '../configuration/appConfig.ts';

/** Where the details of an order come from, which depends on its plan. */
export const ORDER_GRANT_ORDER = `${prefix.order}/order/grant-order/`;
export const SHARE_ORDER_SUMMARY = `${prefix.activities}/activities/share-order-summary/`;

export const CANCEL_ORDER = `${prefix.order}/order/cancel-order`;
export const CANCEL_CASH_DISBURSEMENT = `${prefix.order}/order/cancel-cash-disbursement`;
