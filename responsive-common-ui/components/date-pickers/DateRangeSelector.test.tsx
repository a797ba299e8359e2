/*
 * Checks how the two date fields and the presets of `DateRangeSelector` act on one range. The
 * tests share a spy and a set of props whose dates stay fixed, so a changed radio button comes
 * from the selector's own state unless the test renders it again with other dates.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { DateRangeSelector } from './DateRangeSelector.tsx';

const january = (day: number) => new Date(2024, 0, day);
const onChange = vi.fn();
const range = {
  earliestDate: january(1),
  latestDate: january(31),
  fromDate: january(10),
  toDate: january(20),
  fromLabel: 'From',
  toLabel: 'To',
  radioGroupData: [
    { id: 0, displayName: 'All Activity', from: january(1), to: new Date() },
    { id: 1, displayName: 'Second week', from: january(8), to: january(14) },
  ],
  onChange,
};

// The spy is shared, and the tests count its calls exactly.
beforeEach(() => onChange.mockClear());

// A pick beyond the other end moves that end along: From 25 with To 20 gives 25 to 25.
test.each([
  { field: 'From', day: 15, from: 15, to: 20 },
  { field: 'From', day: 25, from: 25, to: 25 },
  { field: 'To', day: 15, from: 10, to: 15 },
  { field: 'To', day: 5, from: 5, to: 5 },
])('$field January $day gives January $from to $to and no preset', async ({ field, day, from, to }) => {
  await render(<DateRangeSelector {...range} />);
  // January 10 to 20 is no preset, yet the first one is checked, because `filterApplied` is off.
  await expect.element(page.getByRole('radio', { name: 'All Activity' })).toBeChecked();
  await page.getByText(field).click();
  await page.getByRole('button', { name: new RegExp(`January ${day}, 2024`) }).click();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(january(from), january(to));
  await expect.element(page.getByRole('radio', { checked: true })).not.toBeInTheDocument();
});

test('a preset gives its range; the range from the earliest day to today is the first preset', async () => {
  const screen = await render(<DateRangeSelector {...range} filterApplied />);
  await expect.element(page.getByRole('radio', { checked: true })).not.toBeInTheDocument();
  await page.getByText('Second week').click();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(january(8), january(14));
  await expect.element(page.getByRole('radio', { name: 'Second week' })).toBeChecked();
  // The chosen preset is still the second week; a range from the earliest day to today overrides
  // it.
  await screen.rerender(<DateRangeSelector {...range} fromDate={january(1)} toDate={new Date()} />);
  await expect.element(page.getByRole('radio', { name: 'All Activity' })).toBeChecked();
});
