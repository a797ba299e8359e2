import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { mobileStore } from '#core/store/mobileStore.ts';
import { MobileApp, preloadScreen } from './MobileApp.tsx';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';

let root: Root | undefined;

/** Draws the app into `element` and returns once it stands there. */
export function showApp(element: HTMLElement): void {
  preloadScreen();
  root ??= createRoot(element);
  flushSync(() =>
    root?.render(
      <RootErrorBoundary>
        <MobileApp />
      </RootErrorBoundary>,
    ),
  );
}

/** The operations with which a page that loads the app as a module starts and ends it. */
export async function bootstrap(): Promise<void> {}

export async function mount(): Promise<void> {
  showApp(document.getElementById('mobile-ui') ?? createElement());
}

/** Takes the app out of the page and forgets the participant's data. */
export async function unmount(): Promise<void> {
  mobileStore.clearStore();
  root?.unmount();
  root = undefined;
}

function createElement(): HTMLElement {
  const element = document.createElement('div');
  element.id = 'mobile-ui';
  return document.body.appendChild(element);
}
