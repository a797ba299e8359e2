import { endOfToday, startOfYear } from 'date-fns';
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { renderScreen } from '../../testing/renderScreen.tsx';
import { buildActionType, RequestStatus } from '../requests/resourceActions.ts';
import { mobileStore } from '../store/mobileStore.ts';
import { FilterScreen } from './FilterScreen.tsx';
import { filterDefinitions, type ListingKey } from './filterDefinitions.ts';
import { isFilterApplied } from './selectFilteredRecords.ts';

const thisYear = new Date().getFullYear();

const tap = (name: string) => page.getByText(name, { exact: true }).click();

/** Opens the filter of a listing that has these records. */
async function openFilter(listing: ListingKey, records: readonly object[]) {
  const { dispatch, getState } = mobileStore.getStore();
  dispatch({ type: buildActionType(listing, RequestStatus.REQUEST_SUCCESS), payload: records });
  const onClose = vi.fn();
  await renderScreen(<FilterScreen actionPrefix={listing} handleFilterClose={onClose} />);
  return { onClose, filter: () => filterDefinitions[listing].selector(getState()).filter };
}

const completedOrder = { orderStatus: 'EXE', entryDate: [2020, 3, 5] };

test('nothing reaches the listing before Apply, which closes the screen', async () => {
  const { filter, onClose } = await openFilter('ORDERS', [completedOrder]);
  const before = filter();
  await tap('Order Type');
  await tap('Limit');
  expect(filter()).toBe(before);
  expect(page.getByTestId('changed-mark').elements()).toHaveLength(1);
  await tap('Apply');
  expect(filter()).toEqual({ ...before, orderTypeLimit: false });
  expect(onClose).toHaveBeenCalledOnce();
});

test('Clear all takes back every criterion but the status tab', async () => {
  const { filter } = await openFilter('ORDERS', [completedOrder]);
  const before = filter();
  expect(before.byStatus).toBe('COMPLETED');
  await tap('Entry Date');
  await tap('Prior year');
  await tap('Product Type');
  await tap('Shares');
  expect(page.getByTestId('changed-mark').elements()).toHaveLength(2);
  await tap('Clear all');
  await expect.element(page.getByTestId('changed-mark')).not.toBeInTheDocument();
  await tap('Entry Date');
  await expect.element(page.getByRole('radio', { name: 'All Activity' })).toBeChecked();
  await tap('Apply');
  expect(filter()).toEqual(before);
});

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
  const { filter } = await openFilter('AWARDS_SAR', [
    { grantDate: [2020, 1, 15] },
    { grantDate: 'TBD' },
    { grantDate: null },
    { grantDate: [example.lastGrant, 1, 15] },
  ]);
  await tap('Grant Date');
  await tap('Last month');
  await tap(example.preset);
  expect(page.getByTestId('changed-mark').elements()).toHaveLength(example.isMarked ? 1 : 0);
  await tap('Apply');
  expect(filter()).toMatchObject({ grantDateFrom: example.from, grantDateTo: example.to });
  expect(isFilterApplied('AWARDS_SAR', filter())).toBe(example.isApplied);
});

test('amounts of zero can be left out', async () => {
  const { filter } = await openFilter('AWARDS_SAR', []);
  await tap('Outstanding');
  await expect.element(page.getByRole('radio', { name: 'Include 0' })).toBeChecked();
  await tap('Exclude 0');
  await tap('Apply');
  expect(filter()).toMatchObject({ sarsOutstandingIncludeZero: false });
});

test('a listing without criteria says so and offers no buttons', async () => {
  await renderScreen(<FilterScreen actionPrefix="constructor" handleFilterClose={() => {}} />);
  await expect.element(page.getByText('There are no filters configured for this view')).toBeVisible();
  await expect.element(page.getByRole('button')).not.toBeInTheDocument();
});
