/*
 * Shows the app with the release that `line.ts` chose while loading.
 */
import { showApp } from '../showApp.tsx';

showApp();
