import { type RefObject, useEffect, useState } from 'react';

/**
 * While its caller is on the page: keeps the page behind from scrolling and the focus within `overlay`,
 * which stands in a portal of its own. Gives both back afterwards.
 */
export function useHeldPage(overlay: RefObject<HTMLElement | null>): void {
  // Read before anything inside the overlay takes the focus.
  const [focusedBefore] = useState(() => document.activeElement);

  useEffect(() => {
    const { body, activeElement } = document;
    const overflowBefore = body.style.overflow;
    const heldBack = [...body.children].filter(
      (element): element is HTMLElement =>
        element instanceof HTMLElement &&
        !element.inert &&
        !element.contains(overlay.current) &&
        !element.matches('[data-above-dialogs]'),
    );
    body.style.overflow = 'hidden';
    for (const element of heldBack) {
      element.inert = true;
    }
    if (!overlay.current?.contains(activeElement)) {
      overlay.current?.focus();
    }
    return () => {
      body.style.overflow = overflowBefore;
      for (const element of heldBack) {
        element.inert = false;
      }
      if (focusedBefore instanceof HTMLElement) {
        focusedBefore.focus();
      }
    };
  }, [overlay, focusedBefore]);
}
