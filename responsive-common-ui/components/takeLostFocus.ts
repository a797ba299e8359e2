/**
 * The `ref` of a screen's title that can take the focus: keyboard and screen reader go on from there once the screen
 * before is gone.
 */
export function takeLostFocus(title: HTMLElement | null): void {
  if (document.activeElement === document.body) title?.focus({ preventScroll: true });
}
