import { expect, onTestFinished, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { Binding } from './Binding.tsx';
import { Button } from './Button.tsx';

test('what binds is out of reach for hurried taps, but not for the keyboard', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const onClick = vi.fn();
  const { container } = await render(
    <Binding>
      <Button label="Done" onClick={onClick} />
    </Binding>,
  );
  const button = container.querySelector('button');
  const isInReach = () => {
    const { left, top, width, height } = button?.getBoundingClientRect() ?? new DOMRect();
    return document.elementFromPoint(left + width / 2, top + height / 2) === button;
  };
  expect(isInReach()).toBe(false);
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  expect(onClick).toHaveBeenCalledOnce();

  vi.advanceTimersByTime(1200);
  await expect.poll(isInReach).toBe(true);
});
