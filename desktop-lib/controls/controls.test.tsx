/*
 * Runs the button, the check box and the preloader in a real browser. The button goes through the
 * shared conformance checks and has its marks compared. The check box is tried inside a small
 * owner that keeps its state, and the preloader through the warnings it logs.
 */
import { conforms } from '@zek/responsive-common-ui/conformance';
import { useState } from 'react';
import { describe, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Button } from './Button.tsx';
import { Checkbox } from './Checkbox.tsx';
import { Preloader } from './Preloader.tsx';

/**
 * Lists the marks in document order, so the expected arrays fix the nesting order too.
 */
const marks = (container: HTMLElement) =>
  [...container.querySelectorAll('[data-unique]')].map((element) => element.getAttribute('data-unique'));

describe('Button', () => {
  conforms({
    create: (rest, onAction) => <Button {...rest} label="Apply" onClick={onAction} />,
    role: 'button',
    name: 'Apply',
  });

  // Type and lower-cased label form the common ending "primary-apply".
  test('is marked by its type, its label and its icon', async () => {
    const screen = await render(<Button label="Apply" type="primary" icon="edit" />);
    expect(marks(screen.container)).toEqual([
      'gc-btn-primary-apply',
      'gc-btn-icon-wrapper-primary-apply',
      'gc-btn-icon-edit-primary-apply',
      'gc-btn-icon-edit-primary-apply-xlink',
      'gc-btn-label-primary-apply',
    ]);
  });
});

/**
 * Checkbox only shows what it is given, so without this state no press would ever change
 * aria-checked.
 */
function Agreement({ onLabelClick }: { onLabelClick?: boolean }) {
  const [checked, setChecked] = useState(false);
  return (
    <Checkbox
      label="I agree"
      checked={checked}
      onLabelClick={onLabelClick}
      onChange={() => setChecked(!checked)}
    />
  );
}

test.each([
  [true, ['box click', 'box key', 'label click', 'label key']],
  [false, ['box click', 'box key']],
])('with onLabelClick %s a check box follows %j', async (onLabelClick, expected) => {
  const screen = await render(<Agreement onLabelClick={onLabelClick} />);
  const box = screen.getByRole('checkbox', { name: 'I agree' });
  const label = screen.getByRole('button', { name: 'I agree' });
  // The order matters: keys go to the focused element, so each key step relies on the click before
  // it.
  const steps = {
    'box click': () => box.click(),
    'box key': () => userEvent.keyboard(' '),
    'label click': () => label.click(),
    'label key': () => userEvent.keyboard('{Enter}'),
  };
  const followed: string[] = [];
  for (const [name, step] of Object.entries(steps)) {
    // Compared step by step, because four followed steps end unchecked again, just as none would.
    const before = box.element().getAttribute('aria-checked');
    await step();
    if (box.element().getAttribute('aria-checked') !== before) followed.push(name);
  }
  expect(followed).toEqual(expected);
});

test('leaving a check box by Tab leaves its state alone', async () => {
  const screen = await render(<Agreement />);
  // The stops are the box, then the label's text, then out; the input itself is not in the tab
  // order.
  for (let stop = 0; stop < 3; stop++) await userEvent.tab();
  await expect.element(screen.getByRole('checkbox', { name: 'I agree' })).not.toBeChecked();
});

test('a preloader warns about values that it cannot show', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  await render(<Preloader iconSize={0} borderRadius={0} backgroundColor="" />);
  // A borderRadius of 0 is valid and the values left out fall back to valid defaults, so two
  // warnings remain, in the order of the checks.
  expect(warn.mock.calls).toEqual([
    ['iconSize prop should be number greater than zero'],
    ['backgroundColor prop should not be an empty string'],
  ]);
});
