/*
 * Builds share lots from short seeds, both those bought through the purchase plan and those
 * delivered from awards. shareRecord computes the members that both kinds list, and each builder
 * then copies the computed quantities and values into its details, so that the summary and the
 * details of a lot agree. The transactions of a purchase plan lot are fixed samples that do not
 * change its quantities.
 */
import { type DateArray, dashDate, slashDate, thisYear } from '../dates.ts';
import { cents, STOCK_PRICE } from './amounts.ts';

/** One lot of shares: its record in the shares list, and what its details show. */
export interface ShareHolding {
  /**
   * The named members are those that other code relies on, for instance to find a lot or to derive
   * its actions; the index signature lets each kind of lot add its own.
   */
  share: {
    id: string;
    /**
     * Either form occurs, so convert it to text before comparing it with a value from a path.
     */
    unitNumber: string | number;
    type: string;
    hasRestrictions: boolean;
    availableValue: number;
    [member: string]: unknown;
  };
  /** The replies behind the details, by the last word of their path. */
  details: Readonly<Record<string, unknown>>;
}

/**
 * The seed of both kinds of lot. The price is what one share cost, and unavailable is a part of
 * shares, not an addition to them.
 */
interface ShareSeed {
  id: string;
  unitNumber: string | number;
  acquired: DateArray;
  shares: number;
  unavailable?: number;
  price: number;
  /**
   * Read by awardShares only, which has a default for it.
   */
  source?: string;
  hasRestrictions?: boolean;
}

/**
 * The return type is left to inference, so that the builders can read members such as
 * sharesAvailable with their own types and not as unknown.
 */
function shareRecord(seed: ShareSeed, type: string) {
  const { id, unitNumber, acquired, shares, unavailable = 0, price, hasRestrictions = false } = seed;
  // Only available shares count towards the available value, while the gain covers the whole lot.
  // For 100 shares bought at 40, with 20 unavailable, the value is 80 * 52.4 = 4192 and the gain
  // 100 * 12.4 = 1240.
  const available = shares - unavailable;
  return {
    id,
    unitNumber,
    type,
    purchaseDate: slashDate(acquired),
    hasRestrictions,
    sharesAvailable: available,
    sharesUnavailable: unavailable,
    costOtherBasis: price,
    availableValue: cents(available * STOCK_PRICE),
    unrealizedGainLoss: cents(shares * (STOCK_PRICE - price)),
  };
}

/** Shares bought through the purchase plan. */
export function esppShares(seed: ShareSeed): ShareHolding {
  const { acquired, shares, price } = seed;
  const share = shareRecord(seed, 'SHARES_ESPP');
  // The contributions below exceed this cost by exactly the residual amount: 100 shares at 44.54
  // cost 4454, out of 4462.15 contributed.
  const cost = cents(shares * price);
  // The offering period starts one year before the purchase, on the same month and day.
  const offeringStart: DateArray = [acquired[0] - 1, acquired[1], acquired[2]];
  // The market values are worked back from the price, which is taken as 85% of the value on the
  // purchase date and 90% of that at the start. A price of 44.54 gives 52.40 and 49.49.
  return {
    share,
    details: {
      espp: {
        planID: 'ESPP1',
        purchasePrice: price,
        shareType: 'ESPP',
        sharesPurchased: shares,
        sharesSold: 0,
        sharesWithdrawn: 0,
        sharesUnavailable: share.sharesUnavailable,
        pendingSale: 0,
        sharesAvailable: share.sharesAvailable,
        dateSharesAvailable: acquired,
        unrealizedGainLoss: share.unrealizedGainLoss,
        offeringPeriodKeyId: { planId: 'ESPP1', offeringPeriodId: '7', purchaseDate: [thisYear + 1, 6, 30] },
      },
      'offering-period': [
        {
          offeringStartDate: offeringStart,
          purchaseDate: acquired,
          fmvOnOfferingStartDate: cents(price / 0.9),
          fmvOnPurchaseDate: cents(price / 0.85),
          totalContributions: cost + 8.15,
          contributionsUsedToPurchaseShares: cost,
          residualAmount: 8.15,
        },
      ],
      transactions: [
        {
          referenceNumber: '30512206',
          entryDate: dashDate([thisYear - 1, 11, 4]),
          executionDate: dashDate([thisYear - 1, 11, 5]),
          quantity: 12.5,
          transactionType: 'SALE',
          orderType: 'ESPP',
          limitPrice: 0,
          executionPrice: 49.1,
          proceedsMethod: '1291',
          sharesDelivered: 0,
        },
        // An order that the exchange has not executed yet.
        {
          referenceNumber: '30512207',
          entryDate: dashDate([thisYear - 1, 12, 18]),
          quantity: 20,
          transactionType: 'SALE',
          orderType: 'GTC',
          limitPrice: 60,
          proceedsMethod: '1292',
          sharesDelivered: 0,
        },
      ],
    },
  };
}

/** Shares delivered from awards. */
export function awardShares(seed: ShareSeed): ShareHolding {
  // The default is applied here so that the record and the benefit plan in the details show the
  // same source.
  const { acquired, shares, unitNumber, price, source = 'Restricted Stock Award' } = seed;
  // The acquisition date stays a date array here, next to the purchase date that shareRecord has
  // already written as text.
  const share = { ...shareRecord(seed, 'SHARES_AWARDS'), acquisitionDate: acquired, source };
  return {
    share,
    details: {
      award: [
        {
          unitNumber,
          benefitPlan: source,
          planID: `P${acquired[0]}`,
          date: acquired,
          costPrice: price,
          sharesPurchasedDeposited: shares,
          sharesAvailable: share.sharesAvailable,
          sharesUnavailable: share.sharesUnavailable,
          sharesPending: 0,
          sharesSoldWithdrawn: 0,
          dispositionStatus: 'common.status.qualifying',
          availableValue: share.availableValue,
          unrealizedGainLoss: share.unrealizedGainLoss,
        },
      ],
    },
  };
}
