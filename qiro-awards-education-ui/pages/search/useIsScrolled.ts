import { type RefObject, useEffect, useState } from 'react';

/** How close to the top of the view a list must come, in pixels, for the header above it to become smaller. */
const NEAR = 140;
const NEAR_AT_FIRST = 70;

/** Whether the page is scrolled so far that a list comes close to the top of the view. */
export function useIsScrolled(list: RefObject<Element | null>): boolean {
  const [isScrolled, setScrolled] = useState(false);
  useEffect(() => {
    const isNearer = (limit: number) => (list.current?.getBoundingClientRect().top ?? limit) < limit;
    setScrolled(isNearer(NEAR_AT_FIRST));
    const onScroll = () => setScrolled(isNearer(NEAR));
    window.addEventListener('scroll', onScroll, { passive: true });
    return () => window.removeEventListener('scroll', onScroll);
  }, [list]);
  return isScrolled;
}
