import { type RefObject, useLayoutEffect, useState } from 'react';

/**
 * Whether the element's content is wider and higher than the element: measured before it is first painted, after each
 * resize of the window and once a typeface has come, and told to `onMeasure`.
 */
export function useIsOverflow(
  reference: RefObject<HTMLElement | null>,
  onMeasure?: (overflow: { x: boolean; y: boolean }) => void,
): [overflowsHorizontally: boolean, overflowsVertically: boolean] {
  const [x, setX] = useState(false);
  const [y, setY] = useState(false);

  useLayoutEffect(() => {
    const measure = () => {
      const element = reference.current;
      if (!element) return;
      const overflow = {
        x: element.scrollWidth > element.clientWidth,
        y: element.scrollHeight > element.clientHeight,
      };
      setX(overflow.x);
      setY(overflow.y);
      onMeasure?.(overflow);
    };
    measure();
    window.addEventListener('resize', measure);
    document.fonts.addEventListener('loadingdone', measure);
    return () => {
      window.removeEventListener('resize', measure);
      document.fonts.removeEventListener('loadingdone', measure);
    };
  }, [reference, onMeasure]);

  return [x, y];
}
