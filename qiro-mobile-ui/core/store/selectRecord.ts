/*
 * Finds the record of a resource in the state by its key, so that callers need not know where it
 * is kept. `selectRecord` looks the key up in a table of paths and returns what is stored there.
 * `selectRecordFor` also checks that the record was fetched with the wanted parameters and gives a
 * loading record if not.
 */
import { createFetchState, type FetchState, isFor } from '@zek/responsive-common-ui/fetch-state';
import type { ReplyOf } from '../requests/replies/index.ts';
import type { ParametersOf } from '../requests/requestTable.ts';
import type { ResourceKey } from '../requests/resources.ts';
import type { MobileStoreState } from './mobileStore.ts';

/** The resources that no record takes: they name two listings of the shares summary, and two old paths. */
type Unstored = 'SHARES_AWARDS' | 'SHARES_ESPP' | 'VESTINGS_RSA_UNVESTED' | 'VESTINGS_RSA_VESTED';

/** The resources that can be fetched into the store. */
export type StoredResource = Exclude<ResourceKey, Unstored>;

/**
 * The mapped type demands a row for each stored resource and ties its reply type to the key, so a
 * forgotten row does not compile. A path to another record with the same reply type would still
 * compile, so check new rows by hand.
 */
const records: { [Key in StoredResource]: (state: MobileStoreState) => FetchState<ReplyOf<Key>> } = {
  STOCK_QUOTE: ({ core }) => core.stockQuote,
  COMPANY_SUMMARY: ({ core }) => core.company,
  COMPANY_SETTINGS: ({ core }) => core.companySettings,
  PLATFORM_SETTINGS: ({ core }) => core.platformSettings,
  CURRENCY_SUMMARY: ({ core }) => core.currencies,
  PARTICIPANT_SUMMARY: ({ core }) => core.participant,
  ASSET_SUMMARY_VALUE: ({ core }) => core.assetSummaryValue,
  WIRE_EXPRESS_DELIVERY_FEE: ({ core }) => core.wireExpressDeliveryFee,

  // Activity listings keep their record one level down, under `fetch`; the details and
  // transactions of a single row are records themselves.
  ORDERS: ({ activity }) => activity.orders.fetch,
  ORDERS_VIEW_DETAILS: ({ activity }) => activity.ordersViewDetails,
  CASH_DISBURSEMENTS: ({ activity }) => activity.cashDisbursements.fetch,
  ESPP_ELECTIONS: ({ activity }) => activity.esppElections.fetch,
  ESPP_ELECTIONS_VIEW_DETAILS: ({ activity }) => activity.esppElectionsViewDetails,
  ESPP_ELECTIONS_VIEW_TRANSACTIONS: ({ activity }) => activity.esppElectionsViewTransactions,
  TAX_PAYMENT_ELECTIONS: ({ activity }) => activity.taxPaymentElections.fetch,
  TAX_PAYMENT_ELECTIONS_VIEW_DETAILS: ({ activity }) => activity.taxPaymentElectionsViewDetails,
  TAX_PAYMENT_ELECTIONS_VIEW_TRANSACTIONS: ({ activity }) => activity.taxPaymentElectionsViewTransactions,
  TAX_PAYMENT_ELECTIONS_VIEW_LAPSES: ({ activity }) => activity.taxPaymentElectionsViewLapses,
  AVAILABLE_TYPES: ({ activity }) => activity.availableTypes,

  // The six award lists share their slice with a filter, hence the extra `fetch`.
  AWARDS_RSA: ({ holdings }) => holdings.awards.rsa.fetch,
  AWARDS_OPTIONS: ({ holdings }) => holdings.awards.options.fetch,
  AWARDS_SAR: ({ holdings }) => holdings.awards.sar.fetch,
  AWARDS_RC: ({ holdings }) => holdings.awards.rc.fetch,
  AWARDS_PSA: ({ holdings }) => holdings.awards.psa.fetch,
  AWARDS_PC: ({ holdings }) => holdings.awards.pc.fetch,
  // Requested by the middleware once none of the six lists is marked as invalidated.
  AWARDS_ACTIONS: ({ holdings }) => holdings.awards.availableActions,
  VESTINGS_VESTED: ({ holdings }) => holdings.awards.vestingsVested,
  VESTINGS_UNVESTED: ({ holdings }) => holdings.awards.vestingsUnvested,
  VESTINGS_FUTURE_VESTING: ({ holdings }) => holdings.awards.vestingsFutureVesting,
  // Exercises, share transactions and taxes lie under `awards` too, whatever their keys suggest.
  GRANTS_EXERCISE: ({ holdings }) => holdings.awards.grantsExercise,
  SHARES_TRANSACTIONS: ({ holdings }) => holdings.awards.sharesTransactions,
  TAX: ({ holdings }) => holdings.awards.taxes,
  TAX_RETIREMENT_ELIGIBILITY_TRANSACTIONS: ({ holdings }) =>
    holdings.awards.taxRetirementEligibilityTransactions,
  GRANT_RESTRICTIONS: ({ holdings }) => holdings.restrictions.grant,
  SHARE_RESTRICTIONS: ({ holdings }) => holdings.restrictions.share,
  // The summary is wrapped in `fetch`, whereas the other share records are reached directly.
  SHARES_SUMMARY: ({ holdings }) => holdings.shares.summary.fetch,
  SHARES_SUMMARY_ACTIONS: ({ holdings }) => holdings.shares.availableActions,
  SHARES_AWARDS_DETAILS: ({ holdings }) => holdings.shares.awardsDetails,
  SHARES_ESPP_DETAILS: ({ holdings }) => holdings.shares.esppDetails,
  SHARES_ESPP_OFFERING_PERIOD: ({ holdings }) => holdings.shares.esppOfferingPeriod,
  SHARES_ESPP_TRANSACTIONS: ({ holdings }) => holdings.shares.esppTransactions,
  OTHER_HOLDINGS_SUMMARY: ({ holdings }) => holdings.other.summary.fetch,
  // Wrapped in `fetch`, unlike the available actions of shares, so the two paths cannot be swapped
  // by pattern.
  OTHER_HOLDINGS_ACTIONS: ({ holdings }) => holdings.other.availableActions.fetch,
  GET_OGC_AGREEMENT_FILE: ({ holdings }) => holdings.ogcAgreementFile,

  // The property must be spelled exactly as in the wizard reducer; rename both together or
  // neither.
  LANGUAGE_PROPERTIES: ({ wizard }) => wizard.common.languageProperites,
  OGC_AGREEMENTS_GRANTS: ({ wizard }) => wizard.ogc.agreementsGrants,
  OGC_GRANTS_SUMMARY: ({ wizard }) => wizard.ogc.grantsSummary,
  // The reply to this update is kept as `userEmail`, a name that does not follow from the key.
  UPDATE_OGC_AGREEMENTS_GRANTS: ({ wizard }) => wizard.ogc.userEmail,
  SHARE_DETAIL: ({ wizard }) => wizard.espp.shareDetail,
  ELIGIBLE_OFFERING_PERIOD: ({ wizard }) => wizard.espp.eligibleOfferingPeriod,
  ESPP_ELECTION_DETAILS: ({ wizard }) => wizard.espp.electionDetails,
  DISTRIBUTION_METHODS: ({ wizard }) => wizard.espp.distributionMethods,
  PLAN_CONFIGS: ({ wizard }) => wizard.espp.planConfigs,
  MODELING: ({ wizard }) => wizard.espp.modelling,
  // Submissions are kept as records like any fetch, so their loading and error states are read in
  // the same way.
  SUBMIT_CONTRIBUTION: ({ wizard }) => wizard.espp.contributionSubmit,
  SUBMIT_CONTRIBUTION_DISTRIBUTION: ({ wizard }) => wizard.espp.contributionDistributionSubmit,
  TAX_ELECTION_DETAILS: ({ wizard }) => wizard.tax.election,
  TAX_ELECTION_CONFIGURATION: ({ wizard }) => wizard.tax.electionConfiguration,
  TAX_PAYMENT_OPTIONS: ({ wizard }) => wizard.tax.taxPaymentOptions,
  CASH_DELIVERY_OPTIONS: ({ wizard }) => wizard.tax.cashDeliveryOptions,
  CASH_DELIVERY_SUB_OPTIONS: ({ wizard }) => wizard.tax.cashDeliverySubOptions,
  SHARE_DELIVERY_OPTIONS: ({ wizard }) => wizard.tax.shareDeliveryOptions,
  SUBMIT_TAX_ELECTIONS: ({ wizard }) => wizard.tax.electionSubmit,
  SUBMIT_TAX_ELECTION_FORM: ({ wizard }) => wizard.tax.electionFormSubmit,
};

/** The record of a resource. */
export const selectRecord = <Key extends StoredResource>(
  state: MobileStoreState,
  key: Key,
): FetchState<ReplyOf<Key>> => records[key](state);

/**
 * One object serves all misses. `useSelector` compares results by reference, so building a new one
 * at each call would redraw the component after every dispatch. The `never` type lets it stand in
 * for any reply.
 */
const loading = createFetchState<never>({ isLoading: true });

/** The record as long as it belongs to these parameters, such as one grant's id; else one that is loading. */
export function selectRecordFor<Key extends StoredResource>(
  state: MobileStoreState,
  key: Key,
  ...parameters: ParametersOf<Key>
): FetchState<ReplyOf<Key>> {
  // A resource has one record, not one for each set of parameters, so what is stored may belong to
  // another request.
  const record = selectRecord(state, key);
  // Only the first parameter is compared. If the record was fetched for grant g1 and g2 is wanted,
  // the caller gets the loading record and not the data of g1.
  return isFor(record, parameters[0]) ? record : loading;
}
