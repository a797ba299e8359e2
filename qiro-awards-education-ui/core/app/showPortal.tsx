/*
 * Draws the portal with the given store, and nothing where the page lacks its element.
 */
import { createRoot } from 'react-dom/client';
import { Portal } from './Portal.tsx';
import type { PortalStore } from './store.ts';

export function showPortal(store: PortalStore): void {
  const element = document.getElementById('qirova-kc-ui');
  if (element) createRoot(element).render(<Portal store={store} />);
}
