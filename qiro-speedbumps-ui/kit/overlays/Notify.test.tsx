/*
 * Checks the list and the single item apart: `Notify` for how waiting entries move up,
 * `NotifyItem` for how often each way of closing calls back.
 */
import { expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Notify } from './Notify.tsx';
import { NotifyItem } from './NotifyItem.tsx';

test('the next notification moves up when one is closed', async () => {
  const list = ['1', '2', '3', '4', '5'].map((id) => ({ id, message: `Message ${id}` }));
  const screen = await render(<Notify notificationsList={list} maxNumOfNotifications={3} />);
  const shown = () =>
    screen
      .getByTestId('notify-container')
      .elements()
      .map((item) => item.textContent);
  expect(shown()).toEqual(['Message 1', 'Message 2', 'Message 3']);
  await screen.getByRole('button', { name: 'close' }).first().click();
  // Entry 1 is filtered out of the five, and the first three of the remaining four are shown.
  expect(shown()).toEqual(['Message 2', 'Message 3', 'Message 4']);
});

test('a notification closes only in the ways that it offers, and once', async () => {
  const close = vi.fn();
  const entry = { id: '7', message: 'Saved', handleOnClose: close };
  const screen = await render(<NotifyItem {...entry} dismissByCloseButton={false} />);
  const item = screen.getByTestId('notify-container');
  await item.click();
  // The item can take the focus, so after the click Enter does reach its key handler, which must
  // ignore it here.
  await userEvent.keyboard('{Enter}');
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
  expect(close).not.toHaveBeenCalled();

  await screen.rerender(<NotifyItem {...entry} clickToDismiss />);
  await item.click();
  await userEvent.keyboard('{Enter}');
  expect(close.mock.calls).toEqual([['7'], ['7']]);
  await screen.getByRole('button', { name: 'close' }).click();
  // The button's click and Enter must each count once, although both events start inside an item
  // that closes by them too: 2 + 2 = 4.
  await userEvent.keyboard('{Enter}');
  expect(close).toHaveBeenCalledTimes(4);
});
