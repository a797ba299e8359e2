import { useEffect, useState } from 'react';

/** The longest time in ms between two taps of somebody who does not look at what is tapped. */
const LONGEST_TIME = 500;

/**
 * Whether something has been in view long enough for a tap to mean it. Taps that follow one another, such as those of
 * a double tap on Next, renew the wait: they also fall on a closed button, where no click tells of them.
 */
export function useIsSettled(isInView: boolean): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isInView) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        removeEventListener('pointerdown', wait, true);
        setIsSettled(true);
      }, LONGEST_TIME);
    };
    wait();
    addEventListener('pointerdown', wait, true);
    return () => {
      clearTimeout(timer);
      removeEventListener('pointerdown', wait, true);
      setIsSettled(false);
    };
  }, [isInView]);
  return isSettled;
}
