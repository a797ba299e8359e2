import { createRoot } from 'react-dom/client';
import { SpeedbumpsApp } from '../page/SpeedbumpsApp.tsx';

/** Shows the speedbumps in their own page. */
export function showApp(): void {
  const element = document.getElementById('_root_speedbumps');
  if (element) createRoot(element).render(<SpeedbumpsApp />);
}
