import { useEffect, useRef } from 'react';

/** [true] while the element is drawn for the first time, [false] from then on. */
export function useInitialRender(): [isInitialRender: boolean] {
  const isInitialRender = useRef(true);
  useEffect(() => {
    isInitialRender.current = false;
  }, []);
  return [isInitialRender.current];
}
