import { onTestFinished } from 'vitest';
import { cdp } from 'vitest/browser';

const setTimeZone = (timezoneId: string) => cdp().send('Emulation.setTimezoneOverride', { timezoneId });

/** Takes the browser to a time zone, such as "America/Los_Angeles", for the rest of the test. */
export async function moveTo(timeZone: string): Promise<void> {
  onTestFinished(async () => {
    await setTimeZone('');
  });
  await setTimeZone(timeZone);
}
