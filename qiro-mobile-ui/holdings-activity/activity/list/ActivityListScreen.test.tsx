import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';

const tab = (name: string) => page.getByRole('button', { name, exact: true });
const empty = (label: string) =>
  page.getByText(`You currently do not have any\u00a0${label}`, { exact: true });

test('a list opens on its first tab that has records, and on the first of all when it is opened again', async () => {
  standIn().answer(
    'activities/all',
    reply([{ referenceNumberEncrypted: 'a', entryDate: [2024, 3, 5], orderStatus: 'EXE' }]),
  );
  await openApp('/activity/orders');
  await expect.element(page.getByTestId('item-wrapper')).toBeVisible();
  await expect.element(tab('Completed')).toHaveAttribute('aria-pressed', 'true');
  await expect.element(page.getByTestId('awards-disclosures-row')).toBeVisible();

  window.location.hash = '/activity/cash-disbursements';
  await expect.element(tab('Pending')).toBeVisible();
  window.location.hash = '/activity/orders';
  await expect.element(empty('Open Orders')).toBeVisible();
  expect(page.getByTestId('awards-disclosures-row').elements()).toHaveLength(0);
});

test.each([
  { status: 'Pending', label: 'Pending Cash Disbursements' },
  { status: 'Disbursed', label: 'Cash Disbursements' },
  { status: 'Cancelled', label: 'Cancelled Disbursements' },
])('without records the tab $status says so', async ({ status, label }) => {
  standIn('almostNothing').answer('cash-disbursement', reply([]));
  await openApp('/activity/cash-disbursements');
  await tab(status).click();
  await expect.element(empty(label)).toBeVisible();
});

test('what details cover is out of reach until they close', async () => {
  standIn();
  await openApp('/activity/orders');
  const logo = page.getByAltText('company logo');
  await expect.element(logo).toBeVisible();
  await page.getByTestId('item-wrapper').first().click();
  await expect.element(page.getByRole('region', { name: 'Order Details' })).toHaveFocus();
  await expect.element(logo).not.toBeVisible();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.element(logo).toBeVisible();
});

test.each([
  { moment: 'while the last one slides away', wait: () => Promise.resolve() },
  {
    moment: 'at the very end of the slide',
    wait: () => Promise.allSettled(document.getAnimations().map(({ finished }) => finished)),
  },
])('a record that is chosen $moment shows its details', async ({ wait }) => {
  standIn();
  await openApp('/activity/orders');
  const row = (text: string) => page.getByTestId('item-wrapper').filter({ hasText: text });
  const details = page.getByRole('region', { name: 'Order Details' });
  await row('400.000').click();
  await expect.element(details.getByText('400.000')).toBeInViewport();
  await page.getByTestId('header-backbutton').click();
  await expect.element(row('120.000')).toBeInTheDocument();
  const next = row('120.000').element();
  await wait();
  next.dispatchEvent(new MouseEvent('click', { bubbles: true }));
  await expect.element(details.getByText('120.000')).toBeInViewport();
  await Promise.allSettled(document.getAnimations().map(({ finished }) => finished));
  await expect.element(details.getByText('120.000')).toBeInViewport();
});

test('a list that fails leaves its head in view and can be asked for again', async () => {
  const { answer } = standIn();
  let isDown = true;
  answer('cash-disbursement', () =>
    isDown ? { status: 500, payload: 'down' } : { status: 200, payload: [] },
  );
  await openApp('/activity/cash-disbursements');
  await expect.element(tab('Refresh')).toBeVisible();
  await expect.element(tab('Disbursed')).toBeVisible();
  isDown = false;
  await tab('Refresh').click();
  await expect.element(empty('Pending Cash Disbursements')).toBeVisible();
});
