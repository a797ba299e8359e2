import { useEffect, useReducer } from 'react';
import { kitLine } from '../../line.ts';
import { useWindowHeight } from './useWindowHeight.ts';

/** The height in px that a list has for its rows: that of its container or the window, less what stands above. */
export function useViewHeight(containerHeight: number | undefined, heightAbove: number): number {
  const windowHeight = useWindowHeight();
  const height = (containerHeight || windowHeight) - heightAbove;
  // Where a list does not follow its owner, the height changes with the window alone.
  const [measuredHeight, measure] = useReducer(() => height, height);

  useEffect(() => {
    if (kitLine.followsOwnersHeight) return;
    window.addEventListener('resize', measure);
    return () => window.removeEventListener('resize', measure);
  }, []);

  return kitLine.followsOwnersHeight ? height : measuredHeight;
}
