import type { Order } from '#core/order/order.ts';
import type { Selection } from './selection.ts';
import { isCashExercise } from './sellChoices.ts';
import { hasPartOfShare } from './shareCount.ts';

/** What the participant has to confirm between the details and the review. */
export type Notice =
  | 'blockTrade'
  | 'aboveMaximum'
  | 'belowMinimum'
  | 'partsOfShares'
  | 'disqualifyingDisposition'
  | 'thirdParty'
  | 'cashExercise'
  | 'exchangeClosed';

/** The notices that an order raises, in the order in which they are shown. */
export function noticesFor(order: Order, selection: Selection): Notice[] {
  const { kind, lots, terms, outOfBounds, isMarketOpen } = selection;
  const picked = lots.filter(({ isSelected }) => isSelected);
  const isPaidInCash = isCashExercise(order);
  // Who changes an open order has agreed to this when it was placed.
  const isDisqualifying =
    kind === 'shares' && terms.picking !== 'asOrdered' && picked.some((lot) => lot.isDisqualifying);
  const goesToThirdParty =
    order.productIdentifier === 'SELLSHARES' &&
    picked.some(({ row }) => row.shareThirdPartyTransferEnabled === true);

  const raised: readonly (readonly [Notice, boolean])[] = [
    [outOfBounds ?? 'blockTrade', outOfBounds !== null],
    ['partsOfShares', hasPartOfShare(selection) && (outOfBounds === null || outOfBounds === 'blockTrade')],
    ['disqualifyingDisposition', isDisqualifying && !isPaidInCash],
    ['thirdParty', goesToThirdParty],
    ['cashExercise', isPaidInCash],
    ['exchangeClosed', !isMarketOpen],
  ];
  return raised.filter(([, isRaised]) => isRaised).map(([notice]) => notice);
}
