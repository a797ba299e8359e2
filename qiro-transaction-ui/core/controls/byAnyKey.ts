import type { KeyboardEvent } from 'react';

/**
 * Lets every character key press a focused button, besides Enter and the blank, which do so anyway. Keys such as Tab
 * and Escape keep their own work.
 */
export const byAnyKey =
  (press: () => void) =>
  ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): void => {
    if (key.length === 1 && key !== ' ' && !ctrlKey && !metaKey && !altKey) press();
  };
