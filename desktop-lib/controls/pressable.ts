import type { HTMLAttributes, KeyboardEvent, MouseEvent } from 'react';

type Press = MouseEvent<HTMLElement> | KeyboardEvent<HTMLElement>;

/** Whether a key presses a control. Tab, which moves the focus, and the browser's shortcuts do not. */
export const isPress = ({ key, ctrlKey, metaKey, altKey }: KeyboardEvent): boolean =>
  key === 'Enter' || (key.length === 1 && !ctrlKey && !metaKey && !altKey);

/**
 * Makes an element that is no native button work like one, by pointer and keyboard. `isOpen` is for those that
 * open something.
 */
export function pressable(onPress: (event: Press) => void, isOpen?: boolean): HTMLAttributes<HTMLElement> {
  return {
    role: 'button',
    tabIndex: 0,
    'aria-expanded': isOpen,
    onClick: onPress,
    onKeyDown: (event) => {
      if (!isPress(event)) return;
      event.preventDefault(); // Space would scroll the page.
      onPress(event);
    },
  };
}
