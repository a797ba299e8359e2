import type { KeyboardEvent } from 'react';

/** Has a focused button take every character as a press, not only Enter and the blank. Other keys lead on, or away. */
export const byAnyKey =
  (press: () => void) =>
  ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): void => {
    if (key.length === 1 && key !== ' ' && !ctrlKey && !metaKey && !altKey) press();
  };
