import type { AwardResourceKey, ResourceKey } from '../resources.ts';
import type * as activity from './activity.ts';
import type * as core from './core.ts';
import type * as holdings from './holdings.ts';

export type * from './activity.ts';
export type * from './core.ts';
export type * from './holdings.ts';

interface KnownReplies extends Record<AwardResourceKey, holdings.Award[]> {
  STOCK_QUOTE: Partial<core.StockQuote>;
  COMPANY_SUMMARY: Partial<core.CompanySummary>;
  COMPANY_SETTINGS: core.SofCodeSetting[];
  PLATFORM_SETTINGS: (number | string)[];
  CURRENCY_SUMMARY: core.Currency[];
  PARTICIPANT_SUMMARY: Partial<core.ParticipantSummary>;
  ASSET_SUMMARY_VALUE: Partial<core.AssetSummaryValue>;
  WIRE_EXPRESS_DELIVERY_FEE: core.WireExpressDeliveryFee[];

  AVAILABLE_TYPES: string[];
  ORDERS: activity.Order[];
  ORDERS_VIEW_DETAILS: activity.OrderTotals[];
  CASH_DISBURSEMENTS: activity.CashDisbursement[];
  ESPP_ELECTIONS: activity.EsppElection[];
  ESPP_ELECTIONS_VIEW_DETAILS: activity.EsppElectionDetails[];
  ESPP_ELECTIONS_VIEW_TRANSACTIONS: activity.ActivityTransaction[];
  TAX_PAYMENT_ELECTIONS: activity.TaxPaymentElection[];
  TAX_PAYMENT_ELECTIONS_VIEW_DETAILS: activity.TaxPaymentElectionDetails[];
  TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS: activity.ActivityTransaction[];
  TAX_PAYMENT_ELECTIONS_VIEW_LAPSES: activity.VestTaxes[];

  AWARDS_ACTIONS: holdings.HoldingActions[];
  SHARES_SUMMARY_ACTIONS: holdings.HoldingActions[];
  OTHER_HOLDINGS_ACTIONS: holdings.HoldingActions[];
  VESTINGS_VESTED: holdings.DetailsRow[];
  VESTINGS_UNVESTED: holdings.DetailsRow[];
  VESTINGS_FUTURE_VESTING: holdings.DetailsRow[];
  GRANTS_EXERCISE: holdings.DetailsRow[];
  SHARES_TRANSACTIONS: holdings.DetailsRow[];
  SHARES_ESPP_TRANSACTIONS: holdings.DetailsRow[];
  SHARES_ESPP_OFFERING_PERIOD: holdings.DetailsRow[];
  SHARES_AWARDS_DETAILS: holdings.DetailsRow[];
  SHARES_ESPP_DETAILS: Partial<holdings.EsppShareDetails>;
  GRANT_RESTRICTIONS: holdings.Restriction[];
  SHARE_RESTRICTIONS: holdings.Restriction[];
  SHARES_SUMMARY: holdings.Share[];
  OTHER_HOLDINGS_SUMMARY: holdings.OtherHolding[];
  TAX: activity.VestTaxes[];
  TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS: holdings.DetailsRow[];
}

/** What a resource's record holds once it has loaded. Resources that no screen reads yet are `unknown`. */
export type ReplyOf<Key extends ResourceKey> = Key extends keyof KnownReplies ? KnownReplies[Key] : unknown;
