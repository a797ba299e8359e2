import { findChromium } from './findChromium.ts';

/** How tests start their browser. It scrolls at once, so that nothing moves away between finding and pressing it. */
export const testBrowser = {
  executablePath: findChromium(),
  args: ['--disable-smooth-scrolling'],
};
