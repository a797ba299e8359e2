import { useEffect, useState } from 'react';

/** Milliseconds between a change of a typed text and the mark that it is wrong. */
const INPUT_VALIDATION_DELAY = 100;

/**
 * What is wrong with a typed text, a moment after it became so: no message flashes up between two letters. Only the
 * mark waits: what may be done with the text is known at once. `undefined` leaves the mark as it is.
 */
export function useMarkedWrong<Fault>(fault: Fault | undefined): Fault | undefined {
  const [marked, setMarked] = useState<Fault>();
  useEffect(() => {
    if (fault === undefined) return;
    const timer = setTimeout(() => setMarked(() => fault), INPUT_VALIDATION_DELAY);
    return () => clearTimeout(timer);
  }, [fault]);
  return marked;
}
