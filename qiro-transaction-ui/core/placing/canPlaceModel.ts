/*
 * Decides whether a modelled order may become a real one, by a chain of refusals: the
 * participant's circumstances and the product first, then a blackout, then the picked lots. It
 * reads only its argument and changes nothing.
 */
import { findMode, isChoiceAllowed, type Preferences } from '#core/offer/preferences.ts';
import type { ProceedsOption } from '#core/offer/proceedsOptions.ts';
import type { Order } from '#core/order/order.ts';
import type { Selection } from '#core/selection/selection.ts';

export interface ModelledOrder {
  order: Order;
  selection: Selection;
  preferences: Preferences;
  proceedsOptions: readonly ProceedsOption[];
}

/** Whether an order that was modelled may be placed for real. */
export function canPlaceModel({ order, selection, preferences, proceedsOptions }: ModelledOrder): boolean {
  // Codes are compared without regard to case. A product that is not found is refused just below,
  // so the later lines can rely on having one.
  const product = findMode(preferences, 'model')?.products.find(
    ({ code }) => code.toLowerCase() === order.productIdentifier.toLowerCase(),
  );
  if (preferences.circumstances.insiderEnabled || !product?.isOffered) return false;
  // Some products can be modelled, but not be transacted.
  if (!isChoiceAllowed(preferences, 'real', product.code)) return false;
  if (product.attributes.some(({ name, isEnabled }) => name === 'grantBlockFlag' && isEnabled)) return false;

  const proceeds = proceedsOptions.find(({ mode }) => mode === order.proceedsType);
  // A blackout alone refuses nothing: it needs a sale of shares, or attributes on the product, the
  // proceeds or the chosen cover cost.
  const isBlackedOut =
    preferences.circumstances.blackoutEnabled &&
    (order.productIdentifier === 'SELLSHARES' ||
      product.attributes.length > 0 ||
      proceeds?.hasAttributes ||
      proceeds?.coverCosts.some(({ code, hasAttributes }) => code === order.coverCost && hasAttributes));
  // Lots that were not picked cannot hold the order back.
  return (
    !isBlackedOut &&
    !selection.lots.some(
      (lot) =>
        lot.isSelected &&
        (lot.isDeliveryRestricted ||
          (selection.kind === 'grants' ? lot.isExerciseTypeRestricted : lot.isProductBlocked)),
    )
  );
}
