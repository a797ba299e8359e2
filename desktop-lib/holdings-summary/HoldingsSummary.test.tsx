/*
 * Draws the holdings summary in a browser and reads back the rows of its list, the totals of its
 * charts, its tabs and its messages. Small builders make the records of a reply, and helpers turn
 * the drawn grid into one line of text for each row. The list is in the page even while the charts
 * show, so its rows can be read without changing the view. The chosen view outlives a test in
 * localStorage and has to be cleared before the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { HoldingsSummaryContent } from './HoldingsSummaryContent.tsx';
import type { HoldingsSummaryPanelProps } from './HoldingsSummaryPanel.tsx';
import type { Amount, KolAssetItem, OtherAssetItem } from './shapeHoldings.ts';

beforeEach(async () => {
  // Without this, a test that chose the list would make the next one start with it.
  localStorage.removeItem('holdingsSummaryView');
  await page.viewport(900, 700);
});

/**
 * Each value comes as a list with one entry, and an amount may be a number or a text.
 */
const award = (type: string, available: Amount, unavailable: Amount, total: Amount): KolAssetItem => ({
  type,
  availableValue: [{ value: available }],
  unavailableValue: [{ value: unavailable }],
  totalValue: [{ value: total }],
});
const asset = (source: string, amount: Amount): OtherAssetItem => ({ id: source, source, amount });
const options = award('GRANT_OPTIONS', 300, 700, 1000);

const renderSummary = (props: HoldingsSummaryPanelProps) => render(<HoldingsSummaryContent {...props} />);
/**
 * Joins the trimmed cells of a row with bars, so an empty cell stays visible: the total row, with
 * three empty cells before its sum, reads |||1,060.00.
 */
const linesOf = (grid: string) =>
  Array.from(document.querySelectorAll(`.${grid} :is(.gc-grid-total-row, .gc-grid-content-row)`), (row) =>
    Array.from(row.children, ({ textContent }) => textContent?.trim()).join('|'),
  );
/**
 * Undefined if the chart is not drawn, so a missing chart cannot pass for a total of 0.
 */
const totalOf = (donut: string) =>
  document.querySelector(`[data-unique="homepage-donut-${donut}-chart-total-value"]`)?.textContent;

// Cash and the two balances stand among the awards and count in their total: 1000 + 100 - 40 =
// 1,060.00. In floating point, 0.3 - 0.1 - 0.2 falls just short of 0, which must not show as
// -0.00. An award below 0 counts as 0, so -5 and 1000 at a rate of 2 give 2.000,00. The odd
// records come from JSON.parse because its result has no type to object to them, and its null gets
// past a default value, which only replaces undefined.
test.each<[string, HoldingsSummaryPanelProps, string[]]>([
  [
    'a debt, which makes the total smaller',
    { kolAssets: [options], otherAssets: [asset('common.cash', 100), asset(' homepage.debitbalance', -40)] },
    [
      '|||1,060.00',
      'Stock Options|300.00|700.00|1,000.00',
      'Cash|100.00|0.00|100.00',
      'Debit Balance|-40.00|0.00|-40.00',
    ],
  ],
  [
    'a debt and a total of -1, which are amounts like any other',
    {
      otherAssets: [
        asset('common.cash', 5),
        asset('homepage.debitbalance', -1),
        asset('homepage.tradedatebalance', -5),
      ],
    },
    [
      '|||-1.00',
      'Cash|5.00|0.00|5.00',
      'Debit Balance|-1.00|0.00|-1.00',
      'Trade Date Balance|-5.00|0.00|-5.00',
    ],
  ],
  [
    'a total of nothing',
    {
      otherAssets: [
        asset('common.cash', 0.3),
        asset('homepage.debitbalance', -0.1),
        asset('homepage.tradedatebalance', -0.2),
      ],
    },
    [
      '|||0.00',
      'Cash|0.30|0.00|0.30',
      'Debit Balance|-0.10|0.00|-0.10',
      'Trade Date Balance|-0.20|0.00|-0.20',
    ],
  ],
  [
    'amounts that were sent as texts, types with blanks around them, and awards without one of their values',
    {
      kolAssets: [
        award('GRANT_OPTIONS ', '300.00', '1,234.50', '1,534.50'),
        { ...award('SHARES', 5, 0, 5), unavailableValue: null },
      ],
      otherAssets: [asset('common.cash', '1,000')],
    },
    [
      '|||2,539.50',
      'Stock Options|300.00|1,234.50|1,534.50',
      'Shares|5.00||5.00',
      'Cash|1,000.00|0.00|1,000.00',
    ],
  ],
  [
    'a hidden amount, which hides the total',
    { kolAssets: [options], otherAssets: [asset('common.cash', '*****')] },
    ['|||*****', 'Stock Options|300.00|700.00|1,000.00', 'Cash|*****|*****|*****'],
  ],
  [
    'an award below 0, and one in another currency',
    { kolAssets: [award('SHARES', -5, 1, -5), options], multiplier: 2, code: 'BRL' },
    ['|||2.000,00', 'Shares|0,00|2,00|0,00', 'Stock Options|600,00|1.400,00|2.000,00'],
  ],
  ['no total under a single row', { kolAssets: [options] }, ['Stock Options|300.00|700.00|1,000.00']],
  [
    'all but the odd records of a reply',
    { kolAssets: [options, ...JSON.parse('[null, {"type": "SHARES"}]')], otherAssets: JSON.parse('null') },
    ['Stock Options|300.00|700.00|1,000.00'],
  ],
])('the list of holdings shows %s', async (_what, props, lines) => {
  await renderSummary(props);
  // No view is chosen first: where the charts show, these rows are read from the hidden list.
  await expect.poll(() => linesOf('kol-held-assets')).toEqual(lines);
});

