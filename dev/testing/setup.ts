import { refuseLostTaps } from './refuseLostTaps.ts';

refuseLostTaps();
