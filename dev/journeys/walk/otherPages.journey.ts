import { preparePhones } from '../openPhone.ts';
import { desktopPage } from '../pages/desktop.ts';
import { tap } from '../pages/tap.ts';
import { DESKTOP, PHONES, walkThrough } from './walkThrough.ts';

preparePhones();

const desktop = '/dev/desktop/index.html';

walkThrough(
  [
    { name: 'the desktop page', at: desktop, shows: '57,975.00' },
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
  // Their frames keep the height that they got at first, until the phone app gives them another.
  { lines: ['current'], views: [PHONES[0]] },
);
