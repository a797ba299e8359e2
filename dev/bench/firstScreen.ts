import { gzipSync } from 'node:zlib';
import type { Page } from 'playwright-core';
import { inPhoneApp } from '../browser/inPhoneApp.ts';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { compare } from './timing.ts';

interface FirstScreen {
  /** The built page. */
  app: string;
  /** A bare React page with the same requests and rows, among `pages`. */
  bare: string;
  /** Stands at the end of the screen once its data are there. */
  lastText: string;
  /** The most KB of compressed scripts. */
  scriptLimit: number;
  /** The most time, as a multiple of the bare page's. */
  timeLimit: number;
}

/** A built app until its first useful screen, against the plainest page with the same content. */
const measureFirstScreen =
  ({ app, bare, lastText, scriptLimit, timeLimit }: FirstScreen) =>
  async ({ build, open }: Lab): Promise<Figure[]> => {
    await build(bare);
    const barePage = `bench/${bare}/index.html`;
    const [weight, bareWeight] = [await weigh(open, app, lastText), await weigh(open, barePage, lastText)];
    const time = await compare(
      () => timeUntilShown(open, app, lastText),
      () => timeUntilShown(open, barePage, lastText),
    );
    return [
      {
        name: 'compressed scripts',
        unit: 'KB',
        value: weight.script,
        baseline: bareWeight.script,
        limit: scriptLimit,
      },
      { name: 'compressed styles', unit: 'KB', value: weight.stylesheet },
      { name: 'time on a processor slowed four times', unit: 'ms', ...time, ratioLimit: timeLimit },
    ];
  };

export const measureHoldings = measureFirstScreen({
  app: 'qiro-latest/qiro-mobile-ui/index.html#/holdings',
  bare: 'bare-holdings',
  lastText: 'Performance Cash',
  scriptLimit: 125,
  timeLimit: 1.45,
});

export const measurePreferences = measureFirstScreen({
  app: 'qiro-latest/qiro-transaction-ui/index.html#/pref',
  bare: 'bare-preferences',
  lastText: 'Model a transaction',
  scriptLimit: 140,
  timeLimit: 1.55,
});

const PORTAL = 'qiro-latest/qiro-awards-education-ui/index.html#/';

/** Opens pages as the phone app does, with a library of so many articles. */
const inPhone =
  (open: Lab['open'], library?: number): Lab['open'] =>
  (path, prepare) =>
    open(path, async (page) => {
      await inPhoneApp(page, library);
      await prepare?.(page);
    });

export const measureEducation = ({ open, ...lab }: Lab): Promise<Figure[]> =>
  measureFirstScreen({
    app: PORTAL,
    bare: 'bare-education',
    lastText: 'Performance Awards',
    scriptLimit: 115,
    timeLimit: 1.5,
  })({ ...lab, open: inPhone(open) });

/** The portal's start with 1,000 articles, against its start with 20. */
export async function measureManyArticles({ open }: Lab): Promise<Figure[]> {
  const start = (library: number) => () =>
    timeUntilShown(inPhone(open, library), PORTAL, 'Employee Stock Purchase Plan');
  const time = await compare(start(1000), start(20));
  return [{ name: 'time on a processor slowed four times', unit: 'ms', ...time, ratioLimit: 1.2 }];
}

/** The compressed size in KB of what the page has loaded when the screen shows. */
async function weigh(
  open: Lab['open'],
  path: string,
  lastText: string,
): Promise<Record<'script' | 'stylesheet', number>> {
  const sizes = { script: 0, stylesheet: 0 };
  const measured: Promise<void>[] = [];
  const page = await open(path, async (opened) => {
    opened.on('response', (response) => {
      const type = response.request().resourceType();
      if (type !== 'script' && type !== 'stylesheet') return;
      measured.push(
        response.body().then((body) => {
          sizes[type] += gzipSync(body).length / 1000;
        }),
      );
    });
  });
  await waitFor(page, lastText);
  await Promise.all(measured);
  await page.close();
  return sizes;
}

async function timeUntilShown(open: Lab['open'], path: string, lastText: string): Promise<number> {
  const page = await open(path, async (opened) => {
    const session = await opened.context().newCDPSession(opened);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  });
  const time = await waitFor(page, lastText);
  await page.close();
  return time;
}

/** Waits for a text, and gives the time in ms since the page was asked for. */
async function waitFor(page: Page, text: string): Promise<number> {
  const time = await page.waitForFunction(
    (awaited) => document.body?.textContent.includes(awaited) && performance.now(),
    text,
    { polling: 'raf' },
  );
  return Number(await time.jsonValue());
}
