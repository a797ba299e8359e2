import { COVER_COST } from '#core/offer/coverCosts.ts';
import { DELIVERY } from '#core/offer/deliveryMethods.ts';
import { traitsOf } from '#core/offer/products.ts';
import type { TextKey } from '#core/texts/index.ts';
import { isCashAvailable } from './cash.ts';
import type { Order } from './order.ts';

/**
 * The first of the choices for proceeds, delivery and costs that is still to be made, as the text that asks for it;
 * null where none is left.
 */
export function findMissingChoice(order: Order): TextKey | null {
  const { productIdentifier, proceedsType, deliveryMethod, coverCost, coverCostSubOption } = order;
  if (!proceedsType) return 'transaction.proceedstype.error.msg';
  if (!deliveryMethod) return 'transaction.deliverymethod.error.msg';
  if (!hasDelivery(order)) return 'transaction.deliverymethodsuboption.error.msg';
  if (order.isCash && !isCashAvailable(order)) return 'button.next.continuetip';
  if (!traitsOf(productIdentifier).hasCosts) return null;

  if (!coverCost) return 'transaction.coverCost.error.msg';
  const hasSubOptions = order.coverCosts.some(
    ({ code, subOptions }) => code === coverCost && subOptions.length > 0,
  );
  return (hasSubOptions || coverCost === COVER_COST.NET_SETTLED_EXERCISE) && !coverCostSubOption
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
  deliveryMethodSubOption,
}: Order): boolean =>
  deliveryMethod === previousDeliveryMethod ||
  (delivery !== undefined &&
    (delivery.subOptions.length === 0 ||
      deliveryMethodSubOption !== '' ||
      delivery.userCode === DELIVERY.CHECK));
