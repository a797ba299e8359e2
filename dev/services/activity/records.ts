/*
 * Defines the records behind the activity services and builds sample ones. `order`, `esppElection`
 * and `taxElection` fill in defaults that the caller's values override. An election keeps three
 * things apart: the `election` that lists show, the `choice` from which codes are derived, and the
 * `transactions` that are handed out as they are. `orderTotals` works out the money of an order on
 * demand, so no totals are stored.
 */
import { type DateArray, thisYear } from '../dates.ts';
import { cents } from '../holdings/amounts.ts';

/**
 * A split order is several of these with the same reference, one for each part.
 */
export interface Order {
  referenceNumber: string;
  referenceNumberEncrypted: string;
  entryDate: DateArray;
  executionDate: DateArray | null;
  fundsAvailableDate: DateArray | null;
  orderStatus: string;
  orderType: string;
  planType: 'esop' | 'espp' | 'mult' | 'pca' | 'rsa' | 'sar' | 'shares';
  quantity: number;
  limitPrice?: number;
  executionPrice?: number;
  Source: string;
  proceedsMethod: string;
  transactionType: string;
  enteredThrough: string;
  cancelOrderFlag: boolean;
  modifiable: boolean;
  /** The exchange executes it while the participant looks at it to change it. */
  isAboutToExecute?: boolean;
}

export interface CashDisbursement {
  /** Some services send numbers. */
  referenceNumber: string | number;
  entryDate: DateArray;
  processDate: DateArray | null;
  status: string;
  enteredUser: string;
  requestedCash?: number;
  proceedsMethod: string;
  paymentMethodCode: string;
}

/** An election as the list shows it, what it holds, and the sales that followed it. */
export interface EsppElection {
  /**
   * Plan, offering period and purchase date together pick an election for its details, while
   * `grantNumber` finds its sales.
   */
  election: {
    planId: string;
    offeringPeriodId: string;
    purchaseDate: DateArray;
    electionDate: DateArray;
    entryDate: DateArray;
    environmentCode?: number;
    electionMade: string;
    eventType: string;
    electionStatus: 'Open' | 'Complete';
    referenceNumber?: string;
    grantNumber: string;
  };
  choice: EsppChoice;
  transactions: readonly unknown[];
}

/** What the participant elected, in the words of the election wizard. */
export interface EsppChoice {
  electionType?: string | undefined;
  enrollmentAmount?: number;
  stopContributionMethod?: string | undefined;
  enrollCarryForward?: boolean;
  distributionMethod?: string | undefined;
  cashDistributionMethod?: string | undefined;
  accountNumber?: string | undefined;
}

export interface TaxElection {
  election: {
    awardNumber: string;
    awardNumberEncrypted: string;
    vestDate: DateArray;
    awardDate: DateArray;
    eventType: string;
    electionStatus: 'Open' | 'Complete';
  };
  choice: TaxChoice;
  transactions: readonly unknown[];
}

/** Empty until the participant has elected. */
export interface TaxChoice {
  taxPaymentMethod?: string | undefined;
  shareDeliveryMethod?: string | undefined;
  cashDeliveryMethod?: string | undefined;
  carryForward?: boolean;
  actionDate?: DateArray;
}

/**
 * Given members win over the defaults because `seed` is spread last. Reference "123" gets the
 * encrypted form "q/123+Zk==", whose slash must be escaped to stay within one segment of a URL
 * path.
 */
export function order(
  seed: Pick<Order, 'referenceNumber' | 'entryDate' | 'orderStatus' | 'planType' | 'quantity'> &
    Partial<Order>,
): Order {
  return {
    // An encrypted reference may hold every character of its alphabet.
    referenceNumberEncrypted: `q/${seed.referenceNumber}+Zk==`,
    executionDate: null,
    fundsAvailableDate: null,
    orderType: 'common.ordertypecode0',
    Source: '3327',
    proceedsMethod: '1291',
    transactionType: seed.planType === 'shares' ? 'SALE' : 'SAME DAY SALE',
    enteredThrough: 'Internet',
    cancelOrderFlag: true,
    modifiable: true,
    ...seed,
  };
}

/** What an order costs and brings, at its execution or limit price. */
export function orderTotals({ quantity, executionPrice, limitPrice }: Order) {
  // With `||` an execution price of 0 counts as missing, and the limit price is used. 100 shares
  // at 50 give 5000 gross, 29.95 fees, 1200 taxes and 3770.05 net.
  const grossProceeds = cents(quantity * (executionPrice || limitPrice || 0));
  // Without a price or quantity there are no proceeds, and then no fee either, so that the net is
  // 0 and not negative.
  const totalFees = grossProceeds === 0 ? 0 : 29.95;
  const totalTaxes = cents(grossProceeds * 0.24);
  return { totalFees, totalTaxes, grossProceeds, netProceeds: cents(grossProceeds - totalFees - totalTaxes) };
}

/**
 * A given `choice` replaces the default as a whole and is not merged with it. `grantNumber` is not
 * derived from plan or period, so an election of another period needs its own to keep its sales
 * apart.
 */
export function esppElection({
  choice = {
    electionType: 'PERCENT',
    enrollmentAmount: 10,
    enrollCarryForward: true,
    distributionMethod: 'DIRECT_REGISTRATION',
  },
  transactions = [],
  ...election
}: Partial<EsppElection['election']> & {
  purchaseDate: DateArray;
  choice?: EsppChoice;
  transactions?: EsppElection['transactions'];
}): EsppElection {
  // 1 December of last year, so the election has been made whenever somebody looks.
  const electionDate: DateArray = [thisYear - 1, 12, 1];
  return {
    election: {
      planId: 'ESPP1',
      offeringPeriodId: '7',
      electionDate,
      entryDate: electionDate,
      environmentCode: 3327,
      electionMade: 'common.contributionelection',
      eventType: 'activity.espp.eventype.contribution',
      electionStatus: 'Open',
      grantNumber: 'ESPP1-7',
      ...election,
    },
    choice,
    transactions,
  };
}

/**
 * Without a `choice`, `taxMethodCodes` gives "0" for all three methods.
 */
export function taxElection({
  choice = {},
  transactions = [],
  ...election
}: Pick<TaxElection['election'], 'awardNumberEncrypted' | 'vestDate' | 'awardDate'> &
  Partial<TaxElection['election']> & {
    choice?: TaxChoice;
    transactions?: TaxElection['transactions'];
  }): TaxElection {
  // Unless given, the award number is the first 8 word characters of the encrypted one:
  // "q/12345678+Zk==" becomes "q1234567".
  return {
    election: {
      awardNumber: election.awardNumberEncrypted.replaceAll(/\W/g, '').slice(0, 8),
      eventType: 'activity.taxpaymentelections.eventtype.ra',
      electionStatus: 'Open',
      ...election,
    },
    choice,
    transactions,
  };
}
