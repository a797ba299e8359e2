import { listen } from '@zek/dev/testing';
import type { ReactElement } from 'react';
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { StatusRegion } from './status/StatusRegion.tsx';

interface Creatable {
  /** The control with `rest` given to it, its action wired to `onAction`. */
  create: (rest: Record<string, unknown>, onAction: () => void) => ReactElement;
}

interface Control extends Creatable {
  role: 'button' | 'checkbox' | 'radio' | 'switch' | 'tab' | 'textbox' | 'combobox' | 'spinbutton';
  name: string;
  /** The keys that work the control while it has the focus. */
  keys?: string;
  /** False where the control has no disabled state. */
  canBeDisabled?: boolean;
}

/** What opens over the page, and is closed by its action. */
interface Dialog extends Creatable {
  role: 'dialog';
  name: string;
  description: string;
}

/** What stands in place of something that loads. */
interface Placeholder extends Creatable {
  role: 'status';
}

/** What every control of the kit promises; each control's test calls this once. */
export function conforms(control: Control | Dialog | Placeholder): void {
  test('passes remaining properties to its root element', async () => {
    // A dialog has a style for each of its parts.
    const style = control.role === 'dialog' ? undefined : { order: 7 };
    const screen = await render(control.create({ 'data-testid': 'given-id', style }, () => {}));
    await expect.element(screen.getByTestId('given-id')).toHaveStyle({ order: style ? '7' : '0' });
  });

  if (control.role === 'dialog') conformsAsDialog(control);
  else if (control.role === 'status') conformsAsPlaceholder(control);
  else conformsAsControl(control);
}

function conformsAsControl({ create, role, name, keys = '{Enter}', canBeDisabled = true }: Control) {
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

function conformsAsDialog({ create, name, description }: Dialog) {
  test('is heard with its name and description as it opens, and closes by keyboard', async () => {
    const ears = listen();
    const onAction = vi.fn();
    await render(create({}, onAction));
    await expect.poll(ears.focus).toContain(`dialog "${name}" (${description}) > `);
    await userEvent.keyboard('{Escape}');
    await expect.poll(() => onAction.mock.calls.length).toBe(1);
  });
}

function conformsAsPlaceholder({ create }: Placeholder) {
  test('says that something loads, and that it has come', async () => {
    const ears = listen();
    const region = <StatusRegion loading="Loading" loaded="Loaded" />;
    const screen = await render(region);
    await screen.rerender(
      <>
        {region}
        {create({}, () => {})}
      </>,
    );
    await expect.poll(() => ears.said).toEqual(['Loading']);
    await screen.rerender(region);
    await expect.poll(() => ears.said).toEqual(['Loading', 'Loaded']);
  });
}
