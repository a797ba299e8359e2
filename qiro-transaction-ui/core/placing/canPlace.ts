import { COVER_COST } from '#core/offer/coverCosts.ts';
import type { Order } from '#core/order/order.ts';
import type { OrderState } from '#core/state.ts';
import { canStillBePlaced } from './placement.ts';

/** Whether an order is priced as it stands, and its shares are attested where they pay for it. Cash has no price. */
export const canPlace = ({
  order: { isCash, coverCost },
  worksheet,
  attestInfo,
  placement,
}: Pick<OrderState, 'worksheet' | 'attestInfo' | 'placement'> & {
  order: Pick<Order, 'isCash' | 'coverCost'>;
}): boolean =>
  canStillBePlaced(placement) &&
  (isCash || (worksheet !== null && (coverCost !== COVER_COST.STOCK_SWAP || attestInfo !== null)));
