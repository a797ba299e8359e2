import type { AriaAttributes, KeyboardEvent, MouseEvent } from 'react';

// Screen readers take the grid for a table. Its elements are plain ones, which can be laid out freely.
export const TABLE = { role: 'table' } as const;
export const ROW = { role: 'row' } as const;
export const ROWS = { role: 'rowgroup' } as const;
export const HEADER = { role: 'columnheader' } as const;
export const CELL = { role: 'cell' } as const;

/** The first cell of a row, which names it: by what it shows, or by a label elsewhere. */
export const rowHeader = (rest: Pick<AriaAttributes, 'aria-labelledby' | 'aria-colspan'> = {}) =>
  ({ role: 'rowheader', ...rest }) as const;

/** Makes a plain element work by a tap and by Enter. */
export const pressable = (press: () => void) => ({
  tabIndex: 0,
  onClick: press,
  onKeyDown: ({ key }: KeyboardEvent) => {
    if (key === 'Enter') press();
  },
});

/** Takes the focus away after a click, since a tooltip stays open with it. Presses by key keep the focus. */
export function releaseFocus({ detail }: MouseEvent): void {
  if (detail > 0 && document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

/** Makes a plain element one that opens something, which screen readers call a button. */
export const opener = (label: string, isOpen: boolean, press: () => void) =>
  ({ role: 'button', 'aria-label': label, 'aria-expanded': isOpen, ...pressable(press) }) as const;
