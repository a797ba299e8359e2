/*
 * Drives the review through the whole wizard against a simulated phone, from the pricing of an
 * order to its placing. The tests set what the phone answers, walk to the review with the wizard's
 * helpers, and check the page, the requests that were sent, or both. Where the order of events
 * matters, a test holds the answers back and releases them itself. The disclaimers are the
 * exception: they are rendered alone, without a wizard.
 */
import { isInReach, reply, replyWith } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { cdp, page } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { openWizard } from '../../testing/openWizard.tsx';
import { ReviewDisclaimers } from './ReviewDisclaimers.tsx';

const PRICES = 'POST /transaction/review-transactions';
const placeButton = page.getByRole('button', { name: 'Place Order', exact: true });

const sign = (name: string) => page.getByLabelText('Signature:').fill(name);

test('shares for a swap are attested before the order, and again after another tax rate', async () => {
  const { phone, pick, press, prepareSwap } = await openWizard();
  await prepareSwap();
  const agree = page.getByRole('button', { name: 'I Agree' });
  await pick('KOL Financial Services Account');
  await expect.element(agree).toBeDisabled();
  await sign('Maya');
  await expect.element(agree).toBeEnabled();
  // The date starts at today, so this choice is refused at once for being too recent. Going back
  // to the first account type must lift the refusal, although the date itself has not changed.
  await pick('Certificate Form Purchased On');
  await expect.element(page.getByText(/held at least six months\.$/)).toBeVisible();
  await expect.element(agree).toBeDisabled();
  await pick('KOL Financial Services Account');
  await press('I Agree');
  await expect.element(placeButton).toBeEnabled();

  await page.getByRole('button', { name: 'Edit Federal Rate' }).click();
  const rate = page.getByLabelText('Federal Rate');
  await rate.fill('99');
  await expect.element(page.getByText(/not within allowable range/)).toBeVisible();
  await rate.fill('30');
  // A rate that is typed but not applied holds the order back, since the figures on the page still
  // rest on the old rate.
  await expect.element(placeButton).toBeDisabled();
  await press('Apply');
  await press('Confirm');
  // A new rate prices the order anew, and each pricing asks for the attestation again. The form
  // starts empty, so account and signature are given once more.
  await pick('Other Account');
  await sign('Maya');
  await expect.element(agree).toBeDisabled();
  await page.getByPlaceholder(/^Enter institution name/).fill('ABC Bank');
  await press('I Agree');
  await expect.element(page.getByText('30.00%')).toBeVisible();
  // The first pricing names no rate, and the second carries the applied one with two decimals. The
  // 99 that was out of range never led to a request.
  expect(phone.requestsTo(PRICES).map(({ body }) => Object(body).federalTaxRate)).toEqual([null, '30.00']);

  await press('Place Order');
  await expect.element(page.getByText(/order placed successfully/)).toBeVisible();
  // The second attestation has taken the place of the first: the order carries the other account
  // and its institution.
  expect(phone.requestsTo('POST /order')[0]?.body).toMatchObject({
    exerciseCoverCostMethod: 845,
    grantOrders: [{ attestInfo: { attestedBy: 'Maya', attestAccountType: '0', otherAccount: 'ABC Bank' } }],
  });
});

test('shares for a swap are attested to the company also where an order is changed', async () => {
  const { phone, pick, press } = await openWizard(
    '/modify?FlowIdentifier=Modify&orderRefNumber=30512689',
    'everything',
    (services) => {
      const preferences = { companyName: 'Aldermoor', insiderEnabled: true, crdbEnabled: true };
      services.answer('GET /transaction/order', replyWith({ exerciseCoverCostMethod: '1 ' }));
      services.answer('/user-preferences', replyWith(preferences));
    },
  );
  await page.getByLabelText('Limiting Price (Lowest to Sell)').fill('9999');
  await press('Next');
  await expect.element(page.getByRole('dialog').getByText(/ of Aldermoor, attest/)).toBeVisible();
  await pick('KOL Financial Services Account');
  await sign('Maya');
  await press('I Agree');
  await press('Place Order');
  await expect.element(page.getByText(/order placed successfully/)).toBeVisible();
  // The preferences above enable both settings, yet for a changed order the request says false for
  // the one and the page does not show the other.
  expect(phone.requestsTo(PRICES)).toMatchObject([{ body: { crdbEnabled: false } }]);
  await expect.element(page.getByText('Insider')).not.toBeInTheDocument();
});

