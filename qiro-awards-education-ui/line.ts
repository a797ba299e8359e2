import { isEarlierLine } from '@zek/responsive-common-ui/release';

/** What a build of the portal can do, by name. Screens ask for an ability, never for a version. */
export interface Line {
  /** The build that the page's version mark names. */
  version: string;
  title: string;
  /** Every screen counts as a phone; otherwise a wide one gets the desktop page, which the older web application serves. */
  isOnlyForPhones: boolean;
  /** Milliseconds that the phone app has for a reply, and the last status that counts as success. */
  phoneTimeout: number;
  lastSuccessStatus: 299 | 399;
  /** A request fails at once where no phone app is there to carry it; otherwise after its time-out. */
  missesPhoneAtOnce: boolean;
  /** A bookmark is removed by a DELETE; otherwise by the request that has saved it, sent once more. */
  deletesBookmarks: boolean;
  /** How many articles a page of search results holds; 0 leaves it to the service. */
  searchPageSize: number;
  /** What lists in alphabetical order go by. By headline, they start with A; by title, with Z. */
  alphabeticalField: 'headline' | 'title';
  /** A failed start can be closed, which starts the portal anew. */
  startsAnewAfterFailure: boolean;
  /** The version mark stands around all that the portal shows; otherwise around its pages, not its errors. */
  marksWholePortal: boolean;
  /** Icons have titles, and an empty name draws an empty frame. */
  hasTitledIcons: boolean;
  /** Icons bring a size of their own, for places that give them none. */
  hasSizedIcons: boolean;
  /** A teaser has a link for its icon also where its article names none. */
  linksMissingIcons: boolean;
  /** From how many award types on their progress fills the whole row. */
  fullProgressFrom: number;
  /** That row has room for fewer award types on screens up to 940 pixels. */
  fitsProgress: boolean;
}

export const current: Line = {
  version: '5.0.2-20250505',
  title: 'Awards Education',
  isOnlyForPhones: true,
  phoneTimeout: 60_000,
  lastSuccessStatus: 399,
  missesPhoneAtOnce: false,
  deletesBookmarks: false,
  searchPageSize: 10,
  alphabeticalField: 'headline',
  startsAnewAfterFailure: true,
  marksWholePortal: true,
  hasTitledIcons: false,
  hasSizedIcons: false,
  linksMissingIcons: false,
  fullProgressFrom: 2,
  fitsProgress: true,
};

/** The build before the current one. It lies beside the earlier one, under an address of its own. */
export const previous: Line = {
  ...current,
  version: '5.0.1-20250304',
  hasSizedIcons: true,
  fullProgressFrom: 3,
};

export const earlier: Line = {
  version: '2.2.0-20220825',
  title: 'App',
  isOnlyForPhones: false,
  phoneTimeout: 30_000,
  lastSuccessStatus: 299,
  missesPhoneAtOnce: true,
  deletesBookmarks: true,
  searchPageSize: 0,
  alphabeticalField: 'title',
  startsAnewAfterFailure: false,
  marksWholePortal: false,
  hasTitledIcons: true,
  hasSizedIcons: true,
  linksMissingIcons: true,
  fullProgressFrom: 3,
  fitsProgress: false,
};

/** The build that this page runs. The one before the current has a page that says so. */
export let line = isEarlierLine ? earlier : current;
if (document.documentElement.dataset.build === '5.0.1') line = previous;

/**
 * Whether this is a phone, and so in the phone app. The width of the screen as the page loads decides it; who turns
 * the phone later stays on the same page.
 */
export let isPhone = isNarrow();

function isNarrow(): boolean {
  return line.isOnlyForPhones || window.matchMedia('(max-width: 768px)').matches;
}

/** Lets a test run another build, on a screen as wide as the test's. */
export function startLine(record: Line): void {
  line = record;
  isPhone = isNarrow();
}
