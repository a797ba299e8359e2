import { SERVICE_PREFIX as prefix } from '../configuration/appConfig.ts';
import { routeSegment } from '../routes/routeSegment.ts';
import { encodePath as path } from './encodePath.ts';

/** Where the details of an order come from, which depends on its plan. */
export const ORDER_GRANT_ORDER = `${prefix.order}/order/grant-order/`;
export const SHARE_ORDER_SUMMARY = `${prefix.activities}/activities/share-order-summary/`;

export const CANCEL_ORDER = `${prefix.order}/order/cancel-order`;
export const CANCEL_CASH_DISBURSEMENT = `${prefix.order}/order/cancel-cash-disbursement`;

/** The places of agreement documents, as the phone app resolves them. */
export const AGREEMENT_FILE_PATH = {
  AGREEMENT_FILE: (id: string) => `/agreements/file/${routeSegment(id)}`,
  AGREEMENT_FILE_OGC: (grantId: string) => path`/agreements/file/ogc/${grantId}`,
} as const;
