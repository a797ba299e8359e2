/**
 * Keeps an element as high as it has ever been at its width, so that what lies below stays where it is while slides of
 * different heights pass. The returned function ends that.
 */
export function keepHeight(element: HTMLElement): () => void {
  let width = 0;
  const observer = new ResizeObserver(() => {
    if (element.offsetWidth !== width) element.style.minHeight = '';
    width = element.offsetWidth;
    element.style.minHeight = `${element.offsetHeight}px`;
  });
  observer.observe(element);
  return () => observer.disconnect();
}
