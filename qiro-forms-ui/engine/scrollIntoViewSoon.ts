import { transitionsEnd } from './transitionsEnd.ts';

/**
 * Brings an element into view, after a moment in which messages take their places. It is looked for then, because
 * it may only come with them.
 */
export async function scrollIntoViewSoon(
  find: () => Element | null,
  block: ScrollLogicalPosition = 'center',
): Promise<Element | null> {
  await new Promise((resolve) => setTimeout(resolve, 100));
  // A section that is still opening would push the element out of view again.
  await transitionsEnd();
  const element = find();
  element?.scrollIntoView({ behavior: 'smooth', block });
  return element;
}
