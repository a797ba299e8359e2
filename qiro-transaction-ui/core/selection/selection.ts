import type { Id } from '@zek/responsive-common-ui/resources';
import { sumOfShares } from '#core/offer/lots.ts';
import type { LotsReply } from '#core/offer/lotsReply.ts';
import { traitsOf } from '#core/offer/products.ts';
import type { Order } from '#core/order/order.ts';
import { line } from '#line';
import { outOfBounds } from './bounds.ts';
import { type JudgedLot, judgeLot, type Picking, type Terms } from './lotRules.ts';
import { findLotFault } from './quantity.ts';
import { isLimitOrder, marketValue, ORDER_TYPE, SELECTION_MODE } from './sellChoices.ts';

export interface SelectionSources {
  order: Order;
  /** Undefined until the lots have come. */
  reply: LotsReply | undefined;
  isOpenOrder: boolean;
  /** The code of the kind of exercise that the choices make, where there is one. */
  exerciseType: Id;
  /** The company knows parts of a share. */
  hasFractions: boolean;
}

/** What an order takes of which lots. */
export type Selection = ReturnType<typeof judgeLots>;

/** Judges every lot by the order as it stands. Screens and both requests read the same result. */
export function judgeLots({ order, reply, isOpenOrder, exerciseType, hasFractions }: SelectionSources) {
  const kind = traitsOf(order.productIdentifier).lotKind ?? 'shares';
  const whenToSell = order.whenToSell ?? '';
  const limit = isLimitOrder(whenToSell) ? order.limit : 0;
  const marketPrice = reply ? marketValue(reply, order) : 0;
  const highestPrice = limit > 0 ? limit : marketPrice;
  const isSaleSettled = isLimitOrder(whenToSell)
    ? limit > 0
    : whenToSell !== '' || reply?.hasOrderTypes === false;
  // Each grant would seem to cost more than it brings.
  const lacksPrice = !isOpenOrder && kind === 'grants' && isSaleSettled && Number.isNaN(highestPrice);

  const terms: Terms = {
    picking: isOpenOrder ? 'asOrdered' : pickingOf(order, isSaleSettled && !lacksPrice),
    product: order.productIdentifier,
    isModel: order.transactionType === 'model',
    whenToSell,
    highestPrice,
    deliveryRestriction: toCode(order.delivery?.restriction),
    exerciseRestriction: toCode(exerciseType),
    hasFractions,
    barsDisqualifyingOptions: reply?.barsDisqualifyingOptions ?? false,
    barsDisqualifyingPurchases: reply?.barsDisqualifyingPurchases ?? false,
  };

  const judgeAll = (picking: Picking): readonly JudgedLot[] =>
    (reply?.lots[kind] ?? []).map((lot) =>
      judgeLot(
        hasFractions ? lot : { ...lot, total: Math.floor(lot.total) },
        { ...terms, picking },
        order.quantities[lot.id],
      ),
    );
  const judged = judgeAll(terms.picking);
  // The wizard picks nothing where every single lot has cost more than it would bring.
  const lots =
    terms.picking === 'all' && !isLimitOrder(whenToSell) && !judged.some(bringsGain(marketPrice))
      ? judgeAll('none')
      : judged;
  const total = sumOfShares(lots.map(({ quantity }) => quantity));
  return {
    kind,
    reply,
    isMarketOpen: reply?.marketStatus === 'OPEN',
    terms,
    lots,
    /** The company knows parts of a share, but an order of this type does not. */
    needsWholeShares:
      hasFractions &&
      !isOpenOrder &&
      (order.productIdentifier === 'TRANSFERSHARES' ||
        (whenToSell !== '' && whenToSell !== ORDER_TYPE.AT_MARKET_PRICE)),
    marketPrice,
    /** Grants cannot be picked without the price of today, unless the order has a limit. */
    lacksPrice,
    /** How much the order takes of all lots together. */
    total,
    available: sumOfShares(lots.map(({ total }) => total)),
    outOfBounds: reply ? outOfBounds(total, reply) : null,
    hasFault: lots.some((lot) => findLotFault(lot, terms) !== null),
    isEverythingBarred: isEverythingBarred(lots, terms, reply),
  };
}

/** Nothing is picked before it is settled when the lots are sold, and at which limit. */
function pickingOf({ productIdentifier, grantsSelectionMode }: Order, isSaleSettled: boolean): Picking {
  if (productIdentifier === 'TRANSFERSHARES') return 'byHand';
  if (!isSaleSettled) return 'none';
  if (grantsSelectionMode === SELECTION_MODE.ALL) return 'all';
  return grantsSelectionMode === SELECTION_MODE.BY_HAND ? 'byHand' : 'none';
}

/** Without a price of today, nobody can say that a sale loses money. */
const bringsGain =
  (marketPrice: number) =>
  ({ isSelected, price }: JudgedLot): boolean =>
    isSelected && !(price > marketPrice);

/** Codes come as texts and as numbers; restrictions are compared as numbers. */
const toCode = (code: Id = '') => Number.parseInt(String(code), 10) || undefined;

/** Nothing at all can be transacted with what was chosen so far. */
function isEverythingBarred(lots: readonly JudgedLot[], terms: Terms, reply: LotsReply | undefined): boolean {
  // What is in an open order was allowed when it was placed, whatever bars its lots by now.
  if (terms.picking === 'asOrdered') return false;
  if (
    reply?.isEverythingBarred &&
    (reply.hasOrderTypes || terms.product === 'TRANSFERSHARES' || line.barsWithoutOrderTypes)
  )
    return true;
  if (terms.exerciseRestriction === undefined) return false;
  return (
    lots.length > 0 &&
    lots.every(
      ({ kind, isExerciseTypeRestricted, isDeliveryRestricted }) =>
        kind === 'shares' || isExerciseTypeRestricted || isDeliveryRestricted,
    )
  );
}
