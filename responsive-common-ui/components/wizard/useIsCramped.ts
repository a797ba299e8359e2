import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';

/** The part of the view that the content has at least. */
const CONTENT_SHARE = 1 / 3;

/**
 * Whether header and footer leave the content too little of the view, as on a small phone with enlarged text. The frame
 * then scrolls in place of the content, from where that stood: a keyboard that opens must not lead away from its field.
 */
export function useIsCramped(
  frameRef: RefObject<HTMLElement | null>,
  contentRef: RefObject<HTMLElement | null>,
): boolean {
  const [isCramped, setCramped] = useState(false);
  const offset = useRef<number>(undefined);

  useLayoutEffect(() => {
    const scroller = isCramped ? frameRef.current : contentRef.current;
    if (scroller && offset.current !== undefined) scroller.scrollTop = offset.current;
  }, [isCramped, frameRef, contentRef]);

  useEffect(() => {
    const frame = frameRef.current;
    if (!frame) return;
    const observer = new ResizeObserver(() => {
      // Only one of them has been scrolled.
      offset.current = frame.scrollTop + (contentRef.current?.scrollTop ?? 0);
      const others = [...frame.querySelectorAll<HTMLElement>(':scope > [data-fixed]')];
      const taken = others.reduce((height, { offsetHeight }) => height + offsetHeight, 0);
      setCramped(frame.clientHeight - taken < frame.clientHeight * CONTENT_SHARE);
    });
    for (const element of [frame, ...frame.children]) observer.observe(element);
    return () => observer.disconnect();
  }, [frameRef, contentRef]);

  return isCramped;
}
