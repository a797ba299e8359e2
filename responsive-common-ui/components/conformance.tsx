import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';

interface Conformance {
  /** The control with `rest` given to it, its action wired to `onAction`. */
  create: (rest: Record<string, unknown>, onAction: () => void) => ReactElement;
  role: 'button' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'textbox' | 'combobox' | 'spinbutton';
  name: string;
  /** The keys that work the control while it has the focus. */
  keys?: string;
  /** False where the control has no disabled state. */
  canBeDisabled?: boolean;
}

/** What every control of the kit promises; each control's test calls this once. */
export function conforms({ create, role, name, keys = '{Enter}', canBeDisabled = true }: Conformance) {
  test('passes remaining properties to its root element', async () => {
    const screen = await render(create({ 'data-testid': 'given-id', style: { order: 7 } }, () => {}));
    await expect.element(screen.getByTestId('given-id')).toHaveStyle({ order: '7' });
  });

  test('is named and works by keyboard alone', async () => {
    const onAction = vi.fn();
    const screen = await render(create({}, onAction));
    const control = screen.getByRole(role, { name });
    await userEvent.tab();
    await expect.element(control).toHaveFocus();
    await userEvent.keyboard(keys);
    expect(onAction).toHaveBeenCalled();
  });

  test.runIf(canBeDisabled)('does nothing while disabled', async () => {
    const onAction = vi.fn();
    const screen = await render(create({ disabled: true }, onAction));
    await expect.element(screen.getByRole(role, { name })).toBeDisabled();
    await screen.getByRole(role, { name }).click({ force: true });
    expect(onAction).not.toHaveBeenCalled();
  });
}