test('what is held elsewhere has a tab of its own, which shows at first', async () => {
  // Other assets that are already loaded make the tables the first view, so the tab can be clicked
  // at once.
  const screen = await renderSummary({
    kolAssets: [options],
    otherAssets: [asset('common.company Growth Fund', 5), asset('Savings Plan', -1)],
    hasOtherAssetsLoaded: true,
  });
  await screen.getByRole('tab', { name: 'Other Assets' }).click();
  await expect.element(screen.getByText('* The values displayed', { exact: false })).toBeVisible();
  // Here -1 means an amount that is not known: it shows as TBD and stays out of the total, unlike
  // a debit balance of -1. The prefix common.company is dropped from the name.
  expect(linesOf('other-assets')).toEqual(['|5.00', 'Growth Fund|5.00', 'Savings Plan|TBD']);
});

test('a name that is too long keeps clear of its amount, also in a tab that was closed at first', async () => {
  const name = Array(20).fill('Savings').join(' ');
  // The flag for loaded other assets is not set, so the charts come first and the list has to be
  // chosen.
  const screen = await renderSummary({ kolAssets: [options], otherAssets: [asset(name, 5)] });
  await screen.getByRole('button', { name: 'View as List' }).click();
  await screen.getByRole('tab', { name: 'Other Assets' }).click();
  const boxOf = (text: string) => screen.getByText(text).last().element().getBoundingClientRect();
  // The right edge of the name must end before the left edge of the amount; boxes that overlap or
  // touch fail.
  await expect.poll(() => boxOf(name).right < boxOf('5.00').left).toBe(true);
});

test('what is held elsewhere shows also without holdings at KOL', async () => {
  // Nothing is stored and the loaded flag is not set: the tables show only because there is
  // nothing to chart.
  const screen = await renderSummary({ otherAssets: [asset('Savings Plan', 5)] });
  await expect.element(screen.getByText('Savings Plan')).toBeVisible();
});

test('charts show at first, and the chosen view the next time', async () => {
  const screen = await renderSummary({ kolAssets: [options] });
  expect([totalOf('available'), totalOf('unavailable')]).toEqual(['300.00', '700.00']);
  const legend = screen.getByRole('link', { name: 'Stock Options' });
  await expect.element(legend).toHaveAttribute('href', 'newholdings.do#/options');

  // Matches a button only while it is pressed, so each use checks the chosen view along with the
  // name.
  const chosen = (name: string) => screen.getByRole('button', { name, pressed: true });
  await userEvent.tab();
  await expect.element(chosen('View as Pie Chart')).toHaveFocus();
  await userEvent.tab();
  await userEvent.keyboard('{Enter}');
  await expect.element(chosen('View as List')).toHaveFocus();
  await expect.element(screen.getByRole('columnheader', { name: 'Total Value (USD)' })).toBeVisible();
  // Unmounting discards the state of the component, so the second render can know the view only
  // from storage.
  await screen.unmount();
  const next = await renderSummary({ kolAssets: [options] });
  await expect.element(next.getByRole('columnheader', { name: 'Total Value (USD)' })).toBeVisible();
});

test('an empty currency is that of the amounts, and a rate of 0 is none', async () => {
  // Both values are falsy and fall back to defaults. A rate of 0 taken at its word would turn
  // 300.00 into 0.00.
  await renderSummary({ kolAssets: [options], code: '', multiplier: 0 });
  expect(totalOf('available')).toBe('300.00');
  expect(document.querySelector('#available + div')?.textContent).toContain('(USD)');
});

// One error is enough for the failure message when no rows came, since the missing list might hold
// something. Only an empty reply without errors says that there are no holdings.
test.each<[HoldingsSummaryPanelProps, string]>([
  [{}, 'You currently have no holdings'],
  [{ hasKOLAssetsLoadingError: true }, 'We could not obtain awards summary.'],
  [{ hasOtherAssetsLoadingError: true }, 'We could not obtain awards summary.'],
  [
    { hasKOLAssetsLoadingError: true, hasOtherAssetsLoadingError: true },
    'We could not obtain awards summary.',
  ],
  [{ kolAssets: [options], code: 'EUR' }, 'Amounts are not in U.S. Dollars'],
])('with %j it says "%s"', async (props, text) => {
  const screen = await renderSummary(props);
  await expect.element(screen.getByText(text)).toBeVisible();
});
