import { useEffect } from 'react';
import { throttle } from '../timing/throttle.ts';

/** Calls `handler` at most every 300 ms while `target`, or anything inside it, scrolls. */
export function useOnScrollHandler(target: EventTarget, handler: (event: Event) => void): void {
  useEffect(() => {
    const handleScroll = throttle(handler);
    target.addEventListener('scroll', handleScroll, true);
    return () => target.removeEventListener('scroll', handleScroll, true);
  }, [target, handler]);
}
