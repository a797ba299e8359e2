import type axe from 'axe-core';
import axeSource from 'axe-core/axe.min.js?raw';
import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import { inPhoneApp } from '../../browser/inPhoneApp.ts';
import { type Line, lineFolders } from '../../build/lineFolders.ts';
import type { ParticipantName } from '../../services/index.ts';
import { answerRequests } from '../answerRequests.ts';
import { openPage } from '../openPhone.ts';
import { findFaults, findLostFocus } from './findFaults.ts';

/** One screen or dialog of a page. */
export interface Screen {
  name: string;
  /** The address of its page, as seen from the folder of a release line. */
  at: string;
  /** What a participant does there to get to it. */
  open?: (page: Page) => Promise<unknown>;
  /** A text that stands on it once it is there. */
  shows: string;
  /** Who sees it; somebody who holds everything unless said otherwise. */
  participant?: ParticipantName;
}

interface View {
  width: number;
  height: number;
  /** How much larger than usual the letters are. */
  textSize: number;
}

interface Walk {
  lines?: readonly Line[];
  views?: readonly [View, ...View[]];
}

/** The room that phones leave to a page, and a small phone whose owner has doubled the size of letters. */
export const PHONES = [
  { width: 390, height: 717, textSize: 1 },
  { width: 320, height: 492, textSize: 1 },
  { width: 320, height: 492, textSize: 2 },
] as const;

export const DESKTOP = [{ width: 1280, height: 960, textSize: 1 }] as const;

const RULES = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

/** `npm run walk` goes through every release line, the tests of each day through the current one. */
const isWhole = import.meta.env.MODE === 'whole';

/** Opens each screen, and looks at it with the eyes of different participants. */
export function walkThrough(screens: readonly Screen[], walk: Walk = {}): void {
  const { lines = ['current', 'earlier'], views = PHONES } = walk;
  const visits = lines
    .filter((line) => isWhole || line === 'current')
    .flatMap((line) => screens.map((screen) => ({ ...screen, line })));

  test.for(visits)('$name in the $line release', async ({ at, open, shows, participant, line }) => {
    const page = await openPage(views[0]);
    await inPhoneApp(page);
    await answerRequests(page, { participant });
    await page.goto(at.startsWith('/') ? at : `/dist/${lineFolders[line]}/${at}`);
    await open?.(page);
    await page.getByText(shows).first().waitFor();
    // What binds comes into reach once it was in view for a moment, and below a dialog not at all.
    const waiting = ':is(dialog[open], body:not(:has([role=dialog], dialog[open]))) [data-waits]';
    await page.locator(waiting).first().waitFor({ state: 'detached' });
    await page.evaluate(axeSource);

    const faults: string[] = [];
    for (const view of views) {
      await change(page, view);
      const isScrolled = view !== views[0];
      if (open && !isScrolled) faults.push(...(await page.evaluate(findLostFocus)));
      const found = [...(await findViolations(page, isScrolled)), ...(await page.evaluate(findFaults))];
      faults.push(...found.map((fault) => `${view.width} px, ${view.textSize * 100} %: ${fault}`));
    }
    expect(faults).toEqual([]);
  });
}

async function change(page: Page, { textSize, ...size }: View) {
  await page.setViewportSize(size);
  await page.evaluate(
    `import('/dev/host/enlargeText.ts').then(({ enlargeText }) => enlargeText(document, ${textSize}))`,
  );
  await page.evaluate(async () => {
    const isEndless = ({ effect }: Animation) => effect?.getComputedTiming().endTime === Infinity;
    const passing = document.getAnimations().filter((animation) => !isEndless(animation));
    for (const animation of passing) animation.finish();
    await Promise.allSettled(passing.map(({ finished }) => finished));
  });
}

async function findViolations(page: Page, isScrolled: boolean): Promise<string[]> {
  const { violations } = await page.evaluate(
    ([values, isScrolled]) =>
      window.axe.run({
        runOnly: values,
        // The phone app has some pages at a fixed scale; its owners enlarge the letters instead.
        rules: {
          'meta-viewport': { enabled: false },
          // Where the page is scrolled, its button back to the top may cover a part of another control.
          'target-size': { enabled: !isScrolled },
        },
        resultTypes: ['violations'],
      }),
    [RULES, isScrolled] as const,
  );
  return violations.flatMap(({ id, nodes }) => nodes.map(({ target }) => `${id}: ${target.join(' ')}`));
}

declare global {
  interface Window {
    axe: typeof axe;
  }
}
