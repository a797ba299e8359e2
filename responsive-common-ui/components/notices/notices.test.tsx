/*
 * Checks the notices as a user meets them: how long a notification stays, where the focus goes
 * when an error panel is replaced, and when cancelling is offered. The timing tests switch to fake
 * timers before drawing, so that the timer set by the box is a fake one and can be moved by exact
 * milliseconds.
 */
import type { ReactNode } from 'react';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { takeLostFocus } from '../takeLostFocus.ts';
import { ErrorSplash } from './ErrorSplash.tsx';
import type { NotificationItem } from './NotificationBox.tsx';
import { NotificationContainer } from './NotificationContainer.tsx';

const cross = page.getByAltText('close notification');

/**
 * Each call makes a fresh `onClick` mock, so calls are not carried from one test to another;
 * `changes` come last and win.
 */
function notification(changes: Partial<NotificationItem> = {}): NotificationItem {
  return {
    id: 'order-1',
    type: 'ok',
    title: 'Sent',
    text: 'Your order is on its way',
    onClick: vi.fn(),
    ...changes,
  };
}

// Puts the real clock back even when a test has failed halfway.
afterEach(() => vi.useRealTimers());

describe('NotificationContainer', () => {
  test('draws nothing without notifications', async () => {
    const { container } = await render(<NotificationContainer notifications={[]} />);
    expect(container).toBeEmptyDOMElement();
  });

  test('a notification without a time stays until it is tapped', async () => {
    vi.useFakeTimers();
    const item = notification({ timeout: 0 });
    await render(<NotificationContainer notifications={[item]} />);
    // A timeout of 0 counts as none, so the box shows its cross and sets no timer.
    await expect.element(cross).toBeVisible();
    vi.advanceTimersByTime(60_000);
    expect(item.onClick).not.toHaveBeenCalled();
    await page.getByTestId('notification-box').click();
    expect(item.onClick).toHaveBeenCalledOnce();
  });

  test('a notification with a time goes when it is up, counted from its first drawing', async () => {
    vi.useFakeTimers();
    const item = notification({ timeout: 5.2 });
    const screen = await render(<NotificationContainer notifications={[item]} />);
    await expect.element(cross).not.toBeInTheDocument();
    vi.advanceTimersByTime(5000);
    // A new time of 9 seconds must neither restart nor lengthen the first one.
    await screen.rerender(<NotificationContainer notifications={[{ ...item, timeout: 9 }]} />);
    // 5000 + 199 = 5199 ms, one short of the 5.2 s first given; the next millisecond reaches 5200.
    vi.advanceTimersByTime(199);
    expect(item.onClick).not.toHaveBeenCalled();
    vi.advanceTimersByTime(1);
    // The timer calls the handler without an argument, whereas a tap passes the click event.
    expect(item.onClick).toHaveBeenCalledExactlyOnceWith();
  });

  test('a notification that was removed calls nothing any more', async () => {
    vi.useFakeTimers();
    const item = notification({ timeout: 5 });
    const screen = await render(<NotificationContainer notifications={[item]} />);
    // Removing the box unmounts it, which clears its timer.
    await screen.rerender(<NotificationContainer notifications={[]} />);
    vi.advanceTimersByTime(5000);
    expect(item.onClick).not.toHaveBeenCalled();
  });
});

test('after Refresh, the focus goes on from the title that comes', async () => {
  const draw = (content: ReactNode) => <main>{content}</main>;
  const screen = await render(draw(<ErrorSplash btnLabel="Refresh" handleOnRefresh={() => {}} />));
  screen.getByRole('button', { name: 'Refresh' }).element().focus();
  await screen.rerender(draw('Loading'));
  // The focused button is gone, and the focus has to land on the surrounding `main` rather than be
  // lost.
  await expect.element(screen.getByRole('main')).toHaveFocus();
  await screen.rerender(
    draw(
      <h1 ref={takeLostFocus} tabIndex={-1}>
        Orders
      </h1>,
    ),
  );
  // Once the heading is drawn, it takes the focus over from `main`.
  await expect.element(screen.getByRole('heading')).toHaveFocus();
});

test('ErrorSplash offers to cancel only with both a label and a handler', async () => {
  const handleOnRefresh = vi.fn();
  const handleOnCancel = vi.fn();
  const panel = { error: 'No connection', btnLabel: 'Refresh', handleOnRefresh, cancelBtnLabel: 'Cancel' };
  // The label alone is given at first, which must not be enough for a cancel button.
  const screen = await render(<ErrorSplash {...panel} />);
  await expect.element(screen.getByRole('button', { name: 'Cancel' })).not.toBeInTheDocument();
  await screen.rerender(<ErrorSplash {...panel} handleOnCancel={handleOnCancel} />);
  await screen.getByRole('button', { name: 'Cancel' }).click();
  await screen.getByRole('button', { name: 'Refresh' }).click();
  // One call each shows that neither button sets off the other's handler.
  expect([handleOnCancel, handleOnRefresh].map((handler) => handler.mock.calls.length)).toEqual([1, 1]);
});
