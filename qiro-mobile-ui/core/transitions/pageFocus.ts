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

/** Gives the focus that went with the last page to the control that led away from this one, else to the title. */
export function focusPage(page: HTMLElement, control: FocusedControl | undefined): void {
  const title = page.querySelector('h1');
  if (document.activeElement !== document.body && document.activeElement !== title) return;
  const row = control && page.querySelector(`li[data-testid="${control.row}"]`);
  const target = row?.querySelectorAll('button')[control?.position ?? 0] ?? title;
  target?.focus({ preventScroll: true });
}
