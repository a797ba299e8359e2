import type { LotsReply } from '#core/offer/lotsReply.ts';

/** How a quantity lies outside of what the company lets be transacted at once. */
export type OutOfBounds = 'belowMinimum' | 'aboveMaximum' | 'blockTrade';

/** Nothing where the quantity is fine, or where there is none yet. */
export function outOfBounds(
  quantity: number,
  {
    minShares,
    maxShares,
    blockTradeMaxShares,
  }: Pick<LotsReply, 'minShares' | 'maxShares' | 'blockTradeMaxShares'>,
): OutOfBounds | null {
  if (quantity <= 0) return null;
  if (minShares !== undefined && quantity < minShares) return 'belowMinimum';
  if (maxShares === undefined) return null;
  if (quantity > maxShares) return 'aboveMaximum';
  return blockTradeMaxShares !== undefined && quantity >= blockTradeMaxShares ? 'blockTrade' : null;
}
