/** The control with the focus in a row of a page. The row is drawn anew when the page shows again. */
export interface FocusedControl {
  row: string;
  /** Its place among the buttons of the row. */
  position: number;
}

export function findFocusedControl(page: HTMLElement): FocusedControl | undefined {
  const control = document.activeElement;
  if (!(control instanceof HTMLButtonElement) || !page.contains(control)) return undefined;
  const row = control.closest('li');
  const name = row?.dataset.testid;
  return name ? { row: name, position: [...row.querySelectorAll('button')].indexOf(control) } : undefined;
}

/**
 * The last page has taken the focus with it. On the way back, the control that led away from this page gets it again,
 * otherwise the title. Where the title is still to come, the page itself has the focus until then.
 */
export function focusPage(page: HTMLElement, control?: FocusedControl): void {
  if (document.activeElement !== document.body) return;
  const row = control && page.querySelector(`li[data-testid="${control.row}"]`);
  const opener = row?.querySelectorAll('button')[control?.position ?? 0];
  (opener ?? page.querySelector('h1') ?? page).focus({ preventScroll: true });
}

/** The `ref` of a title that was drawn after its page: takes the focus over from it. */
export function takePageFocus(title: HTMLElement | null): void {
  const { activeElement, body } = document;
  if (activeElement !== body && activeElement?.contains(title)) title?.focus({ preventScroll: true });
}
