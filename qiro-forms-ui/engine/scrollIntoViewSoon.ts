type Target = Element | null | undefined;

/**
 * Brings an element to the middle of the view, after a moment in which messages take their places. One that only
 * comes with them is looked for then.
 */
export function scrollIntoViewSoon(target: Target | (() => Target), delay = 100): void {
  setTimeout(() => {
    const element = typeof target === 'function' ? target() : target;
    element?.scrollIntoView({ behavior: 'smooth', block: 'center' });
  }, delay);
}
