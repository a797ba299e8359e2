import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { buildActionType, RequestStatus } from '../requests/resourceActions.ts';
import { DEFAULT_FILTERS, filterDefinitions, type ListingKey } from './filterDefinitions.ts';
import { filterRecords } from './filterRecords.ts';
import { applyFilters, createActivityFilterReducer } from './filterReducers.ts';
import type { ListingFilter } from './filterSections.ts';
import { isFilterApplied, selectFilteredRecords } from './selectFilteredRecords.ts';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2024, 5, 15, 18) });
});
afterEach(() => {
  vi.useRealTimers();
});

const grants = [[2024, 6, 16], [2024, 6, 15], [2024, 1, 31], undefined].map((grantDate) => ({
  grantDate,
  sarsOutstanding: 5,
}));
const from = (year: number, month: number, day: number) => ({
  grantDateFrom: new Date(year, month - 1, day, 23, 59),
});
const to = (year: number, month: number, day: number) => ({ grantDateTo: new Date(year, month - 1, day) });

test.each<[string, ListingFilter, number[]]>([
  ['no bound', {}, [0, 1, 2, 3]],
  ['a first day, which also hides what is dated after today', from(2024, 1, 31), [1, 2]],
  ['a last day', to(2024, 6, 15), [1, 2]],
  ['a last day in the future', to(2025, 1, 1), [0, 1, 2]],
  ['today alone', { ...from(2024, 6, 15), ...to(2024, 6, 15) }, [1]],
])('dates: %s', (_, filter, expected) => {
  const { defaults } = filterDefinitions.AWARDS_SAR;
  expect(filterRecords('AWARDS_SAR', { ...defaults, ...filter }, grants)).toEqual(
    expected.map((index) => grants[index]),
  );
});

const order = { orderStatus: 'OPN', orderType: 'common.ordertypecode1', planType: 'esop' };

test.each<[ListingKey, ListingFilter, object, boolean]>([
  ['ORDERS', {}, order, true],
  ['ORDERS', { orderTypeLimit: false }, order, false],
  ['ORDERS', { productTypeStockOption: false }, order, false],
  ['ORDERS', { productTypeShares: false, orderTypeMarket: false }, order, true],
  ['ORDERS', { byStatus: 'COMPLETED' }, { ...order, orderStatus: '*CXL' }, true],
  ['ORDERS', { byStatus: 'COMPLETED' }, { ...order, orderStatus: 'Completed' }, false],
  ['AWARDS_RC', { todayValueIncludeZero: false }, { todayValue: 'TBD' }, false],
  ['AWARDS_RC', { todayValueIncludeZero: false }, { todayValue: 0.01 }, true],
  ['SHARES_ESPP', {}, { type: 'SHARES_AWARDS' }, false],
])('%s with %j shows %j: %s', (key, filter, record, isShown) => {
  const defaults = { ...filterDefinitions[key].defaults, ...(key === 'ORDERS' && DEFAULT_FILTERS.ORDERS) };
  expect(filterRecords(key, { ...defaults, ...filter }, [record])).toHaveLength(isShown ? 1 : 0);
});

test('a list opens on the first status that has records under the other criteria', () => {
  const reduce = createActivityFilterReducer('ORDERS');
  const loaded = (...payload: object[]) => ({
    type: buildActionType('ORDERS', RequestStatus.REQUEST_SUCCESS),
    payload,
  });
  const completed = { ...order, orderStatus: 'EXE', entryDate: [2024, 1, 2] };
  const cancelled = { ...order, orderStatus: 'CXL', entryDate: [2024, 3, 4] };

  const initial = reduce(undefined, { type: '' });
  expect(reduce(initial, loaded(completed)).byStatus).toBe('COMPLETED');
  const narrowed = reduce(initial, applyFilters('ORDERS', { entryDateFrom: new Date(2024, 1, 1) }));
  expect(reduce(narrowed, loaded(completed, cancelled)).byStatus).toBe('CANCELLED');
  expect(reduce(narrowed, loaded())).toEqual(narrowed);
});

test('the same list comes back while nothing changed, and the status tab is no filter', () => {
  const listing = { filter: DEFAULT_FILTERS.ORDERS, fetch: { data: [order] } };
  const shown = selectFilteredRecords(listing, 'ORDERS');
  expect(selectFilteredRecords({ ...listing }, 'ORDERS')).toBe(shown);
  expect(isFilterApplied('ORDERS', { ...listing.filter, byStatus: 'CANCELLED' })).toBe(false);
  expect(isFilterApplied('ORDERS', { ...listing.filter, orderTypeOther: false })).toBe(true);
});
