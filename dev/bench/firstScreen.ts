import { gzipSync } from 'node:zlib';
import { carryRequests, inPhoneApp } from '../browser/inPhoneApp.ts';
import type { Figure } from './figure.ts';
import type { Lab } from './lab.ts';
import { compare } from './timing.ts';

interface FirstScreen {
  /** The built page. */
  app: string;
  /** A bare React page with the same requests and rows, among `pages`. */
  bare: string;
  /** Stands at the end of the screen once its data are there. */
  text: string;
  /** The most KB of compressed scripts. */
  scriptLimit: number;
  /** The most work for the processor, as a multiple of the bare page's: a seventh above the highest so far. */
  workLimit: number;
  /** The page belongs into the phone app. */
  isInPhone?: boolean;
}

/** The most time over a phone's connection, as a multiple of the bare page's. */
const PHONE_LIMIT = 1.2;

/** Puts the page into the phone app, with a library of so many articles. */
const inPhone = (library: string | number = 'sample') => `(${carryRequests})(${JSON.stringify(library)})`;

/** A built app until its first useful screen, against the plainest page with the same content. */
const measureFirstScreen =
  ({ app, bare, scriptLimit, workLimit, ...shown }: FirstScreen) =>
  async (lab: Lab): Promise<Figure[]> => {
    await lab.build(bare);
    const barePage = `bench/${bare}/index.html`;
    const [weight, bareWeight] = [await weigh(lab, app, shown), await weigh(lab, barePage, shown)];
    const start = { text: shown.text, ...(shown.isInPhone && { prepare: inPhone() }) };
    const against = (measure: (path: string) => Promise<number>) =>
      compare(
        () => measure(app),
        () => measure(barePage),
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
      {
        name: "time over a phone's connection",
        unit: 'ms',
        ...(await against((path) => lab.start(path, { ...start, isOnPhoneNetwork: true }))),
        ratioLimit: PHONE_LIMIT,
      },
      {
        name: 'work of the processor',
        unit: 'ms',
        ...(await against((path) => lab.work(path, start))),
        ratioLimit: workLimit,
      },
    ];
  };

export const measureHoldings = measureFirstScreen({
  app: 'qiro-latest/qiro-mobile-ui/index.html#/holdings',
  bare: 'bare-holdings',
  text: 'Performance Cash',
  scriptLimit: 125,
  workLimit: 1.6,
});

export const measurePreferences = measureFirstScreen({
  app: 'qiro-latest/qiro-transaction-ui/index.html#/pref',
  bare: 'bare-preferences',
  text: 'Model a transaction',
  scriptLimit: 140,
  workLimit: 1.95,
});

const PORTAL = 'qiro-latest/qiro-awards-education-ui/index.html#/';

export const measureEducation = measureFirstScreen({
  app: PORTAL,
  bare: 'bare-education',
  text: 'Performance Awards',
  scriptLimit: 115,
  workLimit: 1.75,
  isInPhone: true,
});

/** The portal's start with 1,000 articles, against its start with 20. */
export async function measureManyArticles({ start }: Lab): Promise<Figure[]> {
  const withLibrary = (size: number) => () =>
    start(PORTAL, { text: 'Employee Stock Purchase Plan', prepare: inPhone(size) });
  const time = await compare(withLibrary(1000), withLibrary(20));
  return [{ name: 'time on a slow processor', unit: 'ms', ...time, ratioLimit: 1.4 }];
}

/** The compressed size in KB of what the page has loaded when the screen shows. */
async function weigh(
  { open }: Lab,
  path: string,
  { text, isInPhone }: Pick<FirstScreen, 'text' | 'isInPhone'>,
): Promise<Record<'script' | 'stylesheet', number>> {
  const sizes = { script: 0, stylesheet: 0 };
  const measured: Promise<void>[] = [];
  const page = await open(path, async (opened) => {
    if (isInPhone) await inPhoneApp(opened);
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
  await page.waitForFunction((awaited) => document.body?.textContent.includes(awaited), text);
  await Promise.all(measured);
  await page.close();
  return sizes;
}
