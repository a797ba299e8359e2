/*
 * Drives the desktop page in a browser, with the query choosing the currency or hiding the
 * amounts. The tests follow a holding from list to chart to its own page, compare a saved file
 * line by line, and search the whole page for amounts that should be hidden.
 */
import { expect, test } from 'vitest';
import { openPage, preparePhones } from './openPhone.ts';
import { desktopPage } from './pages/desktop.ts';

preparePhones();

const openDesktop = async (query = '') => {
  const page = await openPage();
  await page.goto(`dev/desktop/index.html${query}`);
  return { page, desktop: desktopPage(page) };
};

test('from the list of holdings to the charts, and on to one of the holdings', async () => {
  const { page, desktop } = await openDesktop();
  expect(await desktop.row('Stock Options').textContent()).toContain('57,975.00');

  await desktop.show('Chart');
  expect(await desktop.total('unavailable')).not.toBe('0.00');
  // Waiting starts before the click, because a request sent during the click would otherwise be
  // missed.
  const logged = page.waitForRequest(/userActivityTracker\.do$/);
  await desktop.holding('Stock Options').click();
  await page.getByText('newholdings.do#/options').waitFor();
  expect((await logged).postDataJSON().requestUri).toBe('MyHoldingsSummary/StockOptions/');
});

test('the grid of the page is saved as comma-separated lines', async () => {
  const { desktop } = await openDesktop('?currency=JPY');
  const { name, text } = await desktop.download('csv');
  expect(name).toMatch(/^KOL_Held_Elsewhere_\d\d_\d\d_\d{4}\.csv$/);
  // The title and the filter are parted by a bare line feed, all other lines by a carriage return
  // and line feed. Yen amounts carry no decimals.
  expect(text).toBe(
    [
      'HELD ELSEWHERE\n"Filtered by - Currency: JPY",,',
      '"Asset","Amount (JPY)"',
      '"Aldermoor Savings Plan","18,250"',
      '"Pension Fund","42,000"',
    ].join('\r\n'),
  );
});

test('hidden amounts show nowhere', async () => {
  const { page, desktop } = await openDesktop('?amounts=hidden');
  await desktop.show('Chart');
  expect([await desktop.total('available'), await desktop.total('unavailable')]).toEqual(['*****', '*****']);
  expect(await page.locator('body').innerText()).not.toMatch(/\d[\d,]*\.\d\d/);
});
