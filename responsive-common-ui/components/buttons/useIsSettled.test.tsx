/*
 * Steps a faked clock through useIsSettled: out of view, in view with repeated taps, left alone,
 * and out of view again.
 */
import { act } from 'react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { useIsSettled } from './useIsSettled.ts';

test('a button opens once it has been in view and nobody taps on and on', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  const { result, rerender } = await renderHook((isInView: boolean | undefined) =>
    useIsSettled(isInView ?? false),
  );
  const pass = (time: number) => act(() => vi.advanceTimersByTime(time));
  await pass(2000);
  expect(result.current).toBe(false);

  await rerender(true);
  // Each pause stays under 1200 ms, though together they make 3580, so the hook stays false only
  // because each pointerup starts the wait afresh.
  for (const rhythm of [300, 480, 700, 1000, 1100]) {
    await pass(rhythm);
    expect(result.current).toBe(false);
    window.dispatchEvent(new PointerEvent('pointerup'));
  }
  // Counted from the last pointerup: still closed at 1199 ms, open at 1200.
  await pass(1199);
  expect(result.current).toBe(false);
  await pass(1);
  expect(result.current).toBe(true);

  await rerender(false);
  expect(result.current).toBe(false);
});
