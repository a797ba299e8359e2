/*
 * Tests the three choice components in a real browser, by pointer and by key. Checkbox and switch
 * share their tests through `flips`, as both merely ask their owner to flip. The radio group is
 * tested through the calls that reach `handleSelect`.
 */
import { type ReactElement, useState } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '../tokens/tokens.css';
import { Checkbox } from './Checkbox.tsx';
import { RadioGroup, type RadioGroupProps } from './RadioGroup.tsx';
import { Toggle } from './Toggle.tsx';

/**
 * Renders either component behind one signature, so that a test need not know which it has.
 */
type Flip = (onFlip: () => void, checked: boolean, isDisabled?: boolean) => ReactElement;

/**
 * The second item is the test id of the part to click. The checkbox is given no id and so answers
 * to its default, 'checkbox-label'; the switch derives 'alerts-container' from 'alerts'.
 */
const flips: [role: 'checkbox' | 'switch', clickable: string, flip: Flip][] = [
  [
    'checkbox',
    'checkbox-label',
    (onFlip, checked, isDisabled) => (
      <Checkbox checked={checked} onChange={onFlip} disabled={isDisabled}>
        Alerts
      </Checkbox>
    ),
  ],
  [
    'switch',
    'alerts-container',
    (onFlip, checked, isDisabled) => (
      <Toggle
        label="Alerts"
        checked={checked}
        onChange={() => onFlip()}
        isDisabled={isDisabled}
        dataTestId="alerts"
      />
    ),
  ],
];

/**
 * Plays the owner: without state that feeds `checked` back, a controlled box would never appear to
 * change.
 */
function Alerts({ flip }: { flip: Flip }) {
  const [isOn, setIsOn] = useState(false);
  return flip(() => setIsOn(!isOn), isOn);
}

test.for(flips)('a %s flips once for each click and key', async ([role, clickable, flip]) => {
  const screen = await render(<Alerts flip={flip} />);
  const control = screen.getByRole(role, { name: 'Alerts' });
  await screen.getByTestId(clickable).click({ position: { x: 10, y: 10 } });
  await expect.element(control).toBeChecked();
  // The click has left the focus on the field, so the keys go there. The state runs from off to on
  // by click, off by Enter and on again by the space bar.
  await userEvent.keyboard('{Enter}');
  await expect.element(control).not.toBeChecked();
  await userEvent.keyboard(' ');
  await expect.element(control).toBeChecked();
});

test.for(flips)('a disabled %s stays as it is', async ([role, clickable, flip]) => {
  const onFlip = vi.fn();
  const screen = await render(flip(onFlip, false, true));
  // `force` skips the wait for an enabled element, which would otherwise run into a timeout.
  await screen.getByTestId(clickable).click({ force: true, position: { x: 10, y: 10 } });
  await userEvent.tab();
  // Presses Enter and then the space bar, the two keys that flip an enabled control.
  await userEvent.keyboard('{Enter} ');
  await expect.element(screen.getByRole(role)).toBeDisabled();
  expect(onFlip).not.toHaveBeenCalled();
});

// Guards the link between track and field. With a shared id the second track would flip the first
// switch, and the counts would be 1 and 0.
test('each of two toggles flips itself', async () => {
  const [first, second] = [vi.fn(), vi.fn()];
  const screen = await render(
    <>
      <Toggle onChange={first} dataTestId="first" />
      <Toggle onChange={second} dataTestId="second" />
    </>,
  );
  await screen.getByTestId('second-container').click({ position: { x: 10, y: 10 } });
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

/**
 * Gives one chosen entry, one free and one disabled. The caller's `props` come last and so
 * override these defaults. `handleSelect` only records, so 'wire' stays chosen whatever is
 * clicked.
 */
const renderDeliveries = async (props: Partial<RadioGroupProps> = {}) => {
  const handleSelect = vi.fn();
  const data = [
    { id: 'wire', displayName: 'Wire', content: 'Costs 25 dollars' },
    { id: 'check', displayName: 'Check', content: 'Takes a week' },
    { id: 'cash', displayName: 'Cash', disabled: true },
  ];
  const screen = await render(
    <RadioGroup data={data} selectedId="wire" handleSelect={handleSelect} dataTestId="delivery" {...props} />,
  );
  return { screen, handleSelect };
};

test('a radio group reports what is chosen, by pointer and by key', async () => {
  const { screen, handleSelect } = await renderDeliveries();
  await expect.element(screen.getByRole('radio', { name: 'Wire' })).toBeChecked();
  await screen.getByTestId('delivery-wire').click();
  await screen.getByTestId('delivery-check').click();
  await userEvent.keyboard('{Enter}');
  await screen.getByTestId('delivery-cash').click({ force: true });
  // The first call shows that the chosen entry reports too. 'check' comes twice, from the click
  // and from Enter on the field that the click focused. The disabled 'cash' adds nothing.
  expect(handleSelect.mock.calls).toEqual([['wire'], ['check'], ['check']]);
});

test('a disabled radio group cannot be changed', async () => {
  // Here the entries' own flags are unchanged, so it is the group's flag that must stop 'check'.
  const { screen, handleSelect } = await renderDeliveries({ isDisabled: true });
  await screen.getByTestId('delivery-check').click({ force: true });
  await userEvent.tab();
  await userEvent.keyboard('{Enter} ');
  expect(handleSelect).not.toHaveBeenCalled();
});

test('a radio group can keep content back until its entry is chosen', async () => {
  const { screen } = await renderDeliveries();
  await expect.element(screen.getByText('Takes a week')).toHaveStyle({ opacity: '1' });
  // The first group has to go, or the same texts and test ids would be found twice.
  await screen.unmount();
  const { screen: onClick } = await renderDeliveries({ showContentOnClick: true });
  await expect.element(onClick.getByText('Costs 25 dollars')).toHaveStyle({ opacity: '1' });
  // The text is still in the document, so the test looks at its opacity and not at its presence.
  // `expect.element` retries, which leaves time for a transition.
  await expect.element(onClick.getByText('Takes a week')).toHaveStyle({ opacity: '0' });
});

test('a radio group shows its error only while it is not valid', async () => {
  // A message alone must not raise the alert, since `isValid` is true by default.
  const { screen } = await renderDeliveries({ errorMessage: 'Choose a delivery' });
  await expect.element(screen.getByRole('alert')).not.toBeInTheDocument();
  await screen.unmount();
  const { screen: invalid } = await renderDeliveries({ errorMessage: 'Choose a delivery', isValid: false });
  await expect.element(invalid.getByTestId('delivery-error-message')).toHaveTextContent('Choose a delivery');
});
