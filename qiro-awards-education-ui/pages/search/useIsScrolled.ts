import { type RefObject, useEffect, useState } from 'react';

/** How close to the top of the view a list must come, in pixels, for the header above it to become smaller. */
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
      // A list that is not laid out gives 0 as well, which says nothing of its place.
      if (top !== 0) requestAnimationFrame(() => setScrolled(top < NEAR));
    };
    window.addEventListener('scroll', onScroll, { passive: true });
    return () => window.removeEventListener('scroll', onScroll);
  }, [list]);
  return isScrolled;
}
