import { toWebAddress } from './webAddress.ts';

/** The page's one frame, in which the partner shows. */
export const frame = findFrame();

function findFrame(): HTMLIFrameElement {
  const found = document.querySelector('iframe');
  if (!found) throw new Error('The page has no frame for the partner.');
  return found;
}

/** Loads `address` in the frame and returns it. Only a web address moves the frame. */
export function showInFrame(address: string): URL | undefined {
  const next = toWebAddress(address);
  if (next) frame.src = next.href;
  return next;
}

export function setIframeHeight(height: number): void {
  frame.style.height = `${height}px`;
}

export function fillWindow(): void {
  frame.style.width = '100%';
  setIframeHeight(window.innerHeight);
}
