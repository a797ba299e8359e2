/*
 * These browser tests open the app at an award's address and check its details: which lists are
 * requested, which tabs and view buttons appear, and what the tax dialog shows. Each test first
 * sets up standIn, whose handles replace an answer, hold one back or list the requests made. Any
 * answer or hold that concerns the first load is in place before openApp, because an award asks
 * for its lists as soon as it opens. Most checks poll or wait, since answers arrive after the page
 * has been drawn.
 */
import { moveTo, reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';

const failure = reply(null, 500);
const tab = (name: string) => page.getByRole('button', { name, exact: true });
const values = () => textsOf('dd');
const viewButtons = page.getByTestId('view-button');

// The paths stand in the order in which they must be requested, because the comparison below is
// ordered. Restricted stock, for instance, asks for vested before unvested, and restricted cash
// the other way round.
test.each([
  [
    'AWARDS_RSA/RA-20311',
    [
      '/vestings/restricted/RA-20311/vested',
      '/vestings/restricted/RA-20311/unvested',
      '/taxes/tax-retirement-eligibility-transactions/RA-20311',
    ],
  ],
  [
    'AWARDS_OPTIONS/OP-7710',
    ['/vestings/options/OP-7710/future-vesting', '/grants/options/OP-7710/exercise'],
  ],
  [
    'AWARDS_SAR/SA-1182',
    [
      '/vestings/SAR/SA-1182/future-vesting',
      '/grants/SAR/SA-1182/exercise',
      '/shares/SAR/SA-1182/transactions',
    ],
  ],
  [
    'AWARDS_RC/RC-3301',
    ['/vestings/restricted-cash/RC-3301/unvested', '/vestings/restricted-cash/RC-3301/vested'],
  ],
  ['AWARDS_PSA/PS-5108', ['/vestings/performance/PS-5108/vested', '/vestings/performance/PS-5108/unvested']],
  [
    'AWARDS_PC/PC-6005',
    ['/vestings/performance-cash/PC-6005/vested', '/vestings/performance-cash/PC-6005/unvested'],
  ],
])('%s asks for its lists each time it opens', async (award, paths) => {
  const { requests } = standIn();
  // Requests outside the expected paths are dropped, so only the order and number of the award's
  // own lists count.
  const asked = () => requests.map(({ path }) => path).filter((path) => paths.includes(path));
  await openApp(`/holdings/awards/${award}`);
  await expect.poll(asked).toEqual(paths);
  await page.getByTestId('details-stack-header-handler').click();
  await expect.element(page.getByTestId('stack-filter-wrapper')).toBeVisible();
  // The page has to be left first: setting the hash to the value it already has fires no
  // hashchange event. Reopening must then request every list a second time, which shows that
  // earlier answers don't replace a request.
  window.location.hash = `/holdings/awards/${award}`;
  await expect.poll(asked).toEqual([...paths, ...paths]);
});

test('the taxes of a vesting open over it, also after they failed', async () => {
  // New York is behind UTC, so a vesting date handled as local time would give another timestamp
  // than the one expected in the request at the end.
  await moveTo('America/New_York');
  const { answer, requests } = standIn();
  answer('/vested', reply([{ vestDate: [2024, 3, 5], displayTaxInfo: true }, { vestDate: [2023, 3, 5] }]));
  answer('/tax/', failure);
  await openApp(`/holdings/awards/AWARDS_RSA/${encodeURIComponent('RA/4t+9wQ2xLd0vB7mZk==')}`);
  await tab('Vested').click();
  await expect.element(viewButtons).toBeVisible();
  // Only the 2024 vesting carries displayTaxInfo, so two vestings give one button.
  expect(viewButtons.elements()).toHaveLength(1);
  await viewButtons.click();

  const dialog = page.getByRole('dialog');
  await expect.element(dialog.getByText('Sorry, something went wrong')).toBeVisible();
  await expect.element(dialog.getByText('ID: #############')).toBeVisible();
  // Zero and missing amounts differ: stateTax 0 and localTax1 '0.00' have no row in the expected
  // list below, while absent ones such as localTax2 read N/A.
  const taxes = {
    costBasis: 1234.5,
    stateTax: 0,
    localTax1: '0.00',
    amountOverpaidToFederal: 12.5,
    sharesWithheldForTaxes: 10,
  };
  // This replaces the failing answer, so that Refresh in the open dialog succeeds.
  answer('/tax/', reply([taxes]));
  await dialog.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(dialog.getByText('1,234.50')).toBeVisible();
  expect(textsOf('dl > div', dialog.element())).toEqual([
    'Cost Basis (Awards/Units Price)(USD)1,234.50',
    'Tax Basis (Awards/Units Price)(USD)N/A',
    'Settlement Payment Method',
    'Federal Tax (USD)N/A',
    'Social Security (USD)N/A',
    'Medicare (USD)N/A',
    'Local Tax 2 (USD)N/A',
    'Local Tax 3 (USD)N/A',
    'Local Tax 4 (USD)N/A',
    'Local Tax 5 (USD)N/A',
    'Local Tax 6 (USD)N/A',
    'Total Taxes Paid (USD)N/A',
    'Amount OverPaid to Federal (USD)12.50',
    'Shares Withheld for Taxes10.00',
  ]);
  // The id is encoded as one path segment, its slash becoming %2F. The number is midnight UTC of
  // March 5, 2024, made from [2024, 3, 5], so months count from 1.
  expect(requests.at(-1)?.path).toBe('/taxes/RA%2F4t%2B9wQ2xLd0vB7mZk%3D%3D/tax/1709596800000');

  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect.element(dialog).not.toBeInTheDocument();
});

// The vesting has no displayTaxInfo. Performance stock offers its taxes all the same, and the two
// cash awards offer none.
test.each([
  { listing: 'AWARDS_RC/RC-3301', buttons: 0 },
  { listing: 'AWARDS_PC/PC-6005', buttons: 0 },
  { listing: 'AWARDS_PSA/PS-5108', buttons: 1 },
])('$listing offers the taxes of $buttons vestings without tax information', async ({ listing, buttons }) => {
  standIn().answer('/vested', reply([{ vestDate: [2019, 3, 7] }]));
  await openApp(`/holdings/awards/${listing}`);
  await tab('Vested').click();
  await expect.element(page.getByText('3/7/2019')).toBeVisible();
  expect(viewButtons.elements()).toHaveLength(buttons);
});

// The period may come as date parts or as text, and under either pair of names. All must read
// alike, so '03/04/2025' loses its leading zeros.
test.each([
  { restrictionStart: [2024, 1, 2], restrictionEnd: [2025, 3, 4] },
  { restrictionStart: '1/2/2024', restrictionEnd: '03/04/2025' },
  { restrictionStartDate: '1/2/2024', restrictionEndDate: '3/4/2025' },
])('restricted stock shows the restriction period that comes as %j', async (period) => {
  standIn().answer('/unvested', reply([{ vestDate: [2026, 3, 5], numberOfShares: 20, ...period }]));
  await openApp('/holdings/awards/AWARDS_RSA/RA-20311');
  await tab('Unvested').click();
  await expect.poll(values).toEqual(['3/5/2026', '20', '1/2/2024', '3/4/2025']);
});

test('retirement taxes have a tab once there are any', async () => {
  // While this answer is held, the page shows a spinner in place of the tab, which is the state
  // checked before release.
  const release = standIn().hold('retirement-eligibility');
  await openApp(`/holdings/awards/AWARDS_RSA/${encodeURIComponent('RA/4t+9wQ2xLd0vB7mZk==')}`);
  await expect.element(page.getByTestId('tab-spinner')).toBeVisible();
  await expect.element(tab('Retirement Eligibility')).not.toBeInTheDocument();
  release();
  await tab('Retirement Eligibility').click();
  await expect.element(page.getByText('Local Tax 2 (USD)')).toBeVisible();
  await expect.element(page.getByText('Local Tax 4 (USD)')).not.toBeInTheDocument();
});

test('the vestings of one award never stand under another', async () => {
  // Holding the second award's vestings keeps its list loading, the moment at which rows of the
  // first award could still be showing.
  const release = standIn().hold('/RA-20874/vested');
  await openApp('/holdings/awards/AWARDS_RSA/RA-20311');
  await tab('Vested').click();
  await expect.element(viewButtons.first()).toBeVisible();
  window.location.hash = '/holdings/awards/AWARDS_RSA/RA-20874';
  await expect.element(page.getByText('RA-20874')).toBeVisible();
  await tab('Vested').click();
  await expect.element(page.getByTestId('record-details-fields-skeleton-item').first()).toBeVisible();
  // This is read once, without polling, because a stale row that vanished later would slip through
  // a poll.
  expect(values()).toEqual([]);
  release();
  await expect.element(page.getByText('Currently there is no data available')).toBeVisible();
});

test('each tab starts at its top', async () => {
  // The low viewport makes the list long enough to scroll its first date out of view. The height
  // is set to 844 at the end.
  await page.viewport(390, 568);
  standIn();
  await openApp('/holdings/awards/AWARDS_PSA/PS-5108');
  const firstDate = page.getByText('Vest Date').first();
  await tab('Vested').click();
  await expect.element(firstDate).toBeInViewport();
  viewButtons.last().element().scrollIntoView();
  await expect.element(firstDate).not.toBeInViewport();
  await tab('Unvested').click();
  await expect.element(firstDate).toBeInViewport();
  await page.viewport(390, 844);
});
