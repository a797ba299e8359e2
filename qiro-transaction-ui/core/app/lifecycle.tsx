import { flushSync } from 'react-dom';
import { createRoot, type Root } from 'react-dom/client';
import { line } from '#line';
import { RootErrorBoundary } from './RootErrorBoundary.tsx';
import { transactionStore } from './store.ts';
import { TransactionApp } from './TransactionApp.tsx';

let root: Root | undefined;

/** The operations with which a page that loads the wizard as a module starts and ends it. */
export async function bootstrap(): Promise<void> {}

export async function mount(): Promise<void> {
  if (root) return;
  // The phone's Back leaves a step without closing the wizard. The phone app calls the first step "/pref": with its
  // own name from the start it is drawn once.
  window.history.pushState(null, '', window.location.hash === '#/pref' ? '#/' : null);
  root = createRoot(document.getElementById(line.pageElement) ?? createElement());
  flushSync(() =>
    root?.render(
      <RootErrorBoundary>
        <TransactionApp />
      </RootErrorBoundary>,
    ),
  );
}

/** Takes the wizard out of the page and forgets the order. */
export async function unmount(): Promise<void> {
  transactionStore.clearStore();
  root?.unmount();
  root = undefined;
}

function createElement(): HTMLElement {
  const element = document.createElement('div');
  element.id = line.pageElement;
  return document.body.appendChild(element);
}
