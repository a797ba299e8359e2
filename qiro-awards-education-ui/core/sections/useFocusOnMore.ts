import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { useLayoutEffect, useRef } from 'react';

const articlesIn = (list: Element | null) => [...(list?.querySelectorAll('.teaser__base') ?? [])];

/**
 * The button that lengthens a list goes with its last press, and the focus with it. Keyboard and screen reader go on
 * from the first article that this press has brought, also where it had to be fetched.
 */
export function useFocusOnMore(hasButton: boolean) {
  const list = useRef<HTMLDivElement>(null);
  const shown = useRef<number>(null);

  useLayoutEffect(() => {
    if (hasButton || shown.current === null) return;
    const articles = articlesIn(list.current);
    // The services may have promised more than they had.
    const next = articles[shown.current] ?? articles.at(-1);
    takeLostFocus(next?.querySelector('a') ?? null);
    shown.current = null;
  }, [hasButton]);

  return {
    list,
    /** To be called with each press. */
    keepPlace: () => {
      shown.current = articlesIn(list.current).length;
    },
  };
}
