/*
 * Runs `DatePicker` in a browser, first as a button and then as a typed field. Most tests render
 * it through `OwnedPicker`, which feeds the reported date back in as an application would, so that
 * a second pick or a further key meets the updated date. The test of a date given or taken away
 * renders `DatePicker` directly, since there the owner must not follow the typing. The calendar is
 * loaded on demand, so the tests wait for it through retrying expectations.
 */
import { useState } from 'react';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { conforms } from '../conformance.tsx';
import { DatePicker, type DatePickerProps } from './DatePicker.tsx';

/**
 * A minute before midnight, so a pick that loses the time of day gives a different date. Months
 * count from 0, so 2 is March.
 */
const march5 = new Date(2024, 2, 5, 23, 59);

/** A date field with an owner that keeps each readable date. */
function OwnedPicker({ date: first = null, onChange, ...props }: Partial<DatePickerProps>) {
  // Only the first render reads the given date; a later `rerender` with another `date` would not
  // change the state.
  const [date, setDate] = useState(first);
  return (
    <DatePicker
      label="Purchase date"
      {...props}
      date={date}
      onChange={(...change) => {
        // The test's own handler gets the same arguments as the picker gave. The state then takes
        // the first one, which may be null or an invalid date.
        onChange?.(...change);
        setDate(change[0]);
      }}
    />
  );
}

/**
 * The name is matched as a part of the button's whole name. `March 5, 2024` does not match March
 * 15, since the month must stand right before the 5.
 */
const day = (name: string) => page.getByRole('button', { name: new RegExp(name) });
/**
 * Locators look the element up when they are used, so this one can be made before anything is
 * rendered.
 */
const calendar = page.getByRole('dialog', { name: 'Pick a date' });

describe('the field', () => {
  // The test of the limits sets the clock; without this the tests after it would still see March
  // 5, 2024 as today.
  afterEach(() => {
    vi.useRealTimers();
  });

  test('opens by keyboard, and not at all while it is disabled', async () => {
    const screen = await render(<OwnedPicker />);
    // The button's name is its label followed by the shown value, here the pattern of an empty
    // field.
    const field = page.getByRole('button', { name: 'Purchase date MM/DD/YYYY' });
    await userEvent.tab();
    await expect.element(field).toHaveFocus();
    await userEvent.keyboard('{Enter}');
    await expect.element(calendar).toBeVisible();
    await userEvent.keyboard('{Escape}');
    await expect.element(calendar).not.toBeInTheDocument();
    await expect.element(field).toHaveFocus();
    await screen.rerender(<OwnedPicker disabled />);
    await expect.element(field).toBeDisabled();
  });

  // An invalid date must look like no date: `DatePicker` turns it into null before the field
  // formats it.
  test.each<[string, Partial<DatePickerProps>]>([
    ['MM/DD/YYYY', {}],
    ['MM/DD/YYYY', { date: new Date(Number.NaN) }],
    ['03/05/2024', { date: march5 }],
    ['March 05, 2024', { date: march5, dateFormat: 'MMMM dd, yyyy' }],
  ])('shows %s', async (text, props) => {
    await render(<OwnedPicker {...props} />);
    await expect.element(page.getByTestId('date-picker-input')).toHaveTextContent(text);
  });

  test('leads the focus to the chosen day', async () => {
    await render(<OwnedPicker date={march5} />);
    await page.getByTestId('date-picker-container').click();
    await expect.element(day('March 5, 2024')).toHaveFocus();
  });

  test('takes a day with the time of day that the date had, and closes', async () => {
    const onChange = vi.fn();
    await render(<OwnedPicker date={march5} onChange={onChange} />);
    await page.getByTestId('date-picker-container').click();
    await day('March 8, 2024').click();
    await expect.element(calendar).not.toBeInTheDocument();
    // The day comes from the click and 23:59 from the old date. The count of one also shows that
    // closing reports nothing more.
    expect(onChange).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 8, 23, 59));
  });

  // The date stays the same here, so the closing must follow from the pick and not from a change
  // of date.
  test('takes the chosen day again', async () => {
    await render(<OwnedPicker date={march5} />);
    await page.getByTestId('date-picker-container').click();
    await day('March 5, 2024').click();
    await expect.element(calendar).not.toBeInTheDocument();
  });

  test('stays open for the first day of an empty field', async () => {
    // The limits leave a single day to pick. At the first click the picker's date is still null,
    // so `acceptDay` leaves the calendar open; by the second click the owner has passed March 5
    // back, and it closes.
    await render(<OwnedPicker minDate={march5} maxDate={march5} />);
    await page.getByTestId('date-picker-container').click();
    await day('March 5, 2024').click();
    await expect.element(page.getByTestId('date-picker-input')).toHaveTextContent('03/05/2024');
    await expect.element(calendar).toBeVisible();
    await day('March 5, 2024').click();
    await expect.element(calendar).not.toBeInTheDocument();
  });

  test('stays open once after a change of year', async () => {
    await render(<OwnedPicker date={march5} />);
    await page.getByTestId('date-picker-container').click();
    await userEvent.selectOptions(page.getByRole('combobox', { name: 'year' }), '2022');
    // The field has a date, so it is the remembered change of year that holds the calendar open.
    // This pick clears it, and the next one closes.
    await day('March 9, 2022').click();
    await expect.element(page.getByTestId('date-picker-input')).toHaveTextContent('03/09/2022');
    await expect.element(calendar).toBeVisible();
    await day('March 10, 2022').click();
    await expect.element(calendar).not.toBeInTheDocument();
  });

  test.each<[string, Partial<DatePickerProps>, string[]]>([
    [
      'minDate and maxDate',
      { minDate: new Date(2024, 2, 4), maxDate: new Date(2024, 2, 6) },
      ['4', '5', '6'],
    ],
    ['disableFuture', { minDate: new Date(2024, 2, 4), disableFuture: true }, ['4', '5']],
    ['disablePast', { maxDate: new Date(2024, 2, 6), disablePast: true }, ['5', '6']],
  ])('%s limit the days, today being March 5', async (_, limits, days) => {
    // Sets today for `disableFuture` and `disablePast`, so the expected days do not depend on when
    // the test runs.
    vi.setSystemTime(march5);
    await render(<OwnedPicker date={march5} {...limits} />);
    await page.getByTestId('date-picker-container').click();
    // The query below reads the page once and does not retry, so the calendar must have appeared
    // before it.
    await expect.element(day('March 5, 2024')).toBeVisible();
    const enabled = document.querySelectorAll('td [role=button]:not([aria-disabled])');
    expect([...enabled].map((button) => button.textContent)).toEqual(days);
  });
});

