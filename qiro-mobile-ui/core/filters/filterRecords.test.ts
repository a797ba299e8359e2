/*
 * Runs filterRecords on the real criteria of the listings, first for date bounds and then for the
 * other kinds of section. Each case changes a few members of the defaults and states which records
 * remain.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { activityFilters } from '#core/activity/activityFilters.ts';
import { holdingsFilters } from '#core/holdings/holdingsFilters.ts';
import { filterRecords } from './filterRecords.ts';
import type { ListingFilter } from './filterSections.ts';

// Today is 15 June 2024, which matters because a lower bound also hides later days.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 5, 15, 18) });
});
afterEach(() => {
  vi.useRealTimers();
});

/**
 * Tomorrow, today, a past day and no date; the cases name them by index. Months count from 1 in
 * these arrays but from 0 in Date.
 */
const grants = [[2024, 6, 16], [2024, 6, 15], [2024, 1, 31], undefined].map((grantDate) => ({
  grantDate,
  sarsOutstanding: 5,
}));
/**
 * Late in the day on purpose: a bound of 23:59 must still admit that same day.
 */
const from = (year: number, month: number, day: number) => ({
  grantDateFrom: new Date(year, month - 1, day, 23, 59),
});
const to = (year: number, month: number, day: number) => ({ grantDateTo: new Date(year, month - 1, day) });

// Without a lower bound, tomorrow passes a last day in 2025. The record without a date fails as
// soon as there is a bound.
test.each<[string, ListingFilter, number[]]>([
  ['no bound', {}, [0, 1, 2, 3]],
  ['a first day, which also hides what is dated after today', from(2024, 1, 31), [1, 2]],
  ['a last day', to(2024, 6, 15), [1, 2]],
  ['a last day in the future', to(2025, 1, 1), [0, 1, 2]],
  ['today alone', { ...from(2024, 6, 15), ...to(2024, 6, 15) }, [1]],
])('dates: %s', (_, filter, expected) => {
  const { AWARDS_SAR } = holdingsFilters;
  expect(filterRecords(AWARDS_SAR, { ...AWARDS_SAR.defaults, ...filter }, grants)).toEqual(
    expected.map((index) => grants[index]),
  );
});

const order = { orderStatus: 'OPN', orderType: 'common.ordertypecode1', planType: 'esop' };

const allCriteria = { ...activityFilters, ...holdingsFilters };

// Statuses match by exact text, TBD counts as not above zero, and the last case fails on the
// record type alone.
test.each<[keyof typeof allCriteria, ListingFilter, object, boolean]>([
  ['ORDERS', {}, order, true],
  ['ORDERS', { orderTypeLimit: false }, order, false],
  ['ORDERS', { productTypeStockOption: false }, order, false],
  ['ORDERS', { productTypeShares: false, orderTypeMarket: false }, order, true],
  ['ORDERS', { byStatus: 'COMPLETED' }, { ...order, orderStatus: '*CXL' }, true],
  ['ORDERS', { byStatus: 'COMPLETED' }, { ...order, orderStatus: 'Completed' }, false],
  ['AWARDS_RC', { todayValueIncludeZero: false }, { todayValue: 'TBD' }, false],
  ['AWARDS_RC', { todayValueIncludeZero: false }, { todayValue: 0 }, false],
  ['AWARDS_RC', { todayValueIncludeZero: false }, { todayValue: 0.01 }, true],
  ['SHARES_ESPP', {}, { type: 'SHARES_AWARDS' }, false],
])('%s with %j shows %j: %s', (key, filter, record, isShown) => {
  const criteria = allCriteria[key];
  // The tab comes before the case's own members, so that a case can choose another.
  const complete = { ...criteria.defaults, byStatus: 'OPEN', ...filter };
  expect(filterRecords(criteria, complete, [record])).toHaveLength(isShown ? 1 : 0);
});
