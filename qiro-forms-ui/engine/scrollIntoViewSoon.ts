/**
 * Brings an element into view, after a moment in which messages take their places. It is looked for then, because
 * it may only come with them.
 */
export function scrollIntoViewSoon(
  find: () => Element | null | undefined,
  block: ScrollLogicalPosition = 'center',
): void {
  setTimeout(async () => {
    // A section that is still opening would move it on.
    const transitions = document.getAnimations().filter((animation) => animation instanceof CSSTransition);
    await Promise.allSettled(transitions.map(({ finished }) => finished));
    find()?.scrollIntoView({ behavior: 'smooth', block });
  }, 100);
}
