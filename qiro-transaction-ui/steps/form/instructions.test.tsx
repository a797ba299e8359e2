/*
 * Runs the wizard in a browser against a simulated phone and checks when a form with instructions
 * is saved, for which order, and what the participant sees if that fails. For cash the form comes
 * before the order, for a sale or a transfer after it, so two helpers lead up to these two points.
 * The tests then change the phone's answers and look at the requests it has recorded. Several set
 * window.location.hash to move as the phone's own navigation would.
 */
import { reply, replyWith } from '@zek/dev/testing';
import { expect, onTestFinished, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { current, earlier, startLine } from '#line';
import { openWizard } from '../../testing/openWizard.tsx';

const SAVED = 'PUT /wt-instructions/ach-transfer';
/**
 * The slash asks for a path that goes on, as it does with an order number. One request for SAVED
 * and one for this, taken together, mean that the only save was for an order.
 */
const SAVED_FOR_ORDER = `${SAVED}/`;
const TO_BANK = 'ACH Transfer to a U.S Financial Institution';

const authorize = () => page.getByRole('checkbox', { name: /I hereby authorize/ }).click();
/**
 * The date that the open form works with. FormStep hands it over as the day of the order, or as
 * today where there is none yet.
 */
const settlementDate = () => localStorage.getItem('form.settlementDate');

/** Sells shares whose proceeds go to a bank, and opens the form for it. */
async function sellForBank({
  placeOrder,
  phone,
  prepareSale,
  press,
}: Awaited<ReturnType<typeof openWizard>>) {
  // Of the order there is no form yet: it takes the one on file.
  phone.answer('GET /wt-instructions/ach-transfer/', (request, respond) =>
    respond({ ...request, url: request.url.replace(/ach-transfer.\w+/, 'ach-transfer/latest') }),
  );
  // The replaced part is one character and the word after it: ach-transfer/123 is asked for as
  // ach-transfer/latest.
  await prepareSale(undefined, TO_BANK);
  await placeOrder();
  await press('Modify Instructions');
  await authorize();
  // Submit is left to the test, which can first hold back the answer to the save.
  return phone;
}

/** Fills in the form for all cash in the account, and goes on to the review. */
async function reviewWithdrawal(mode?: string) {
  const wizard = await openWizard();
  const { begin, pick, press } = wizard;
  await begin('Get Cash', mode);
  await pick('ACH Transfer to a Bank in the United States');
  await press('Move all of it');
  // This Next leaves the amount and opens the form; the one after the authorization checks the
  // form and leads to the review.
  await press('Next');
  await authorize();
  await press('Next');
  await expect.element(page.getByRole('heading', { name: /^Proceeds and Costs/ })).toBeVisible();
  return wizard;
}

test('cash goes where a form says that comes before the order, and is saved for it', async () => {
  const { phone, begin, pick, press } = await openWizard();
  await begin('Get Cash');
  await pick('ACH Transfer to a Bank in the United States');
  await page.getByLabelText('Amount to move (USD)').fill('12.05');
  await press('Next');
  await expect.element(page.getByText('Maya Lindqvist')).toBeVisible();
  // No order is placed yet, so FormStep falls back to today's date.
  expect(settlementDate()).toMatch(/^\d{4}-\d\d-\d\d$/);
  // The form is not authorized yet, so its check holds this Next back and the checkbox is still
  // there to be ticked.
  await press('Next');
  await authorize();
  expect(phone.requestsTo(SAVED)).toEqual([]);
  await press('Next');
  await expect.element(page.getByRole('button', { name: 'Place Order' })).toBeVisible();
  // The date must not outlive the form, or a later one could start with it.
  expect(settlementDate()).toBeNull();

  // The order is placed, whatever becomes of its form.
  const accept = phone.answer(SAVED_FOR_ORDER, reply('Not now', 500));
  await press('Place Order');
  await expect.element(page.getByText(/^Your order has been placed, but/)).toBeVisible();
  await press('KOL Service Center');
  expect(phone.messages.at(-1)).toMatchObject({ action: 'open', value: { popupType: 'contactFA' } });
  // Takes the failing answer back, so that the next try gets through.
  accept();
  await press('Try again');
  await expect.element(page.getByText('Get Cash order placed successfully')).toBeVisible();
  // nth counts from zero: this is the second definition on the page, the order number.
  const number = page.getByRole('definition').nth(1).element().textContent;
  expect(phone.requestsTo(SAVED_FOR_ORDER).at(-1)?.path).toBe(`/wt-instructions/ach-transfer/${number}/true`);
  // Trying again repeats the save alone. A second order would move the money twice.
  expect(phone.requestsTo('POST /order')).toHaveLength(1);
});

test('a model leaves the instructions alone until an order comes of it', async () => {
  const { phone, press } = await reviewWithdrawal('Model a transaction');
  await press('Done');
  await expect.element(page.getByRole('button', { name: 'Finish Modeling' })).toBeVisible();
  // Next on the form saves nothing for a model, unlike for a real withdrawal.
  expect(phone.requestsTo(SAVED)).toEqual([]);
  await press('Place Order');
  await expect.element(page.getByText('Get Cash order placed successfully')).toBeVisible();
  // The save may still be on its way when the heading shows, hence the poll. The one request must
  // be the one for the order, as the next line checks.
  await expect.poll(() => phone.requestsTo(SAVED)).toHaveLength(1);
  expect(phone.requestsTo(SAVED_FOR_ORDER)).toHaveLength(1);
});

test('a form that was left half way is still there, and no way leads past it', async () => {
  const { phone, begin, pick, press } = await openWizard();
  await begin('Get Cash');
  await pick('ACH Transfer to a Bank in the United States');
  await press('Move all of it');
  await press('Next');
  await authorize();
  await press('Next');
  await press('Back');
  await press('Section 2 Bank and Checking Account Information');
  const account = page.getByLabelText('Account Number');
  await account.fill('12');
  // Opening the form again has marked its step as not completed, so this way forward ends at the
  // form instead of the review.
  window.location.hash = '/review';
  await expect.element(account).toHaveValue('12');
  // Leaving unmounts the form, which keeps its data in the store; the next mount gets it back as
  // savedState.
  await press('Back');
  await press('Next');
  await expect.element(account).toHaveValue('12');
  expect(phone.requestsTo('POST /order')).toEqual([]);
});

test('the proceeds of a sale go where a form says that belongs to the order of whole shares', async () => {
  const wizard = await openWizard();
  const phone = await sellForBank(wizard);
  await wizard.press('Submit');
  await expect.element(page.getByText('Form has been saved successfully')).toBeVisible();
  // Object() makes the untyped body something that can be taken apart; only the first order is
  // looked at.
  const [{ shareOrders }] = phone.requestsTo('POST /order').map(({ body }) => Object(body));
  expect(shareOrders[0].tradeType).toBe('MARKET');
  expect(phone.requestsTo(SAVED)).toHaveLength(1);
  expect(phone.requestsTo(SAVED_FOR_ORDER)).toHaveLength(1);
});

test('shares change hands on the day of their order, also where their form comes after midnight', async () => {
  // Runs also where the test fails, so that the changed clock does not reach the tests after it.
  onTestFinished(() => void vi.useRealTimers());
  // Months count from zero: 11 is December, ten minutes before midnight on the 24th.
  vi.setSystemTime(new Date(2026, 11, 24, 23, 50));
  const { begin, pick, press } = await openWizard();
  await begin('Transfer Shares');
  await pick('Electronic Share Transfer');
  await press('Next');
  // Parts of shares stay behind.
  await press('OK');
  await page.getByTestId('grid-view-checkbox-1-0').click();
  await press('Next');
  await press('Place Order');
  await expect.element(page.getByText('Transfer Shares order placed successfully')).toBeVisible();
  vi.setSystemTime(new Date(2026, 11, 25, 0, 10));
  await press('Modify Instructions');
  await expect.element(page.getByRole('heading', { name: /^Electronic Share Transfer/ })).toBeVisible();
  // The order was placed on the 24th. Today's date would give 2026-12-25 here.
  expect(settlementDate()).toBe('2026-12-24');
});

test('whoever leaves a form while it is saved stays where they are', async () => {
  const wizard = await openWizard();
  const phone = await sellForBank(wizard);
  // Holds the answer, so that the form can be left while submit is still waiting for it.
  const release = phone.hold(SAVED);
  await wizard.press('Submit');
  await expect.poll(() => phone.requestsTo(SAVED)).toHaveLength(1);
  window.location.hash = '/finish';
  await expect.element(page.getByText('Sell Shares order placed successfully')).toBeInTheDocument();
  release();
  // Had the late answer led on to the success page, this button would not be there to press.
  await wizard.press('Modify Instructions');
  await expect.element(page.getByRole('heading', { name: /^ACH Transfer/ })).toBeVisible();
});

test('a withdrawal whose answer is lost is not offered again, wherever the phone leads back to', async () => {
  const { phone, press } = await reviewWithdrawal();
  phone.lose('POST /order');
  await press('Place Order');
  for (const route of ['/finish/form/ach', '/review', '/details']) {
    await expect.element(page.getByText(/Please review the order here/)).toBeVisible();
    // The address changes before Refresh is pressed, so each route must still show the page about
    // the lost answer. Otherwise the order could be placed twice.
    window.location.hash = route;
    await press('Refresh');
    expect(phone.messages.at(-1)).toMatchObject({ action: 'closeModal', value: { url: '/activity/orders' } });
  }
  expect(phone.requestsTo('POST /order')).toHaveLength(1);
});

test('the form for a withdrawal without a number is saved for none, and whoever filled it in is told', async () => {
  const { phone, press } = await reviewWithdrawal();
  phone.answer('POST /order', reply(null));
  // Next on the form has already saved it once, before there was an order. Clearing the list
  // leaves only what placing the order sends.
  phone.requests.length = 0;
  await press('Place Order');
  await expect.element(page.getByText(/^Your order has been placed, but/)).toBeVisible();
  expect(phone.requestsTo(SAVED)).toEqual([]);
});

test('a form for an order without a number is not saved for all orders', async () => {
  const wizard = await openWizard();
  // Has to be set before sellForBank, which places the order. With an empty order number, submit
  // goes to the failure page without saving.
  wizard.phone.answer('POST /order', reply(null));
  const phone = await sellForBank(wizard);
  await wizard.press('Submit');
  await expect.element(page.getByText(/^Your order has been placed, but/)).toBeVisible();
  expect(phone.requestsTo(SAVED)).toEqual([]);
});

test.each([
  {
    name: 'current',
    release: current,
    settings: [4863],
    missing: [],
    // Parts of a share are sold apart, which the participant is told in the end.
    answers: ['Ok, continue to place order', 'OK'],
  },
  {
    name: 'earlier',
    release: earlier,
    settings: [],
    // The firm does not know yet where the proceeds go.
    missing: [{ attributeName: 'wireFormMissing' }],
    answers: ['Yes, continue to place order'],
  },
])(
  'the $name wizard asks before an order whose form is elsewhere',
  async ({ release, settings, missing, answers }) => {
    // The release must be chosen before the wizard opens, and is set back afterwards for the tests
    // that follow.
    startLine(release);
    onTestFinished(() => startLine(current));
    const { phone, prepareSale, press } = await openWizard('/', 'everything', (prepared) => {
      prepared.answer('POST /platform-services/sof-code', reply(settings));
      prepared.answer(
        'POST /transaction/review-transactions',
        replyWith({ worksheetReviewAttributes: missing }),
      );
    });
    await prepareSale(undefined, TO_BANK);
    await press('Place Order');
    for (const answer of answers) {
      // Checked before each answer: with two questions, the order must still wait after the first.
      expect(phone.requestsTo('POST /order')).toEqual([]);
      await press(answer);
    }
    await expect.element(page.getByText('Sell Shares order placed successfully')).toBeVisible();
    await expect.element(page.getByRole('button', { name: 'Check Status' })).toBeVisible();
  },
);
