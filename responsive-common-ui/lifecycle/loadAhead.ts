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
 * likeliest first. Nothing is loaded while the participant saves data.
 */
export function useLoadAhead(parts: readonly LoadedAhead[]): void {
  useEffect(() => {
    queue ??= new Promise((resolve) => setTimeout(resolve, HEAD_START));
    for (const part of parts) queue = queue.then(() => load(part)).catch(() => {});
  }, [parts]);
}

async function load({ preload }: LoadedAhead): Promise<void> {
  if (!savesData() && (await isReachable())) await preload();
}

/** Not every browser tells. */
const savesData = () => (navigator as { connection?: { saveData?: boolean } }).connection?.saveData === true;
