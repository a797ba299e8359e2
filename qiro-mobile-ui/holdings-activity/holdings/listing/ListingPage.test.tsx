import { reply, sayAsPhone, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';

const address = () => window.location.hash;
/**
 * One trigger for each drawn row. Waiting for the first one to show means waiting until the
 * records and their actions are there.
 */
const menus = page.getByTestId('kebab-menu-record');
/**
 * Reads the items of the whole page, so it tells about one menu only while no other is open.
 */
const entries = () =>
  page
    .getByRole('menuitem')
    .elements()
    .map(({ textContent }) => textContent);
const clicksOf = (analytics: unknown[]) =>
  analytics.map((click) => {
    // Object() returns any, so the unknown entry comes apart without a cast. An entry without
    // details would throw on the next line.
    const { trackEvent, details } = Object(click);
    return [trackEvent, details['app.holdingType']];
  });

test('a row leads to the details of its record, and back', async () => {
  const { analytics } = standIn();
  await openApp('/holdings/awards');
  await page.getByText('Stock Options').click();
  await expect.element(menus.first()).toBeVisible();
  await page.getByTestId('arrow-esop-view-details').first().click();
  await expect.element(page.getByText('OP-9034')).toBeVisible();
  expect(address()).toBe('#/holdings/awards/AWARDS_OPTIONS/OP-9034');
  await expect.poll(() => clicksOf(analytics).at(-1)).toContain('click on information');

  await page.getByTestId('details-stack-header-handler').click();
  await menus.first().click();
  await page.getByRole('menuitem', { name: 'View Details' }).click();
  await expect.element(page.getByText('OP-9034')).toBeVisible();
  // One visit makes three reports: the listing opens, the arrow or menu item is clicked, the
  // details open. The listing reports on mount, so coming back to it starts the second three.
  await expect
    .poll(() => clicksOf(analytics))
    .toEqual([
      ['click on stock options', 'awards|stock options'],
      ['click on arrow', 'awards|stock options'],
      ['click on information', 'awards|stock options|information'],
      ['click on stock options', 'awards|stock options'],
      ['click on three dots view details', 'awards|stock options'],
      ['click on information', 'awards|stock options|information'],
    ]);
});

// A slash, a question mark, a percent sign, a space or a hash would cut or change an address if
// the id went into it as it is.
test.each([
  { id: 'a/b?c%==', shown: '#############' },
  { id: 'OP 1#2', shown: 'OP 1#2' },
])('a record with the id $id has an address', async ({ id, shown }) => {
  const award = { id, grantDate: [2024, 3, 5], hasRestrictions: false };
  standIn().answer('/grants/options', reply([award]));
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  await page.getByTestId('arrow-esop-view-details').click();
  await expect.element(page.getByText('Grant Date: 3/5/2024')).toBeVisible();
  await expect.element(page.getByText(shown, { exact: true })).toBeVisible();
});

test('records without an id open each their own details', async () => {
  const award = { planCode: '50% "A/B"', hasRestrictions: false };
  // Both awards lack an id and differ only in their grant dates, the 5th and the 6th, so nothing
  // but the date can lead to the right details.
  const awards = [5, 6].map((day) => ({ ...award, grantDate: [2024, 3, day] }));
  standIn().answer('/grants/options', reply(awards));
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  // The later date comes first in the list: row 0 has to open 3/6/2024 and row 1 has to open
  // 3/5/2024.
  for (const [row, date] of ['3/6/2024', '3/5/2024'].entries()) {
    await page.getByTestId('arrow-esop-view-details').nth(row).click();
    await expect.element(page.getByRole('heading', { name: `Grant Date: ${date}` })).toBeVisible();
    await page.getByRole('button', { name: 'Back' }).click();
  }
});

test('the way back leads to the row from which the details were opened', async () => {
  standIn('extreme');
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  const list = page.getByTestId('list-container');
  const lastRow = page.getByRole('listitem').last();
  await expect.element(lastRow).toBeInTheDocument();
  list.element().scrollTop = 400;
  // Read back instead of taken as 400, because the browser limits scrollTop to what the list can
  // scroll.
  const offset = list.element().scrollTop;
  expect(offset).toBeGreaterThan(0);

  const opener = lastRow.getByRole('button', { name: 'View Details' });
  // Kept as text, because the page is left in between and the row may be another element
  // afterwards.
  const row = lastRow.element().textContent;
  opener.element().focus();
  await userEvent.keyboard('{Enter}');
  await expect.element(page.getByRole('heading', { name: /^Grant Date/ })).toHaveFocus();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect.poll(() => document.activeElement?.closest('li')?.textContent).toBe(row);
  expect(list.element().scrollTop).toBe(offset);

  // Entering the listing from the summary is a way forward, not back: the same list now has to
  // start at its top, with the focus on its heading.
  await page.getByTestId('stack-backbutton').click();
  await page.getByRole('button', { name: /^Stock Options/ }).click();
  await expect.element(page.getByRole('heading', { name: 'Stock Options' })).toHaveFocus();
  expect(list.element().scrollTop).toBe(0);
});

test('a record that the filter hides has details all the same', async () => {
  const award = { id: 'RA-1', grantDate: [2024, 3, 5], hasRestrictions: false, awardsUnitsUnvested: 0 };
  standIn().answer('/grants/restricted', reply([award]));
  await openApp('/holdings/awards/AWARDS_RSA/filter');
  await page.getByRole('button', { name: 'Unvested' }).click();
  await page.getByRole('radio', { name: 'Exclude 0' }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  await expect
    .element(page.getByText('No records have been found that meet your filter criteria'))
    .toBeVisible();
  await expect.element(page.getByTestId('stack-filter-wrapper-filter-indicator')).toBeVisible();

  // Changing the hash moves within the running app, so the filter that was just applied is still
  // in force when the details open.
  window.location.hash = '/holdings/awards/AWARDS_RSA/RA-1';
  await expect.element(page.getByText('Issue Date: 3/5/2024')).toBeVisible();
});

test('details of nothing say so and lead back', async () => {
  standIn();
  await openApp('/holdings/shares/SHARES_ESPP/S4');
  await expect.element(page.getByText('Currently there is no data available')).toBeVisible();
  await page.getByTestId('details-stack-header-handler').click();
  await expect.element(menus.first()).toBeVisible();
  expect(address()).toBe('#/holdings/shares/SHARES_ESPP');
});

test('menus offer what the services allow, and shares a transaction where it can be tried out', async () => {
  const { answer } = standIn();
  answer('/actions/', reply([{ id: '881007', actions: ['VIEW_DETAILS'] }]));
  await openApp('/holdings/shares/SHARES_ESPP');
  await menus.first().click();
  expect(entries()).toEqual(['View Details', 'Start/Model Transaction']);
  // This click lands outside the first menu and closes it while it opens the last one, so the
  // entries belong to the last record alone.
  await menus.last().click();
  expect(entries()).toEqual(['View Details']);

  sayAsPhone('refetchData');
  await menus.first().click();
  expect(entries()).toEqual(['View Details', 'Start/Model Transaction']);
});

test.each([
  { route: 'awards/AWARDS_RSA', path: '/actions/grants/summary' },
  { route: 'shares/SHARES_AWARDS', path: '/actions/shares/summary' },
])('at $route, the actions are loaded anew after a wizard and after a failure', async ({ route, path }) => {
  const { answer, requests } = standIn();
  await openApp(`/holdings/${route}`);
  await expect.element(menus.first()).toBeVisible();
  const loads = () => requests.filter((request) => request.path === path).length;
  // Counted after the first load. The two messages that follow may together bring just one more.
  const before = loads();
  sayAsPhone('closeModal');
  sayAsPhone('refetchData');
  await expect.element(menus.first()).toBeVisible();
  expect(loads()).toBe(before + 1);

  // The reply is worked out at each request, so flipping this flag before the click on Refresh
  // turns the failure into a success.
  let isDown = true;
  answer(path, () => (isDown ? { status: 500, payload: 'down' } : { status: 200, payload: [] }));
  sayAsPhone('refetchData');
  await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
  isDown = false;
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(menus.first()).toBeVisible();
});

test('the keyboard opens a menu, walks through it and leaves it', async () => {
  standIn();
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  await expect.element(menus.first()).toBeVisible();
  menus.first().element().focus();
  await userEvent.keyboard('{Enter}');
  const item = (name: string) => page.getByRole('menuitem', { name });
  await expect.element(item('View Details')).toHaveFocus();
  await userEvent.keyboard('{ArrowDown}');
  await expect.element(item('View Agreement')).toHaveFocus();
  // From the second item, the first key leads to the first item and the second key wraps round to
  // the last, which is the transaction.
  await userEvent.keyboard('{ArrowUp}{ArrowUp}');
  await expect.element(item('Start/Model Transaction')).toHaveFocus();
  await userEvent.keyboard('{Escape}');
  await expect.element(page.getByRole('menu')).not.toBeInTheDocument();
  await expect.element(menus.first()).toHaveFocus();
});

test('a menu without room above or below its record opens where one can scroll to it', async () => {
  await page.viewport(390, 260);
  standIn();
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  await menus.first().click();
  const { bottom } = menus.first().element().getBoundingClientRect();
  const menu = page.getByRole('menu').element().getBoundingClientRect();
  // The menu passes the lower edge at 260 px, but turned upwards it would start above the list. It
  // therefore stays below its trigger, where scrolling can reach it.
  expect(menu.bottom).toBeGreaterThan(window.innerHeight);
  expect(menu.top).toBeGreaterThanOrEqual(bottom);
  await page.viewport(390, 844);
});

test('a menu closes with the next click, on its trigger or elsewhere', async () => {
  standIn();
  await openApp('/holdings/awards/AWARDS_OPTIONS');
  const menu = page.getByTestId('dropdown-menu');
  // The two rounds take different paths: the trigger toggles its own state, while a click
  // elsewhere is caught by the menu's listener on the document.
  for (const elsewhere of [menus.first(), page.getByText('Stock Options')]) {
    await menus.first().click();
    await expect.element(menu).toBeVisible();
    await elsewhere.click();
    await expect.element(menu).not.toBeInTheDocument();
  }
});
