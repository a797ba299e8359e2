import { useEffect, useRef, useState } from 'react';

/** Milliseconds between a change of a typed text and its check. */
const INPUT_VALIDATION_DELAY = 100;

/**
 * Whether a typed text is marked as wrong: a moment after each change, so that no message flashes up between two
 * letters. Only the mark waits: what may be done with the text is known at once. `undefined` leaves the mark as it is.
 */
export function useMarkedWrong(text: string, isWrong: boolean | undefined): boolean {
  const [isMarked, setMarked] = useState(false);
  const checked = useRef(text);
  useEffect(() => {
    if (checked.current === text) return;
    checked.current = text;
    if (isWrong !== undefined) setTimeout(() => setMarked(isWrong), INPUT_VALIDATION_DELAY);
  }, [text, isWrong]);
  return isMarked;
}
