import { CANCEL_ORDER } from '../../../core/requests/endpoints.ts';
import type { Order } from '../../../core/requests/replies/index.ts';
import type { Cancellation } from '../changes/cancelActivity.ts';

export const orderCancellation = ({ referenceNumberEncrypted: reference }: Order): Cancellation => ({
  type: 'orders',
  reference,
  url: `${CANCEL_ORDER}/${encodeURIComponent(reference)}`,
  data: {},
  acceptedReply: true,
});

/** Where parts of shares are traded, the services may refuse to cancel an order for less than one share. */
export const canCancelOrder = ({ quantity, cancelOrderFlag }: Order, hasFractionalShares: boolean): boolean =>
  !hasFractionalShares || cancelOrderFlag || !(Number(quantity) < 1);