test('a tax rate that was raised holds until the participant goes back to the details', async () => {
  const { phone, begin, pick, press, chooseSale } = await openWizard();
  await begin('Exercise Stock Option');
  for (const answer of ['Cash', 'Send me a check', 'Sell Shares']) await pick(answer);
  await press('Next');
  await chooseSale('Sell all exercisable', 'Sell shares at market price');
  await press('OK');
  await press('Next');
  // Stops before the confirmation, so that each use can decide whether to confirm the rate or
  // cancel it.
  const raiseRate = async (rate: string) => {
    await page.getByRole('button', { name: 'Edit Federal Rate' }).click();
    await page.getByLabelText('Federal Rate').fill(rate);
    await press('Apply');
  };
  await raiseRate('31');
  await press('Cancel');
  await expect.element(page.getByText('22.00%')).toBeVisible();
  await raiseRate('30');
  await press('Confirm');
  await expect.element(page.getByText('30.00%')).toBeVisible();
  await press('Back');
  await press('Next');
  await expect.element(page.getByText('22.00%')).toBeVisible();
  // Three pricings: the first without a rate, the confirmed 30, and the return from the details
  // without a rate again. The cancelled 31 sent nothing.
  expect(phone.requestsTo(PRICES).map(({ body }) => Object(body).federalTaxRate)).toEqual([
    null,
    '30.00',
    null,
  ]);
});

test('a certificate was bought on the day that was picked, also late in a western evening', async () => {
  const setTimeZone = (timezoneId: string) => cdp().send('Emulation.setTimezoneOverride', { timezoneId });
  // Registered before clock and zone are changed, so that both are undone even if the test fails.
  // The empty zone ends the override.
  onTestFinished(async () => {
    vi.useRealTimers();
    await setTimeZone('');
  });
  await setTimeZone('America/Los_Angeles');
  // In Los Angeles this is 21:30 on December 23, while the UTC day is already the 24th. An evening
  // time converted as it stands would turn a picked December 15 into the 16th.
  vi.setSystemTime('2026-12-24T05:30:00Z');
  const { phone, pick, press, prepareSwap } = await openWizard();
  await prepareSwap();
  await pick('Certificate Form Purchased On');
  await page.getByTestId('date-picker-container').click();
  await page.getByRole('combobox', { name: 'year' }).selectOptions('2025');
  // The first day after a change of year leaves the calendar open.
  await page.getByRole('button', { name: /December 14, 2025/ }).click();
  await page.getByRole('button', { name: /December 15, 2025/ }).click();
  await sign('Maya');
  await press('I Agree');
  await press('Place Order');
  await expect.poll(() => phone.requestsTo('POST /order')).toHaveLength(1);
  const [{ attestInfo }] = Object(phone.requestsTo('POST /order')[0]?.body).grantOrders;
  expect(new Date(attestInfo.certificatePurchaseDate).toISOString()).toMatch(/^2025-12-15/);
});

test('who does not attest covers the costs in another way', async () => {
  const { phone, press, prepareSwap } = await openWizard();
  await prepareSwap();
  // Closes the attestation without agreeing. The review then takes back the answer on covering the
  // costs and returns to the details, where Swap is no longer chosen.
  await press('Go Back');
  await expect.element(page.getByRole('radio', { name: 'Swap' })).not.toBeChecked();
  expect(phone.requestsTo('POST /order')).toEqual([]);
});

