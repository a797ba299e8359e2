import { readId, readNumber } from '@zek/responsive-common-ui/resources';
import { LOT_MEMBERS, type Lot } from '#core/offer/lots.ts';
import { ORDER_TYPE } from './sellChoices.ts';

/** Types of restrictions that have a rule of their own. */
const RESTRICTION = { SALE: 2795, ISO_FOR_NET_SETTLEMENT: 4075 } as const;
const NET_SETTLED_EXERCISES = [4082, 4083];

/** Who says what is transacted of each lot: nobody yet, the participant, the wizard, or the order that is changed. */
export type Picking = 'none' | 'byHand' | 'all' | 'asOrdered';

/** What decides, besides the lot itself, what may be done with it. */
export interface Terms {
  picking: Picking;
  product: string;
  isModel: boolean;
  whenToSell: string;
  /** What a grant may cost at most: the limit of the order, or the price of today. */
  highestPrice: number;
  /** Types of restrictions that bar a lot from the chosen delivery method and from the way it is exercised. */
  deliveryRestriction: number | undefined;
  exerciseRestriction: number | undefined;
  /** The company knows parts of a share. */
  hasFractions: boolean;
  /** The company bars disqualifying dispositions of these. */
  barsDisqualifyingOptions: boolean;
  barsDisqualifyingPurchases: boolean;
}

/** What may be done with a lot, and what the order takes of it. */
export interface JudgedLot extends Lot {
  isDeliveryRestricted: boolean;
  isExerciseTypeRestricted: boolean;
  hasRestrictions: boolean;
  /** It would be a disqualifying disposition, which the company bars. */
  isDispositionBarred: boolean;
  /** The participant cannot change what the order takes of it. */
  isLocked: boolean;
  isSelected: boolean;
  /** How much the order takes of it; 0 while that is no number yet. */
  quantity: number;
  /** `quantity` as requests write it: as it was typed or sent, or a number where nobody did. */
  written: number | string;
}

/** Judges a lot. `typed` is what the participant takes of it; absent while it is not ticked. */
export function judgeLot(lot: Lot, terms: Terms, typed: number | string | undefined): JudgedLot {
  const { isBarred, isAffected, ...marks } = findRestrictions(lot, terms);
  const isClosed = isBarred || isAffected;
  const shared = { ...lot, ...marks };

  switch (terms.picking) {
    case 'byHand': {
      const isSelected = typed !== undefined && !isClosed;
      return {
        ...shared,
        isLocked: isClosed || wholeLot(lot, terms) === 0,
        isSelected,
        quantity: isSelected ? Number(typed) || 0 : 0,
        written: isSelected ? typed : 0,
      };
    }
    case 'all': {
      // A restriction that would let the participant pick the lot still keeps it out of what the wizard picks.
      const canPick =
        !isBarred && !marks.hasRestrictions && isWithinPrice(lot, terms) && canBeSoldBack(lot, terms);
      const quantity = canPick ? wholeLot(lot, terms) : 0;
      return { ...shared, isLocked: true, isSelected: quantity > 0, quantity, written: quantity };
    }
    case 'asOrdered': {
      const { quantity, isSelected } = LOT_MEMBERS[lot.kind];
      const written = readId(lot.row[quantity]) || 0;
      const ordered = readNumber(written) ?? 0;
      return {
        ...shared,
        hasRestrictions: false,
        isLocked: true,
        isSelected: lot.row[isSelected] === true || ordered > 0,
        quantity: ordered,
        written,
      };
    }
    case 'none':
      return { ...shared, isLocked: true, isSelected: false, quantity: 0, written: 0 };
  }
}

function findRestrictions(lot: Lot, terms: Terms) {
  const { deliveryRestriction, exerciseRestriction } = terms;
  const isDeliveryRestricted = carries(lot, deliveryRestriction);
  const isExerciseTypeRestricted = carries(lot, exerciseRestriction);
  const isDispositionBarred =
    lot.kind === 'shares' &&
    lot.isDisqualifying &&
    ((terms.barsDisqualifyingOptions && lot.productId === 'ESOP' && lot.planType === 'ISO') ||
      (terms.barsDisqualifyingPurchases && lot.productId === 'ESPP'));

  return {
    isDeliveryRestricted,
    isExerciseTypeRestricted,
    isDispositionBarred,
    hasRestrictions: lot.restrictions.length > 0 || lot.isProductBlocked || isDispositionBarred,
    // Restrictions on other ways to transact leave the lot open.
    isAffected:
      isDeliveryRestricted ||
      isExerciseTypeRestricted ||
      (carries(lot, RESTRICTION.ISO_FOR_NET_SETTLEMENT) &&
        [deliveryRestriction, exerciseRestriction].some((type) => NET_SETTLED_EXERCISES.includes(type ?? 0))),
    // Models may try out what a real transaction may not do.
    isBarred:
      isDispositionBarred ||
      (!terms.isModel &&
        (lot.kind === 'grants'
          ? isExerciseTypeRestricted || (exerciseRestriction !== undefined && isDeliveryRestricted)
          : isDeliveryRestricted ||
            lot.isProductBlocked ||
            (terms.product === 'SELLSHARES' && carries(lot, RESTRICTION.SALE)))),
  };
}

const carries = ({ restrictions }: Lot, type: number | undefined) =>
  type !== undefined && restrictions.includes(type);

/** Exercising a grant above the price would lose money. */
export const isWithinPrice = ({ kind, price }: Lot, { highestPrice }: Pick<Terms, 'highestPrice'>): boolean =>
  kind === 'shares' || price <= highestPrice;

export const isRestrictedStock = ({ productId }: Lot): boolean => productId === 'RSA' || productId === 'RSU';

/** The company buys back restricted stock alone. */
export const canBeSoldBack = (lot: Lot, { whenToSell }: Pick<Terms, 'whenToSell'>): boolean =>
  lot.kind === 'grants' || whenToSell !== ORDER_TYPE.SELL_BACK || isRestrictedStock(lot);

/** As much of a lot as an order of this type can take: parts of a share are sold at the market price alone. */
export const wholeLot = (
  { total }: Lot,
  { product, whenToSell, hasFractions }: Pick<Terms, 'product' | 'whenToSell' | 'hasFractions'>,
): number =>
  hasFractions && product === 'SELLSHARES' && whenToSell === ORDER_TYPE.AT_MARKET_PRICE
    ? total
    : Math.floor(total);
