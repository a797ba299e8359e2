import { useCallback, useRef, useState } from 'react';

/** How a text lies on the page. A keyboard covers some of it, but moves none of its lines. */
const layoutOf = ({ offsetWidth, offsetHeight }: HTMLElement) => `${offsetWidth} x ${offsetHeight}`;

/**
 * Whether the end of a text was in view as the text lies there now: pictures that come late make it longer, and a phone
 * that is turned shows less of it. What was read stays so while the text is off the page.
 */
export function useReading() {
  const text = useRef<HTMLElement>(null);
  const [layout, setLayout] = useState('');
  const [readLayout, setReadLayout] = useState<string>();
  const textRef = useCallback((element: HTMLElement | null) => {
    text.current = element;
    if (!element) return;
    const observer = new ResizeObserver(() => setLayout(layoutOf(element)));
    observer.observe(element);
    return () => {
      text.current = null;
      observer.disconnect();
    };
  }, []);
  return {
    isRead: layout === readLayout,
    /** For the element around the text. */
    textRef,
    /** The end is in view. That of a placeholder says nothing of the text. */
    handleEnd() {
      if (text.current) setReadLayout(layoutOf(text.current));
    },
  };
}

export type Reading = ReturnType<typeof useReading>;
