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
 * Gives the focus that went with the last page to the control that led away from this one, else to the title. Until
 * there is a title, the page holds the focus for it.
 */
export function focusPage(page: HTMLElement, control?: FocusedControl): void {
  if (document.activeElement !== document.body) return;
  const row = control && page.querySelector(`li[data-testid="${control.row}"]`);
  const opener = row?.querySelectorAll('button')[control?.position ?? 0];
  (opener ?? page.querySelector('h1') ?? page).focus({ preventScroll: true });
}

/** The `ref` of a title: takes the focus that its page holds. */
export function takePageFocus(title: HTMLElement | null): void {
  const { activeElement, body } = document;
  if (activeElement !== body && activeElement?.contains(title)) title?.focus({ preventScroll: true });
}
