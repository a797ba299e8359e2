/*
 * Renders a Button inside Binding on a faked clock: no pointer reaches it at first, Tab and Enter
 * press it all the same, and after the wait it comes within reach.
 */
import { isInReach } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Binding } from './Binding.tsx';
import { Button } from './Button.tsx';

test('what binds is out of reach for hurried taps, but not for the keyboard', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const onClick = vi.fn();
  await render(
    <Binding>
      <Button label="Done" onClick={onClick} />
    </Binding>,
  );
  const button = page.getByRole('button').element();
  expect(isInReach(button)).toBe(false);
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(onClick).toHaveBeenCalledOnce();

  // The whole wait at once: the press came from the keyboard, so no pointerup has renewed it.
  vi.advanceTimersByTime(1200);
  await expect.poll(() => isInReach(button)).toBe(true);
});
