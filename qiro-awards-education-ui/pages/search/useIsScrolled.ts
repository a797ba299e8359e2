import { type RefObject, useEffect, useState } from 'react';

/** Pixels between the top of the view and a list, below which the header above it gives way. */
const NEAR = 140;
const NEAR_AT_FIRST = 70;

/** Whether the page is scrolled so far that a list comes close to the top of the view. */
export function useIsScrolled(list: RefObject<Element | null>): boolean {
  const [isScrolled, setScrolled] = useState(false);
  useEffect(() => {
    const distance = () => list.current?.getBoundingClientRect().top ?? NEAR;
    setScrolled(distance() < NEAR_AT_FIRST);
    const onScroll = () => {
      const top = distance();
      if (top !== 0) requestAnimationFrame(() => setScrolled(top < NEAR));
    };
    window.addEventListener('scroll', onScroll, { passive: true });
    return () => window.removeEventListener('scroll', onScroll);
  }, [list]);
  return isScrolled;
}