describe('the typed field', () => {
  const input = page.getByRole('textbox', { name: 'Purchase date' });

  // The key `1` is an edit of the text, which is what makes the typed field call `onChange`.
  conforms({
    create: (rest, onAction) => (
      <DatePicker label="Purchase date" isKeyboardPicker onChange={onAction} {...rest} />
    ),
    role: 'textbox',
    name: 'Purchase date',
    keys: '1',
  });

  test('reports each edit: no date before the year is whole, and the text with its slashes', async () => {
    const onChange = vi.fn();
    await render(<OwnedPicker isKeyboardPicker onChange={onChange} />);
    await input.click();
    await userEvent.keyboard('03052024');
    await expect.element(input).toHaveValue('03/05/2024');
    // At `03/05/202` the text does not end in four digits, so it reads as an invalid date; the
    // last 4 completes it. Only eight digits are typed, and `addSlash` puts in both slashes.
    expect(onChange.mock.calls.slice(-2)).toEqual([
      [new Date(Number.NaN), '03/05/202'],
      [new Date(2024, 2, 5), '03/05/2024'],
    ]);
    // An empty text means no date and gives null, unlike half a date, which gives an invalid one.
    await input.clear();
    expect(onChange).toHaveBeenLastCalledWith(null, '');
  });

  test('shows a date that its owner gives or takes away, and keeps half a date until then', async () => {
    const picker = { label: 'Purchase date', isKeyboardPicker: true, onChange: () => {} };
    const screen = await render(<DatePicker {...picker} date={march5} />);
    await expect.element(input).toHaveValue('03/05/2024');
    await input.fill('03/0');
    await screen.rerender(<DatePicker {...picker} date={null} />);
    // Null is written as the empty text, and so is the unfinished `03/0`. The two agree, so the
    // field keeps what was typed. Further down the text reads as January 2, 2020, which differs
    // from null, and is emptied.
    await expect.element(input).toHaveValue('03/0');
    await screen.rerender(<DatePicker {...picker} date={new Date(2020, 0, 2)} />);
    await expect.element(input).toHaveValue('01/02/2020');
    await screen.rerender(<DatePicker {...picker} date={null} />);
    await expect.element(input).toHaveValue('');
  });

  test('picks a day from its calendar and reports that day alone', async () => {
    const onChange = vi.fn();
    await render(<OwnedPicker isKeyboardPicker date={march5} onChange={onChange} />);
    await page.getByRole('button', { name: 'Change date' }).click();
    await day('March 8, 2024').click();
    await expect.element(input).toHaveValue('03/08/2024');
    // The new text comes in through `date` and not through typing, so there is no second report
    // and no text argument.
    expect(onChange).toHaveBeenCalledExactlyOnceWith(new Date(2024, 2, 8, 23, 59));
  });
});
