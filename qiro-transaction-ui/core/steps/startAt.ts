/** Lets eye, keyboard and screen reader begin a new page at its heading: what led there is gone. */
export function startAt(heading: HTMLElement | null): void {
  if (!heading) return;
  heading.tabIndex = -1;
  heading.focus({ preventScroll: true });
  window.scrollTo(0, 0);
}
