import { useEffect, useState } from 'react';

/** Whether something is drawn that comes and goes: while it shows, and for the milliseconds that it takes to leave. */
export function useIsDrawn(isShown: boolean, leavingTime: number): boolean {
  const [isDrawn, setDrawn] = useState(isShown);
  if (isShown && !isDrawn) setDrawn(true);

  useEffect(() => {
    if (isShown) return;
    const timer = setTimeout(() => setDrawn(false), leavingTime);
    return () => clearTimeout(timer);
  }, [isShown, leavingTime]);

  return isDrawn;
}
