/*
 * Taps once on a step and checks that the binding button which follows is enabled but out of
 * reach, and comes into reach when 1200 ms have passed. Each case of the table gives the address,
 * the first tap, the binding button and, if needed, a preparation that runs before the tap.
 */
import { isInReach, standIn } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { getOgcWizardLink, getTaxWizardLink } from '#core/wizards/wizardLinks.ts';
import { openApp } from '#testing/openApp.tsx';

/**
 * Keeps the dates ahead of the clock: in 2030 this is 2031, and distribution asks for
 * ESPP1/7/2031-06-30.
 */
const nextYear = new Date().getFullYear() + 1;
const purchase = (period: string, step: string) => `/wizard/espp/byCompositeKey/${period}/${step}`;
const distribution = purchase(`ESPP1/7/${nextYear}-06-30`, 'distribution-election');
const taxes = getTaxWizardLink('RA-20311', `${nextYear}-09-15`).replace('start', 'proceeds-method');

async function readAndSign() {
  await page.getByTestId('input-field').fill('Maya Lindqvist');
  // Goes far beyond the likely height, since the browser stops at the end of the section by
  // itself.
  page.getByTestId('wizard-agreement').element().closest('section')?.scrollTo(0, 100_000);
  await expect.element(page.getByRole('button', { name: 'Accept' })).toBeEnabled();
}

test.each([
  { binds: 'a purchase election', at: distribution, tap: 'Next', binding: 'Done' },
  {
    binds: 'a modelled purchase election',
    at: purchase(`ESPP2/1/${nextYear}-12-31`, 'contribution-election-model'),
    tap: 'Next',
    binding: 'Done',
  },
  { binds: 'the agreement to a sale', at: distribution, tap: 'Sell Shares', binding: 'Accept' },
  { binds: 'a tax election', at: taxes, tap: 'Next', binding: 'Submit' },
  {
    binds: 'the agreement to a grant',
    at: getOgcWizardLink('RC-3377'),
    prepare: readAndSign,
    tap: 'Accept',
    binding: 'Yes, confirm',
  },
])('nobody who taps on and on is bound by $binds', async ({ at, prepare, tap, binding }) => {
  standIn();
  await openApp(at);
  await prepare?.();
  const tapped = page
    .getByRole('button', { name: tap, exact: true })
    .or(page.getByRole('radio', { name: tap, exact: true }));
  await expect.element(tapped).toBeVisible();
  // Faked only after the page is up, so loading runs in real time, and before the tap, so that
  // timers it starts wait for advanceTimersByTime.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await tapped.click();
  const button = page.getByRole('button', { name: binding, exact: true });
  await expect.element(button).toBeEnabled();
  expect(isInReach(button.element())).toBe(false);
  vi.advanceTimersByTime(1200);
  await expect.poll(() => isInReach(button.element())).toBe(true);
});
