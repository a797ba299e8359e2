import type { ComponentProps, KeyboardEvent, MouseEvent } from 'react';
import { Rect } from './Rect.ts';

/** What happened to an anchor, and where it stands. */
export type WithRect<Event> = Event & { rect: Rect };

export interface SelectorProps extends Omit<ComponentProps<'span'>, 'onClick' | 'onKeyDown'> {
  onClick: (event: WithRect<MouseEvent>) => void;
  /** Called for the keys that press a button: Enter and Space. */
  onKeyDown: (event: WithRect<KeyboardEvent>) => void;
}

/** The anchor of a global flyout. Its owner keeps the `rect` that the handlers get and gives it to the flyout. */
export function Selector({ onClick, onKeyDown, ...rest }: SelectorProps) {
  // No native button, which would click as well when a key presses it.
  const props: ComponentProps<'span'> = {
    role: 'button',
    tabIndex: 0,
    ...rest,
    onClick: (event) => onClick(withRect(event)),
    onKeyDown: (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onKeyDown(withRect(event));
    },
  };
  return <span {...props} />;
}

function withRect<Event extends MouseEvent | KeyboardEvent>(event: Event): WithRect<Event> {
  const { target } = event;
  const read = target instanceof Element ? () => target.getBoundingClientRect() : undefined;
  return Object.assign(event, { rect: new Rect(read) });
}
