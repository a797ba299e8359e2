import { useEffect, useRef } from 'react';
import { say } from './say.ts';

/** Milliseconds without a letter after which a text counts as typed. */
const PAUSE = 1000;

/** Says what is wrong with a field once typing has paused, and later that it is right again. */
export function useFault(fault: string): void {
  const told = useRef('');
  // Each letter draws the message anew, and puts it off.
  useEffect(() => {
    if (fault === told.current) return;
    const timer = setTimeout(() => {
      say(fault);
      told.current = fault;
    }, PAUSE);
    return () => clearTimeout(timer);
  });
  useEffect(
    () => () => {
      if (told.current) tellOnceCorrected(document.activeElement);
    },
    [],
  );
}

/** Asks the field itself: a message also goes with its screen, or where the field was emptied. */
function tellOnceCorrected(field: Element | null): void {
  setTimeout(() => {
    const isCorrected =
      field instanceof HTMLInputElement &&
      field === document.activeElement &&
      field.value !== '' &&
      field.ariaInvalid !== 'true';
    const { corrected } = document.querySelector<HTMLElement>('[data-corrected]')?.dataset ?? {};
    if (isCorrected && corrected) say(corrected);
  }, PAUSE);
}
