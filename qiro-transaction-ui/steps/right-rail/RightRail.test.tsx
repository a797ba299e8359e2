/*
 * Opens the whole wizard in a browser against a simulated phone and checks the two panels of the
 * right rail. The tests on quotes count the requests to one address, which tells whether the panel
 * used kept quotes or asked again. The last test reads the text of the summary at several stages
 * of an order.
 */
import { reply, replyWith } from '@zek/dev/testing';
import { afterEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, startLine } from '#line';
import { openWizard } from '../../testing/openWizard.tsx';

const QUOTES = '/stock-indexes';
const panel = page.getByRole('dialog');

// Undoes what single tests switch, the faked clock and the release line, so that the next test
// starts from real time and the current line.
afterEach(() => {
  vi.useRealTimers();
  startLine(current);
});

test('quotes come when they are looked at, are kept for half a minute, and can be asked for again', async () => {
  const { phone, press } = await openWizard();
  expect(phone.requestsTo(QUOTES)).toEqual([]);

  // The reply is held back so that the loading state can be seen: the heading of the prices is
  // there, the text on their time is not.
  const release = phone.hold(QUOTES);
  await press('View Quotes');
  await expect.element(panel.getByText('Bid Change')).toBeVisible();
  await expect.element(panel.getByText('Market info')).not.toBeInTheDocument();
  release();
  await expect.element(panel.getByText('ALDM')).toBeVisible();
  await expect.element(panel.getByText('52.40 (USD)')).toBeVisible();
  await expect.element(panel.getByText('+ 0.84 (1.63%)')).toBeVisible();
  await expect.element(panel.getByText('Dow Jones')).toBeVisible();
  await expect.element(panel.getByText(/^Market info as of January 05, \d{4} 4:00:00 PM EDT$/)).toBeVisible();
  await press('Refresh');
  // The first look made one request and Refresh makes the second; the counts below go on from
  // these two.
  await expect.poll(() => phone.requestsTo(QUOTES)).toHaveLength(2);
  await expect.element(panel.getByText('ALDM')).toBeVisible();

  // Faked only now, since the timer that matters is the one started when the panel closes.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  // Reopened after 29 seconds the panel still has its quotes and the count stays at 2; after 30
  // seconds they are forgotten and a third request follows.
  for (const [seconds, requests] of [
    [29, 2],
    [30, 3],
  ] as const) {
    await press('close');
    // The panel has to be gone before time moves, because its removal starts the timer.
    await expect.element(panel).not.toBeInTheDocument();
    vi.advanceTimersByTime(seconds * 1000);
    await press('View Quotes');
    await expect.element(panel.getByText('ALDM')).toBeVisible();
    expect(phone.requestsTo(QUOTES)).toHaveLength(requests);
  }
});

test('quotes that fail leave the wizard alone, and are asked for again at the next look', async () => {
  const { phone, press } = await openWizard();
  // The answer with status 503 stands until recover is called, so the first look fails and the
  // next one succeeds.
  const recover = phone.answer(QUOTES, reply(null, 503));
  await press('View Quotes');
  await expect.element(panel.getByText('Sorry, something went wrong')).toBeVisible();
  recover();
  await press('close');
  await expect.element(page.getByText('Do you want to do a real or model a transaction?')).toBeVisible();
  await press('View Quotes');
  await expect.element(panel.getByText('ALDM')).toBeVisible();
});

test('a price that has not moved points nowhere', async () => {
  const { phone, press } = await openWizard();
  const quote = { ticker: 'SPX', stockPrice: 5000 };
  phone.answer(
    QUOTES,
    reply([
      { ...quote, priceChange: 0 },
      { ...quote, ticker: 'COMP', priceChange: 1 },
    ]),
  );
  await press('View Quotes');
  await expect.element(panel.getByText('+ 0 (0%)')).toBeVisible();
  // Of the two quotes only the one with a change of 1 draws an arrow; the change of 0 draws none.
  expect(panel.getByAltText('quote-icon').elements()).toHaveLength(1);
});

test('the earlier release has its quotes before anybody looks', async () => {
  // Has to come before the wizard opens, as the rail decides on loading ahead when it is drawn.
  startLine(earlier);
  const { phone, press } = await openWizard();
  await expect.poll(() => phone.requestsTo(QUOTES)).toHaveLength(1);
  await press('View Quotes');
  await expect.element(panel.getByText('ALDM')).toBeVisible();
  expect(phone.requestsTo(QUOTES)).toHaveLength(1);
});

test('the summary follows the order, and tells a part of a share from whole ones', async () => {
  const { phone, prepareSale, press, reopen } = await openWizard();
  // Closes the panel after reading it, so that each call opens it afresh on the order as it then
  // stands.
  const summary = async () => {
    await press('View Summary');
    const text = panel.element().textContent;
    await press('close');
    return text;
  };
  expect(await summary()).toContain('Transaction:-');
  await prepareSale();
  await expect.element(page.getByText('Net Proceeds').first()).toBeVisible();
  // The amount ends in .000 because whole shares are shown with the decimals of a fraction once
  // the review tells them apart.
  expect(await summary()).toMatch(
    /Transaction:Sell Shares.*Delivery:Send me a check.*What to Sell:[\d,]+\.000When/,
  );
  await page.getByText('Fractional', { exact: true }).click();
  expect(await summary()).toMatch(
    /Delivery:Deposit to my KOL Financial Services AccountWhat to Sell:0\.\d{3}When to Sell:Sell shares at market price/,
  );

  // An order for a target amount: the summary shows the 5000 asked for as it stands, not as a
  // number of shares.
  const forAmount = {
    grantsSelectedMode: 'ENTERTARGETAMOUNT',
    capitalRequired: 5000,
    grantView2Attributes: [{ attributeName: 'STRC' }],
  };
  phone.answer('GET /transaction/order', replyWith(forAmount));
  await reopen('/modify?FlowIdentifier=Modify&orderRefNumber=30512689');
  expect(await summary()).toMatch(/What to Sell:5000$/);
});
