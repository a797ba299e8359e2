/*
 * Translates what a participant chose in the election wizards into the codes and text keys that
 * the activity services answer with. The tables map wizard words to codes or texts; the functions
 * copy the stored election and add the looked-up values, leaving the record itself unchanged. Both
 * tax answers get their payment code from `taxMethodCodes`, so that list and details agree.
 */
import type { EsppElection, TaxElection } from './records.ts';

/** The codes by which lists and details name the methods of the purchase plan's wizard. */
const SHARE_DISTRIBUTION: Readonly<Record<string, number>> = {
  PW_ACCOUNT: 1433,
  TRANSFER: 1435,
  QUICK_SALE: 1437,
  DIRECT_REGISTRATION: 3523,
};
const CASH_DISTRIBUTION: Readonly<Record<string, number>> = {
  PW_ACCOUNT: 2690,
  CHECK: 2691,
  INT_WIRE: 2692,
  US_WIRE: 2693,
  PAYROLL: 2694,
  ACH: 3094,
};

/**
 * The amount is put before the text key: PERCENT with 10 gives "10
 * notification.percentperpaycheck". ENROLL_AT_MAX ignores it.
 */
const CONTRIBUTION: Readonly<Record<string, (amount: number) => string>> = {
  PERCENT: (amount: number) => `${amount} notification.percentperpaycheck`,
  AMOUNT: (amount: number) => `${amount} notification.perpaycheckamount`,
  PERCENT_ANNUAL_BASE: (amount: number) => `${amount} notification.percentbasepay`,
  ENROLL_AT_MAX: () => 'notification.enrollatmax',
};

export function esppElectionDetails({ election, choice }: EsppElection) {
  const { electionType, enrollmentAmount = 0, stopContributionMethod } = choice;
  const contribution = CONTRIBUTION[electionType ?? '']?.(enrollmentAmount);
  // A stop takes precedence over the contribution. Underscores are dropped and letters lowered, so
  // a value like STOP_NOW would give "notification.stopnow".
  const stopped =
    stopContributionMethod && `notification.${stopContributionMethod.replaceAll('_', '').toLowerCase()}`;
  // Words missing from a distribution table give undefined here, and JSON leaves such members out,
  // whereas the tax codes fall back to "0".
  return {
    ...election,
    contributionElection: stopped || contribution,
    distributionMethod: SHARE_DISTRIBUTION[choice.distributionMethod ?? ''],
    cashDistributionMethod: CASH_DISTRIBUTION[choice.cashDistributionMethod ?? ''],
    enrollCarryForward: choice.enrollCarryForward ?? false,
  };
}

/** The codes by which lists and details name the methods of the tax wizard. */
const TAX_PAYMENT: Readonly<Record<string, string>> = {
  CASH: '1283',
  SELL_TO_COVER: '1284',
  PAYROLL: '1285',
  WITHHOLD: '1286',
  SELL_ALL: '1287',
};
const SHARE_DELIVERY: Readonly<Record<string, string>> = {
  PW_ACCOUNT: '1288',
  SELL_REMAINING: '1290',
  TRANSFER: '2710',
  DIRECT_REGISTRATION_SYSTEM: '3523',
};
/**
 * The same word has different codes for shares and for cash: PW_ACCOUNT is 1288 above and 1291
 * here.
 */
const CASH_DELIVERY: Readonly<Record<string, string>> = {
  PW_ACCOUNT: '1291',
  CHECK: '1292',
  US_WIRE: '1293',
  INT_WIRE: '1294',
  PAYROLL: '1295',
  ACH_TRANSFER: '3088',
};

/** The methods of a tax election as codes; "0" stands for none. */
export function taxMethodCodes({ choice }: TaxElection) {
  return {
    taxPaymentMethod: TAX_PAYMENT[choice.taxPaymentMethod ?? ''] ?? '0',
    shareDeliveryCode: SHARE_DELIVERY[choice.shareDeliveryMethod ?? ''] ?? '0',
    cashDeliveryCode: CASH_DELIVERY[choice.cashDeliveryMethod ?? ''] ?? '0',
  };
}

export function taxElectionSummary(election: TaxElection) {
  return { ...election.election, taxPaymentMethod: taxMethodCodes(election).taxPaymentMethod };
}

export function taxElectionDetails(election: TaxElection) {
  return {
    ...election.election,
    ...taxMethodCodes(election),
    actionDate: election.choice.actionDate ?? null,
    electionMade: 'common.electionmade',
    actionMethod: '3331',
  };
}
