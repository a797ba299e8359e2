/*
 * Checks two dropdowns in a real browser: one that reports a choice at once, and one with nested
 * check boxes that reports only after OK. The first test goes through the same list by pointer and
 * by keys. The others share the awards tree and start through renderAwards, which opens the list
 * before it hands back the locators. They follow the field's text as boxes change, then what the
 * callback receives.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Combobox } from './Combobox.tsx';
import { ComboboxMultiSelectable } from './ComboboxMultiSelectable.tsx';
import type { OptionNode } from './optionTree.ts';

const plans = [
  { id: 'espp', name: 'Purchase plan', details: '2 periods' },
  { id: 'rsu', name: 'Restricted stock', details: '4 grants' },
];

test('a combobox reports the item that is chosen by pointer or keys', async () => {
  const onSelect = vi.fn();
  const screen = await render(<Combobox data={plans} onSelect={onSelect} />);
  const button = screen.getByRole('button', { name: 'Dropdown' });
  await button.click();
  await screen.getByText('Restricted stock').click();
  await expect.element(screen.getByText('Restricted stock')).not.toBeInTheDocument();
  // Keys go to the element that has the focus, so this also needs the pointer choice to leave the
  // focus where Enter opens the list again.
  await userEvent.keyboard('{Enter}{ArrowDown}{Enter}');
  expect(onSelect.mock.calls).toEqual([[{ id: 'rsu' }], [{ id: 'espp' }]]);
});

/**
 * Its leaves a, b and c are what the field's text counts; 1 and 2 only group them.
 */
const awards: OptionNode = {
  id: 'root',
  list: [
    {
      id: 1,
      label: 'Options',
      list: [
        { id: 'a', label: 'Grant A' },
        { id: 'b', label: 'Grant B', restricted: true },
      ],
    },
    { id: 2, label: 'Shares', list: [{ id: 'c', label: 'Lot C' }] },
  ],
};
const labels = { select: 'Select', all: 'All', none: 'None', ok: 'OK', required: 'Check the marked ones' };

/**
 * The paragraph gives tests a place to click outside the dropdown. The open list has buttons too,
 * so the field is found as the first one.
 */
const renderAwards = async (tree = awards) => {
  const onSelect = vi.fn();
  const screen = await render(
    <div>
      <p>Elsewhere</p>
      <ComboboxMultiSelectable labels={labels} onSelect={onSelect}>
        {tree}
      </ComboboxMultiSelectable>
    </div>,
  );
  const field = screen.getByRole('button').first();
  await field.click();
  return { screen, onSelect, field, box: (name: string) => screen.getByRole('checkbox', { name }) };
};

test('options are summed up, confirmed with all below them, and dropped unless confirmed', async () => {
  const { screen, onSelect, field, box } = await renderAwards();
  await expect.element(field).toHaveTextContent('None');
  await expect.element(screen.getByRole('button', { name: 'OK' })).toBeDisabled();

  await screen.getByText('Options').hover();
  await expect.element(screen.getByText('Check the marked ones')).toBeVisible();
  await box('Grant A').click();
  await expect.element(field).toHaveTextContent('Grant A');
  // One of two leaves is not enough: a parent is checked only when all leaves below it are.
  await expect.element(box('Options')).not.toBeChecked();
  await box('Grant B').click();
  await expect.element(box('Options')).toBeChecked();
  // Two of the three leaves are checked, so the field shows their number instead of a label or
  // "All".
  await expect.element(field).toHaveTextContent('2');

  // A click outside without OK throws the two grants away, and the field is back at "None".
  await screen.getByText('Elsewhere').click();
  await expect.element(field).toHaveTextContent('None');
  await field.click();
  await screen.getByText('Shares').click();
  await screen.getByRole('button', { name: 'OK' }).click();
  // Exactly one call shows that the dropped choice was never reported. The list comes whole,
  // unchecked options included, but without the root.
  expect(onSelect).toHaveBeenCalledExactlyOnceWith([
    {
      id: 1,
      label: 'Options',
      checked: false,
      list: [
        { id: 'a', label: 'Grant A', checked: false },
        { id: 'b', label: 'Grant B', checked: false, restricted: true },
      ],
    },
    { id: 2, label: 'Shares', checked: true, list: [{ id: 'c', label: 'Lot C', checked: true }] },
  ]);
});

test('an option that the caller marks as checked stands for all below it', async () => {
  const [options, shares] = awards.list ?? [];
  // The spreads make new top-level options, so the shared awards tree stays unmarked.
  const { box, field, screen } = await renderAwards({
    id: 'root',
    list: [
      { id: 1, ...options, checked: true },
      { id: 2, ...shares },
    ],
  });
  // Only the parent is marked, yet its leaves a and b are counted.
  await expect.element(field).toHaveTextContent('2');
  await screen.getByText('Options').hover();
  await expect.element(box('Grant B')).toBeChecked();
});
