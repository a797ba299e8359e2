import { useEffect, useState } from 'react';
import { debounce } from '../timing/debounce.ts';

interface WindowSize {
  /** Absent where there is no window. */
  width?: number;
  height?: number;
}

/** The window's inner size in px, taken anew `delay` ms after it was last resized. */
export function useWindowSize(delay = 300): WindowSize {
  const [size, setSize] = useState(readSize);

  useEffect(() => {
    const handleResize = debounce(() => setSize(readSize()), delay || 300);
    window.addEventListener('resize', handleResize);
    return () => window.removeEventListener('resize', handleResize);
  }, [delay]);

  return size;
}

function readSize(): WindowSize {
  return typeof window === 'undefined' ? {} : { width: window.innerWidth, height: window.innerHeight };
}
