/*
 * Checks the banner's total and its logo against the real store, with only the phone's replies
 * made up. `showBanner` fills the store and then draws; the tests look at the page and at the
 * messages sent.
 */
import { reply, standIn } from '@zek/dev/testing';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { mobileStore } from '#app/store.ts';
import { resources } from '#core/resources.ts';
import { renderScreen } from '#testing/renderScreen.tsx';
import { SummaryTotal } from './SummaryTotal.tsx';

/**
 * At 1.25 dollars to the euro, one dollar is 0.80 EUR. The dollar's own rate of 2 must have no
 * effect, and a rate of 0 cannot be used.
 */
const currencies = [
  { code: 'EUR', exchangeRate: 1.25, name: 'EUR - Euro' },
  { code: 'USD', exchangeRate: 2, name: 'USD - U.S. Dollar' },
  { code: 'XXX', exchangeRate: 0, name: 'XXX - Unknown' },
];

async function showBanner(preferredCurrency: string, todayValue: unknown) {
  const phone = standIn();
  phone.answer('/participant-summary', reply({ ticker: 'ZEK', preferredCurrency }));
  phone.answer('/asset-value', reply({ todayValue }));
  phone.answer('/platform-currency-summary', reply(currencies));
  // The replies are set before the requests, and all three requests end before the banner is
  // drawn.
  const { dispatch } = mobileStore.getStore();
  await dispatch(resources.fetch('PARTICIPANT_SUMMARY'));
  await dispatch(resources.fetch('ASSET_SUMMARY_VALUE'));
  await dispatch(resources.fetch('CURRENCY_SUMMARY'));
  return { ...phone, screen: await renderScreen(<SummaryTotal />) };
}

// 1000 × 0.8 gives 800.00, and the text `1,000.50` counts as 1000.5, which gives 800.40. Zero is a
// total, a missing value is not. GBP is not in the list and XXX has no usable rate, so both stay
// in dollars.
test.each([
  { preferredCurrency: 'EUR', todayValue: 1000, total: '800.00 EUR' },
  { preferredCurrency: 'EUR', todayValue: '1,000.50', total: '800.40 EUR' },
  { preferredCurrency: 'EUR', todayValue: 0, total: '0.00 EUR' },
  { preferredCurrency: 'EUR', todayValue: undefined, total: 'N/A' },
  { preferredCurrency: 'USD', todayValue: 1000, total: '1,000.00 USD' },
  { preferredCurrency: 'GBP', todayValue: 1000, total: '1,000.00 USD' },
  { preferredCurrency: 'XXX', todayValue: 1000, total: '1,000.00 USD' },
])('$todayValue US dollars show as $total where $preferredCurrency is preferred', async (example) => {
  await showBanner(example.preferredCurrency, example.todayValue);
  await expect.element(page.getByText(example.total, { exact: true })).toBeVisible();
});

test('a tap on the logo closes the page in favour of the dashboard, also where there is no logo', async () => {
  const { messages } = await showBanner('USD', 1);
  const logo = page.getByAltText('company logo');
  // The picture turns into embedded data only after a while, so the test waits for it before the
  // tap.
  await expect.poll(() => logo.element().getAttribute('src')).toMatch(/^data:/);
  await logo.click();
  expect(messages).toEqual([
    { appName: 'mobileUI', action: 'closeModal', value: { url: '/dashboard', reload: false } },
  ]);
});
