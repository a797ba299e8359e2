import { reply, type StandInPhone } from '@zek/dev/testing';
import axe from 'axe-core';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { earlier } from '#line';
import { openPortal } from '#testing/openPortal.tsx';
import { areEmailAddresses } from './emailAddresses.ts';

test.each([
  ['ann@firm.com', true],
  ['ann.lee-ray@mail.firm.co, bob@firm.com', true],
  ['ann@firm.com,', true],
  ['a@b.com,a@b.com,a@b.com,a@b.com,a@b.com', true],
  ['a@b.com,a@b.com,a@b.com,a@b.com,a@b.com,a@b.com', false],
  ['', false],
  [',', false],
  [' ', false],
  ['ann..lee@firm.com', false],
  ['ann@firm', false],
  ['ann@firm.info', false],
  // These would take for ever if the check ever started over.
  ['a'.repeat(100_000), false],
  [`a@${'b.c'.repeat(30_000)}!`, false],
])('text %# with e-mail addresses is taken only where all are whole', (text, isValid) => {
  expect(areEmailAddresses(text)).toBe(isValid);
});

const FAILED = 'Error. Contact card could not be shared at the moment. Please try again.';

/**
 * Requests share the address '/api.do', so the body has to tell them apart. A missing body becomes
 * '', because JSON.stringify(undefined) gives no text to search.
 */
const isSharing = (body: unknown) => JSON.stringify(body ?? '').includes('email-attachment');

test.each<[string, string, (phone: StandInPhone) => void]>([
  ['is shared', 'Shared contact card successfully.', () => {}],
  ['meets a lost reply', FAILED, (phone) => phone.lose('POST /api.do')],
  ['meets an error record', FAILED, (phone) => phone.answer('/api.do', reply({ error: 1 }, 500))],
  [
    'meets a page in place of a reply',
    FAILED,
    (phone) => phone.answer('/api.do', reply(new TextEncoder().encode('<html></html>'))),
  ],
  ['meets a refusal', FAILED, (phone) => phone.answer('/api.do', reply(false))],
])('the card of an advisor %s', async (_, message, prepare) => {
  const { phone } = await openPortal('/awardtype/RSA', { line: earlier, isWide: true });
  await page.getByRole('button', { name: 'View Details' }).click();
  const dialog = page.getByRole('dialog', { name: 'Elena Marsh' });
  await dialog.getByRole('button', { name: 'Share This vCard' }).click();
  const { violations } = await axe.run(dialog.element(), { runOnly: ['wcag2a', 'wcag2aa', 'wcag21aa'] });
  expect(violations.map(({ id }) => id)).toEqual([]);
  await dialog.getByLabelText('To:').fill('ann@firm.com');
  await dialog.getByLabelText('Subject:').fill('My advisor');
  // The advisor is fetched through '/api.do' too, so the failure may be set up only after the
  // details are open.
  prepare(phone);
  await dialog.getByRole('button', { name: 'Share Contact' }).click();
  await expect.element(page.getByRole('alert').getByText(message)).toBeVisible();
  // Holds for the failures as well: a failed share is not sent a second time.
  expect(phone.requests.filter(({ body }) => isSharing(body))).toHaveLength(1);
});
