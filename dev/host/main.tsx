/*
 * Draws the desk into its root element, if the page has one.
 */
import { createRoot } from 'react-dom/client';
import { StandIn } from './StandIn.tsx';
import './page.css';

const element = document.getElementById('stand-in');
if (element) createRoot(element).render(<StandIn />);
