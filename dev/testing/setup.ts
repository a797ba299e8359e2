import { refuseLostTaps } from './refuseLostTaps.ts';

refuseLostTaps();

// The files of one browser page share its storage.
localStorage.clear();
sessionStorage.clear();
