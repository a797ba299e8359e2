import { useEffect } from 'react';
import { isReachable } from './isReachable.ts';

/** What can be loaded before it is needed, such as a component of `onDemand`. */
export interface LoadedAhead {
  preload: () => Promise<unknown>;
}

/** How long the first screen has the connection for itself, in ms. */
const HEAD_START = 1000;

/** Ends with what was asked for last. */
let queue: Promise<unknown> | undefined;

/**
 * Loads the code of what can be reached from a screen, so that it is there before the tap: one part after another, the
 * likeliest first. Nothing is loaded while the participant saves data. Keep the list between renders: another one is
 * queued again.
 */
export function useLoadAhead(parts: readonly LoadedAhead[]): void {
  useEffect(() => {
    queue ??= new Promise((resolve) => setTimeout(resolve, HEAD_START));
    queue = queue.then(() => load(parts));
  }, [parts]);
}

/** What was asked for before. It is there, or is asked for once more when it shows. */
const asked = new WeakSet<LoadedAhead>();

async function load(parts: readonly LoadedAhead[]): Promise<void> {
  const missing = parts.filter((part) => !asked.has(part));
  if (missing.length === 0 || savesData() || !(await isReachable())) return;
  for (const part of missing) {
    asked.add(part);
    await part.preload().catch(() => {});
  }
}

/** Not every browser tells. */
const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
