/**
 * The `ref` of a screen's title that can take the focus: keyboard and screen reader go on from there once the screen
 * before is gone, or where a place has kept the focus for a title within it.
 */
export function takeLostFocus(title: HTMLElement | null): void {
  // The body contains every title.
  if (title && document.activeElement?.contains(title)) title.focus({ preventScroll: true });
}
