/*
 * Follows the holdings and activity pages of the phone, from the summary down to the taxes of a
 * single vesting. Participants, failing services and letter sizes are chosen when a phone is
 * opened; counted requests and visible rows then tell whether data was fetched again. The layout
 * tests share one search for texts that are cut off, and expect it to come back empty.
 */
import { expect, test } from 'vitest';
import { findCutOff } from './findCutOff.ts';
import { openInOrder, ordersOfArrival } from './openInOrder.ts';
import { openPhone, preparePhones } from './openPhone.ts';
import { holdingsPage } from './pages/holdings.ts';

preparePhones();

test.each(ordersOfArrival)(
  'the holdings of $folder, with its $first first, show without the settings of the company',
  async ({ folder, first }) => {
    const page = await openInOrder(`${folder}/qiro-mobile-ui/index.html#/holdings`, {
      first,
      data: '/asset-value',
      // The settings of the company get no answer at all, while every other request is answered as
      // usual; the holdings must not wait for them.
      answer: (path, ask) => (path.endsWith('/company-cct-settings') ? undefined : ask()),
    });
    const failed: string[] = [];
    // A request for the settings that was given up would land here, and the rows would then have
    // shown for the wrong reason.
    page.on('requestfailed', (request) => failed.push(request.url()));
    await holdingsPage(page).row('Stock Options').waitFor();
    // The settings are still awaited.
    expect(failed).toEqual([]);
  },
);

test('from the summary to the taxes of one vesting', async () => {
  const holdings = holdingsPage((await openPhone('/holdings')).screen);
  await holdings.row('Restricted Stock Awards/Units').click();
  await holdings.openRecord('RA-20311');
  await holdings.showVested();
  expect(await holdings.openTaxes()).toContain('42.44');
});

test('after a wizard closes, the actions of the awards are asked for again', async () => {
  const phone = await openPhone('/holdings/awards/AWARDS_RSA');
  const holdings = holdingsPage(phone.screen);
  await holdings.choose('Accept Agreement');
  await phone.modal.getByRole('heading', { name: 'Grant Communications' }).waitFor();
  expect(await phone.countMessages('POST /actions/grants/summary')).toBe(1);

  await phone.closeModal();
  // The count runs from the opening of the phone, so two means exactly one more request than
  // before the wizard closed.
  await expect.poll(() => phone.countMessages('POST /actions/grants/summary')).toBe(2);
  await holdings.record('Issue Date').first().waitFor();
});

test('once the services answer again, Refresh brings the holdings back', async () => {
  const phone = await openPhone('/holdings', { services: 'failing' });
  const holdings = holdingsPage(phone.screen);
  await phone.screen.getByRole('button', { name: 'Refresh' }).waitFor();
  // The services must answer again before Refresh is pressed, or the same failure would come back.
  await phone.turn('Normal');
  await holdings.refresh();
  await holdings.row('Stock Options').waitFor();
});

test('a participant with one award finds it, and nothing else is offered', async () => {
  const { screen } = await openPhone('/holdings/shares', { participant: 'almostNothing' });
  const holdings = holdingsPage(screen);
  await screen.getByText('3,930.00 CAD').waitFor();
  // Compares the whole list of tabs, so one more tab for shares or other holdings would fail,
  // although the route asked for shares.
  expect(await screen.getByRole('tab').allTextContents()).toEqual(['Awards']);
  await holdings.row('Restricted Stock Awards/Units').click();
  await holdings.openRecord();
  await holdings.showVested();
  await screen.getByText('Currently there is no data available').waitFor();
});

test.each([
  '/holdings/awards',
  '/holdings/awards/AWARDS_RSA',
  '/holdings/shares',
  '/holdings/shares/SHARES_ESPP',
  '/holdings/other',
  '/activity/orders',
])('no huge or negative amount is cut off at %s', async (route) => {
  const { screen } = await openPhone(route, { participant: 'extreme' });
  // Without a row on the page, the search below would find nothing cut off and pass for no reason.
  await screen.getByRole('listitem').first().waitFor();
  expect(await findCutOff(screen.locator('body'))).toEqual([]);
});

test.each([
  '/holdings/awards',
  '/holdings/awards/AWARDS_RSA',
  '/holdings/shares/SHARES_ESPP',
  '/holdings/other',
  '/activity/orders',
  '/activity/espp-elections',
  '/activity/tax-payment-elections',
  '/activity/cash-disbursements',
])('with letters of twice their size, all rows can be read at %s', async (route) => {
  const { screen } = await openPhone(route, { textSize: '200' });
  await screen.getByRole('listitem').last().waitFor();
  // Only texts within the list are searched, and the search is repeated until the layout has
  // settled.
  await expect.poll(() => findCutOff(screen.getByRole('list'))).toEqual([]);
});

test('details keep half of the screen, however large the letters on their buttons are', async () => {
  const { screen } = await openPhone('/activity/cash-disbursements', { textSize: '200', phone: 'small' });
  // A row so large has its middle out of view.
  await screen
    .getByRole('listitem')
    .first()
    .click({ position: { x: 8, y: 8 } });
  // The parent of the button is measured, as it holds the whole area that must leave room for the
  // details.
  const buttons = screen.getByRole('button', { name: 'Modify Disbursement' }).locator('..');
  // A box that is not displayed has no measurements; Infinity then makes the comparison fail
  // instead of letting it pass. The limit is 568 / 2 = 284 pixels.
  const { height = Infinity } = (await buttons.boundingBox()) ?? {};
  expect(height).toBeLessThan(568 / 2);
});
