import { COVER_COST } from '#core/offer/coverCosts.ts';
import { DELIVERY } from '#core/offer/deliveryMethods.ts';
import { traitsOf } from '#core/offer/products.ts';
import type { TextKey } from '#core/texts/index.ts';
import { isCashAvailable } from './cash.ts';
import type { Order } from './order.ts';

/**
 * The first of the choices for proceeds, delivery and costs that is still to be made, as the text that asks for it;
 * null where none is left. What was chosen and is offered no longer is to be chosen anew.
 */
export function findMissingChoice(order: Order): TextKey | null {
  const { productIdentifier, coverCosts, coverCost, coverCostSubOption } = order;
  if (!order.isProceedsTypeOffered) return 'transaction.proceedstype.error.msg';
  if (!hasDelivery(order))
    return order.isDeliveryOffered
      ? 'transaction.deliverymethodsuboption.error.msg'
      : 'transaction.deliverymethod.error.msg';
  if (order.isCash && !isCashAvailable(order)) return 'button.next.continuetip';
  if (!traitsOf(productIdentifier).hasCosts) return null;

  const method = coverCosts.find(({ code, isOffered }) => isOffered && code === coverCost);
  if (!method) return 'transaction.coverCost.error.msg';
  const { subOptions } = method;
  return (subOptions.length > 0 || coverCost === COVER_COST.NET_SETTLED_EXERCISE) &&
    !subOptions.includes(coverCostSubOption)
    ? 'transaction.coverCostSuboption.error.msg'
    : null;
}

/**
 * Whether it is settled where the proceeds go, down to the account. The express delivery of a check may be left out.
 */
export const hasDelivery = ({
  delivery,
  deliveryMethod,
  previousDeliveryMethod,
  isDeliveryOffered,
  isSubOptionOffered,
}: Order): boolean =>
  deliveryMethod === previousDeliveryMethod ||
  (isDeliveryOffered &&
    (delivery?.subOptions.length === 0 ||
      isSubOptionOffered ||
      [deliveryMethod, delivery?.userCode].includes(DELIVERY.CHECK)));