test('nobody who taps on and on places an order', async () => {
  const { phone, begin, pick, press } = await openWizard();
  await begin('Get Cash');
  await pick('Include in my paycheck');
  await press('Move all of it');
  // Clicks Place Order in the very moment it appears in the page, sooner than the test's own
  // waiting could. The observer disconnects first, so there is just one such click.
  const tapped = new Promise<void>((resolve) => {
    const observer = new MutationObserver(() => {
      const button = [...document.querySelectorAll('button')].find(
        ({ textContent }) => textContent === 'Place Order',
      );
      if (!button) return;
      observer.disconnect();
      button.click();
      resolve();
    });
    observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  });
  // Only the timeouts are faked, and before the review opens, so that the time until the button
  // comes within reach stands still until the test moves it on.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  await press('Next');
  await tapped;
  await expect.element(placeButton).toBeEnabled();
  // Being enabled is not enough: for a while the button still cannot be reached by a tap, which
  // catches the taps meant for the previous page.
  expect(isInReach(placeButton.element())).toBe(false);
  vi.advanceTimersByTime(1200);
  await expect.poll(() => isInReach(placeButton.element())).toBe(true);
  expect(phone.requestsTo('POST /order')).toEqual([]);
});

/**
 * Builds a priced sale with the given summary lines. Called without any, it yields a trade that
 * has no figures.
 */
const trade = (...worksheetReviewGrantsSummaryDto: object[]) =>
  reply({ shareOrders: [{ grantsNumberList: ['880417'], worksheetReviewGrantsSummaryDto }] });
const proceeds = { labelCode: '403', display: true, currency: 'USD', total: 'soon' };

test.each([
  ['a failure', reply('Not now', 500)],
  ['a worksheet without figures', trade()],
  ['a worksheet whose sums are no numbers', trade({ ...proceeds, labelCode: '223', total: 5 }, proceeds)],
])('after %s no order is placed, and the order is priced again on request', async (_, answer) => {
  const { phone, prepareSale, press } = await openWizard();
  // Calling the returned function ends the failing answer, so that the pricing after Refresh can
  // succeed.
  const answerAgain = phone.answer(PRICES, answer);
  await prepareSale();
  await expect.element(page.getByText('Sorry, something went wrong')).toBeVisible();
  await expect.element(placeButton).not.toBeInTheDocument();
  answerAgain();
  // Holds the second pricing back, since the disabled button could otherwise be gone before it is
  // seen.
  const release = phone.hold(PRICES);
  await press('Refresh');
  await expect.element(placeButton).toBeDisabled();
  release();
  await expect.element(placeButton).toBeEnabled();
});

test('prices for some of the picked lots place no order', async () => {
  const { phone, prepareSale, placeOrder } = await openWizard();
  phone.answer(PRICES, async (request, respond) => {
    const { status, payload } = await respond(request);
    const [market, ...others] = Object(payload).shareOrders;
    // Drops the first lot from the first trade, so that the prices cover fewer lots than the
    // participant picked. The review still opens; the order is stopped at its placing.
    const grantsNumberList = market.grantsNumberList.slice(1);
    return {
      status,
      payload: { ...Object(payload), shareOrders: [{ ...market, grantsNumberList }, ...others] },
    };
  });
  await prepareSale();
  await placeOrder();
  await expect.element(page.getByText(/^Your order could not be placed/)).toBeVisible();
  expect(phone.requestsTo('POST /order')).toEqual([]);
});

test('an order of several trades shows each of them', async () => {
  const { phone, prepareSwap } = await openWizard();
  phone.answer(PRICES, async (request, respond) => {
    const { status, payload } = await respond(request);
    const [trade] = Object(payload).grantOrders;
    // The same trade twice is enough here, as its label must then appear twice.
    return { status, payload: { ...Object(payload), grantOrders: [trade, trade] } };
  });
  await prepareSwap();
  await expect.poll(() => page.getByText('Shares Exercised').elements()).toHaveLength(2);
});

