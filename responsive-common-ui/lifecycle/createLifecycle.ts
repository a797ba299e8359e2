import type { ReactNode } from 'react';
import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { kitLine } from '../line.ts';

interface App {
  /** The id of the element that the app is drawn into. It is made where a page has none. */
  elementId: () => string;
  draw: () => ReactNode;
  /** Forgets the participant's data. */
  forget: () => void;
  /** Comes before the first drawing of each mount. */
  onStart?: () => void;
}

/** The operations with which a page that loads an app as a module starts and ends it. */
export function createLifecycle({ elementId, draw, forget, onStart }: App) {
  let root: Root | undefined;
  let shownIn: HTMLElement | undefined;

  /** Draws the app into `element` and returns once it stands there. */
  function show(element: HTMLElement): void {
    if (shownIn === element) return;
    // A page may have removed the element before without ending the app.
    if (root) end();
    onStart?.();
    shownIn = element;
    element.dataset.kit = kitLine.release;
    root = createRoot(element);
    flushSync(() => root?.render(draw()));
  }

  function end(): void {
    forget();
    root?.unmount();
    root = undefined;
    shownIn = undefined;
  }

  return {
    show,
    bootstrap: async () => {},
    mount: async () => show(document.getElementById(elementId()) ?? createElement(elementId())),
    unmount: async () => end(),
  };
}

function createElement(id: string): HTMLElement {
  const element = document.createElement('div');
  element.id = id;
  return document.body.appendChild(element);
}
