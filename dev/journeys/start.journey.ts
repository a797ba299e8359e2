import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';
import { holdingsPage } from './pages/holdings.ts';

preparePhones();

test('placeholders stand for the holdings until their data are there', async () => {
  const { screen, page, turn } = await openPhone('/holdings/awards', { services: 'silent' });
  await screen.getByTestId('loading-holdings-tabs').waitFor();
  expect(await screen.getByTestId('awardssummary-preloader-container').count()).toBe(6);
  await turn('Normal');
  await page.reload();
  await holdingsPage(screen).row('Stock Options').waitFor();
  expect(await screen.getByTestId('loading-holdings-tabs').count()).toBe(0);
});

test('a participant who leaves before the data are there gets the other tab at once', async () => {
  const { screen, page } = await openPhone('/holdings', { services: 'silent' });
  await screen.getByTestId('loading-holdings-tabs').waitFor();
  expect(await screen.locator('[data-version]').count()).toBe(0);
  await page.evaluate(() => {
    window.location.hash = '/activity';
  });
  await screen.locator('[data-version]').waitFor();
  expect(await screen.getByTestId('loading-holdings-tabs').count()).toBe(0);
});
