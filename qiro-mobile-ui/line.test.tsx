/*
 * Runs one table of differences against both releases of the app, each with its matching kit. An
 * entry names a route, may set service replies and take steps on the page, and reads one result
 * that is compared with the value for the release under test. The release is state of the modules,
 * so it is set before the app opens and put back after each test.
 */
import { reply, type StandInPhone, standIn, textsOf } from '@zek/dev/testing';
import { kit130, kit240, startKitLine } from '@zek/responsive-common-ui/line';
import { afterEach, describe, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, startLine } from '#line';
import { openApp } from './testing/openApp.tsx';

// Through the phone app, which is handed other requests by each release. The app reads this when it loads.
vi.hoisted(() => localStorage.setItem('proxy', 'true'));

const button = (name: string) => page.getByRole('button', { name, exact: true });
/**
 * Counts what is there at this moment without waiting, so a step before it has to wait where a
 * count of 0 could come too early.
 */
const count = (selector: string) => document.querySelectorAll(selector).length;
/** A request as the phone app is handed it. */
const requestTo = ({ handed }: StandInPhone, path: string) =>
  handed.map(({ value }) => value).find((value) => JSON.stringify(value)?.includes(path));

/**
 * Returns a function that fits the given of a difference, so that an entry can name just the
 * actions on offer.
 */
const offer =
  (...actions: string[]) =>
  ({ answer }: StandInPhone) =>
    answer('/actions/', reply([{ id: 'OP-9034', actions }]));

/**
 * A pattern serves where the two releases word the same action differently.
 */
async function choose(action: string | RegExp) {
  await page.getByTestId('kebab-menu-record').first().click();
  await page.getByRole('menuitem', { name: action }).click();
}

async function openDisbursement() {
  await page.getByTestId('item-wrapper').filter({ hasText: '1,500.00' }).click();
  // The details must be open before a step goes on to their buttons.
  await expect.element(button('Cancel Disbursement')).toBeVisible();
}

/**
 * Returns once the confirmation is clicked, not when the service has answered, so a test can look
 * at the time between.
 */
async function cancelDisbursement() {
  await openDisbursement();
  await button('Cancel Disbursement').click();
  await button('Yes, Cancel').click();
}

/** One lot of shares that an award delivered, and what the service tells of it and of another one. */
function deliver({ answer }: StandInPhone) {
  const share = { id: 'S1', unitNumber: '9001', type: 'SHARES_AWARDS', purchaseDate: '3/5/2024' };
  answer('POST /shares/summary', reply([{ ...share, acquisitionDate: [2024, 3, 6], sharesAvailable: 12.5 }]));
  // The award's reply names two units, and 9001 comes without a quantity. The earlier release
  // shows both in the details, as 7 and 0; the current one shows the listed share with its 12.5.
  answer('/9001/award/', reply([{ unitNumber: '9002', sharesAvailable: 7 }, { unitNumber: '9001' }]));
}

interface Difference {
  what: string;
  route: string;
  /** How the services answer, where it is not as they do for the sample participant. */
  given?: (services: StandInPhone) => void;
  use?: () => Promise<void>;
  /**
   * Polled, so it runs repeatedly and must not change the page.
   */
  read: (services: StandInPhone) => unknown;
  /**
   * This member and the next are looked up by the name of the release, so they must keep the names
   * used in describe.each.
   */
  current: unknown;
  earlier: unknown;
}

const OPTIONS = '/holdings/awards/AWARDS_OPTIONS';
/**
 * Compared as text inside a request's body, so the order of members and the number without quotes
 * count.
 */
const FRACTIONAL_SHARES = '{"sofCode":4822,"shortDescription":"ESPP FRACTIONAL SHARE FLAG"}';

