import { useEffect, useState } from 'react';

/** In ms, longer than the pause between the taps of somebody who taps on without looking. */
const LONGEST_TIME = 1200;

/**
 * Whether something has been in view long enough for a tap to mean it. Taps that follow one another, such as those of
 * a double tap on Next, renew the wait: they also fall on a closed button, where no click tells of them. Scrolling does
 * not, since it ends without "pointerup".
 */
export function useIsSettled(isInView: boolean): boolean {
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isInView) return;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      clearTimeout(timer);
      timer = setTimeout(() => {
        removeEventListener('pointerup', wait, true);
        setIsSettled(true);
      }, LONGEST_TIME);
    };
    wait();
    addEventListener('pointerup', wait, true);
    return () => {
      clearTimeout(timer);
      removeEventListener('pointerup', wait, true);
      setIsSettled(false);
    };
  }, [isInView]);
  return isSettled;
}
