import { inThousandths } from '#core/offer/lots.ts';
import type { TextKey } from '#core/texts/index.ts';
import type { JudgedLot, Terms } from './lotRules.ts';
import { ORDER_TYPE } from './sellChoices.ts';

const WHOLE_NUMBER = /^\d+$/;
const PARTS_OF_A_SHARE = /^(?=.*\d)(0|[1-9]\d*)?(\.\d{0,3})?$/;

/** Why a typed quantity cannot be taken of a lot; null where it can, and while nothing is typed. */
export function findQuantityFault(
  { written, quantity, total }: Pick<JudgedLot, 'written' | 'quantity' | 'total'>,
  { hasFractions, whenToSell }: { hasFractions: boolean; whenToSell: string },
): TextKey | null {
  const text = String(written);
  if (text === '') return null;
  if (!(hasFractions ? PARTS_OF_A_SHARE : WHOLE_NUMBER).test(text)) return 'detailsViewGrid.invalid.grants';
  if (quantity > total) return 'detailsViewGrid.exceeds.max.grants';
  if (!hasFractions) return null;

  const fraction = fractionOf(quantity);
  if (whenToSell !== ORDER_TYPE.AT_MARKET_PRICE)
    return fraction === 0 ? null : 'detailsViewGrid.fractionalShares.wholeNumber';
  // A part of a share is sold only together with all that there is.
  const mayHaveFraction = total < 1 ? fraction === fractionOf(total) : fraction === 0 || quantity === total;
  return mayHaveFraction ? null : 'detailsViewGrid.fractionalShares.invalidQuantity';
}

/** What is wrong with what an order takes of a lot; null where nothing is. */
export const findLotFault = (lot: JudgedLot, terms: Terms): TextKey | null =>
  lot.isSelected && !lot.isLocked ? findQuantityFault(lot, terms) : null;

const fractionOf = (quantity: number) => inThousandths(quantity - Math.trunc(quantity));
