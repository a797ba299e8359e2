/**
 * What a report tells of the element that was pressed. Only its own address counts: a picture in a link has none.
 */
export function targetOf({ target }: { target: EventTarget }): { id: string; href: string } {
  if (!(target instanceof Element)) return { id: '', href: '' };
  return { id: target.id, href: target.getAttribute('href') ?? '' };
}
