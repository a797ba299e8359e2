import { useEffect, useState } from 'react';
import { fontFaces } from './fontFaces.ts';

interface TypefaceProps {
  /** Whether text shows in another typeface until this one is there. */
  display?: 'auto' | 'swap' | 'fallback';
}

/** Asks for the house typeface once the page is drawn: what the participant came for goes first. */
export function Typeface({ display }: TypefaceProps) {
  const [isDrawn, setDrawn] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDrawn(true));
    return () => clearTimeout(timer);
  }, []);
  return isDrawn && <style>{fontFaces(display)}</style>;
}
