import { useLayoutEffect, useRef } from 'react';
import { takeLostFocus } from '../takeLostFocus.ts';

/** What is inert for a while loses the focus: gives it back afterwards, unless it has found another place. */
export function useFocusAfter(isInert: boolean): void {
  const place = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const { activeElement } = document;
    if (!isInert) takeLostFocus(place.current);
    else place.current = activeElement instanceof HTMLElement ? activeElement : null;
  }, [isInert]);
}
