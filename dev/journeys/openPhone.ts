import { type Browser, chromium, type FrameLocator, type Page } from 'playwright-core';
import { afterAll, beforeAll, expect, inject, onTestFinished } from 'vitest';
import type { Situation } from '../host/situation.ts';
import { refuseLostTaps } from '../testing/refuseLostTaps.ts';
import './shareBrowser.ts';

/** The stand-in phone in the hands of a participant. */
interface PhoneInHand {
  /** What the built mobile app shows. */
  screen: FrameLocator;
  /** What the phone opened over it. */
  modal: FrameLocator;
  page: Page;
  /** How many messages the phone got that read like this, such as "POST /order/cancel-order/abc". */
  countMessages: (text: string) => Promise<number>;
  /** Turns one of the switches beside the phone. */
  turn: (label: string) => Promise<void>;
  /** Opens what no tab of the phone leads to. */
  openFromMenu: (name: string) => Promise<void>;
  closeModal: () => Promise<void>;
}

let browser: Browser;

/** To be called once in a file of journeys. */
export function preparePhones(): void {
  beforeAll(async () => {
    browser = await chromium.connect(inject('browserAddress'));
  });
  afterAll(() => browser?.close());
}

/** An empty page at the address where the phone and the built pages are. */
export async function openPage(viewport = { width: 1280, height: 960 }): Promise<Page> {
  const page = await browser.newPage({ baseURL: inject('phoneAddress'), viewport });
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.addInitScript(refuseLostTaps);
  await page.addInitScript(tellOfPolicy);
  onTestFinished(async () => {
    await page.close();
    expect(errors).toEqual([]);
  });
  return page;
}

/** Makes an error of everything that the policy of the built pages holds back. */
function tellOfPolicy(): void {
  document.addEventListener('securitypolicyviolation', ({ effectiveDirective, blockedURI }) =>
    reportError(new Error(`The policy "${effectiveDirective}" holds back ${blockedURI}`)),
  );
}

/** Opens the phone with the built pages at a route of the mobile app. */
export async function openPhone(route: string, situation: Partial<Situation> = {}): Promise<PhoneInHand> {
  const page = await openPage();
  await page.goto(`?${new URLSearchParams({ ...situation, pages: 'built' })}#${route}`);
  // The driver does not see that a whole frame still rises, and would tap beside what is in it.
  await page.addStyleTag({ content: '* { animation: none !important; }' });
  return {
    screen: page.frameLocator('iframe[title="Screen"]'),
    modal: page.frameLocator('iframe[title="Modal page"]'),
    page,
    countMessages: (text) => page.getByTestId('messages').getByText(text, { exact: true }).count(),
    turn: (label) => page.getByLabel(label, { exact: true }).check(),
    async openFromMenu(name) {
      await page.getByRole('button', { name: 'More' }).click();
      await page.getByRole('button', { name }).click();
    },
    closeModal: () => page.getByRole('button', { name: 'Close' }).click(),
  };
}
