/*
 * Checks both kinds of flyout, by pointer, by click and by keyboard. Each test draws a trigger
 * beside a second button, which gives pointer and focus somewhere else to go.
 */
import { expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Flyout } from './Flyout.tsx';

const renderHelp = async (isOpenOnClick: boolean) => {
  const screen = await render(
    <div style={{ padding: 200 }}>
      <Flyout content="Shares that you own" isOpenOnClick={isOpenOnClick} dataTestId="help">
        Help
      </Flyout>
      <button type="button">Elsewhere</button>
    </div>,
  );
  // Locators search when they are used, so the panel's can be made before the panel exists.
  return { screen, trigger: screen.getByTestId('help_trigger'), panel: screen.getByTestId('help_body') };
};

test('a panel shows while the pointer is on its trigger', async () => {
  const { screen, trigger, panel } = await renderHelp(false);
  await trigger.hover();
  await expect.element(panel).toBeVisible();
  await screen.getByRole('button', { name: 'Elsewhere' }).hover();
  await expect.element(panel).not.toBeInTheDocument();
});

test('a panel opened by click closes by trigger, close control or loss of the focus', async () => {
  const { screen, trigger, panel } = await renderHelp(true);
  // Each round opens the panel anew by its trigger and must end with the panel off the page.
  for (const closing of [
    trigger,
    screen.getByTestId('help_close'),
    screen.getByRole('button', { name: 'Elsewhere' }),
  ]) {
    await trigger.click();
    await expect.element(panel).toBeVisible();
    await closing.click();
    await expect.element(panel).not.toBeInTheDocument();
  }
});

test('the keyboard opens either kind', async () => {
  for (const isOpenOnClick of [true, false]) {
    // Enter on a focused button arrives as a click without a pointer, which opens even the hover
    // kind.
    const { screen, panel } = await renderHelp(isOpenOnClick);
    await userEvent.tab();
    await userEvent.keyboard('{Enter}');
    await expect.element(panel).toBeVisible();
    // A panel opened by a press takes the focus into its content.
    await expect.element(screen.getByTestId('help_content')).toHaveFocus();
    // Clears the page, or the next round would find two flyouts with the same test ids.
    await screen.unmount();
  }
});
