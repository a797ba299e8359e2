/*
 * Renders the app into its root element, or nothing where the page has none.
 */
import { createRoot } from 'react-dom/client';
import { SpeedbumpsApp } from './SpeedbumpsApp.tsx';

const element = document.getElementById('_root_speedbumps');
if (element) createRoot(element).render(<SpeedbumpsApp />);
