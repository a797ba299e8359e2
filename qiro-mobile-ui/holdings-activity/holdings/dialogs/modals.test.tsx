import { reply, standIn, textsOf } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { openApp } from '#testing/openApp.tsx';

const dialog = page.getByRole('dialog');
/**
 * Looks the dialog up at each call, so it has to be open by then.
 */
const texts = (selector: string) => textsOf(selector, dialog.element());

/**
 * Covers three cases at once: a prefixed code that is shown as "Cash", a reason without the prefix
 * that is shown unchanged, and an end date of null that is shown as N/A.
 */
const restriction = {
  creationDate: [2024, 2, 14],
  restrictionTypeLabel: 'sofcode.1283',
  startDate: [2024, 3, 1],
  endDate: null,
  reasonLabel: 'insider list',
  reasonDescription: 'Until the results are out.',
};

test.each([
  { route: 'awards/AWARDS_RSA', id: 'RA-1==', title: 'Issue Date 3/5/2024ID: RA-1==' },
  { route: 'shares/SHARES_AWARDS', id: '9001', title: 'Issue Date 4/6/2024ID: 9001' },
])('the restrictions of $id say whose they are', async ({ route, id, title }) => {
  const { answer, requests } = standIn();
  const record = { hasRestrictions: true };
  answer('/grants/restricted', reply([{ ...record, id: 'RA-1==', grantDate: [2024, 3, 5] }]));
  // The share has an id of its own, S1, but the title, the actions and the request all go by its
  // unit number, 9001.
  const share = { ...record, id: 'S1', unitNumber: '9001', type: 'SHARES_AWARDS', purchaseDate: '4/6/2024' };
  answer('POST /shares/summary', reply([share]));
  answer('/actions/', reply([{ id, actions: ['VIEW_RESTRICTIONS'] }]));
  // Two equal records, so that the fields must appear twice.
  answer('-restrictions/', reply([restriction, restriction]));
  await openApp(`/holdings/${route}`);
  await page.getByTestId('kebab-menu-record').click();
  await page.getByRole('menuitem', { name: 'View Restrictions' }).click();
  // Waits for the loaded records, because the title is a skeleton before that.
  await expect.element(dialog.getByText('Cash').first()).toBeVisible();
  expect(texts('[data-testid=modal-header-text]')).toEqual([title]);
  const fields = [
    'Restriction Entry Date2/14/2024',
    'Restriction TypeCash',
    'Restriction Start Date3/1/2024',
    'Restriction End DateN/A',
    'Reason for Restrictioninsider list',
    'DescriptionUntil the results are out.',
  ];
  expect(texts('dl > div')).toEqual([...fields, ...fields]);
  // The id is encoded in the path: "RA-1==" ends it as "RA-1%3D%3D". The request must also be the
  // last one made.
  expect(requests.at(-1)?.path).toMatch(new RegExp(`-restrictions/${encodeURIComponent(id)}$`));
});

/**
 * The minimum has a quantity of 0 but no value, which separates "0.0" from "N/A".
 */
const potentialValue = {
  stockQuote: { stockPrice: 52.4, stockQuoteDate: [2025, 5, 5], stockQuoteTime: '16:05:00' },
  targetQuantity: 1234.56,
  targetQuantityValue: 5000,
  potentialMaximum: 2000,
  potentialMaximumValue: 8100.5,
  potentialMinimum: 0,
};
const award = { id: 'P1', grantDate: [2024, 3, 5], hasRestrictions: false };

// In the listing the button appears after a tap on the info icon; on the details page it is there
// from the start.
test.each([
  { place: 'listing', route: 'AWARDS_PSA', open: () => page.getByAltText('info').click() },
  { place: 'details', route: 'AWARDS_PC/P1', open: () => Promise.resolve() },
])('what a performance award may become opens from its $place', async ({ route, open }) => {
  const { answer } = standIn();
  answer('/grants/performance', reply([{ ...award, potentialValue }]));
  await openApp(`/holdings/awards/${route}`);
  await expect.element(page.getByText('P1')).toBeVisible();
  await open();
  await page.getByRole('button', { name: 'View Performance' }).click();
  await expect.element(dialog.getByText('Your Target Grant')).toBeVisible();
  expect(texts('section section')).toEqual([
    'ALDM Stock Price (USD)52.40Updated 5/5/2025 16:05pm EDT',
    'Your Target GrantQuantity of Units1,234.6Value (USD)5,000.00',
    'Potential MaximumQuantity of Units2,000.0Value (USD)8,100.50',
    'Potential MinimumQuantity of Units0.0Value (USD)N/A',
  ]);
});

test('where the company is not known, the performance dialog can be closed or tried again', async () => {
  const { answer } = standIn();
  // With a price of 0 and no time, the price section must end in a dash and have no line about an
  // update.
  const quote = { stockPrice: 0, stockQuoteDate: [2025, 5, 5] };
  answer(
    '/grants/performance',
    reply([{ ...award, potentialValue: { ...potentialValue, stockQuote: quote } }]),
  );
  answer('/company-summary', reply(null, 500));
  await openApp('/holdings/awards/AWARDS_PSA/P1');
  const button = page.getByRole('button', { name: 'View Performance' });
  await button.click();
  await expect.element(dialog.getByText('Sorry, something went wrong')).toBeVisible();
  await dialog.getByRole('button', { name: 'Close' }).click();
  await expect.element(dialog).not.toBeInTheDocument();

  await button.click();
  await expect.element(dialog).toBeVisible();
  // Changed while the dialog is open, so that only the refresh can bring the ticker.
  answer('/company-summary', reply({ ticker: 'ALDM' }));
  await dialog.getByRole('button', { name: 'Refresh' }).click();
  await expect.element(dialog.getByText('Your Target Grant')).toBeVisible();
  expect(texts('section section')[0]).toBe('ALDM Stock Price (USD)-');
});

// The company request fails throughout, and moving between listings must not repeat it: one
// request after the first opening, two after the second.
test('each opening of the performance dialog asks for the company once, and nothing else does', async () => {
  const { answer, requestsTo } = standIn();
  answer('/company-summary', reply(null, 500));
  await openApp('/holdings/awards/AWARDS_PSA');
  for (const opening of [1, 2]) {
    await page.getByAltText('info').click();
    await page.getByRole('button', { name: 'View Performance' }).click();
    await dialog.getByRole('button', { name: 'Close' }).click();
    await expect.element(dialog).not.toBeInTheDocument();
    for (const [listing, name] of [
      ['AWARDS_PC', 'Performance Cash'],
      ['AWARDS_PSA', 'Performance Stock Awards/Units'],
    ]) {
      // The round ends at the listing it started from, where the next opening looks for the icon.
      // Waiting for each heading lets the page appear before requests are counted.
      window.location.hash = `/holdings/awards/${listing}`;
      await expect.element(page.getByRole('heading', { name })).toBeVisible();
    }
    expect(requestsTo('/company-summary')).toHaveLength(opening);
  }
});
