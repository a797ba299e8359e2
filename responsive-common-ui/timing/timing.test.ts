/*
 * Checks the rate limiters against a fake clock, so that bursts and waits pass without real time.
 * Each test makes calls, moves the clock by hand and compares the runs it recorded. Real timers
 * come back after each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { debounce } from './debounce.ts';
import { throttle } from './throttle.ts';

beforeEach(() => {
  // Far from 0, because throttle reads a latest run of 0 as none yet: at a clock of 0 the first
  // call would wait.
  vi.useFakeTimers({ now: 1_709_596_800_000 });
});
afterEach(() => {
  vi.useRealTimers();
});

describe('throttle', () => {
  // Calls named by their time, at 0, 100 and 200 ms; the wait is 300 ms.
  test.each([
    [undefined, ['0 at 0', '200 at 300']],
    [{ leading: false }, ['200 at 300']],
    [{ trailing: false }, ['0 at 0']],
  ])('with %j a burst runs %j', (options, expected) => {
    const start = Date.now();
    const runs: string[] = [];
    const limited = throttle((name: number) => runs.push(`${name} at ${Date.now() - start}`), 300, options);
    for (const time of [0, 100, 200]) {
      limited(time);
      vi.advanceTimersByTime(100);
    }
    vi.runAllTimers();
    expect(runs).toEqual(expected);
  });

  test('gives the result of the latest run and keeps the receiver', () => {
    const counter = {
      count: 1,
      add: throttle(function (this: { count: number }, step: number) {
        this.count += step;
        return this.count;
      }),
    };
    // The second call only waits, so it returns the first run's 2; its own step makes 2 + 10 = 12
    // later.
    expect([counter.add(1), counter.add(10)]).toEqual([2, 2]);
    vi.advanceTimersByTime(300);
    expect(counter.count).toBe(12);
  });

  test('runs nothing after it was cancelled, and the next call at once', () => {
    const run = vi.fn();
    const limited = throttle(run);
    limited('first');
    limited('dropped');
    limited.cancel();
    vi.advanceTimersByTime(100);
    // Only 100 of the 300 ms have passed, but cancelling also forgot the latest run.
    limited('next');
    vi.runAllTimers();
    expect(run.mock.calls).toEqual([['first'], ['next']]);
  });

  test('runs at once when the clock was set back', () => {
    const run = vi.fn();
    const limited = throttle(run);
    limited('before');
    // The remaining wait becomes 300 + 60000 ms, more than the whole wait, which throttle takes as
    // a reason to run.
    vi.setSystemTime(Date.now() - 60_000);
    limited('after');
    expect(run).toHaveBeenLastCalledWith('after');
  });
});

test('debounce runs once after a burst, with the latest arguments', () => {
  const run = vi.fn();
  const delayed = debounce(run, 300);
  delayed('first');
  vi.advanceTimersByTime(299);
  delayed('second');
  vi.advanceTimersByTime(299);
  expect(run).not.toHaveBeenCalled();
  // The second call at 299 ms moved the run to 599 ms.
  vi.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['second']]);
});
