import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { inPhoneApp } from '../../browser/inPhoneApp.ts';
import { type Line, lineFolders } from '../../build/lineFolders.ts';
import { answerRequests, send } from '../answerRequests.ts';
import { openPage } from '../openPhone.ts';
import { findTapped } from '../pages/tap.ts';
import { type Screen, screens } from './screens.ts';
import { type Trouble, troubles } from './troubles.ts';

/** `npm run storm` sends every trouble to every screen, `npm test` a fixed sample: each 41st, from these on. */
const isWhole = import.meta.env.MODE === 'whole';
const SAMPLE: Readonly<Record<Line, number>> = { current: 0, earlier: 20 };

/** What no screen says, whatever it was told. */
const NONSENSE = /\b(NaN|undefined|null|Infinity|Invalid Date)\b|\[object/;

/** Opens each screen of a release line while the services are in trouble. */
export function sendStorms(line: Line): void {
  const visits = Object.entries(troubles)
    .flatMap(([name, trouble]) => screens.map((screen) => ({ ...screen, name, trouble })))
    .map((visit, number) => ({ ...visit, number }))
    .filter(({ onlyIn = line, number }) => onlyIn === line && (isWhole || number % 41 === SAMPLE[line]));

  for (const visit of visits) {
    const { name, trouble, at, press, submits, number } = visit;
    // Of what a page asks for at its start, each visit loses another third: what is left leads further.
    const isStruck = (path: string) => press !== undefined || (path.length + number) % 3 === 0;

    // `test.for` would cut the addresses off.
    test(`${name}, ${line} release: ${press ? `"${press}" at ` : ''}${at}`, async () => {
      const stormy = await open(visit, line, { isStruck, ...trouble });
      if (submits) await seeOneSubmission(stormy, trouble);
      else if (!trouble.isOdd) await seeItWhole(stormy, trouble, await open(visit, line));
      const { page } = stormy;
      const control = page.locator('button, a[href], input').filter({ visible: true });
      await control.or(apologyOf(page)).first().waitFor();
      expect(await readText(page)).not.toMatch(NONSENSE);
    });
  }
}

/** What was pressed twice goes out once, and is told as a success only if it is one. */
async function seeOneSubmission({ page, submissions, isQuiet }: OpenScreen, trouble: Trouble) {
  await expect.poll(() => submissions).not.toEqual([]);
  await expect.poll(isQuiet).toBe(true);
  expect(submissions).toEqual([...new Set(submissions)]);
  if (!trouble.isRefusal) return;
  await expect.poll(() => apologises(page, trouble)).toBe(true);
  expect(await readText(page)).not.toMatch(/successfully|Communication (accepted|declined)/);
}

/** A screen shows all that it shows to others, or says that something is missing. Refresh brings it once all is well. */
async function seeItWhole({ page, calmDown }: OpenScreen, trouble: Trouble, calm: OpenScreen) {
  const isWhole = async () => (await readText(page)) === (await readText(calm.page));
  await expect.poll(calm.isQuiet).toBe(true);
  await expect.poll(async () => (await apologises(page, trouble)) || isWhole()).toBe(true);
  calmDown();
  if ((await refreshOf(page).count()) === 0) return;
  await refreshOf(page).first().click();
  await expect.poll(isWhole).toBe(true);
}

const refreshOf = (page: Page) =>
  page.getByRole('button', { name: /refresh|try again/i }).filter({ visible: true });

const apologyOf = (page: Page) =>
  refreshOf(page)
    .or(page.getByText(/sorry|something went wrong/i))
    .first();

async function apologises(page: Page, { isRefusal }: Trouble) {
  // The phone app never tells a page that an answer is lost.
  if (isRefusal) await page.clock.fastForward('00:30');
  return apologyOf(page).isVisible();
}

const readText = (page: Page) => page.locator('body').innerText();

type OpenScreen = Awaited<ReturnType<typeof open>>;

interface Storm extends Trouble {
  isStruck: (path: string) => boolean;
}

const calmly: Trouble['answer'] = (route, ask) => send(route, ask());

/** Opens a screen, and lets a storm begin as soon as its row says so. */
async function open({ at, open, press, submits }: Screen, line: Line, storm?: Storm) {
  const page = await openPage({ width: 390, height: 717 });
  await inPhoneApp(page);
  let isStormy = !press;
  let pending = 0;
  const submissions: string[] = [];
  await answerRequests(page, {
    async answer(route, ask, path) {
      const request = route.request();
      if (isStormy && request.method() !== 'GET') submissions.push(`${request.method()} ${path}`);
      pending += 1;
      const answer = isStormy && storm?.isStruck(path) ? storm.answer : calmly;
      await answer(route, ask).finally(() => {
        pending -= 1;
      });
    },
  });

  await page.clock.install();
  await page.goto(`/dist/${lineFolders[line]}/${at}`);
  // What a screen reader says passes: only what is seen is compared.
  await page.addStyleTag({ content: '[data-says] { display: none; }' });
  await open?.(page);
  if (press) {
    const button = findTapped(page, press);
    await button.waitFor();
    isStormy = true;
    await (submits ? button.dblclick() : button.click());
  }
  return {
    page,
    submissions,
    /** Nothing is asked for, and nothing stands in for what is to come. */
    async isQuiet() {
      const isLoading = await page.evaluate(() =>
        document.getAnimations().some(({ effect }) => effect?.getComputedTiming().endTime === Infinity),
      );
      return !isLoading && pending === 0 && (await readText(page)).trim() !== '';
    },
    calmDown() {
      isStormy = false;
    },
  };
}
