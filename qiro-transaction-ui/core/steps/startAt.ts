/**
 * Shows a new page from its top, and gives its heading the focus. What led there is gone: a keyboard or a screen
 * reader would begin just anywhere.
 */
export function startAt(heading: HTMLElement | null): void {
  if (!heading) return;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
  window.scrollTo(0, 0);
}
