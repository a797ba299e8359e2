import { cloneElement, type HTMLAttributes, type ReactElement, type RefAttributes } from 'react';

/** What the element that a tooltip hangs on must take. */
export type AnchorProps = HTMLAttributes<HTMLElement> & RefAttributes<HTMLElement>;

interface Toggle {
  isOpen: boolean;
  tooltipId: string;
  onToggle: (anchor: HTMLElement) => void;
}

/** The anchor as a button, whatever element it is: a tap, Enter and Space call `onToggle`. */
export function asToggle(anchor: ReactElement<AnchorProps>, { isOpen, tooltipId, onToggle }: Toggle) {
  const { onClick, style } = anchor.props;
  return cloneElement(anchor, {
    role: 'button',
    tabIndex: 0,
    'aria-expanded': isOpen,
    'aria-describedby': isOpen ? tooltipId : undefined,
    style: { ...style, cursor: 'pointer' },
    onClick: (event) => {
      onClick?.(event);
      onToggle(event.currentTarget);
    },
    onKeyDown: (event) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault(); // A native button would click twice, and Space would scroll the page.
      event.currentTarget.click();
    },
  });
}
