/*
 * Switches a running phone to the earlier release and holds back part of its code, so that the
 * placeholders can be counted before the real rows replace them.
 */
import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';

preparePhones();

test('the phone changes to the earlier release at once, which fills a tab while its code loads', async () => {
  const { screen, page, turn } = await openPhone('/holdings');
  const release = () => screen.locator('[data-version]').getAttribute('data-version');
  await screen.getByRole('button', { name: 'Stock Options' }).waitFor();
  expect(await release()).toMatch(/^5/);

  let load = () => {};
  const isLoading = new Promise<void>((resolve) => {
    load = resolve;
  });
  // Requests for this code wait on one promise until load() is called, which keeps the
  // placeholders in view for as long as the checks need.
  await page.route(/laterPages/, (route) => isLoading.then(() => route.continue()));
  await turn('Earlier');
  await screen.getByRole('tab', { name: 'Shares' }).click();
  expect(await release()).toMatch(/^4/);
  expect(await screen.getByTestId('awardssummary-preloader-container').count()).toBe(6);

  load();
  await screen.getByRole('button', { name: 'Employee Stock Purchase Plan' }).waitFor();
});
