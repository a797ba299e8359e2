import type { LoadedAhead } from '@zek/responsive-common-ui/load-ahead';
import { onDemand } from '@zek/responsive-common-ui/on-demand';
import { type ComponentType, useEffect } from 'react';
import { Spinner } from '#core/controls/Spinner.tsx';
import { newError } from '#core/errors/portalError.ts';
import { useAppDispatch } from '#core/state.ts';

type LaterParts = typeof import('./laterParts.ts');

/** What is loaded as soon as the first page has come to rest. All of it is one file. */
export const loadedAhead: LoadedAhead[] = [];

/** A part that the first screen of a phone does not need. */
function later<Props extends object>(
  choose: (parts: LaterParts) => ComponentType<Props>,
  substitutes: Parameters<typeof onDemand>[1],
) {
  const Part = onDemand(async () => choose(await import('./laterParts.ts')), substitutes);
  loadedAhead.push(Part);
  return Part;
}

/** A page that loads after the first one. */
export const laterPage = <Props extends object>(choose: (parts: LaterParts) => ComponentType<Props>) =>
  later(choose, { Placeholder: Spinner, Failure: PageFailure });

/** Offers to start the portal anew. */
function PageFailure() {
  const dispatch = useAppDispatch();
  useEffect(() => void dispatch(newError('error.default')), [dispatch]);
  return null;
}

/** Cleans texts of the services by a large library. Where that cannot be loaded, the page does without the text. */
export const SafeContent = later((parts) => parts.SafeContent, { Failure: () => null });
