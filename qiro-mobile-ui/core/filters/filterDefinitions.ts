/*
 * Describes each listing once: where its records and filter lie in the store, which criteria it
 * has and what they start as. The table is built through define when the module loads, and the
 * reducers and selectors look listings up in it by key. Member names tie the parts together: a
 * section such as dateRange on entryDate reads entryDate from a record and keeps its bounds in the
 * filter as entryDateFrom and entryDateTo. Activity listings also have a status tab, for which
 * DEFAULT_FILTERS adds byStatus to the defaults.
 */
import type { FetchState } from '@zek/responsive-common-ui/fetch-state';
import {
  ACTIVITY_STATUS,
  CASH_DISBURSEMENT_STATUS_GROUPS,
  ELECTION_STATUS_GROUPS,
  ORDER_STATUS_GROUPS,
} from '../activity/activityStatus.ts';
import {
  ESPP_EVENT_TYPE,
  ORDER_PRODUCT_TYPE,
  ORDER_TYPE_GROUPS,
  TAX_PAYMENT_EVENT_TYPE,
} from '../activity/recordTypes.ts';
import { SHARE_PRODUCT_TYPE } from '../holdings/shareTypes.ts';
import type { AwardResourceKey } from '../requests/resources.ts';
import type { MobileStoreState } from '../store/mobileStore.ts';
import {
  checkboxes,
  dateRange,
  defaultsOf,
  type FilterSection,
  includeZero,
  type ListingFilter,
  status,
} from './filterSections.ts';

/**
 * The listings with status tabs. A key added here also needs an entry in DEFAULT_FILTERS, and its
 * definition needs a status section, or there is no tab to select after a load.
 */
export type ActivityListingKey = 'ORDERS' | 'CASH_DISBURSEMENTS' | 'ESPP_ELECTIONS' | 'TAX_PAYMENT_ELECTIONS';
/**
 * The table is a record over this union, so a key without a definition does not compile.
 * isListingKey tests own keys only, so an inherited name such as toString is no listing.
 */
export type ListingKey = ActivityListingKey | AwardResourceKey | 'SHARES_AWARDS' | 'SHARES_ESPP';

/** A listing in the store: its records and the filter that they are shown through. */
interface ListingSlice {
  /**
   * Belongs to one listing alone, even where the records are shared.
   */
  filter: ListingFilter;
  /**
   * SHARES_AWARDS and SHARES_ESPP both point to the fetch of the shares summary, so one load
   * serves the two, and recordType tells their records apart.
   */
  fetch: FetchState<readonly object[]>;
}

/**
 * Has the members of ListingCriteria and adds the place in the store and the tabs.
 */
interface FilterDefinition {
  /**
   * For the two share listings this builds a new object at each call. Compare the filter and the
   * fetch inside it, not the slice, to see whether something changed.
   */
  selector: (state: MobileStoreState) => ListingSlice;
  /**
   * Also the yardstick for isFilterApplied, which compares just the members named here. That is
   * why byStatus is added in DEFAULT_FILTERS instead: changing the tab must not count as
   * narrowing.
   */
  defaults: ListingFilter;
  /**
   * A record must pass all of them, and the filter screen shows them in this order, without the
   * status. Their switches and bounds share one flat filter, so member names must be unique within
   * a listing, as must each recordProperty, which serves as the key on the screen.
   */
  sections: readonly FilterSection[];
  /** The tabs of an activity listing, in their order. */
  statuses: readonly string[];
  /** The one record type that a listing shows of a list that it shares. */
  recordType?: string;
}

/**
 * Each has its own switch under TAX_PAYMENT_ELECTIONS. Switching one off hides the records with
 * that value, so an event type that no switch names stays visible whatever is switched.
 */
const { RESTRICTED_AWARD, RESTRICTED_CASH_AWARD, PERFORMANCE_AWARD, PERFORMANCE_CASH_AWARD } =
  TAX_PAYMENT_EVENT_TYPE;

/**
 * Derives the defaults and the tabs from the sections, so that a section added to a listing brings
 * its own members along. The selector is stored, not called, as no state exists yet.
 */
