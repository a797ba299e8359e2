/** Brings an element to the middle of the view, after a moment in which messages take their places. */
export function scrollIntoViewSoon(element: Element | null | undefined, delay = 100): void {
  if (element) setTimeout(() => element.scrollIntoView({ behavior: 'smooth', block: 'center' }), delay);
}
