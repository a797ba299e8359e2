import { createRoot } from 'react-dom/client';
import { MobileApp } from '../core/app/MobileApp.tsx';

/** Shows the app in its own page. */
export function showApp(): void {
  const element = document.getElementById('app');
  if (element) createRoot(element).render(<MobileApp />);
}
