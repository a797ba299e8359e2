import { useEffect, useRef } from 'react';

/** Calls `action` once for each time that the component is put on the screen, also where React mounts it twice. */
export function useOnceShown(action: () => void): void {
  const isDone = useRef(false);
  useEffect(() => {
    if (isDone.current) return;
    isDone.current = true;
    action();
  });
}
