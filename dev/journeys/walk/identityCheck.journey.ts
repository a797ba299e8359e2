import type { Page } from 'playwright-core';
import { preparePhones } from '../openPhone.ts';
import { identityCheckPage } from '../pages/identityCheck.ts';
import { tap, walkThrough } from './walkThrough.ts';

preparePhones();

const at = 'qiro-speedbumps-ui/index.html';

async function review(page: Page) {
  const check = identityCheckPage(page);
  await check.enterPassport('C01X00T47', 'GERMANY');
  await check.review();
}

walkThrough([
  { name: 'the question', at, shows: 'Select Your Identifier' },
  { name: 'the review', at, open: review, shows: 'Submit' },
  {
    name: 'the end',
    at,
    async open(page) {
      await review(page);
      await identityCheckPage(page).submit();
    },
    shows: 'Close',
  },
]);

// Nobody could skip it before.
walkThrough([{ name: 'whether to skip it', at, open: tap('Skip'), shows: 'Skip' }], { lines: ['current'] });
