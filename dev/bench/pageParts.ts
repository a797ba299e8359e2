import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';

/** A page that shows a button and a list must not carry what only calendars need. */
export async function measurePageParts({ build }: Lab): Promise<Figure[]> {
  const files = await build('button-and-list');
  const ofCalendars = files.filter((file) => /date-pickers|react-aria|@internationalized/.test(file));
  return [{ name: 'files of calendars', unit: 'files', value: ofCalendars.length, limit: 0 }];
}
