import { type SyntheticEvent, useCallback, useRef, useState } from 'react';

/** All but those of a pixel: they count visits, and may never come. */
const PICTURES = 'img:not([width="0"], [width="1"])';

/** How a text lies on the page. A keyboard covers some of it, but moves none of its lines. */
const layoutOf = ({ offsetWidth, offsetHeight }: HTMLElement) => `${offsetWidth} x ${offsetHeight}`;

/** Whether each picture of a text has come or failed. */
const isWhole = (text: HTMLElement) =>
  [...text.querySelectorAll<HTMLImageElement>(PICTURES)].every(({ complete }) => complete);

/**
 * Whether a text is whole, and its end was in view as it lies there now: pictures that come late make it longer, and a
 * phone that is turned shows less of it. What was read stays so while the text is off the page.
 */
export function useReading() {
  const text = useRef<HTMLElement>(null);
  /** Empty until the text is whole. */
  const [layout, setLayout] = useState('');
  /** Those whose end was in view: a phone may be turned back. */
  const [readLayouts, setReadLayouts] = useState<readonly string[]>([]);
  const [isPageMissing, setPageMissing] = useState(false);
  const textRef = useCallback((element: HTMLElement | null) => {
    text.current = element;
    if (!element) return;
    // Each picture is waited for, also one that nobody scrolls to.
    for (const picture of element.querySelectorAll('img')) picture.loading = 'eager';
    const update = () => setLayout(isWhole(element) ? layoutOf(element) : '');
    const observer = new ResizeObserver(update);
    observer.observe(element);
    // A picture of a given size changes no layout when it comes. Its events don't bubble. React's handlers hear them
    // before these, and give the picture its size: measured earlier, the text would have a layout that it never shows.
    element.addEventListener('load', update, true);
    element.addEventListener('error', update, true);
    return () => {
      text.current = null;
      observer.disconnect();
      element.removeEventListener('load', update, true);
      element.removeEventListener('error', update, true);
    };
  }, []);
  return {
    /** Each picture of the text has come or failed. */
    isWhole: layout !== '',
    isRead: readLayouts.includes(layout),
    /** The text is made of scanned pages alone, and one of them failed. */
    isPageMissing,
    /** For the element around the text. */
    textRef,
    /** The end is in view. It counts neither for a placeholder nor for a text whose pictures are still to come. */
    handleEnd() {
      if (!text.current || !isWhole(text.current)) return;
      const read = layoutOf(text.current);
      setReadLayouts((known) => (known.includes(read) ? known : [...known, read]));
    },
    /** For the text itself. Where there are words, it can do without a picture, such as a logo. */
    handlePictureError({ target, currentTarget }: SyntheticEvent) {
      const isPage = target instanceof Element && target.matches(PICTURES);
      if (!isPage || currentTarget.textContent.trim() !== '') return;
      setPageMissing(true);
      setReadLayouts([]);
    },
    /** The text is asked for again. */
    handleRefresh() {
      setPageMissing(false);
    },
  };
}

export type Reading = ReturnType<typeof useReading>;
