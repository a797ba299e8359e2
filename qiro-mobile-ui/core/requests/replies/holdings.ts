import type { DateArray } from '@zek/responsive-common-ui';
import type { Amount } from './activity.ts';

/** What all awards have in common. */
interface AwardBase {
  id: string;
  /** Goes back to the services as `productType`. */
  product: string;
  grantDate: DateArray;
  expirationDate?: DateArray;
  planID: string;
  planCode?: string;
  status: string;
  settlementType?: string;
  grantType?: string;
  grantPrice?: Amount;
  currencyCode?: string;
  todayValue: Amount;
  hasRestrictions: boolean;
  displayTaxInfo?: boolean;
  /** Only of performance awards whose final size is open. */
  potentialValue?: PotentialValue;
}

/** An award of one type: the common members, and amounts under names of its own. */
export type Award = AwardBase & Readonly<Record<string, unknown>>;

/** What a performance award may become. */
export interface PotentialValue {
  stockQuote: { stockPrice: number; stockQuoteDate: DateArray; stockQuoteTime: string };
  targetQuantity: number;
  targetQuantityValue: number;
  potentialMaximum: number;
  potentialMaximumValue: number;
  potentialMinimum: number;
  potentialMinimumValue: number;
}

/** What the participant may do with one holding. */
export interface HoldingActions {
  id: string;
  actions: string[];
}

/** A row of a details table; its members depend on the award's type. */
export type DetailsRow = Readonly<Record<string, unknown>>;

export interface Restriction {
  creationDate: DateArray;
  startDate: DateArray;
  endDate: DateArray;
  restrictionTypeLabel: string;
  reasonLabel: string;
  reasonDescription: string;
}

export interface Share {
  id: string;
  unitNumber: string;
  type: string;
  purchaseDate: DateArray;
  acquisitionDate?: DateArray;
  hasRestrictions: boolean;
  sharesAvailable: number;
  sharesUnavailable: number;
  costOtherBasis: number;
  availableValue: number;
  unrealizedGainLoss: number;
  source?: string;
}

export interface EsppShareDetails {
  planID: string;
  purchasePrice: number;
  shareType: string;
  sharesPurchased: number;
  sharesSold: number;
  sharesWithdrawn: number;
  sharesUnavailable: number;
  pendingSale: number;
  sharesAvailable: number;
  dateSharesAvailable: DateArray;
  unrealizedGainLoss: number;
  offeringPeriodKeyId: { planId: string; offeringPeriodId: string | number; purchaseDate: DateArray };
}

export interface OtherHolding {
  id: string;
  source: string;
  amount: number;
}
