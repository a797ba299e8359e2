/*
 * Builds, for each of the four activity lists, the sections it can be filtered by, each tied to a
 * member of that list's records. The status sections take the groups of status texts from
 * `activityStatus.ts`, the date sections pair a heading with a date member, and the checkbox
 * sections pair each box with the record value it stands for. Headings and box labels are text
 * keys, most of them worded in `activityTexts.ts`. The keys of the result are the names that the
 * same lists have in `activityResources`, and `satisfies` checks the shape while keeping those
 * keys exact.
 */
import {
  checkboxes,
  criteria,
  dateRange,
  type ListingCriteria,
  status,
} from '#core/filters/filterSections.ts';
import {
  CASH_DISBURSEMENT_STATUS_GROUPS,
  ELECTION_STATUS_GROUPS,
  ORDER_STATUS_GROUPS,
} from './activityStatus.ts';
import {
  ESPP_EVENT_TYPE,
  ORDER_PRODUCT_TYPE,
  ORDER_TYPE_GROUPS,
  TAX_PAYMENT_EVENT_TYPE,
} from './recordTypes.ts';

/**
 * These four serve the checkboxes of the tax payment elections, as the values to find in a
 * record's `eventType`. That section shares its heading, `activity.filter.section.product.type`,
 * with the orders, where the boxes go by `planType` instead, so the heading doesn't tell which
 * member is compared. A box's `value` is a separate name from its `recordValue`:
 * `productTypeAwardsUnitsVestings`, for example, stands for `PERFORMANCE_AWARD`, so neither can be
 * worked out from the other.
 */
const { RESTRICTED_AWARD, RESTRICTED_CASH_AWARD, PERFORMANCE_AWARD, PERFORMANCE_CASH_AWARD } =
  TAX_PAYMENT_EVENT_TYPE;

/** What each list of the activity tab can be narrowed by. */
export const activityFilters = {
  ORDERS: criteria([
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
  ]),
  CASH_DISBURSEMENTS: criteria([
    status('status', CASH_DISBURSEMENT_STATUS_GROUPS),
    dateRange('activity.filter.section.entry.date', 'entryDate'),
    dateRange('activity.filter.section.processing.date', 'processDate'),
  ]),
  TAX_PAYMENT_ELECTIONS: criteria([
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
  ]),
  ESPP_ELECTIONS: criteria([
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
  ]),
} satisfies Record<string, ListingCriteria>;
