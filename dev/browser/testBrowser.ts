import { findChromium } from './findChromium.ts';

/**
 * How tests start their browser. It scrolls at once, so that nothing moves away between finding and pressing it, and
 * its days begin earlier than those of UTC, so that a date that is read in the wrong zone is another day.
 */
export const testBrowser = () => ({
  executablePath: findChromium(),
  args: ['--disable-smooth-scrolling'],
  env: { ...process.env, TZ: 'Europe/Berlin' },
});
