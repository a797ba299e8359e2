/*
 * Mounts the forms page in the element `app`, if present.
 */
import { createRoot } from 'react-dom/client';
import { FormsApp } from '../page/FormsApp.tsx';

const element = document.getElementById('app');
if (element) createRoot(element).render(<FormsApp />);
