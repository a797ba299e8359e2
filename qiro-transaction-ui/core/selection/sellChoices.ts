import { COVER_COST } from '#core/offer/coverCosts.ts';
import type { LotsReply, OrderType } from '#core/offer/lotsReply.ts';
import { traitsOf } from '#core/offer/products.ts';

/** How lots are picked. */
export const SELECTION_MODE = {
  ALL: 'SELECTALL',
  BY_HAND: 'SELECTGRANTSMYSELF',
  /** Only orders that are changed still have this one. */
  TARGET_AMOUNT: 'ENTERTARGETAMOUNT',
  TARGET_SHARES: 'NUMBERSHARESTOSELL',
} as const;

/** When shares are sold. */
export const ORDER_TYPE = {
  AT_MARKET_PRICE: '0',
  LIMIT_TODAY: '1',
  LIMIT_FOR_DAYS: '2',
  SELL_BACK: '3',
  BATCH: '4',
  /** The company leaves no choice. */
  NOT_APPLICABLE: 'n_a',
} as const;

export const isLimitOrder = (whenToSell: string | null): boolean =>
  whenToSell === ORDER_TYPE.LIMIT_TODAY || whenToSell === ORDER_TYPE.LIMIT_FOR_DAYS;

/** What the rules of the details step ask of an order. */
export interface OrderedProduct {
  productIdentifier: string;
  proceedsType: string;
  coverCost: string;
}

/** Whether the participant may choose a mode; two are known from open orders alone. */
export const isModeOffered = (code: string): boolean =>
  code !== SELECTION_MODE.TARGET_AMOUNT && code !== SELECTION_MODE.TARGET_SHARES;

/** The order types of a mode. Where taxes are withheld from the cash of SARs, they can only be sold at once. */
export function offeredOrderTypes(
  { selectionModes }: Pick<LotsReply, 'selectionModes'>,
  mode: string,
  { productIdentifier, proceedsType, coverCost }: OrderedProduct,
): readonly OrderType[] {
  const orderTypes = selectionModes.find(({ code }) => code === mode)?.orderTypes ?? [];
  return productIdentifier === 'STOCKSETTLEDSAR' &&
    proceedsType === 'cash' &&
    coverCost === COVER_COST.WITHHOLD_FROM_PROCEEDS
    ? orderTypes.filter(({ code }) => code === ORDER_TYPE.AT_MARKET_PRICE)
    : orderTypes;
}

/** How many days an order stands that waits for its price; empty where it stands for none. */
export function daysOf(
  reply: Pick<LotsReply, 'selectionModes'> | undefined,
  { grantsSelectionMode, whenToSell }: { grantsSelectionMode: string | null; whenToSell: string | null },
): string {
  const modes = reply?.selectionModes ?? [];
  // An open order may have been picked in a way that is not offered beside it, or without the order's type.
  const chosen = modes.filter(({ code }) => code === grantsSelectionMode);
  const orderTypes = [...chosen, ...modes].flatMap((mode) => mode.orderTypes);
  return orderTypes.find(({ code }) => code === whenToSell)?.days ?? '';
}

/** Whether lots can still be picked and sold as was chosen: those that come later may offer other ways. */
export const isSaleOffered = (
  reply: Pick<LotsReply, 'selectionModes' | 'hasOrderTypes'>,
  order: OrderedProduct & { grantsSelectionMode: string | null; whenToSell: string | null },
): boolean =>
  order.productIdentifier === 'TRANSFERSHARES' ||
  reply.selectionModes.some(
    ({ code }) =>
      code === order.grantsSelectionMode &&
      (!reply.hasOrderTypes ||
        offeredOrderTypes(reply, code, order).some((type) => type.code === order.whenToSell)),
  );

const COSTS_OF_EXERCISING: readonly string[] = [
  COVER_COST.CASH,
  COVER_COST.STOCK_SWAP,
  COVER_COST.NET_SETTLED_EXERCISE,
  COVER_COST.NET_SETTLED_EXERCISE_SHARES,
];

/** Whether texts speak of exercising, or of selling. */
export function speaksOfExercising({ productIdentifier, proceedsType, coverCost }: OrderedProduct): boolean {
  if (productIdentifier === 'TRANSFERSHARES') return true;
  if (proceedsType !== 'shares') return false;
  return (
    productIdentifier === 'STOCKSETTLEDSAR' ||
    (productIdentifier === 'ESOP' && COSTS_OF_EXERCISING.includes(coverCost))
  );
}

/** Options that are paid in cash, and whose shares are kept. */
export const isCashExercise = ({ productIdentifier, proceedsType, coverCost }: OrderedProduct): boolean =>
  productIdentifier === 'ESOP' && proceedsType === 'shares' && coverCost === COVER_COST.CASH;

/** The price by which lots are judged where the order has no limit of its own. */
export const marketValue = (reply: LotsReply, order: OrderedProduct): number =>
  traitsOf(order.productIdentifier).lotKind === 'shares' ||
  (order.productIdentifier === 'ESOP' && !isCashExercise(order))
    ? reply.stockPrice
    : reply.fairMarketValue;
