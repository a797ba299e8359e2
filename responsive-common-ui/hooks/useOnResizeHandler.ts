/*
 * Keeps an element's box size in state, 0 by 0 until the effect has measured it, then follows
 * resize events at a throttled pace.
 */
import { type RefObject, useEffect, useState } from 'react';
import { throttle } from '../timing/throttle.ts';

/** The element's size in px, measured again while `target` is resized. */
export function useOnResizeHandler(
  target: EventTarget,
  reference: RefObject<HTMLElement | null>,
): [width: number, height: number] {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });

  useEffect(() => {
    const measure = () => {
      if (reference.current) setSize(reference.current.getBoundingClientRect());
    };
    const handleResize = throttle(measure);
    measure();
    target.addEventListener('resize', handleResize, true);
    // Removal needs the same throttled function and capture flag, or the listener would stay.
    return () => target.removeEventListener('resize', handleResize, true);
  }, [target, reference]);

  return [width, height];
}
