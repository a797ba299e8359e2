/*
 * Walks the identity check from its question to its end, each screen reached anew from the same
 * address; the question whether to skip it is looked at in the current release alone.
 */
import type { Page } from 'playwright-core';
import { preparePhones } from '../openPhone.ts';
import { identityCheckPage } from '../pages/identityCheck.ts';
import { tap } from '../pages/tap.ts';
import { walkThrough } from './walkThrough.ts';

preparePhones();

const at = 'qiro-speedbumps-ui/index.html';

const review = (page: Page) => identityCheckPage(page).reviewPassport();

walkThrough([
  { name: 'the question', at, shows: 'Select Your Identifier' },
  { name: 'the review', at, open: review, shows: 'Submit' },
  {
    name: 'the end',
    at,
    async open(page) {
      // Submitting needs the review on screen first.
      await review(page);
      await identityCheckPage(page).submit();
    },
    shows: 'Close',
  },
]);

// Nobody could skip it before.
walkThrough([{ name: 'whether to skip it', at, open: tap('Skip'), shows: 'Skip' }], { lines: ['current'] });
