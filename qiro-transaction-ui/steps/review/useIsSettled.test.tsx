/*
 * Drives the hook through its wait on faked time, first out of view, then in view with taps, and
 * last out of view again.
 */
import { act } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useIsSettled } from './useIsSettled.ts';

test('a button opens once it has been in view without a tap for half a second', async () => {
  // Only these two timers are faked; everything else keeps running on real time.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { result, rerender } = await renderHook((isInView: boolean | undefined) =>
    useIsSettled(isInView ?? false),
  );
  const pass = (time: number) => act(() => vi.advanceTimersByTime(time));
  await pass(600);
  expect(result.current).toBe(false);

  await rerender(true);
  // Each round stops at 400 of the 500 ms and then taps, so 1200 ms pass in view without the
  // button opening.
  for (const _ of [1, 2, 3]) {
    await pass(400);
    expect(result.current).toBe(false);
    window.dispatchEvent(new PointerEvent('pointerdown'));
  }
  await pass(499);
  expect(result.current).toBe(false);
  await pass(1);
  expect(result.current).toBe(true);

  await rerender(false);
  expect(result.current).toBe(false);
});
