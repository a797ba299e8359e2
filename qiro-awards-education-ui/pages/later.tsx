import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { type ComponentType, type ReactNode, useEffect } from 'react';
import { useAppDispatch } from '#core/app/store.ts';
import { newError } from '#core/errors/portalError.ts';

type LaterParts = typeof import('./laterParts.ts');

const preloads: (() => void)[] = [];

/** What the first screen of a phone does without. All of it comes in one file. */
export function later<Props extends object>(
  choose: (parts: LaterParts) => ComponentType<Props>,
  Placeholder?: () => ReactNode,
) {
  const Part = onDemand(async () => choose(await import('./laterParts.ts')), { Placeholder, Failure });
  preloads.push(Part.preload);
  return Part;
}

/** Loads the other parts once the first screen shows, so that nobody waits for them. */
export function useLaterParts(): void {
  useEffect(() => {
    for (const preload of preloads) preload();
  }, []);
}

/** Without its code the portal cannot go on, and offers to start anew. */
function Failure() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(newError('error.default')), [dispatch]);
  return null;
}

/** Cleans texts of the services by a library that the first screen does without. */
export const SafeContent = later((parts) => parts.SafeContent);
