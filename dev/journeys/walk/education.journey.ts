/*
 * Walks through the education pages twice: once with the defaults of `walkThrough`, and once in
 * the earlier release with the desktop views. Both walks share `pages`; each adds what only it is
 * to see.
 */
import { preparePhones } from '../openPhone.ts';
import { tap } from '../pages/tap.ts';
import { DESKTOP, type Screen, walkThrough } from './walkThrough.ts';

preparePhones();

/**
 * The route brings its own leading slash: `at('/myprogress')` ends in `index.html#/myprogress`.
 */
const at = (route: string) => `qiro-awards-education-ui/index.html#${route}`;

/**
 * These rows run in both walks, so each text in `shows` has to appear in the phone layout as well
 * as in the desktop one.
 */
const pages: readonly Screen[] = [
  { name: 'the dashboard', at: at('/'), shows: 'Recommended for You' },
  { name: 'an award type', at: at('/awardtype/RSA'), shows: 'Restricted Stock' },
  { name: 'an article', at: at('/awardtype/RSA/rsa-start/rsa-two-minutes'), shows: 'Follow one award' },
  { name: 'popular articles', at: at('/content/mostpopular/all'), shows: 'Popular' },
  { name: 'new articles', at: at('/content/new/all'), shows: 'New' },
  { name: 'saved articles', at: at('/content/favorites/all'), shows: 'Favorites' },
  { name: 'found articles', at: at('/content/search/query?q=stock'), shows: 'stock' },
  { name: 'a search without results', at: at('/content/search/query?q=zebra'), shows: 'No articles' },
  { name: 'the progress', at: at('/myprogress'), shows: 'Bronze' },
];

/**
 * The button says "Quick Tour of" and the opened tour "Quick Tour:", so the colon keeps the first
 * row from passing before its tap has worked.
 */
const desktopPages: readonly Screen[] = [
  {
    name: 'the tour of an award type',
    at: at('/awardtype/OPT'),
    open: tap('Quick Tour of'),
    shows: 'Quick Tour:',
  },
  { name: 'an advisor', at: at('/awardtype/RSA'), open: tap('View Details'), shows: 'Direct Phone' },
  {
    name: 'the card of an advisor',
    at: at('/awardtype/RSA'),
    open: tap('View Details', 'Share This vCard'),
    shows: 'Subject',
  },
];

// The first tour has the address of the dashboard; only the participant differs, and with it what
// the page shows.
walkThrough([
  ...pages,
  { name: 'the first tour', at: at('/'), participant: 'almostNothing', shows: 'Quick Tour:' },
]);
// In the earlier release, a wide screen gets a page of its own.
walkThrough([...pages, ...desktopPages], { lines: ['earlier'], views: DESKTOP });