test('prices that come late do not take the place of newer ones', async () => {
  const { phone, prepareSale, placeOrder } = await openWizard();
  phone.answer(PRICES, async (request, respond) => {
    // Marks each answer with the number of pricing requests so far, so that the placed order tells
    // which prices it was made from.
    const phoneNumber = `price ${phone.requestsTo(PRICES).length}`;
    const { status, payload } = await respond(request);
    return { status, payload: { ...Object(payload), phoneNumber } };
  });
  const release = phone.hold(PRICES);
  await prepareSale();
  await expect.poll(() => phone.requestsTo(PRICES)).toHaveLength(1);
  // The phone's Back and forward again.
  window.location.hash = '/details';
  await expect.element(placeButton).not.toBeInTheDocument();
  window.location.hash = '/review';
  await expect.poll(() => phone.requestsTo(PRICES)).toHaveLength(2);
  // The newer answer arrives first and is shown. The older one, released afterwards, belongs to a
  // pricing that was aborted when the review was left, and must change nothing.
  release(2);
  await expect.element(page.getByText('Net Proceeds')).toBeInTheDocument();
  release(1);
  await placeOrder();
  await expect.poll(() => phone.requestsTo('POST /order')).toHaveLength(1);
  expect(phone.requestsTo('POST /order')[0]?.body).toMatchObject({ phoneNumber: 'price 2' });
});

/**
 * Spreading the list turns its positions into keys: "G1", "G2" becomes { 0: "G1", 1: "G2" }, the
 * form in which the values fill the numbered placeholders of a text.
 */
const objection = (attributeName: string, ...values: string[]) => ({
  attributeName,
  computedAttributesInfo: { ...values },
});
/**
 * A trade without a list of grants. The test below compares with this very array to know which
 * button the dialog offers, so a row that brings its own trades expects OK instead of Go Back.
 */
const unnamed = [{ tradeType: 'MARKET' }];

test.each([
  {
    title: 'Order Entry Message',
    reason: objection('oemessage.modeling.negativeProceeds', 'G1', 'G2'),
    text: /results in negative proceeds for Grant G1, G2\./,
  },
  {
    title: 'Order Entry Message',
    reason: objection('oemessage.grantsabovefmv', 'G1', 'G2'),
    text: /^Grant Number\(s\) G1, G2 contain option/,
  },
  {
    title: 'Order Entry Message',
    reason: objection('alert_auto_check_msg', '10', '500'),
    text: /must range between 10 and 500 ,/,
  },
  {
    title: 'Negative Proceeds',
    reason: objection('oemessage.modeling.negativeProceeds', 'G1'),
    text: /results in negative proceeds for Grant G1\./,
    shareOrders: [{ tradeType: 'MARKET', grantsNumberList: [] }],
  },
])(
  'an order that cannot be placed goes back to the details: $title, $reason.attributeName',
  async ({ title, reason, text, shareOrders = unnamed }) => {
    const { phone, prepareSale, press } = await openWizard();
    phone.answer(PRICES, reply({ shareOrders, worksheetReviewAttributes: [reason] }));
    await prepareSale();
    await expect.element(page.getByText(title)).toBeVisible();
    await expect.element(page.getByText(text)).toBeVisible();
    await press(shareOrders === unnamed ? 'Go Back' : 'OK');
    await expect.element(page.getByLabelText('Do you want to sell now or set a limit?')).toHaveValue('0');
    await expect.element(placeButton).not.toBeInTheDocument();
  },
);

test('values of the service show as they are written, in plain texts and in formatted ones', async () => {
  // Holds the characters that markup treats specially. Escaped too little, the tags would vanish
  // from the text; escaped twice, "&amp;" would show.
  const value = 'A & <b>B</b> "C"';
  const disclaimers = [
    { name: 'orderentry.byclicking', isEnabled: true, values: [value] },
    { name: 'reviewpage.disclaimer.fedmin', isEnabled: false, values: [value] },
  ];
  const { container } = await render(<ReviewDisclaimers disclaimers={disclaimers} />);
  // The enabled disclaimer comes first and is rendered as markup, the other as plain text.
  const [formatted, plain] = container.querySelectorAll('p');
  expect(formatted?.textContent).toContain(`By clicking on  ${value}  you will`);
  expect(plain?.textContent).toBe(` Federal Minimum = ${value}%`);
});
