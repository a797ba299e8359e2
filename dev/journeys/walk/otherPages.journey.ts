import { preparePhones } from '../openPhone.ts';
import { desktopPage } from '../pages/desktop.ts';
import { DESKTOP, tap, walkThrough } from './walkThrough.ts';

preparePhones();

const desktop = '/dev/desktop/index.html';

walkThrough(
  [
    { name: 'the desktop page', at: desktop, shows: 'Stock Options' },
    { name: 'its charts', at: desktop, open: (page) => desktopPage(page).show('Chart'), shows: 'Available' },
    { name: 'what to download', at: desktop, open: tap('Download'), shows: 'Format' },
  ],
  { lines: ['current'], views: DESKTOP },
);

walkThrough(
  ['yt_sigfig_iframe', 'fastlink', 'pfm'].map((name) => ({
    name: `the partner page ${name}`,
    at: `/host-pages/${name}.html`,
    shows: '',
  })),
  { lines: ['current'] },
);
