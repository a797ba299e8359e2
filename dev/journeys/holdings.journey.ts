import { expect, test } from 'vitest';
import { openPhone, preparePhones } from './openPhone.ts';

preparePhones();

test('from the summary to the taxes of one vesting', async () => {
  const { screen } = await openPhone('/holdings');
  await screen.getByRole('button', { name: 'Restricted Stock Awards/Units' }).click();
  await screen
    .getByRole('listitem')
    .filter({ hasText: 'RA-20311' })
    .getByRole('button', { name: 'View Details' })
    .click();
  await screen.getByRole('button', { name: 'Vested', exact: true }).click();
  await screen.getByRole('button', { name: 'View Details' }).last().click();

  const taxes = screen.getByRole('dialog');
  await taxes.getByText('Total Taxes Paid').waitFor();
  expect(await taxes.getByRole('definition').allTextContents()).toContain('42.44');
});

test('after a wizard closes, the actions of the awards are asked for again', async () => {
  const phone = await openPhone('/holdings/awards/AWARDS_RSA');
  await phone.screen.getByText('Issue Date').first().click();
  await phone.screen.getByRole('menuitem', { name: 'Accept Agreement' }).click();
  await phone.modal.getByText('This is not available yet.').waitFor();
  expect(await phone.countMessages('POST /actions/grants/summary')).toBe(1);

  await phone.page.getByRole('button', { name: 'Close' }).click();
  await expect.poll(() => phone.countMessages('POST /actions/grants/summary')).toBe(2);
  await phone.screen.getByText('Issue Date').first().waitFor();
});

test('once the services answer again, Refresh brings the holdings back', async () => {
  const { screen, turn } = await openPhone('/holdings', { services: 'failing' });
  const refresh = screen.getByRole('button', { name: 'Refresh' });
  await refresh.waitFor();
  await turn('Normal');
  await refresh.click();
  await screen.getByRole('button', { name: 'Stock Options' }).waitFor();
});

test('a participant with one award finds it, and nothing else is offered', async () => {
  const { screen } = await openPhone('/holdings/shares', { participant: 'almostNothing' });
  await screen.getByText('3,930.00 CAD').waitFor();
  expect(await screen.getByRole('tab').allTextContents()).toEqual(['Awards']);
  await screen.getByRole('button', { name: 'Restricted Stock Awards/Units' }).click();
  await screen.getByRole('button', { name: 'View Details' }).click();
  await screen.getByRole('button', { name: 'Vested', exact: true }).click();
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
  await screen.getByRole('listitem').first().waitFor();
  const cutOff = await screen.locator('body').evaluate((body) =>
    Array.from(body.querySelectorAll('*'))
      .filter(({ childElementCount }) => childElementCount === 0)
      .filter((text) => {
        const isInline = getComputedStyle(text).display === 'inline';
        const hidesText = !isInline && text.scrollWidth > text.clientWidth;
        return hidesText || text.getBoundingClientRect().right > innerWidth;
      })
      .map(({ textContent }) => textContent),
  );
  expect(cutOff).toEqual([]);
});
