import { getNow } from './getNow.ts';

export interface ThrottleOptions {
  /** Run at the start of a burst. */
  leading?: boolean;
  /** Run the last call of a burst at the end of its wait. */
  trailing?: boolean;
}

/**
 * A function that runs `run` at most once per `wait` ms and returns the result of its latest run.
 * Its `cancel` drops a run that is still to come.
 */
export function throttle<This, Arguments extends unknown[], Result>(
  run: (this: This, ...given: Arguments) => Result,
  wait = 300,
  { leading = true, trailing = true }: ThrottleOptions = {},
) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let latestCall: { receiver: This; given: Arguments } | undefined;
  let latestRun = 0;
  let result: Result | undefined;

  function stopTimer() {
    clearTimeout(timer);
    timer = undefined;
  }

  function runLatestCall() {
    if (!latestCall) return;
    result = run.apply(latestCall.receiver, latestCall.given);
    // `run` may itself have made a call, which now waits for its turn.
    if (timer === undefined) latestCall = undefined;
  }

  function limited(this: This, ...given: Arguments): Result | undefined {
    const now = getNow();
    if (latestRun === 0 && !leading) latestRun = now;
    const remaining = wait - (now - latestRun);
    latestCall = { receiver: this, given };

    // More than the whole wait remains only after the clock was set back.
    if (remaining <= 0 || remaining > wait) {
      stopTimer();
      latestRun = now;
      runLatestCall();
    } else if (timer === undefined && trailing) {
      timer = setTimeout(() => {
        latestRun = leading ? getNow() : 0;
        timer = undefined;
        runLatestCall();
      }, remaining);
    }
    return result;
  }

  limited.cancel = () => {
    stopTimer();
    latestRun = 0;
    latestCall = undefined;
  };
  return limited;
}
