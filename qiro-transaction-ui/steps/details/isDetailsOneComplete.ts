/*
 * Checks an order in turn for its cost choice, its delivery and what its product needs, and stops
 * at the first gap.
 */
import { COVER_COST } from '#core/cover-costs/coverCosts.ts';
import { DELIVERY } from '#core/delivery/deliveryMethods.ts';
import type { Order } from '#core/order/order.ts';

/** Whether everything is chosen that the second view, or the review of a withdrawal, builds on. */
export function isDetailsOneComplete(order: Order): boolean {
  const { delivery, deliveryMethodSubOption, coverCost, coverCostSubOption } = order;
  if (coverCost === COVER_COST.NET_SETTLED_EXERCISE && !coverCostSubOption) return false;
  // A method with sub-options needs one of them chosen, except a check, which counts without.
  const hasDelivery =
    delivery !== undefined &&
    (delivery.subOptions.length === 0 ||
      deliveryMethodSubOption !== '' ||
      delivery.userCode === DELIVERY.CHECK);
  if (!hasDelivery) return false;

  switch (order.productIdentifier) {
    case 'SELLSHARES':
    case 'TRANSFERSHARES':
    case 'CASHSETTLEDSAR':
      return true;
    case 'GETCASH':
      return isCashAvailable(order);
    default:
      // A sub-option is required only where the chosen way to cover the cost has some to offer.
      return (
        coverCost !== '' &&
        (coverCostSubOption !== '' ||
          order.coverCosts.every(({ code, subOptions }) => code !== coverCost || subOptions.length === 0))
      );
  }
}

/**
 * The pattern accepts '5', '.5' and '12.50', but not '', '5.', '-1' or '1e3'. With 100 available,
 * '100' still passes.
 */
const isCashAvailable = ({ moveCashAmount, availableCash }: Order) =>
  /^\d*\.?\d+$/.test(moveCashAmount) && Number(moveCashAmount) > 0 && Number(moveCashAmount) <= availableCash;
