/** Whether a finger that comes down where a control stands would press it. */
export function isInReach(control: Element): boolean {
  const { left, top, width, height } = control.getBoundingClientRect();
  return control.contains(document.elementFromPoint(left + width / 2, top + height / 2));
}
