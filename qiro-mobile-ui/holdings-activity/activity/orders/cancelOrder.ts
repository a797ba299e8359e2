import type { Order } from '#core/activity/activityResources.ts';
import { SERVICE_PREFIX } from '#core/requests/services.ts';
import type { Cancellation } from '../changes/cancelActivity.ts';

export const orderCancellation = ({ referenceNumberEncrypted: reference }: Order): Cancellation => ({
  list: 'ORDERS',
  reference,
  url: `${SERVICE_PREFIX.order}/order/cancel-order/${encodeURIComponent(reference)}`,
  data: {},
  acceptedReply: true,
});

/** Where parts of shares are traded, the services may refuse to cancel an order for less than one share. */
export const canCancelOrder = ({ quantity, cancelOrderFlag }: Order, hasFractionalShares: boolean): boolean =>
  !hasFractionalShares || Boolean(cancelOrderFlag) || !(Number(quantity) < 1);
