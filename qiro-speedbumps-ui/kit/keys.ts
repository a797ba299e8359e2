import type { KeyboardEvent } from 'react';

/** Lets Enter work a field that by itself only takes Space. */
export const onEnter = (action: () => void) => (event: KeyboardEvent) => {
  if (event.code === 'Enter') {
    event.preventDefault();
    action();
  }
};
