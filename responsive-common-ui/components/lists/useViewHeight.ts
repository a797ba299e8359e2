import { useEffect, useReducer } from 'react';
import { kitLine } from '../../line.ts';
import { useWindowHeight } from './useWindowHeight.ts';

/** The height in px that a list has for its rows: that of its container or the window, less what stands above. */
export function useViewHeight(containerHeight: number | undefined, heightAbove: number): number {
  const windowHeight = useWindowHeight();
  const height = (containerHeight || windowHeight) - heightAbove;
  // Keeps the height of the first drawing, until `measure` takes that of the latest.
  const [measuredHeight, measure] = useReducer(() => height, height);

  useEffect(() => {
    if (kitLine.followsOwnersHeight) return;
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, []);

  return kitLine.followsOwnersHeight ? height : measuredHeight;
}
