/*
 * Imports `start.ts` first, so the earlier release is set before the app's modules load and read
 * `line`.
 */
import './start.ts';
import { showApp } from '../showApp.tsx';

showApp();
