/**
 * Makes a page fail where a test taps what no thumb would have found. Browser drivers scroll to whatever they are told
 * to tap, also sideways, and out of places that do not scroll. The function stands alone: drivers send it to pages.
 */
export function refuseLostTaps(): void {
  /** Whether a place moves, or something moves in it. */
  const isMoving = (place: Element) =>
    document
      .getAnimations()
      .map(({ effect }) => (effect instanceof KeyframeEffect ? effect.target : null))
      .some((target) => target && (target.contains(place) || place.contains(target)));

  /** Rows of tabs, which scroll no other way, and tables. */
  const isSwiped = (place: Element, { overflowX, overflowY }: CSSStyleDeclaration) =>
    overflowX === 'auto' && (overflowY === 'hidden' || place.querySelector('[role=row], tr') !== null);

  document.addEventListener(
    'scroll',
    ({ target }) => {
      const place = target instanceof Element ? target : document.documentElement;
      const style = getComputedStyle(place);
      const isSideways = place.scrollLeft !== 0 && !isSwiped(place, style);
      const isStuck = place.scrollTop !== 0 && ['hidden', 'clip'].includes(style.overflowY);
      // What unfolds or slides in has no room for its content yet.
      if ((isSideways || isStuck) && !isMoving(place)) {
        const text = place.textContent?.trim().slice(0, 60);
        throw new Error(`Scrolled ${isSideways ? 'sideways' : 'what does not scroll'} in "${text}"`);
      }
    },
    true,
  );
}
