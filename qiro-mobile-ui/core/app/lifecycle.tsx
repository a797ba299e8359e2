import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { mobileStore } from '#core/store/mobileStore.ts';
import { MobileApp, preloadScreen } from './MobileApp.tsx';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';

let shown: { root: Root; element: HTMLElement } | undefined;

/** Draws the app into `element` and returns once it stands there. */
export function showApp(element: HTMLElement): void {
  preloadScreen();
  shown ??= { root: createRoot(element), element };
  const { root } = shown;
  flushSync(() =>
    root.render(
      <RootErrorBoundary>
        <MobileApp />
      </RootErrorBoundary>,
    ),
  );
}

/** The operations with which a page that loads the app as a module starts and ends it. */
export async function bootstrap(): Promise<void> {}

export async function mount(): Promise<void> {
  const element = document.getElementById('mobile-ui') ?? createElement();
  // The page may have dropped the last element without a word.
  if (shown && shown.element !== element) await unmount();
  showApp(element);
}

/** Takes the app out of the page and forgets the participant's data. */
export async function unmount(): Promise<void> {
  mobileStore.clearStore();
  shown?.root.unmount();
  shown = undefined;
}

function createElement(): HTMLElement {
  const element = document.createElement('div');
  element.id = 'mobile-ui';
  return document.body.appendChild(element);
}
