import type { Page } from 'playwright-core';
import { holdingsPage } from '../journeys/pages/holdings.ts';
import { transactionPage } from '../journeys/pages/transaction.ts';
import { wizards } from '../journeys/pages/wizards.ts';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { compare } from './timing.ts';
import { PHONE_NETWORK, PHONE_SLOWDOWN } from './unwatchedPage.ts';

/** The page that shows the reply to one request, at its start or after a tap. */
const ONE_REPLY = 'one-reply';
const oneReply = (when: 'start' | 'tap', request: string) =>
  `bench/${ONE_REPLY}/index.html#${when}/${request}`;
const END = 'That is all';

interface Start {
  name: string;
  app: string;
  /** Stands on the screen once its data are there. */
  text: string;
  /** Asks for what most of the screen is made of. */
  request: string;
  ratioLimit: number;
}

const starts: readonly Start[] = [
  {
    name: 'the activity tab',
    app: 'qiro-mobile-ui/index.html#/activity',
    text: 'Entry Date',
    request: 'GET/activities/v1/activities/all',
    ratioLimit: 2.2,
  },
  {
    name: 'a purchase election',
    app: wizards.purchase('start'),
    text: 'Get Started',
    request: 'GET/espp/v1/espp/plan-configs/ESPP1',
    ratioLimit: 2.4,
  },
];

interface Visit {
  name: string;
  app: string;
  /** Leads to the last tap before the screen. */
  approach: (page: Page) => Promise<void>;
  tap: (page: Page) => Promise<void>;
  text: string;
  request: string;
  ratioLimit: number;
}

const visits: readonly Visit[] = [
  {
    name: 'the first visit of a list',
    app: 'qiro-mobile-ui/index.html#/holdings',
    approach: (page) => holdingsPage(page).row('Stock Options').waitFor(),
    tap: (page) => holdingsPage(page).row('Stock Options').click(),
    text: 'Grant Date',
    request: 'POST/grants/v1/grants/options',
    ratioLimit: 2,
  },
  {
    name: 'the first visit of a review',
    app: 'qiro-transaction-ui/index.html',
    async approach(page) {
      const wizard = transactionPage(page);
      await wizard.sellShares('Sell all exercisable');
      await wizard.choose('Do you want to sell now or set a limit?', 'Sell shares at market price');
      await wizard.next();
      await wizard.confirm('you’ve elected to submit a fractional share transaction');
    },
    tap: (page) => transactionPage(page).confirm('may result in a Disqualifying Disposition'),
    text: 'Place Order',
    request: 'GET/participants/v1/participants/participant-summary',
    ratioLimit: 1.5,
  },
];

/** How long a participant reads before the next tap, in ms. */
const READING = 2500;

/** What participants wait for, over a phone's connection, against the reply to one request on the plainest page. */
export async function measureWaits({ build, open, start }: Lab): Promise<Figure[]> {
  await build(ONE_REPLY);
  const figures: Figure[] = [];
  for (const { name, app, text, request, ratioLimit } of starts) {
    const time = await compare(
      () => start(`qiro-latest/${app}`, { text, isOnPhoneNetwork: true }),
      () => start(oneReply('start', request), { text: END, isOnPhoneNetwork: true }),
    );
    figures.push({ name, unit: 'ms', ...time, ratioLimit });
  }
  for (const { name, app, approach, tap, text, request, ratioLimit } of visits) {
    const time = await compare(
      async () => {
        const page = await open(`qiro-latest/${app}`, likePhone);
        await approach(page);
        await page.waitForTimeout(READING);
        return timeOfTap(page, tap, text);
      },
      async () => {
        const page = await open(oneReply('tap', request), likePhone);
        return timeOfTap(page, () => page.getByRole('button').click(), END);
      },
    );
    figures.push({ name, unit: 'ms', ...time, ratioLimit });
  }
  return figures;
}

async function likePhone(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: PHONE_SLOWDOWN });
  await session.send('Network.enable');
  await session.send('Network.emulateNetworkConditions', PHONE_NETWORK);
}

/** How long it takes from a tap until the page shows a text, in ms, and closes the page. */
async function timeOfTap(page: Page, tap: (page: Page) => Promise<void>, text: string): Promise<number> {
  const time = page.evaluate(
    (awaited) =>
      new Promise<number>((resolve) => {
        const look = (tapped: number) => {
          if (document.body.textContent.includes(awaited)) resolve(performance.now() - tapped);
          else requestAnimationFrame(() => look(tapped));
        };
        addEventListener('click', () => look(performance.now()), { capture: true, once: true });
      }),
    text,
  );
  await tap(page);
  const taken = await time;
  await page.close();
  return taken;
}
