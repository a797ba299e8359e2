/*
 * Renders the input components in a browser and checks what users and assistive technology get
 * from them. Each describe block first hands conforms a factory together with the role and name to
 * find the control by, and most then test behaviour of their own. The factories spread the
 * attributes they receive last, so these win over the defaults written here. Controlled components
 * get either fixed values or, where typing must show, the stateful OwnedInput.
 */
import { type ReactNode, useState } from 'react';
import { describe, expect, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { conforms } from '../conformance.tsx';
import { Combobox, type ComboboxProps } from './Combobox.tsx';
import { CustomInput, type CustomInputProps } from './CustomInput.tsx';
import { DropDown } from './DropDown.tsx';
import { SelectedListItem } from './SelectedListItem.tsx';
import { Selector } from './Selector.tsx';
import { TextInput } from './TextInput.tsx';

const nothing = () => {};
/**
 * Long enough not to fit on one line of the 200 px box used below.
 */
const longName = 'Maximilian Alexander von Hohenstein-Waldburg the Third';
const countries = [
  { id: '7', name: 'Norway' },
  { id: '9', name: 'Peru' },
];

/** A text field with an owner that keeps what is typed. */
function OwnedInput({ initial, ...props }: Partial<CustomInputProps> & { initial: string }) {
  const [value, setValue] = useState(initial);
  // Value and onChange stand after the spread, so a caller can change the id or the label but
  // cannot break the loop between state and input.
  return <CustomInput uniqueID="note" label="Note" {...props} value={value} onChange={setValue} />;
}

describe('TextInput', () => {
  conforms({
    create: (rest, onAction) => (
      <TextInput text="" handleOnChange={onAction} errorMessage="" aria-label="Rate" {...rest} />
    ),
    role: 'textbox',
    name: 'Rate',
    keys: '5',
  });

  test('describes itself by its hint and, while not valid, by its error', async () => {
    // The text is the same in both renders, so only isValid can account for the change in the
    // description.
    const input = { text: '50', handleOnChange: nothing, info: 'Min 0% - Max 40%', errorMessage: 'Too high' };
    const screen = await render(<TextInput {...input} />);
    await expect.element(screen.getByTestId('input-field')).toHaveAccessibleDescription('Min 0% - Max 40%');
    await screen.rerender(<TextInput {...input} isValid={false} />);
    // The description joins the hint, the alt text of the error icon and the message, in the order
    // in which they are drawn.
    await expect
      .element(screen.getByTestId('input-field'))
      .toHaveAccessibleDescription('Min 0% - Max 40% error Too high');
  });

  test('shows the whole of a long text that cannot be changed', async () => {
    const screen = await render(
      <div style={{ width: 200 }}>
        <TextInput text={longName} handleOnChange={nothing} errorMessage="" disabled />
      </div>,
    );
    // An input's value is not text content, so this finds the element that repeats the text beside
    // the disabled input. Equal widths mean that the text wraps and does not run out of the box.
    const { scrollWidth, clientWidth } = screen.getByText(longName).element();
    expect(scrollWidth).toBe(clientWidth);
  });
});

describe('CustomInput', () => {
  conforms({
    // The disabled flag has to reach the input through inputProps, so it is taken out of the
    // attributes that are spread. Boolean turns a missing flag into false.
    create: ({ disabled, ...rest }, onAction) => (
      <CustomInput
        uniqueID="bank"
        label="Bank"
        value=""
        onChange={onAction}
        inputProps={{ disabled: Boolean(disabled) }}
        {...rest}
      />
    ),
    role: 'textbox',
    name: 'Bank',
    keys: 'A',
  });

  // In the decimal field the first tap selects 50, so 7 replaces it and 5 follows: 75. In the text
  // field the tap at the left edge puts the caret before 50, giving 750, and the second tap at its
  // end gives 7505.
  test.each([
    { inputMode: 'decimal', entered: '75' },
    { inputMode: 'text', entered: '7505' },
  ] as const)('makes $entered of 50, 7 and 5 where it takes a $inputMode', async ({ inputMode, entered }) => {
    const screen = await render(<OwnedInput initial="50" inputProps={{ inputMode }} />);
    const input = screen.getByLabelText('Note');
    await input.click({ position: { x: 0, y: 10 } });
    await userEvent.keyboard('7');
    // The second tap puts the caret where it is.
    await input.click({ position: { x: 100, y: 10 } });
    await userEvent.keyboard('5');
    await expect.element(input).toHaveValue(entered);
  });

  test('counts the characters left from the first change on, and again from the limit once cleared', async () => {
    const screen = await render(
      <OwnedInput initial="filled before" showClearBtn charCounter={{ len: 30, message: 'left' }} />,
    );
    // The initial value has 13 characters, yet the whole limit of 30 is shown, because nothing has
    // been changed so far. Filling in 5 characters then leaves 25.
    await expect.element(screen.getByText('30 left')).toBeVisible();
    await screen.getByLabelText('Note').fill('12345');
    await expect.element(screen.getByText('25 left')).toBeVisible();
    await screen.getByRole('button', { name: 'Clear Note' }).click();
    await expect.element(screen.getByText('30 left')).toBeVisible();
    await expect.element(screen.getByLabelText('Note')).toHaveValue('');
    // The button that was clicked vanishes with the value, so the focus has to move to the input
    // or it would be lost.
    await expect.element(screen.getByLabelText('Note')).toHaveFocus();
    await expect.element(screen.getByTestId('clear-btn')).not.toBeInTheDocument();
  });

  test('shows the whole of a long value that can only be read', async () => {
    const screen = await render(<OwnedInput initial={longName} inputProps={{ readOnly: true }} />);
    await expect.element(screen.getByLabelText('Note')).toHaveValue(longName);
    const { scrollWidth, clientWidth } = screen.getByText(longName).element();
    expect(scrollWidth).toBe(clientWidth);
  });

  test('grows with a long label, but neither with a mark before it nor with what is typed', async () => {
    // Mounts one field, measures it and unmounts it again, so that the test id finds a single box
    // on the next call.
    const heightOf = async (label: ReactNode, initial = '') => {
      const screen = await render(
        <div style={{ width: 200 }}>
          <OwnedInput initial={initial} label={label} showClearBtn data-testid="box" />
        </div>,
      );
      const { height } = screen.getByTestId('box').element().getBoundingClientRect();
      await screen.unmount();
      return height;
    };
    const height = await heightOf('Bank');
    const marked = (
      <>
        <span>*</span> Bank
      </>
    );
    // The mark is an element of its own inside the label, so this also covers labels that are not
    // plain strings.
    expect(await heightOf(marked)).toBe(height);
    const long = 'Name as it appears on the account';
    const grown = await heightOf(long);
    expect(grown).toBeGreaterThan(height);
    // Compared with the grown height, not with the first one: typing must neither add to the
    // height nor take back what the long label needs.
    expect(await heightOf(long, 'Maya Lindqvist')).toBe(grown);
  });

  // Seven characters are typed against a counter limit of 3. Without inputProps the value stops at
  // 123; a maxLength of 5 takes precedence over the counter and lets 12345 through.
  test.each([
    { inputProps: undefined, value: '123' },
    { inputProps: { maxLength: 5 }, value: '12345' },
  ])('takes no more characters than its limit: $value', async ({ inputProps, value }) => {
    const screen = await render(<OwnedInput initial="" charCounter={{ len: 3 }} inputProps={inputProps} />);
    await screen.getByLabelText('Note').click();
    await userEvent.keyboard('1234567');
    await expect.element(screen.getByLabelText('Note')).toHaveValue(value);
  });
});

describe('Combobox', () => {
  conforms({
    create: (rest, onAction) => (
      <Combobox
        uniqueID="country"
        data={countries}
        selected="7"
        onChange={onAction}
        placeholder="Country"
        {...rest}
      />
    ),
    role: 'combobox',
    name: 'Country',
    keys: '{ArrowDown}',
    canBeDisabled: false,
  });

  // Each row gives the test's name, the props that replace the defaults, and the text expected in
  // the input. The slice leaves Peru as the only entry, which counts as chosen unless an empty
  // option stands beside it.
  test.each<[string, Partial<ComboboxProps>, string]>([
    ['the chosen entry, its id compared as text', { selected: 7 }, 'Norway'],
    ['nothing for an id that no entry has', { selected: '8' }, ''],
    ['nothing while nothing is chosen', {}, ''],
    ['a single entry without a choice', { data: countries.slice(1) }, 'Peru'],
    [
      'nothing for a single entry beside the empty one',
      { data: countries.slice(1), isEmptyOptionRendered: true },
      '',
    ],
  ])('shows %s', async (_, props, shown) => {
    const screen = await render(
      <Combobox uniqueID="country" data={countries} onChange={nothing} placeholder="Country" {...props} />,
    );
    // Without an input this gives undefined, which differs from an empty string, so the cases that
    // expect nothing still need the input to be there.
    expect(screen.container.querySelector('input')?.value).toBe(shown);
  });

  // A select reports no change when its current option is picked again. Norway must therefore not
  // count as selected beforehand, or onChange would stay silent.
  test('its first entry can be chosen while nothing is', async () => {
    const onChange = vi.fn();
    await render(<Combobox uniqueID="country" data={countries} onChange={onChange} placeholder="Country" />);
    await userEvent.selectOptions(page.getByTestId('select'), 'Norway');
    expect(onChange).toHaveBeenCalledExactlyOnceWith('7');
  });
});

describe('DropDown', () => {
  conforms({
    create: (rest, onAction) => (
      <DropDown uniqueID="year" title="Year" val="2024" setVal={onAction} options={[2024, 2025]} {...rest} />
    ),
    role: 'combobox',
    name: 'Year',
    keys: '{ArrowDown}',
    canBeDisabled: false,
  });

  // The options are numbers, but the callback receives '2024'. As above, the first option must not
  // be taken as already selected while val is empty.
  test('reports the chosen value as text, also the first one while none is chosen', async () => {
    const setVal = vi.fn();
    await render(<DropDown uniqueID="year" title="Year" val="" setVal={setVal} options={[2024, 2025]} />);
    await userEvent.selectOptions(page.getByTestId('select-year'), '2024');
    expect(setVal).toHaveBeenCalledExactlyOnceWith('2024');
  });
});

describe('Selector', () => {
  // No choice is passed, so the button takes its name from the placeholder. The arrow is hidden
  // from assistive technology and adds nothing to it.
  conforms({
    create: (rest, onAction) => <Selector handleSelect={onAction} {...rest} />,
    role: 'button',
    name: 'Please select...',
  });
});

describe('SelectedListItem', () => {
  const data = [
    { id: 3, title: 'Orders' },
    { id: 4, title: 'Elections' },
  ];

  // Entry 4 is the chosen one, so the button looked up here carries no tick, whose alt text would
  // become part of its name.
  conforms({
    create: (rest, onAction) => (
      <SelectedListItem data={data} selectedActivity={4} handleOnClick={onAction} {...rest} />
    ),
    role: 'button',
    name: 'Orders',
    canBeDisabled: false,
  });

  // The ids in data are numbers: 3 matches one entry, while the string '3' matches none and leaves
  // the list without a tick.
  test.each([
    { selectedActivity: 3, ticks: 1 },
    { selectedActivity: '3', ticks: 0 },
  ])('ticks the entry with the very id %j', async ({ selectedActivity, ticks }) => {
    const screen = await render(
      <SelectedListItem data={data} selectedActivity={selectedActivity} handleOnClick={nothing} />,
    );
    expect(screen.getByAltText('tick icon').all()).toHaveLength(ticks);
  });
});