const differences: Difference[] = [
  {
    what: 'the mark of the build',
    route: '/holdings',
    read: () => document.querySelector('[data-version]')?.getAttribute('data-version'),
    current: '5.8.1-20250505',
    earlier: '4.10.0-20240312',
  },
  {
    what: 'texts before their typeface is there',
    route: '/holdings',
    read: () => [...document.fonts].find(({ family }) => family.includes('HouseLight'))?.display,
    current: 'swap',
    earlier: 'auto',
  },
  {
    what: 'the body of a request without data',
    route: '/holdings',
    read: (services) => requestTo(services, '/market/stock-quote'),
    current: expect.objectContaining({ body: {} }),
    earlier: expect.objectContaining({ body: null }),
  },
  {
    what: 'the body of a cancellation',
    route: '/activity/cash-disbursements',
    use: cancelDisbursement,
    read: (services) => requestTo(services, '/order/cancel-cash-disbursement'),
    current: expect.objectContaining({
      body: '{"referenceNumber":"55120081","paymentMethodCode":"ACH","action":"F"}',
    }),
    earlier: expect.objectContaining({
      body: { referenceNumber: '55120081', paymentMethodCode: 'ACH', action: 'F' },
    }),
  },
  {
    what: 'the company settings that are asked for',
    route: '/activity',
    read: (services) => requestTo(services, '/company/company-cct-settings'),
    current: expect.objectContaining({ body: `[${FRACTIONAL_SHARES},{"sofCode":4831}]` }),
    earlier: expect.objectContaining({ body: `[${FRACTIONAL_SHARES}]` }),
  },
  {
    what: 'a transaction where the company has stopped them',
    route: OPTIONS,
    given(services) {
      offer('START_MODEL_TRANSACTION')(services);
      services.answer('company-cct-settings', reply([{ sofCode: 4831 }]));
    },
    use: () => choose('Start/Model Transaction'),
    // Notices first, then messages to the phone app: the current release shows a notice and sends
    // nothing, the earlier one ignores the setting and sends its message.
    read: ({ messages }) => [count('[role=alert]'), messages.length],
    current: [1, 0],
    earlier: [0, 1],
  },
  {
    what: 'the names of actions',
    route: OPTIONS,
    given: offer('VIEW_AGREEMENT', 'ACCEPT_AGREEMENT', 'REQUEST_DISBURSEMENT'),
    use: () => page.getByTestId('kebab-menu-record').first().click(),
    read: () => textsOf('[role=menuitem]'),
    current: ['View Agreement', 'Accept Agreement', 'Request disbursement'],
    earlier: ['View/Accept Agreement', 'View/Accept Agreement', 'holdings.actions.REQUEST_DISBURSEMENT'],
  },
  {
    what: 'the way to an agreement',
    route: OPTIONS,
    given: offer('VIEW_AGREEMENT'),
    use: () => choose(/Agreement/),
    // The path shows whether a file was asked for. Paragraphs of a dialog are appended, so the
    // current release's single true also proves that no notice opened.
    read: ({ requests }) => [
      requests.at(-1)?.path.startsWith('/agreements/file/ogc/'),
      ...textsOf('dialog p'),
    ],
    current: [true],
    earlier: [
      false,
      'The grant has been accepted. To see the agreement, please login to your account on our website.',
    ],
  },
  {
    what: 'the listing of shares that awards delivered',
    route: '/holdings/shares/SHARES_AWARDS',
    given: deliver,
    read: () => textsOf('[data-testid^=record-wrapper-shares]'),
    current: ['Shares Available: 12.500', 'Shares Unavailable: 0.000'],
    earlier: ['Shares Available: 13', 'Shares Unavailable: N/A'],
  },
  {
    what: 'the details of shares that awards delivered',
    route: '/holdings/shares/SHARES_AWARDS/S1',
    given: deliver,
    read: () => textsOf('dl > div').filter((field) => /^Shares (Available|Sold)/.test(field)),
    current: ['Shares Available12.500', 'Shares Sold/Withdrawn0.000'],
    earlier: [
      'Shares Available7',
      'Shares Sold/WithdrawnN/A',
      'Shares Available0',
      'Shares Sold/WithdrawnN/A',
    ],
  },
  ...['/holdings', OPTIONS, '/activity/orders'].map((route) => ({
    what: `the test ids of the arrows at ${route}`,
    route,
    // Without this wait, the earlier release's false would already hold on a page that has no rows
    // yet.
    use: () => expect.element(page.getByAltText('arrow right').first()).toBeVisible(),
    read: () => count('[data-testid^=arrow-]') > 0,
    current: true,
    earlier: false,
  })),
  {
    what: 'what comes first when a disbursement is changed',
    route: '/activity/cash-disbursements',
    async use() {
      await openDisbursement();
      await button('Modify Disbursement').click();
    },
    // Only the last two messages matter, since opening the page may have sent others before them.
    read: ({ handed }) => handed.slice(-2).map(({ action }) => action),
    current: ['analytics', 'openModal'],
    earlier: ['openModal', 'analytics'],
  },
  {
    what: 'a second "Yes" while a disbursement is cancelled',
    route: '/activity/cash-disbursements',
    // The reply is never released, which keeps the cancellation under way; void drops the release
    // function that hold returns.
    given: ({ hold }) => void hold('/cancel-'),
    async use() {
      await cancelDisbursement();
      // Clicks the element directly, because a locator would wait for a disabled button to become
      // enabled. It takes the last button by its place in the dialog.
      [...document.querySelectorAll<HTMLElement>('dialog button')].at(-1)?.click();
    },
    read: ({ requests }) => ({
      spinners: count('dialog [data-testid=spinner]'),
      disabled: count('dialog [aria-disabled=true]'),
      sent: requests.filter(({ path }) => path.includes('/cancel-')).length,
    }),
    current: { spinners: 1, disabled: 1, sent: 1 },
    earlier: { spinners: 0, disabled: 0, sent: 1 },
  },
  {
    what: 'a failed cancellation over the holdings',
    route: '/activity/cash-disbursements',
    given: ({ answer }) => answer('/cancel-', reply(false)),
    async use() {
      await cancelDisbursement();
      // The notice must be up before the route changes; otherwise a count of 0 could just mean
      // that it had not come yet.
      await expect.element(page.getByRole('alert')).toBeVisible();
      // Changing the hash moves to the holdings without loading the page again, so the state of
      // the app, notice included, lives on.
      window.location.hash = '/holdings';
      await expect.element(page.getByText('Stock Options')).toBeVisible();
    },
    read: () => count('[role=alert]'),
    current: 1,
    earlier: 0,
  },
];

// The release outlives a test, so it goes back to the current one with its kit.
afterEach(() => {
  startLine(current);
  startKitLine(kit240);
});

describe.each([
  { release: 'current', line: current, kit: kit240 },
  { release: 'earlier', line: earlier, kit: kit130 },
] as const)('the $release release', ({ release, line, kit }) => {
  // The rest, shown, holds the expected values, from which the release picks its own.
  test.each(differences)('$what', async ({ route, given, use, read, ...shown }) => {
    // Both switches and the replies come before openApp, so that the first render and the first
    // requests already follow them.
    startLine(line);
    startKitLine(kit);
    const services = standIn();
    given?.(services);
    await openApp(route);
    await use?.();
    await expect.poll(() => read(services)).toEqual(shown[release]);
  });
});
