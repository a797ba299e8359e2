/*
 * Drives the filter screen by taps and compares what it shows with what reaches the store. Choices
 * stay within the screen until Apply, so the tests look at the marks for the draft and at
 * `filter()` for the outcome. The date cases also check how the records' own dates shape the
 * stored range.
 */
import { textsOf } from '@zek/dev/testing';
import { endOfToday, format, startOfYear } from 'date-fns';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { mobileStore } from '#app/store.ts';
import { activityFilters } from '#core/activity/activityFilters.ts';
import { holdingsFilters } from '#core/holdings/holdingsFilters.ts';
import { renderScreen } from '#testing/renderScreen.tsx';
import { FilterScreen } from './FilterScreen.tsx';
import { isNarrowed } from './filterRecords.ts';

const thisYear = new Date().getFullYear();

/**
 * Without `exact`, a name would also match longer texts that contain it.
 */
const tap = (name: string) => page.getByText(name, { exact: true }).click();

const allCriteria = { ...activityFilters, ...holdingsFilters };

/** Opens the filter of a listing that has these records. */
async function openFilter(listing: keyof typeof allCriteria, records: readonly object[]) {
  const criteria = allCriteria[listing];
  const { getState } = mobileStore.getStore();
  const onClose = vi.fn();
  await renderScreen(
    <FilterScreen listing={listing} criteria={criteria} records={records} handleFilterClose={onClose} />,
  );
  // `filter` reads the store anew at each call, so it can be compared before and after Apply.
  // Until a filter is stored, the defaults count.
  return { onClose, filter: () => getState().filters[listing] ?? criteria.defaults };
}

const completedOrder = { orderStatus: 'EXE', entryDate: [2020, 3, 5] };

test('nothing reaches the listing before Apply, which closes the screen', async () => {
  const { filter, onClose } = await openFilter('ORDERS', [completedOrder]);
  const before = filter();
  await tap('Order Type');
  // Order types start out chosen, so this tap takes Limit out, and Apply stores `false` for it.
  await tap('Limit');
  // `toBe` asks for the very same object: even a write of equal values would fail here.
  expect(filter()).toBe(before);
  expect(page.getByTestId('changed-mark').elements()).toHaveLength(1);
  await tap('Apply');
  expect(filter()).toEqual({ ...before, orderTypeLimit: false });
  expect(onClose).toHaveBeenCalledOnce();
});

test('a listing without records can be narrowed from today on', async () => {
  await openFilter('ORDERS', []);
  await tap('Entry Date');
  await expect.element(page.getByTestId('date-picker-container').first()).toBeVisible();
  const today = format(new Date(), 'MM/dd/yyyy');
  // With no records to give a range, both ends start at today. Label and date run together in the
  // text of the element.
  expect(textsOf('[data-testid=date-picker-container]')).toEqual([`From${today}`, `To${today}`]);
});

test('Clear all takes back every criterion but the status tab', async () => {
  const { filter } = await openFilter('ORDERS', [completedOrder]);
  const before = filter();
  await tap('Entry Date');
  await tap('Prior year');
  await tap('Product Type');
  await tap('Shares');
  // One mark for each changed criterion: the date and the product type.
  expect(page.getByTestId('changed-mark').elements()).toHaveLength(2);
  await tap('Clear all');
  await expect.element(page.getByTestId('changed-mark')).not.toBeInTheDocument();
  await tap('Entry Date');
  await expect.element(page.getByRole('radio', { name: 'All Activity' })).toBeChecked();
  await tap('Apply');
  expect(filter()).toEqual(before);
});

// An end is stored only where a grant lies after today. All Activity therefore stores nothing for
// 2021, but ends today once a grant is dated next year. Year to date starts on January 1 and, with
// the last grant in 2021, needs no end.
test.each([
  { preset: 'All Activity', lastGrant: 2021, from: null, to: null, isMarked: false, isApplied: false },
  {
    preset: 'All Activity',
    lastGrant: thisYear + 1,
    from: null,
    to: endOfToday(),
    isMarked: false,
    isApplied: true,
  },
  {
    preset: 'Year to date',
    lastGrant: 2021,
    from: startOfYear(new Date()),
    to: null,
    isMarked: true,
    isApplied: true,
  },
])('$preset where the last grant is of $lastGrant', async (example) => {
  // Dates that are `TBD` or null stand among the real ones and must not disturb the range.
  const { filter } = await openFilter('AWARDS_SAR', [
    { grantDate: [2020, 1, 15] },
    { grantDate: 'TBD' },
    { grantDate: null },
    { grantDate: [example.lastGrant, 1, 15] },
  ]);
  await tap('Grant Date');
  // Another preset comes first, so that choosing All Activity, the default, is a real change back.
  await tap('Last month');
  await tap(example.preset);
  expect(page.getByTestId('changed-mark').elements()).toHaveLength(example.isMarked ? 1 : 0);
  await tap('Apply');
  expect(filter()).toMatchObject({ grantDateFrom: example.from, grantDateTo: example.to });
  // Mark and narrowing can differ: All Activity with a grant next year shows no mark, yet leaves
  // that grant out.
  expect(isNarrowed(holdingsFilters.AWARDS_SAR, filter())).toBe(example.isApplied);
});

test('amounts of zero can be left out', async () => {
  const { filter } = await openFilter('AWARDS_SAR', []);
  await tap('Outstanding');
  await expect.element(page.getByRole('radio', { name: 'Include 0' })).toBeChecked();
  await tap('Exclude 0');
  await tap('Apply');
  // Zeros are included by default, so only the choice to exclude them has to arrive as `false`.
  expect(filter()).toMatchObject({ sarsOutstandingIncludeZero: false });
});
