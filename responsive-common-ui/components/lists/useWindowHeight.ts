import { useSyncExternalStore } from 'react';

/** The height in px that the page has for its content. */
export function useWindowHeight(): number {
  return useSyncExternalStore(listenToResize, readWindowHeight);
}

function listenToResize(onResize: () => void): () => void {
  window.addEventListener('resize', onResize);
  return () => window.removeEventListener('resize', onResize);
}

function readWindowHeight(): number {
  return window.innerHeight || document.documentElement.clientHeight || document.body.clientHeight;
}
