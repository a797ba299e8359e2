import { takeLostFocus } from '@zek/responsive-common-ui/lost-focus';
import { useFocusAfter } from '@zek/responsive-common-ui/status';
import { useLayoutEffect } from 'react';

/** The heading of a page that came while the wizard was busy, when nothing on it could take the focus. */
let awaited: HTMLElement | null = null;

/**
 * Shows a new page from its top, and gives its heading the focus. What led there is gone: a keyboard or a screen
 * reader would begin just anywhere.
 */
export function focusHeading(heading: HTMLElement | null): void {
  if (!heading) return;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
  awaited = document.activeElement === heading ? null : heading;
  window.scrollTo(0, 0);
}

/** Gives the focus back once the wizard is not busy any more: to the page that came meanwhile, if one did. */
export function useBusyFocus(isBusy: boolean): void {
  useLayoutEffect(() => {
    if (isBusy) return;
    takeLostFocus(awaited);
    awaited = null;
  }, [isBusy]);
  useFocusAfter(isBusy);
}
