/*
 * Describes the members that screens may read from replies about orders, disbursements, elections
 * and taxes. `KnownReplies` ties these types to resource keys, mostly as lists. They exist for the
 * type checker only, so nothing here checks a reply at run time. Dates are arrays such as [2024,
 * 3, 5], with the month counted from 1.
 */
import type { DateArray } from '@zek/responsive-common-ui';

/** A number, or the text "TBD" where the services sent a number below 0. */
export type Amount = number | 'TBD';

/**
 * The list of orders has its negative numbers replaced before it is stored, hence `Amount` for
 * quantity and prices. Check for "TBD" before calculating with them.
 */
export interface Order {
  referenceNumber: string;
  referenceNumberEncrypted: string;
  entryDate: DateArray;
  executionDate: DateArray | null;
  fundsAvailableDate: DateArray | null;
  orderStatus: string;
  orderType: string;
  planType: string;
  quantity: Amount;
  limitPrice?: Amount;
  executionPrice?: Amount;
  /**
   * Spelt with a capital, unlike the other members; reading `source` would give undefined.
   */
  Source: string;
  proceedsMethod: string;
  transactionType: string;
  enteredThrough: string;
  cancelOrderFlag: boolean;
  modifiable: boolean;
}

/**
 * A null reply is stored as an empty list, so an order may have no totals at all.
 */
export interface OrderTotals {
  totalFees: number;
  totalTaxes: number;
  grossProceeds: number;
  netProceeds: number;
}

export interface CashDisbursement {
  referenceNumber: string;
  entryDate: DateArray;
  processDate: DateArray;
  status: string;
  enteredUser: string;
  /**
   * A number of -1 from the services is stored as "TBD"; 0 stays 0.
   */
  requestedCash: Amount;
  proceedsMethod: string;
  paymentMethodCode: string;
}

/**
 * `planId`, `offeringPeriodId` and `purchaseDate` also identify the election when its details are
 * asked for, but that request takes the purchase date as a number, not as this array.
 */
export interface EsppElection {
  planId: string;
  offeringPeriodId: string | number;
  purchaseDate: DateArray;
  electionDate: DateArray;
  entryDate: DateArray;
  environmentCode: string;
  electionMade: string;
  eventType: string;
  electionStatus: string;
  referenceNumber?: string;
  grantNumber: string;
}

export interface EsppElectionDetails {
  eventType: string;
  purchaseDate: DateArray;
  electionDate: DateArray;
  environmentCode: string;
  electionMade: string;
  contributionElection: string;
  distributionMethod: number;
  cashDistributionMethod: number;
  enrollCarryForward: boolean;
  distributionFormType: string;
}

/**
 * Shared by the transactions of purchase plan elections and of tax payment elections. Neither row
 * of the request table names the step that writes "TBD", so the amounts are plain numbers.
 */
export interface ActivityTransaction {
  referenceNumber: string;
  planType: string;
  settlementType: string;
  entryDate: DateArray;
  quantity: number;
  transactionType?: string;
  executionPrice: number;
  taxPaymentMethod: string;
  proceedsMethod: string;
  totalSharesDelivered: number;
}

export interface TaxPaymentElection {
  awardNumber: string;
  awardNumberEncrypted: string;
  vestDate: DateArray;
  awardDate: DateArray;
  eventType: string;
  /** "0", empty or absent while no election has been made. */
  taxPaymentMethod?: string;
  electionStatus: string;
}

/**
 * The details repeat the members of the list entry, so code written for an entry also accepts
 * them.
 */
export interface TaxPaymentElectionDetails extends TaxPaymentElection {
  actionDate: DateArray;
  electionMade: string;
  actionMethod: string;
  shareDeliveryCode: string;
  cashDeliveryCode: string;
}

/** The taxes of one vesting. */
export interface VestTaxes {
  costBasis: number;
  taxBasis: number;
  settlementPaymentMethod: string;
  federalTax: number;
  socialSecurity: number;
  medicare: number;
  stateTax: number;
  /**
   * May be absent or text, so convert it before adding: 5 + '3' gives '53'. The same holds for the
   * other local taxes and `amountOverpaidToFederal`.
   */
  localTax1?: number | string;
  localTax2?: number | string;
  localTax3?: number | string;
  localTax4?: number | string;
  localTax5?: number | string;
  localTax6?: number | string;
  totalTaxesPaid: number;
  amountOverpaidToFederal?: number | string;
  sharesWithheldForTaxes: number;
}
