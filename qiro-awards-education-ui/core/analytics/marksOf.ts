/** What reports tell of the element that was pressed. That is the picture in a link, which has no address itself. */
export function marksOf({ target }: { target: EventTarget }): { id: string; href: string } {
  if (!(target instanceof Element)) return { id: '', href: '' };
  return { id: target.id, href: target.getAttribute('href') ?? '' };
}