function define(
  selector: FilterDefinition['selector'],
  sections: readonly FilterSection[],
  recordType?: string,
): FilterDefinition {
  // The tabs are the keys of the status groups, in the order in which those are written: groups
  // with the keys A and B give A, then B. This order matters beyond display, because after a load
  // the first tab with records is selected. Listings without a status section get an empty list.
  const statuses = sections.flatMap((section) =>
    section.type === 'STATUS' ? Object.keys(section.statuses) : [],
  );
  // Spreading undefined adds nothing, so a listing with its own list has no recordType member at
  // all, and its records are not tested for their type.
  return { selector, defaults: defaultsOf(sections), sections, statuses, ...(recordType && { recordType }) };
}

/** What each listing can be narrowed by. */
export const filterDefinitions: Readonly<Record<ListingKey, FilterDefinition>> = {
  ORDERS: define(
    ({ activity }) => activity.orders,
    [
      status('orderStatus', ORDER_STATUS_GROUPS),
      dateRange('activity.filter.section.entry.date', 'entryDate'),
      checkboxes(
        'activity.filter.section.order.type',
        'orderType',
        {
          label: 'activity.filter.checkbox.limit',
          value: 'orderTypeLimit',
          recordValue: ORDER_TYPE_GROUPS.LIMIT,
        },
        {
          label: 'activity.filter.checkbox.markets',
          value: 'orderTypeMarket',
          recordValue: ORDER_TYPE_GROUPS.MARKETS,
        },
        {
          label: 'activity.filter.checkbox.other',
          value: 'orderTypeOther',
          recordValue: ORDER_TYPE_GROUPS.OTHER,
        },
      ),
      checkboxes(
        'activity.filter.section.product.type',
        'planType',
        {
          label: 'activity.filter.checkbox.shares',
          value: 'productTypeShares',
          recordValue: ORDER_PRODUCT_TYPE.SHARES,
        },
        {
          label: 'activity.filter.checkbox.stock.option.exercises',
          value: 'productTypeStockOption',
          recordValue: ORDER_PRODUCT_TYPE.OPTIONS,
        },
        {
          label: 'activity.filter.checkbox.stock.appreciation.right.exercises',
          value: 'productTypeStockAppreciationRight',
          recordValue: ORDER_PRODUCT_TYPE.SAR,
        },
      ),
    ],
  ),
  CASH_DISBURSEMENTS: define(
    ({ activity }) => activity.cashDisbursements,
    [
      status('status', CASH_DISBURSEMENT_STATUS_GROUPS),
      dateRange('activity.filter.section.entry.date', 'entryDate'),
      dateRange('activity.filter.section.processing.date', 'processDate'),
    ],
  ),
  TAX_PAYMENT_ELECTIONS: define(
    ({ activity }) => activity.taxPaymentElections,
    [
      status('electionStatus', ELECTION_STATUS_GROUPS),
      dateRange('activity.filter.section.vest.date', 'vestDate'),
      dateRange('activity.filter.section.award.date', 'awardDate'),
      checkboxes(
        'activity.filter.section.product.type',
        'eventType',
        {
          label: 'activity.filter.checkbox.restricted.awards.unit.vestings',
          value: 'productTypeRestrictedAwardsUnitsVestings',
          recordValue: RESTRICTED_AWARD,
        },
        {
          label: 'activity.filter.checkbox.restricted.cash.vestings',
          value: 'productTypeRestrictedCashVestings',
          recordValue: RESTRICTED_CASH_AWARD,
        },
        {
          label: 'activity.filter.checkbox.performance.awards.units.vestings',
          value: 'productTypeAwardsUnitsVestings',
          recordValue: PERFORMANCE_AWARD,
        },
        {
          label: 'activity.filter.checkbox.performance.cash.vestings',
          value: 'productTypePerformanceCashVestings',
          recordValue: PERFORMANCE_CASH_AWARD,
        },
      ),
    ],
  ),
  ESPP_ELECTIONS: define(
    ({ activity }) => activity.esppElections,
    [
      status('electionStatus', ELECTION_STATUS_GROUPS),
      dateRange('activity.filter.section.purchase.date', 'purchaseDate'),
      checkboxes(
        'activity.filter.section.event.type',
        'eventType',
        {
          label: 'activity.filter.checkbox.espp.contributions',
          value: 'eventTypeEsppContributions',
          recordValue: ESPP_EVENT_TYPE.CONTRIBUTIONS,
        },
        {
          label: 'activity.filter.checkbox.espp.distributions',
          value: 'eventTypeEsppDistributions',
          recordValue: ESPP_EVENT_TYPE.DISTRIBUTIONS,
        },
      ),
    ],
  ),
  AWARDS_SAR: define(
    ({ holdings }) => holdings.awards.sar,
    [
      dateRange('holdings.filter.section.grant.date', 'grantDate'),
      includeZero('holdings.filter.section.outstanding', 'sarsOutstanding'),
    ],
  ),
  AWARDS_OPTIONS: define(
    ({ holdings }) => holdings.awards.options,
    [
      dateRange('holdings.filter.section.grant.date', 'grantDate'),
      includeZero('holdings.filter.section.outstanding', 'optionsOutstanding'),
    ],
  ),
  AWARDS_RSA: define(
    ({ holdings }) => holdings.awards.rsa,
    [
      dateRange('holdings.filter.section.issue.date', 'grantDate'),
      includeZero('holdings.filter.section.unvested', 'awardsUnitsUnvested'),
    ],
  ),
  AWARDS_PSA: define(
    ({ holdings }) => holdings.awards.psa,
    [
      dateRange('holdings.filter.section.issue.date', 'grantDate'),
      includeZero('holdings.filter.section.unvested', 'unitsUnvested'),
    ],
  ),
  AWARDS_RC: define(
    ({ holdings }) => holdings.awards.rc,
    [
      dateRange('holdings.filter.section.issue.date', 'grantDate'),
      includeZero('holdings.filter.section.today.value', 'todayValue'),
    ],
  ),
  AWARDS_PC: define(
    ({ holdings }) => holdings.awards.pc,
    [
      dateRange('holdings.filter.section.issue.date', 'grantDate'),
      includeZero('holdings.filter.section.today.value', 'todayValue'),
    ],
  ),
  SHARES_AWARDS: define(
    ({ holdings }) => ({ fetch: holdings.shares.summary.fetch, filter: holdings.shares.awards.filter }),
    [
      dateRange('holdings.filter.section.acquisition.date', 'acquisitionDate'),
      includeZero('holdings.filter.section.shares.available', 'sharesAvailable'),
    ],
    SHARE_PRODUCT_TYPE.AWARDS,
  ),
  SHARES_ESPP: define(
    ({ holdings }) => ({ fetch: holdings.shares.summary.fetch, filter: holdings.shares.espp.filter }),
    [
      dateRange('holdings.filter.section.purchase.date', 'purchaseDate'),
      includeZero('holdings.filter.section.shares.available', 'sharesAvailable'),
    ],
    SHARE_PRODUCT_TYPE.SHARES_ESPP,
  ),
};

/** Whether a part of the page's address names a listing. */
export const isListingKey = (key: string): key is ListingKey => Object.hasOwn(filterDefinitions, key);

/** The filters with which the activity listings start. */
export const DEFAULT_FILTERS: Readonly<Record<ActivityListingKey, ListingFilter>> = {
  ORDERS: { byStatus: ACTIVITY_STATUS.OPEN, ...filterDefinitions.ORDERS.defaults },
  CASH_DISBURSEMENTS: { byStatus: ACTIVITY_STATUS.PENDING, ...filterDefinitions.CASH_DISBURSEMENTS.defaults },
  ESPP_ELECTIONS: { byStatus: ACTIVITY_STATUS.OPEN, ...filterDefinitions.ESPP_ELECTIONS.defaults },
  TAX_PAYMENT_ELECTIONS: {
    byStatus: ACTIVITY_STATUS.OPEN,
    ...filterDefinitions.TAX_PAYMENT_ELECTIONS.defaults,
  },
};
