import { type DateArray, thisYear, utcTime } from '../dates.ts';
import { cents, comingVestings, pastVestings, STOCK_PRICE, type Vesting, vestTaxes } from './amounts.ts';

/** The six award lists, by the word that requests carry in their path. */
export type AwardProduct =
  'restricted' | 'options' | 'SAR' | 'restricted-cash' | 'performance' | 'performance-cash';

/** One award: its record in the award list, and what its details show. */
export interface AwardHolding {
  award: {
    id: string;
    product: string;
    grantDate: DateArray;
    status: string;
    hasRestrictions: boolean;
    todayValue: number;
    [member: string]: unknown;
  };
  granted: number;
  /** The rows of each details list, by the last word of its path: "vested", "exercise" and so on. */
  details: Readonly<Record<string, readonly unknown[]>>;
  /** What is still to vest; none for awards that are exercised. */
  coming: readonly Vesting[];
  /** The taxes of each vesting, by its date in UTC milliseconds. */
  taxes: ReadonlyMap<number, unknown>;
}

export interface AwardSeed {
  id: string;
  grantDate: DateArray;
  granted: number;
  vested?: number;
  cancelled?: number;
  status?: string;
  planCode?: string;
  hasRestrictions?: boolean;
  /** Members that replace the computed ones, for odd records. */
  odd?: Readonly<Record<string, unknown>>;
}

/** What the records of all six lists have in common. */
export const commonMembers = (seed: AwardSeed, product: string, todayValue: number) => ({
  id: seed.id,
  product,
  grantDate: seed.grantDate,
  planID: `P${seed.grantDate[0]}`,
  planCode: seed.planCode ?? 'Equity Plan',
  status: seed.status ?? 'ACCEPTED',
  currencyCode: 'USD',
  hasRestrictions: seed.hasRestrictions ?? false,
  todayValue: cents(todayValue),
});

/** How much of a grant has vested, and the dates on which its parts did or will. */
export function vestingsOf({ grantDate, granted, vested = 0, cancelled = 0 }: AwardSeed) {
  const unvested = granted - vested - cancelled;
  const past = pastVestings(grantDate, vested);
  const coming = comingVestings(grantDate, unvested);
  return { granted, vested, cancelled, unvested, past, coming };
}

/** The stock was cheaper in earlier years. */
export const priceOn = ([year]: DateArray) => cents(STOCK_PRICE * 0.9 ** Math.max(0, thisYear - year));

export function potentialValue(target: number, unitValue: number) {
  const value = (quantity: number) => cents(quantity * unitValue);
  return {
    stockQuote: { stockPrice: STOCK_PRICE, stockQuoteDate: [thisYear, 1, 2], stockQuoteTime: '16:05:00' },
    targetQuantity: target,
    targetQuantityValue: value(target),
    potentialMaximum: target * 2,
    potentialMaximumValue: value(target * 2),
    potentialMinimum: 0,
    potentialMinimumValue: 0,
  };
}

export interface Performance {
  multiplier?: number;
  hasPotential?: boolean;
}

export function taxesOf(
  vestings: readonly { vestDate: DateArray; quantity: number }[],
  unitPrice: (vestDate: DateArray) => number,
): AwardHolding['taxes'] {
  return new Map(
    vestings.map(({ vestDate, quantity }) => {
      const price = unitPrice(vestDate);
      return [utcTime(vestDate), vestTaxes(quantity * price, price)];
    }),
  );
}
