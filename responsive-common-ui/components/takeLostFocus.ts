/**
 * The `ref` of a screen's title. It takes the focus that was lost with the screen before, or that an element around it
 * has kept, so that keyboard and screen reader go on from there.
 */
export function takeLostFocus(title: HTMLElement | null): void {
  // The body contains every title.
  if (title && document.activeElement?.contains(title)) title.focus({ preventScroll: true });
}
