/*
 * Renders the page for the situation in the address; the session import stays first, since the
 * library reads those values while it loads.
 */
import './session.ts';
import { createRoot } from 'react-dom/client';
import { DesktopPage } from './DesktopPage.tsx';
import { readSituation } from './situation.ts';

const element = document.getElementById('desktop');
if (element) createRoot(element).render(<DesktopPage situation={readSituation(location.search)} />);
