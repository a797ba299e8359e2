import { useSyncExternalStore } from 'react';

/** The width classes of the window, by media query. */
const QUERIES = {
  xsmall: '(max-width: 599px)',
  small: '(min-width: 600px) and (max-width: 1023px)',
  medium: '(min-width: 1024px) and (max-width: 1279px)',
  large: '(min-width: 1280px)',
} as const;

function useMediaQuery(query: string): boolean {
  return useSyncExternalStore(
    (onChange) => {
      const list = window.matchMedia(query);
      list.addEventListener('change', onChange);
      return () => list.removeEventListener('change', onChange);
    },
    () => window.matchMedia(query).matches,
  );
}

/** Tells in which width class the window is, now and whenever that changes. */
export function useSizes(): Record<keyof typeof QUERIES, boolean> {
  return {
    xsmall: useMediaQuery(QUERIES.xsmall),
    small: useMediaQuery(QUERIES.small),
    medium: useMediaQuery(QUERIES.medium),
    large: useMediaQuery(QUERIES.large),
  };
}
