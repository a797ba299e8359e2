/*
 * Runs the shared control checks on Checkbox, RadioGroup and ToggleSwitch, then tests what is
 * particular to each: which parts take a tap, when radio content shows or slides, and how an
 * inverted radio is drawn. The components are controlled, so a tap alone changes no chosen state
 * here; tests that need the change rerender with new props, as a caller would.
 */
import { describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import '../../tokens/tokens.css';
import { conforms } from '../conformance.tsx';
import { Checkbox } from './Checkbox.tsx';
import { RadioGroup } from './RadioGroup.tsx';
import { ToggleSwitch } from './ToggleSwitch.tsx';

const nothing = () => {};

describe('Checkbox', () => {
  conforms({
    create: (rest, onAction) => (
      <Checkbox label="Limit" checked={false} onClick={onAction} markOnLabelClick {...rest} />
    ),
    role: 'checkbox',
    name: 'Limit',
    keys: ' ',
  });

  // The box is a label around the input, so it takes taps in either case; the text does so only
  // when markOnLabelClick ties it to the input.
  test.each([
    { part: 'checkbox', markOnLabelClick: false, calls: 1 },
    { part: 'checkbox-label', markOnLabelClick: false, calls: 0 },
    { part: 'checkbox-label', markOnLabelClick: true, calls: 1 },
  ])('a tap on $part, markOnLabelClick $markOnLabelClick', async ({ part, markOnLabelClick, calls }) => {
    const onClick = vi.fn();
    await render(<Checkbox label="Limit" checked onClick={onClick} markOnLabelClick={markOnLabelClick} />);
    await page.getByTestId(part).click();
    expect(onClick).toHaveBeenCalledTimes(calls);
    // Still ticked after the tap, because the test never passes a new `checked`.
    await expect.element(page.getByRole('checkbox')).toBeChecked();
  });
});

describe('RadioGroup', () => {
  const data = [
    { id: 'keep', displayName: 'Keep', content: 'Deposit the shares' },
    { id: 'sell', displayName: 'Sell', content: <input aria-label="Lowest price" /> },
  ];

  conforms({
    // The checks hand over `disabled` as if for one control, but RadioGroup takes it per entry, so
    // it is moved into the data and kept off the root element.
    create: ({ disabled, ...rest }, onAction) => (
      <RadioGroup
        data={[{ id: 'keep', displayName: 'Keep', disabled: Boolean(disabled) }]}
        handleSelect={onAction}
        {...rest}
      />
    ),
    role: 'radio',
    name: 'Keep',
    keys: ' ',
  });

  test('a tap anywhere on a choice takes it, also when it is the chosen one', async () => {
    const handleSelect = vi.fn();
    await render(<RadioGroup data={data} selectedId="keep" handleSelect={handleSelect} />);
    // This text is content of the chosen entry. The tap still reports "keep", since the input
    // listens for click, and a radio that is already checked fires no change event.
    await page.getByText('Deposit the shares').click();
    await page.getByText('Sell').click();
    expect(handleSelect.mock.calls).toEqual([['keep'], ['sell']]);
    await expect.element(page.getByRole('radio', { name: 'Keep' })).toBeChecked();
  });

  test('controls in the content keep their taps to themselves', async () => {
    const handleSelect = vi.fn();
    const handleInner = vi.fn();
    // A whole group nested in the label of an outer choice: a tap on it must choose "now" within,
    // and must not pass on to "time" outside.
    const inner = <RadioGroup data={[{ id: 'now', displayName: 'At once' }]} handleSelect={handleInner} />;
    await render(
      <RadioGroup
        data={[...data, { id: 'time', displayName: 'Time', content: inner }]}
        handleSelect={handleSelect}
      />,
    );
    // If the outer label took this tap, the focus would go to the radio of "Sell" instead of the
    // text field.
    await page.getByLabelText('Lowest price').click();
    await expect.element(page.getByLabelText('Lowest price')).toHaveFocus();
    await page.getByText('At once').click();
    expect(handleInner).toHaveBeenCalledExactlyOnceWith('now');
    expect(handleSelect).not.toHaveBeenCalled();
  });

  test('with showContentOnClick, only the chosen entry shows its content', async () => {
    const group = { data, handleSelect: nothing, showContentOnClick: true };
    const screen = await render(<RadioGroup {...group} selectedId="keep" />);
    await expect.element(page.getByText('Deposit the shares')).toBeVisible();
    await screen.rerender(<RadioGroup {...group} selectedId="sell" />);
    await expect.element(page.getByLabelText('Lowest price')).toBeVisible();
    // No tap has set tappedId here, so RadioContent drops the closed content at once instead of
    // keeping it for the slide.
    await expect.element(page.getByText('Deposit the shares')).not.toBeInTheDocument();
  });

  // Running animations on the content itself or on an element around it, since the slide runs on a
  // wrapper and not on the text.
  const animationsAround = (content: Element) =>
    document
      .getAnimations()
      .filter(({ effect }) => effect instanceof KeyframeEffect && effect.target?.contains(content));

  // Without showContentOnClick, isTapped stays false even for a tapped entry, so nothing is set to
  // slide.
  test('content that always shows stays as it is when a choice is tapped', async () => {
    const group = { data, handleSelect: nothing };
    const screen = await render(<RadioGroup {...group} selectedId="keep" />);
    await page.getByText('Sell').click();
    await screen.rerender(<RadioGroup {...group} selectedId="sell" />);
    expect(animationsAround(page.getByText('Deposit the shares').element())).toEqual([]);
  });

  // Covers both ways to become chosen: first by a new selectedId alone, then by a tap that the
  // caller answers with the same id.
  test('content slides open by a tap alone: a choice that comes with late data is open at once', async () => {
    const group = { data, handleSelect: nothing, showContentOnClick: true };
    const screen = await render(<RadioGroup {...group} />);
    await screen.rerender(<RadioGroup {...group} selectedId="keep" />);
    expect(animationsAround(page.getByText('Deposit the shares').element())).toEqual([]);

    // Listens before the tap, so that the start cannot be missed. The content of "Keep" may slide
    // shut at the same time, hence the filter for the element that holds the price field.
    const sliding = new Promise((resolve) => {
      screen.container.addEventListener('animationstart', ({ target }) => {
        if (target instanceof Element && target.querySelector('[aria-label="Lowest price"]')) resolve(target);
      });
    });
    // The tap stores "sell" as tappedId; the slide begins only with the rerender, when selectedId
    // matches it.
    await page.getByText('Sell').click();
    await screen.rerender(<RadioGroup {...group} selectedId="sell" />);
    await sliding;
  });

  test.each([
    { isValid: true, ring: 'rgb(9, 10, 10)' },
    { isValid: false, ring: 'rgb(154, 61, 55)' },
  ])('inverted, the chosen radio is a disc with a light dot, valid $isValid', async ({ isValid, ring }) => {
    const screen = await render(
      <RadioGroup
        data={data.slice(0, 1)}
        selectedId="keep"
        handleSelect={nothing}
        iconVariant="medium"
        iconInvert
        isValid={isValid}
        errorMessage="Please choose"
      />,
    );
    const circles = [...screen.container.querySelectorAll('circle')];
    // Ring first, then dot. Medium has a ring of 9 and a dot of 5, which inverting halves and
    // rounds down to 2. An invalid group changes the colour of the disc but not of the dot.
    expect(circles.map((circle) => [circle.getAttribute('r'), getComputedStyle(circle).fill])).toEqual([
      ['9', ring],
      ['2', 'rgb(255, 255, 255)'],
    ]);
  });
});

describe('ToggleSwitch', () => {
  // The disabled check is left out, as ToggleSwitch has no such property and would pass it to its
  // label.
  conforms({
    create: (rest, onAction) => (
      <ToggleSwitch toggleState={false} onToggleChange={onAction} aria-label="Confirmation" {...rest} />
    ),
    role: 'checkbox',
    name: 'Confirmation',
    keys: ' ',
    canBeDisabled: false,
  });

  // The text lies inside the label, so one tap on it becomes one change of the input, and the text
  // also gives the checkbox its name.
  test('a tap on its text counts once, and its look follows toggleState alone', async () => {
    const onToggleChange = vi.fn();
    await render(<ToggleSwitch toggleState={false} onToggleChange={onToggleChange} sideText="As HTML" />);
    await page.getByText('As HTML').click();
    expect(onToggleChange).toHaveBeenCalledOnce();
    await expect.element(page.getByRole('checkbox', { name: 'As HTML' })).not.toBeChecked();
  });
});
