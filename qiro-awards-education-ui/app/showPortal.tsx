import { createRoot } from 'react-dom/client';
import type { PortalStore } from '#core/state.ts';
import { Portal } from './Portal.tsx';

export function showPortal(store: PortalStore): void {
  const element = document.getElementById('qirova-kc-ui');
  if (element) createRoot(element).render(<Portal store={store} />);
}
