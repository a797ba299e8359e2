import { useSyncExternalStore } from 'react';

let running = new Set<Promise<unknown>>();
const listeners = new Set<() => void>();

const change = (next: Iterable<Promise<unknown>>) => {
  running = new Set(next);
  for (const listener of listeners) listener();
};

/** Keeps the wizard's loader up until the work has ended, either way. */
export async function whileBusy<Result>(work: Promise<Result>): Promise<Result> {
  change([...running, work]);
  try {
    return await work;
  } finally {
    change([...running].filter((other) => other !== work));
  }
}

/** Forgets what a closed wizard was waiting for: the next one would show its loader until that ends. */
export const forgetWork = () => change([]);

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => listeners.delete(listener);
};

/** Whether the loader covers the wizard. */
export const useIsBusy = () => useSyncExternalStore(subscribe, () => running.size > 0);
